import type { DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'
import type { OrderStatus } from './order'

/** The parts of distribution that the operator can name himself. */
export type CommissionLabel =
  | 'agent_name'
  | 'agent_center'
  | 'become_agent'
  | 'head_agent'
  | 'agent_commission'
  | 'commission'
  | 'withdraw'
  | 'commission_order'
  | 'withdraw_detail'
  | 'my_down_line'
  | 'level_description'
  | 'commission_rank'
  | 'commission_assessment'
  | 'count_commission'
  | 'can_withdraw_commission'
  | 'wait_account_commission'
  | 'wait_audit_commission'
  | 'wait_pay_commission'
  | 'level_name_1'
  | 'level_name_2'
  | 'level_name_3'

/**
 * The operator's words for distribution, and his agreement. Pages read the words by the getter `commissionSet/labels`.
 */
export type CommissionSetting = Partial<Record<CommissionLabel, string>> & {
  agreement_title?: string
  /** HTML. */
  agreement_content?: string
  /** "0": the levels are hidden. */
  show_commission_level?: Flag
}

export interface CommissionCentre {
  agent_info: { avatar: MediaPath; nickname: string; level_name: string; agent_name: string }
  commission_price: { commission_pay: Money; can_withdraw: Money }
  total: {
    commission_total: Money
    commission_order: Numeric
    withdraw_count: Numeric
    commission_child: Numeric
    wait_settlement_commission: Money
  }
  show_success: Numeric
  is_audit: Numeric
  banner: MediaPath
  wait_performance_award?: unknown
}

/** An order by one of a distributor's customers. */
export interface SoldGoods {
  thumb: MediaPath
  title: string
  option_title?: string
  price: Money
  total: Numeric
  commission: Money
}

export interface CommissionOrder {
  id: Id
  order_no: string
  create_time: DateTime
  status: OrderStatus
  avatar: MediaPath
  nickname: string
  /** 1 to 3: the level between the distributor and the buyer. */
  level: Numeric
  commission: Money
  activity_type: Numeric
  presell_data?: { type: Numeric; front_price: Money }
  groups_team_info?: { success: Flag }
  groups_rebate_team_info?: { success: Flag }
  orderGoods: (SoldGoods & {
    /** The part that comes from the distributor's ladder. If `has_changed` is set, the amount is unknown. */
    ladder_commission: Money
    has_changed: Numeric
  })[]
}

/** The distributor's earnings: in total, and by how far they are paid out. */
export type CommissionMoney = Record<
  | 'commission_total'
  | 'can_withdraw_commission'
  | 'wait_check_commission'
  | 'wait_remit_commission'
  | 'wait_settlement_commission'
  | 'ladder_commission_total',
  Money
>

export interface PayoutTerms {
  /** 10 balance, 20 WeChat, 30 Alipay. */
  type_list: { type: Numeric; name: string }[]
  can_withdraw_commission: Money
  ladder_commission: Money
  withdraw_limit: Money
}

export type DownLineLevel = '1' | '2' | '3'

export interface DownLineCounts {
  count: Record<'all' | `level${DownLineLevel}_all`, Numeric>
  /** The number of levels that the shop uses. */
  level: Numeric
}

/** The first-level customers that the distributor has won from others, or lost to them. */
export type CommissionRelation = Record<'commission_type' | 'count' | 'increase' | 'reduce', Numeric>

export interface DownLineMember {
  avatar: MediaPath
  nickname: string
  /** 1: this customer is a distributor too. */
  status: Numeric
  become_time?: DateTime
  commission_total?: Money
  commission_child?: Numeric
  child_time?: DateTime
  order_count?: Numeric
}

export interface CommissionRank {
  /** -1: the distributor isn't ranked. */
  top: Numeric
  avatar: MediaPath
  nickname: string
  commission_total: Money
}

export type LevelCondition =
  | 'order_money'
  | 'order_money_1'
  | 'order_count'
  | 'order_count_1'
  | 'self_order_money'
  | 'self_order_count'
  | 'child_count'
  | 'child_count_1'
  | 'child_agent_count'
  | 'child_agent_count_1'
  | 'withdraw_money'

export interface CommissionLevelDetail {
  detail: {
    commission_1: Numeric
    commission_2: Numeric
    commission_3: Numeric
    /** 1: all conditions have to be met, else one of them. */
    upgrade_type: Numeric
  }
  commission_level: Numeric
  /** The conditions for this level; missing if it can't be reached. */
  condition?: Partial<Record<LevelCondition, Numeric> & Record<`${LevelCondition}_finish`, unknown>> & {
    goods_ids?: Id[]
  }
  goods_info: { goods_ids: Id[]; member_goods_ids: Id[] }
}

/** What a shopper has to do to become a distributor. */
export const becomeCondition = { nothing: 0, buyGoods: 1, spendMoney: 2, placeOrders: 3, sendForm: 4 } as const

export const applicationStatus = { waiting: '0', accepted: '1', refused: '-1' } as const

export interface CommissionApplication {
  /** The number 0 means that there is no application. */
  status?: (typeof applicationStatus)[keyof typeof applicationStatus] | '' | 0
  /** See `becomeCondition`. */
  become_condition: Numeric
  is_audit: Numeric
  show_reject: Numeric
  show_agreement: Numeric
  inviter_name: string
  banner: MediaPath
  form?: { id: Id; content: string }
  goods_info?: { goods_ids: Id[] }
  become_order_money?: Money
  become_order_count?: Numeric
  member_order_money?: Money
  member_order_count?: Numeric
}

export interface CommissionWithdraw {
  id: Id
  type_text: string
  apply_time: DateTime
  /** 0 waits for review, 10 for payment, 20 paid, 31 refused. */
  status: Numeric
  status_text: string
  apply_commission: Money
  charge_deduction: Money
  final_commission: Money
}

/** A sold product whose commission isn't paid yet. */
export interface WaitingCommission extends SoldGoods {
  create_time: DateTime
  goods_id: Id
  activity_type: Numeric
  presell_data?: { type: Numeric; front_price: Money }
}
