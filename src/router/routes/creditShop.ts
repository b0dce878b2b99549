import { routeTable } from '../route'

export const creditShop = routeTable([
  {
    path: '/pagesCreditShop/index',
    name: 'creditShop',
    meta: { title: '积分商城' },
    window: { title: '积分商城' },
  },
  {
    path: '/pagesCreditShop/detail',
    name: 'detail',
    meta: { title: '商品详情', customShareInfo: true },
    window: { title: '商品详情' },
  },
  {
    path: '/pagesCreditShop/list',
    name: 'list',
    meta: { title: '积分商品列表' },
    window: { title: '积分商品列表' },
  },
])
