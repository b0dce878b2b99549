import type { DrawAward, PrizeRecord } from '@/api/records/draw'
import { readTime } from '@/util'

export const isUnclaimed = ({ status }: PrizeRecord) => Number(status) === 10
export const isIssued = ({ status }: PrizeRecord) => Number(status) === 30

/** Whether the member has to claim the prize, as a product; coupons, points and money are credited by themselves. */
export const needsClaim = ({ type }: Pick<DrawAward, 'type'>) => [5, 6].includes(Number(type))

export const nameOf = ({ award_name }: PrizeRecord) => (typeof award_name === 'string' ? award_name : award_name.name)

export const hasNoEnd = ({ reward_end_time }: PrizeRecord) => Number(reward_end_time) === -1

export const isExpired = (prize: PrizeRecord) => {
  if (!needsClaim(prize.award) || !isUnclaimed(prize) || hasNoEnd(prize)) return false
  const end = readTime(String(prize.reward_end_time))
  return end !== undefined && end <= new Date()
}

export const stateOf = (prize: PrizeRecord) => (isExpired(prize) ? '已失效' : prize.status_text)
