import type { DateTime, Id, MediaPath, Numeric } from './common'

export interface DrawActivity {
  /** How many draws the member has left. */
  draw_number: Numeric
  /** If it has a code, the member can't take part. */
  not_join?: { code?: Numeric }
  rules: {
    page_title: string
    /** In the order in which they are on the wheel. */
    award: { title: string; pic: MediaPath }[]
    /** HTML. */
    description: string
    winning_list_status: Numeric
    /** 2: the activity has a background picture and colour of its own. */
    page_background_pic_type: Numeric
    page_background_pic: MediaPath
    page_background_color_type: Numeric
    page_background_color: string
  }
}

export interface DrawAward {
  /** The position on the wheel, from 1. */
  id: Numeric
  /**
   * 0 nothing, 1 to 3 given at once, 4 paid into WeChat, 5 a product to be sent, 6 the member has to ask the merchant
   * for it.
   */
  type: Numeric
  title: string
  pic: MediaPath
  join_id: Id
}

export interface PrizeRecord {
  award: Pick<DrawAward, 'type' | 'pic'>
  award_name: string | { name: string }
  create_time: DateTime
  /** 10 to be claimed, 30 issued. */
  status: Numeric
  status_text: string
  /** -1: no limit. */
  reward_end_time: DateTime | -1
  reward_end_days: Numeric
  send_time: DateTime
  seller_remark: string
  draw_id: Id
  join_id: Id
}

/** A prize in the public list of winners. */
export interface Winner {
  id: Id
  nickname: string
  award_name: string
}

/** The draws for an order or a recharge; no `draw_id`: it earned none. */
export interface EarnedDraw {
  draw_id?: Id
  guide_type?: Numeric
  guide_pic?: MediaPath
}
