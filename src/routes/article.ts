import { routeTable } from './route'

export const article = routeTable([
  { path: '/pagesArticle/list/index', meta: { title: '加载中...' } },
  { path: '/pagesArticle/detail/index', meta: { title: '加载中...', needLogin: true } },
])
