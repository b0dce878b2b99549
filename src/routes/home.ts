import { routeTable } from './route'

export const home = routeTable([
  {
    path: '/pages/index/index',
    meta: { title: '首页', barTitle: '加载中...', quitsApp: true },
  },
])
