import type { Flag, Money, Numeric } from './common'

export interface LadderCommission {
  ladder_commission_wait: Money
  ladder_commission_can: Money
  ladder_commission_count: Money
  ladder_commission_withdraw: Money
}

/** Where the distributor stands. */
export interface MemberAssessment {
  now: { step: Numeric; number: Numeric }
  rule?: { step: Numeric; min: Numeric; ladder_commission_rate: Numeric }[]
  /** Key of the level in the rules. */
  commission_level: Numeric
  commission_level_name: string
}

export interface Assessment {
  /** "1" by the amount of orders, else by their number. */
  assessment_type: string
  is_degrade: Flag
  /** HTML. */
  description: string
  rule: Record<
    string,
    {
      level_name: string
      degrade_min: Numeric
      /** `max` -1: no upper limit. */
      rule?: { min: Numeric; max: Numeric; ladder_commission_rate: Numeric }[]
    }
  >
}
