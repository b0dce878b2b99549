import type { Code, DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'

export type AwardCondition = 'order_money_1' | 'order_count_1' | 'child_agent_count_1' | 'child_count_1'

export interface AwardActivityItem {
  id: Id
  title: string
  thumb: MediaPath
  /** "0" not begun yet, "1" running. */
  status: Code
  /** "0": no stage reached yet. */
  finish_stage: Code
  /** The award: "0" not sent yet, "1" sent, "-1" lapsed. */
  send_award_status: '0' | '1' | '-1'
}

export type AwardKind = 'credit' | 'balance' | 'redpack' | 'coupon' | 'upgrade' | 'custom'

export interface AwardStage {
  condition: Partial<Record<AwardCondition, Numeric>>
  award: {
    select: AwardKind[]
    credit?: Numeric
    balance?: Money
    redpack?: { money: Money }
    coupon_info?: { content: string }[]
    custom?: string
  }
}

export interface AwardActivityDetail {
  thumb: MediaPath
  content: string
  /** 0 not begun yet, 1 running; -2 and -3: stopped early, at `stop_time`. */
  status: Numeric
  start_time: DateTime
  end_time: DateTime
  stop_time: DateTime
  /** 0: all levels take part. */
  level_type: Numeric
  commission_level?: { name: string }[]
  condition?: AwardCondition[]
  award_stage: AwardStage[]
  /** Missing until the distributor has made some progress. */
  record?: { finish_stage: Numeric; send_award_status: Flag | '-1' } & Partial<Record<AwardCondition, Numeric>>
}
