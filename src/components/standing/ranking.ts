import { outcomeOf, type Answer, type ApiResult } from '@/api'
import type { MediaPath, Numeric } from '@/api/records/common'

export interface RankedMember {
  avatar?: MediaPath
  nickname: string
  /** What he is ranked by, as it is written. */
  total: string
  /** Where it is not that of the row. */
  place?: Numeric
}

/** The member's own place and figures. */
export interface OwnRank {
  avatar: MediaPath
  /** -1: he is not ranked. */
  place: Numeric
  figures: { label: string; value: string }[]
}

/** A ranking of the shop, for `RankingBoard`. */
export interface Ranking {
  /** The picture behind it, and what lies over that. */
  ground: string
  rays?: string
  /** Who is shown, by their places; nothing where the shop shows no ranking. */
  members(): Promise<RankedMember[] | undefined>
  mine(): Promise<OwnRank | undefined>
}

/** What the shop answers; nothing after a refusal. Rejects where another try may help, or a login. */
export const replyOf = async <Reply>(call: Answer<ApiResult<Reply>>) => {
  const { reply, reason } = await outcomeOf(call)
  if (!reply && !reason) throw new Error('No ranking')
  return reply
}

export const onPodium = 3
const leastPlaces = 10

/** With free places down to the tenth; `total` stands for what nobody has. */
export const filled = (members: RankedMember[], total = '-'): RankedMember[] => [
  ...members,
  ...Array.from({ length: Math.max(0, leastPlaces - members.length) }, () => ({ nickname: '虚位以待', total })),
]

const shortName = (name: string) => (name.length > 6 ? `${name.slice(0, 2)}...${name.slice(-2)}` : name)

/** The first three under short names, and the rest. */
export const dealOut = (members: RankedMember[]) => ({
  podium: members.slice(0, onPodium).map((member) => ({ ...member, nickname: shortName(member.nickname) })),
  rest: members.slice(onPodium),
})
