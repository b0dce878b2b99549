import { routeTable } from './route'

export const performanceAward = routeTable([
  { path: '/pagesPerformanceAward/activity', meta: { title: '达标奖励', needLogin: true } },
  { path: '/pagesPerformanceAward/detail', meta: { title: '达标奖励', needLogin: true } },
])
