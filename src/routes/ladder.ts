import { routeTable } from './route'

export const ladder = routeTable([{ path: '/pagesLadder/ladder/index', meta: { title: '业绩考核', needLogin: true } }])
