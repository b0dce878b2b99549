import { routeTable } from './route'

export const dropShip = routeTable([
  { path: '/pagesDropShip/list', name: 'dropShip', meta: { title: '收发信息', needLogin: true } },
  { path: '/pagesDropShip/sellerList', name: 'dropShip-seller', meta: { title: '发件人信息', needLogin: true } },
  { path: '/pagesDropShip/index', name: 'dropShip-seller-index', meta: { title: '发件人信息', needLogin: true } },
])
