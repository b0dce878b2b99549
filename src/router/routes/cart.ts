import type { RouteRecord } from '../route'

export const cart: RouteRecord[] = [
  {
    path: '/pagesCart/index',
    name: 'cart',
    meta: { title: '购物车', needLogin: true },
    window: { title: '我的购物车' },
  },
]
