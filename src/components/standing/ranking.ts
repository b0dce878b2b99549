import { replyOrReason, type Answer, type ApiResult } from '@/api'
import type { MediaPath, Numeric } from '@/api/records/common'

export interface RankedMember {
  avatar?: MediaPath
  nickname: string
  /** The figure by which members are ranked, as text. */
  total: string
  /** Only needed if it isn't the number of the row. */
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
  /** Names of the background picture, and of a picture above it. */
  ground: string
  rays?: string
  /** The members in the order of their places. Resolves to undefined if the shop shows no ranking. */
  members(): Promise<RankedMember[] | undefined>
  mine(): Promise<OwnRank | undefined>
}

/** Resolves to the reply, or to undefined if the shop refuses. Rejects if a retry or a login may help. */
export const replyOf = async <Reply>(call: Answer<ApiResult<Reply>>) => {
  const { reply, reason } = await replyOrReason(call)
  if (!reply && !reason) throw new Error('No ranking')
  return reply
}

export const onPodium = 3
const leastPlaces = 10

/** Adds free places up to the tenth, with `total` as their figure. */
export const filled = (members: RankedMember[], total = '-'): RankedMember[] => [
  ...members,
  ...Array.from({ length: Math.max(0, leastPlaces - members.length) }, () => ({ nickname: '虚位以待', total })),
]

const shortName = (name: string) => name.replace(/^(..).{3,}(..)$/su, '$1...$2')

/** The first three, with short names, and the others. */
export const dealOut = (members: RankedMember[]) => ({
  podium: members.slice(0, onPodium).map((member) => ({ ...member, nickname: shortName(member.nickname) })),
  rest: members.slice(onPodium),
})
