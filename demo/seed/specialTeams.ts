import { fromNow } from '../clock'
import { members, type Member } from './members'
import { inTurn, stranger, type Team } from './teams'

type Joined = Team['members'][number]

interface Line extends Pick<Team, 'id' | 'size' | 'free_send_time'> {
  /** The id of the product, which is also that of its sale. */
  goods: number
  ladder?: number
  /** The members; the first one leads. */
  joined: Joined[]
  /** For how many hours the team is still open; negative if it has failed. */
  hours?: number
}

const joining = ({ id, avatar, nickname }: Member): Joined => ({
  member_id: id,
  avatar,
  nickname,
  create_time: fromNow({ hours: -2 }),
})

const strangers = (team: number, count: number) =>
  Array.from({ length: count }, (_, place) => stranger(team * 5 + place))

/** Teams in all states that the page of a team can show. Their ids stay the same when others are added. */
export const specialTeams = (): Team[] => {
  const [first, second, third] = members().map(joining)
  const lines: Line[] = [
    { id: 901, goods: 1018, size: 5, joined: [first, ...strangers(901, 2)] },
    { id: 902, goods: 1018, size: 5, joined: strangers(902, 3) },
    { id: 903, goods: 1018, size: 5, joined: [second, first, third] },
    { id: 904, goods: 1018, size: 5, joined: [first, second, ...strangers(904, 3)] },
    { id: 905, goods: 1018, size: 7, joined: [...strangers(905, 3), first, ...strangers(906, 3)] },
    { id: 906, goods: 1018, size: 5, joined: [first, ...strangers(907, 1)], hours: -3 },
    { id: 911, goods: 1005, size: 2, ladder: 1, joined: strangers(911, 1), hours: 1 },
    { id: 912, goods: 1005, size: 3, ladder: 2, joined: [first, ...strangers(912, 1)] },
    { id: 913, goods: 1005, size: 5, ladder: 3, joined: strangers(913, 4) },
    { id: 921, goods: 1007, size: 2, joined: [first] },
    { id: 922, goods: 1007, size: 2, joined: [first, second] },
    { id: 924, goods: 1007, size: 2, joined: [first, third], free_send_time: fromNow({ hours: -1 }) },
    { id: 931, goods: 1006, size: 3, joined: [first, ...strangers(931, 2)] },
    { id: 923, goods: 1007, size: 2, joined: strangers(923, 1) },
  ]
  return lines.map(({ goods, joined, ladder = 0, hours = 20, ...team }) => ({
    ...team,
    ladder,
    activity_id: goods,
    goods_id: goods,
    end_time: fromNow({ hours }),
    members: inTurn(joined),
  }))
}
