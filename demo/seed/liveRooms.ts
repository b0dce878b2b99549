import type { LiveRoomRecord } from '@/api/records/liveRoom'
import { fromNow } from '../clock'
import type { Goods } from './goods'

const rooms: [title: string, anchor: string, status: number, hours: number, cover: string, department: string][] = [
  ['春日上新专场，边看边买', '小满', 101, -1, '01', '服饰'],
  ['厨房好物开箱', '阿宁', 102, 20, '02', '家居'],
  ['产地直播：蓝莓采摘', '果园老周', 102, 44, '03', '生鲜'],
  ['夏装尾货清仓夜', '小满', 103, -50, '01', '服饰'],
]

export const liveRooms = (goods: Goods[]): LiveRoomRecord[] =>
  rooms.map(([title, anchor_name, status, hours, cover, department], index) => {
    const shown = goods.filter((item) => item.department === department)
    return {
      id: index + 1,
      broadcast_room_id: 900 + index,
      title,
      anchor_name,
      status,
      start_time: fromNow({ hours }),
      imgurl: `videos/${cover}.jpg`,
      share_img: '',
      goods_list: shown.slice(0, 3).map(({ thumb }) => ({ thumb })),
      goods_count: shown.length,
    }
  })
