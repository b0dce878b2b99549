import type { RedPacket } from '@/api/records/redPacket'
import { fromNow } from '../clock'

export interface MemberRedPacket extends RedPacket {
  member_id: number
  scene: number
  /** Empty until it was opened. */
  opened: string
}

const packets: [scene: number, money: string, opened?: number][] = [
  [11, '6.60'],
  [10, '2.80'],
  [12, '8.88', -3],
  [11, '1.20', -15],
  [14, '18.00', -40],
]

export const redPackets = (): MemberRedPacket[] =>
  packets.map(([scene, money, opened], index) => ({
    id: index + 1,
    member_id: 1,
    scene,
    money,
    create_time: fromNow({ days: (opened ?? 0) - 1 }),
    expire_time: fromNow({ days: 6 }),
    extend: { blessing: '感谢您的支持，天天好心情', limit: 0 },
    opened: opened ? fromNow({ days: opened }) : '',
  }))
