import type { RedPacket } from '@/api/records/redPacket'
import { fromNow } from '../clock'
import { repeated } from '../vary'

interface MemberRedPacket extends RedPacket {
  member_id: number
  scene: number
  /** The id of the order whose reward it belongs to. */
  scene_id?: number
  /** When the packet was opened; empty until then. */
  opened: string
}

const packets: [scene: number, money: string, opened?: number][] = [
  [11, '6.60'],
  [10, '2.80'],
  [12, '1.68'],
]

/** The packets that the first member has opened. */
const opened: typeof packets = [
  [12, '8.88', -3],
  [11, '1.20', -15],
  [14, '18.00', -40],
]

type Packet = Pick<MemberRedPacket, 'id' | 'member_id' | 'scene' | 'money'> & Partial<MemberRedPacket>

export const newRedPacket = (packet: Packet): MemberRedPacket => ({
  create_time: fromNow(),
  expire_time: fromNow({ days: 6 }),
  extend: { blessing: '感谢您的支持，天天好心情', limit: 0 },
  opened: '',
  ...packet,
})

export const redPackets = (): MemberRedPacket[] =>
  [...packets, ...repeated(opened, 24)].map(([scene, money, openedOn], index) =>
    newRedPacket({
      id: index + 1,
      member_id: 1,
      scene,
      money,
      create_time: fromNow({ days: (openedOn ?? 0) - 1 - index }),
      opened: openedOn ? fromNow({ days: openedOn - index }) : '',
    }),
  )
