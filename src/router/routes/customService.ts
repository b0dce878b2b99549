import type { RouteRecord } from '../route'

export const customService: RouteRecord[] = [
  { path: '/pagesCustomService/index', name: 'index', meta: { title: '', needLogin: true }, window: {} },
]
