import type { RouteRecord } from '../route'

export const home: RouteRecord[] = [
  {
    path: '/pages/index/index',
    name: 'home_index',
    aliasPath: '/',
    meta: { title: '首页' },
    entry: 'decoratedPage',
    window: { title: '加载中...', pullDownRefresh: false, quitsApp: true },
  },
]
