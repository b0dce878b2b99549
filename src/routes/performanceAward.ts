import { routeTable } from './route'

export const performanceAward = routeTable([
  {
    path: '/pagesPerformanceAward/activity',
    name: 'PerformanceAwardActivity',
    meta: { title: '达标奖励', needLogin: true },
  },
  {
    path: '/pagesPerformanceAward/detail',
    name: 'PerformanceAwardDetail',
    meta: { title: '达标奖励', needLogin: true },
  },
])
