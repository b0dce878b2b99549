import type { DateTime, Id, Money, Numeric } from './common'

/** A red packet that the member hasn't opened yet. */
export interface RedPacket {
  id: Id
  /** What it was given for: 10 group buying, 11 shopping, 12 consumption, 14 a performance award. */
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
