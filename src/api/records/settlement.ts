import type { Code, Flag, Id, Money, Numeric } from './common'

export interface SettledSettings {
  /** 1: merchants may apply. */
  enable: Numeric
  /** HTML. */
  enter_content: string
  enter_button_text: string
  /** 1 full width, 2 a pill, 3 slightly rounded. */
  enter_button_style: Numeric
  /** 1: an application needs an SMS code. */
  mobile_verify_code: Numeric
  /** `content` is HTML. */
  agreement: { enable: Numeric; title: string; content: string }
  wxapp: { app_id: string }
}

export interface IndustryItem {
  id: Id
  name: string
  list?: { id: Id; name: string }[]
}

/** How far an application for a shop has come; `helped` while friends are asked to help. */
export const settleStep = { none: 0, applied: 1, helped: 2, settled: 3 } as const

/** The shopper's own application. */
export interface SettledMerchant {
  id: Id
  power_id: Id
  power_plan_id: Id
  /** See `settleStep`; empty until it is known. */
  step: Numeric
}

export interface SettledPlan {
  id: Id
  name: string
  description: string
  price: Money
  /** "0": the fee can be paid by friends' help. */
  type: Code
  group_id: Id
  /** "0": friends can't be asked. */
  can_invite: Flag
  /** The request to friends that is open now. */
  power?: { id: Id } | ''
  extend_field: {
    /** 0: a preset style of the card, else a picture. */
    background_type: Numeric
    background_content: string
    show_corner_mark: Numeric
    corner_mark_text: string
    show_unit_text: string
    line_price: Money
    content: string
  }
}

export interface PlanHelp {
  merchant: { id: Id; settled?: boolean }
  plan: Pick<SettledPlan, 'id' | 'name' | 'description' | 'price'>
  power: { invited_total: Numeric; power_total: Numeric }
  power_list: { avatar: string; nickname: string; create_time: string }[]
}
