import { get } from './endpoint'
import type { Id, Numeric } from './records/common'
import type { LiveRoomRecord } from './records/liveRoom'

export const liverApi = {
  /** The newest rooms, or those with the given ids. */
  liverList: get<{ pagesize?: Numeric; room_id?: Id[] }, { list: LiveRoomRecord[] }>('/apps/broadcast/room/room-list'),
  getQrcode: get<{ room_id: Id; broadcast_room_id: Id }, { url: string }>('/apps/broadcast/room/get-qrcode'),
}
