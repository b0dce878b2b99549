import { routeTable } from './route'

export const verify = routeTable([{ path: '/pagesVerify/apply/index', meta: { title: '成为核销员' } }])
