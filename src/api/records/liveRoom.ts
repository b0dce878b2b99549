import type { DateTime, Id, MediaPath, Numeric } from './common'

export interface LiveRoomRecord {
  id: Id
  broadcast_room_id: Id
  title: string
  anchor_name: string
  /** 101 live, 102 not begun yet, 103 over, 104 banned, 105 paused, 106 failed, 107 expired. */
  status: Numeric
  start_time: DateTime
  imgurl: MediaPath
  share_img: string
  goods_list: { thumb: MediaPath }[]
  goods_count: Numeric
}
