import type { RouteRecord } from '../route'

export const verifyCounting: RouteRecord[] = [
  {
    path: '/pagesVerifyCounting/cardbag/index',
    name: 'index',
    meta: { title: '我的卡包', needLogin: true },
    window: { title: '我的卡包' },
  },
]
