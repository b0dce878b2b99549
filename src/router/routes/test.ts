import { routeTable } from '../route'

export const test = routeTable([{ path: '/pagesTest/index/index', name: 'pagesTest', meta: { title: 'pagesTest' } }])
