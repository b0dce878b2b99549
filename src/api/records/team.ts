import type { GroupsRebateRecord, GroupsRecord } from './activity'
import type { DateTime, Id, MediaPath, Money, Numeric, Switch } from './common'
import type { CouponRecord } from './coupon'
import type { GoodsRecord } from './goods'

/** One team, as its page loads it. */
export interface TeamReply {
  team_detail: {
    id: Id
    /** "0" still open, "1" complete, "2" failed. */
    success: '0' | '1' | '2'
    end_time: DateTime
    count: Numeric
    success_num: Numeric
    is_ladder: Numeric
    ladder?: Numeric
    leader_id: Id
    is_leader?: Numeric
    is_join?: Numeric
    order_id?: Id
    invite_url: string
  }
  activity: { activity_id: Id; status: Numeric; rules?: GroupsRecord['rules'] }
  crew_list: TeamMember[]
  goods: GoodsRecord & { activity_price: Money; activity_stock: Numeric; price_range?: { min_price: Money } }
}

export interface TeamMember {
  member_id: Id
  avatar: MediaPath
  nickname: string
  create_time: DateTime
}

/** A team that gives rewards to those who don't get the goods. */
export interface RebateTeamReply extends TeamReply {
  activity: Omit<TeamReply['activity'], 'rules'> & { rules: GroupsRebateRecord['rules'] }
  /** 1: shows the way to the reward. */
  settings?: { step: Numeric }
}

/** A team whose members may get their order for free. */
export interface FissionTeamReply extends TeamReply {
  team_detail: TeamReply['team_detail'] & {
    /** 2: the free orders were given. */
    free_status: Numeric
    max_free_value: Money
  }
  activity: TeamReply['activity'] & { is_fission_leader?: Numeric }
  /** `free_status` 1: the free order is still to come, 2 given. */
  crew_list: (TeamMember & { free_status?: Numeric; free_value?: Money; free_send_time?: DateTime })[]
}

/** One of the member's free-order teams. */
export interface FissionTeam {
  team_id: Id
  activity_title: string
  goods_thumb: MediaPath
  goods_title: string
  crew_list: { avatar: MediaPath }[]
  is_fission: Switch
  is_fission_leader: Switch
}

/** What a member of a rebate team got back. */
export interface RebateRecord {
  id: Id
  /** 1 coupons, 2 balance, 3 points, 4 a red packet. */
  type: Numeric
  create_time: DateTime
  /** The amount, the points, or the red packet. */
  rebate_data?: Numeric | { money: Money; blessing: string }
  coupon_data?: Pick<CouponRecord, 'enough' | 'coupon_sale_type' | 'discount_price'>[]
  red_package?: {
    id: Id
    /** 0 waits, 1 opened, else expired. */
    status: Numeric
    expire_time: DateTime
    update_time: DateTime
  }
}
