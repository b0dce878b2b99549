import { routeTable } from './route'

export const cart = routeTable([{ path: '/pagesCart/index', meta: { title: '我的购物车', needLogin: true } }])
