import type { RouteRecord } from '../route'

export const customer: RouteRecord[] = [
  {
    path: '/pagesCustomer/index',
    name: 'index',
    meta: { title: '客服', needLogin: true },
    window: { title: '客服', pullDownRefresh: false },
  },
]
