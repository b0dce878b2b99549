import { routeTable } from './route'

export const consumeDraw = routeTable([
  { path: '/pagesConsumeDraw/index/index', name: 'consumeDrawIndex', meta: { title: '抽奖' } },
  { path: '/pagesConsumeDraw/prize/index', name: 'consumeDrawPrize', meta: { title: '我的奖品', needLogin: true } },
])
