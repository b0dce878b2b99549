import type { DateTime, Id, MediaPath, Numeric } from './common'

export interface DrawActivity {
  /** Draws left. */
  draw_number: Numeric
  /** With a code: the shopper can't take part. */
  not_join?: { code?: Numeric }
  rules: {
    page_title: string
    /** In the order of the wheel. */
    award: { title: string; pic: MediaPath }[]
    /** HTML. */
    description: string
    winning_list_status: Numeric
    /** 2: the activity's own picture and colour. */
    page_background_pic_type: Numeric
    page_background_pic: MediaPath
    page_background_color_type: Numeric
    page_background_color: string
  }
}

export interface DrawAward {
  /** The place on the wheel, from 1. */
  id: Numeric
  /** 0 nothing, 1 to 3 issued at once, 4 paid into WeChat, 5 goods, 6 to be asked of the merchant. */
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

/** Of a prize, as everyone may read it. */
export interface Winner {
  id: Id
  nickname: string
  award_name: string
}

/** A draw that an order or a recharge earned; without `draw_id` none. */
export interface EarnedDraw {
  draw_id?: Id
  guide_type?: Numeric
  guide_pic?: MediaPath
}
