import type { LiveRoomRecord } from '@/api/records/liveRoom'
import { fromNow } from '../clock'
import type { Goods } from './goods'

const rooms: [title: string, anchor: string, status: number, hours: number][] = [
  ['春日上新专场，边看边买', '小满', 101, -1],
  ['厨房好物开箱', '阿宁', 102, 20],
  ['产地直播：蓝莓采摘', '果园老周', 102, 44],
  ['数码好物半价夜', '回声', 103, -50],
]

export const liveRooms = (goods: Goods[]): LiveRoomRecord[] =>
  rooms.map(([title, anchor_name, status, hours], index) => {
    const shown = goods.filter((_, place) => place % rooms.length === index)
    return {
      id: index + 1,
      broadcast_room_id: 900 + index,
      title,
      anchor_name,
      status,
      start_time: fromNow({ hours }),
      imgurl: `videos/${String((index % 3) + 1).padStart(2, '0')}.jpg`,
      share_img: '',
      goods_list: shown.slice(0, 3).map(({ thumb }) => ({ thumb })),
      goods_count: shown.length,
    }
  })
