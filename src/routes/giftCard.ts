import { routeTable } from './route'

export const giftCard = routeTable([
  { path: '/pagesGiftCard/center/index', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/center/detail', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/my/index', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/my/detail', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/my/log', meta: { title: '使用记录', needLogin: true } },
  { path: '/pagesGiftCard/convert/index', meta: { title: '加载中...' } },
  { path: '/pagesGiftCard/convert/record', meta: { title: '激活记录', needLogin: true } },
  { path: '/pagesGiftCard/convert/detail', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/account/index', meta: { title: '查看明细' } },
  { path: '/pagesGiftCard/goods/list', meta: { title: '适用商品' } },
])
