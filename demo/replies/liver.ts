import { codeOf } from '../codes'
import { pageOf } from '../lists'
import { listOf, replies } from '../reply'

export const liver = replies('liverApi', {
  liverList({ data, state }) {
    const ids = listOf(data.room_id)
    const rooms = state.liveRooms.filter(({ id }) => !ids.length || ids.includes(String(id)))
    return { list: pageOf(rooms, '1', Number(data.pagesize ?? 6)).list }
  },
  getQrcode: ({ data, origin }) => ({ url: codeOf(origin, `/pages/index/index?room_id=${data.room_id}`) }),
})
