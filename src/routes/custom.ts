import { routeTable } from './route'

export const custom = routeTable([
  {
    path: '/pagesCustom/index/index',
    meta: { title: '', customShareInfo: true },
  },
  { path: '/pagesCustom/webview/index', meta: { title: '客服', customShareInfo: true } },
])
