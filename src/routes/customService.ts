import { routeTable } from './route'

export const customService = routeTable([
  { path: '/pagesCustomService/index', name: 'index', meta: { title: '', needLogin: true } },
])
