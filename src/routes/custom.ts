import { routeTable } from './route'

export const custom = routeTable([
  {
    path: '/pagesCustom/index/index',
    meta: { title: '自定义装修', barTitle: '', customShareInfo: true },
    entry: 'decoratedPage',
  },
  { path: '/pagesCustom/webview/index', meta: { title: '客服', customShareInfo: true } },
])
