import type { RouteRecord } from '../route'

export const verify: RouteRecord[] = [
  { path: '/pagesVerify/apply/index', name: 'verify', meta: { title: '成为核销员' }, window: { title: '成为核销员' } },
]
