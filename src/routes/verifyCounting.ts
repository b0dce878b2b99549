import { routeTable } from './route'

export const verifyCounting = routeTable([
  { path: '/pagesVerifyCounting/cardbag/index', meta: { title: '我的卡包', needLogin: true } },
])
