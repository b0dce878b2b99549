import { routeTable } from './route'

export const customService = routeTable([{ path: '/pagesCustomService/index', meta: { title: '', needLogin: true } }])
