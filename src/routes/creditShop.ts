import { routeTable } from './route'

export const creditShop = routeTable([
  { path: '/pagesCreditShop/index', meta: { title: '积分商城' } },
  { path: '/pagesCreditShop/detail', meta: { title: '商品详情', customShareInfo: true } },
  { path: '/pagesCreditShop/list', meta: { title: '积分商品列表' } },
])
