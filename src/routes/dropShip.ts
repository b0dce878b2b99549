import { routeTable } from './route'

export const dropShip = routeTable([
  { path: '/pagesDropShip/list', meta: { title: '收发信息', needLogin: true } },
  { path: '/pagesDropShip/sellerList', meta: { title: '发件人信息', needLogin: true } },
  { path: '/pagesDropShip/index', meta: { title: '发件人信息', needLogin: true } },
])
