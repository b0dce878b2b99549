import { routeTable } from './route'

export const article = routeTable([
  { path: '/pagesArticle/list/index', name: 'giftCard', meta: { title: '加载中...' } },
  { path: '/pagesArticle/detail/index', name: 'giftCard', meta: { title: '加载中...', needLogin: true } },
])
