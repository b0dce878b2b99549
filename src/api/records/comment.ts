import type { JsonText, MediaPath, Numeric } from './common'

export interface GoodsComment {
  avatar: MediaPath
  nickname: string
  member_level_name: string
  /** Number of stars. */
  level: Numeric
  create_time: string
  content: string
  option_title: string
  images: MediaPath[] | JsonText
  reply_content?: string
}

/** 1: the buyer may comment on completed orders. */
export interface CommentSetting {
  order_comment: Numeric
}
