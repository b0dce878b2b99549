import type { DateTime, Id, Money, Numeric } from './common'

/** A red packet that waits to be opened. */
export interface RedPacket {
  id: Id
  /** 10 group buying, 11 shopping, 12 consumption, 14 performance award. */
  scene: Numeric
  money: Money
  create_time: DateTime
  expire_time: DateTime
  extend?: { blessing: string; limit: Numeric }
}

export interface OpenedRedPacket {
  money: Money
  scene_text: string
  update_time: DateTime
}
