import type { Flag, Money, Numeric } from './common'

export interface LadderCommission {
  ladder_commission_wait: Money
  ladder_commission_can: Money
  ladder_commission_count: Money
  ladder_commission_withdraw: Money
}

/** The distributor's present state. */
export interface MemberAssessment {
  now: { step: Numeric; number: Numeric }
  rule?: { step: Numeric; min: Numeric; ladder_commission_rate: Numeric }[]
  /** The key of his level in the rules. */
  commission_level: Numeric
  commission_level_name: string
}

export interface Assessment {
  /** "1": the level depends on the amount of orders, else on their number. */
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
