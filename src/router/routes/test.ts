import type { RouteRecord } from '../route'

export const test: RouteRecord[] = [{ path: '/pagesTest/index/index', name: 'pagesTest', meta: { title: 'pagesTest' } }]
