import { routeTable } from './route'

export const verify = routeTable([{ path: '/pagesVerify/apply/index', name: 'verify', meta: { title: '成为核销员' } }])
