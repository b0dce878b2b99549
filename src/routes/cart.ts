import { routeTable } from './route'

export const cart = routeTable([
  {
    path: '/pagesCart/index',
    name: 'cart',
    meta: { title: '购物车', needLogin: true },
    window: { title: '我的购物车' },
  },
])
