import { routeTable } from './route'

export const customer = routeTable([{ path: '/pagesCustomer/index', meta: { title: '客服', needLogin: true } }])
