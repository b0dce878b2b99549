import type { ActivityName } from '@/api/records/activity'

/** The kinds of activity. Goods in several are shown and sold under the first. */
export const GOODS_ACTIVIYIES: readonly ActivityName[] = [
  'presell',
  'seckill',
  'groups',
  'groupsRebate',
  'groupsFission',
]

/** Under these a goods can also be bought alone, at its normal price. */
export const SINGLE_BUY_ACTIVE: readonly ActivityName[] = ['groups', 'seckill', 'groupsRebate', 'groupsFission']

/** The activity of a goods, from its activities by name; empty without one. */
export const getActivityName = (activities: Partial<Record<ActivityName, unknown>> | null = {}): ActivityName | '' =>
  GOODS_ACTIVIYIES.find((name) => activities?.[name]) ?? ''
