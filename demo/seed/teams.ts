import { fromNow } from '../clock'
import { vary } from '../vary'
import type { Activity } from './activities'

export interface Team {
  id: number
  activity_id: number
  goods_id: number
  end_time: string
  /** How many members the team needs. */
  size: number
  /** The chosen price level, where the price falls with the size of the team; 0 elsewhere. */
  ladder: number
  /** The members; the first one leads. */
  members: { member_id: number; avatar: string; nickname: string; create_time: string }[]
  /** When the members got their free orders. */
  free_send_time?: string
}

const names = ['小*鱼', '清*风', '早起的猫', 'L***a', '半夏微凉', '南山南', '阿*布', '一颗糖']

/** A team member who has no account in the demo mall. */
export const stranger = (seed: number) => ({
  member_id: 1000 + seed,
  avatar: `avatars/${String(vary(seed, 5, 30)).padStart(2, '0')}.png`,
  nickname: names[seed % names.length],
  create_time: fromNow({ hours: -vary(seed, 1, 12) }),
})

/** Orders the times at which the members joined, as the first one has opened the team. */
export const inTurn = (members: Team['members']): Team['members'] => {
  const times = members.map(({ create_time }) => create_time).sort()
  return members.map((member, place) => ({ ...member, create_time: times[place] }))
}

/** Two teams for each product that is in a team sale now: one lacks a single member, the other has only its leader. */
export const teams = (activities: Activity[]): Team[] =>
  activities
    .filter(({ teamSize, start_time, end_time }) => teamSize && start_time < fromNow() && end_time > fromNow())
    .flatMap(({ id, goods, teamSize = 2, ladder }) =>
      goods.flatMap((goods_id) =>
        [teamSize - 1, 1].map((count) => ({
          activity_id: id,
          goods_id,
          count,
          size: teamSize,
          ladder: ladder ? 1 : 0,
        })),
      ),
    )
    .map(({ count, ...team }, index) => ({
      ...team,
      id: index + 1,
      end_time: fromNow({ hours: 3 + (index % 20) }),
      members: inTurn(Array.from({ length: count }, (_, place) => stranger(index * 5 + place))),
    }))
