import { routeTable } from './route'

export const custom = routeTable([
  {
    path: '/pagesCustom/index/index',
    name: 'custom_index',
    meta: { title: '自定义装修', customShareInfo: true },
    entry: 'decoratedPage',
    window: { title: '' },
  },
  { path: '/pagesCustom/webview/index', name: 'webview_index', meta: { title: '客服', customShareInfo: true } },
])
