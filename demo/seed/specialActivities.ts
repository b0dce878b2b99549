import { fromNow } from '../clock'
import type { Activity } from './activities'

type Line = Pick<Activity, 'id' | 'name' | 'title' | 'share'> & Partial<Activity>

const lines = (): Line[] => [
  { id: 1003, name: 'seckill', title: '限购秒杀', share: 0.6, limit: 2 },
  { id: 1004, name: 'seckill', title: '不限购秒杀', share: 0.5, limit: 0 },
  {
    id: 1005,
    name: 'groups',
    title: '阶梯团',
    share: 0.5,
    teamSize: 2,
    ladder: [
      { size: 2, share: 0.5 },
      { size: 3, share: 0.45 },
      { size: 5, share: 0.4 },
    ],
  },
  { id: 1006, name: 'groupsRebate', title: '拼团返利', share: 0.85, teamSize: 3 },
  { id: 1007, name: 'groupsFission', title: '拼团免单', share: 0.9, teamSize: 2 },
  {
    id: 1008,
    name: 'presell',
    title: '定金预售',
    share: 1,
    deposit: 0.1,
    depositWorth: 3,
    limit: 10,
    deposit_end_time: fromNow({ days: 2 }),
  },
  { id: 1018, name: 'groups', title: '五人团', share: 0.75, teamSize: 5, teamsOnly: true },
  { id: 1019, name: 'presell', title: '全款预售', share: 0.8 },
  {
    id: 1020,
    name: 'presell',
    title: '付尾款中的预售',
    share: 1,
    deposit: 0.2,
    deposit_end_time: fromNow({ days: -1 }),
  },
]

/** The sales of the products that show one case each. A sale has the same id as its product. */
export const specialActivities = (): Activity[] =>
  lines().map((line) => ({
    start_time: fromNow({ days: -3 }),
    end_time: fromNow({ days: 5 }),
    goods: [line.id],
    ...line,
  }))
