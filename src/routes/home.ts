import { routeTable } from './route'

export const home = routeTable([
  {
    path: '/pages/index/index',
    name: 'home_index',
    aliasPath: '/',
    meta: { title: '首页' },
    entry: 'decoratedPage',
    window: { title: '加载中...', quitsApp: true },
  },
])
