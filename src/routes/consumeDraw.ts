import { routeTable } from './route'

export const consumeDraw = routeTable([
  { path: '/pagesConsumeDraw/index/index', meta: { title: '抽奖' } },
  { path: '/pagesConsumeDraw/prize/index', meta: { title: '我的奖品', needLogin: true } },
])
