import { routeTable } from './route'

export const giftCard = routeTable([
  { path: '/pagesGiftCard/center/index', name: 'giftCard', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/center/detail', name: 'giftCard', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/my/index', name: 'giftCard', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/my/detail', name: 'giftCard', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/my/log', name: 'giftCard', meta: { title: '使用记录', needLogin: true } },
  { path: '/pagesGiftCard/convert/index', name: 'giftCardConvert', meta: { title: '加载中...' } },
  { path: '/pagesGiftCard/convert/record', name: 'giftCardRecord', meta: { title: '激活记录', needLogin: true } },
  { path: '/pagesGiftCard/convert/detail', name: 'giftCardRecord', meta: { title: '加载中...', needLogin: true } },
  { path: '/pagesGiftCard/account/index', name: 'giftCardRecord', meta: { title: '查看明细' } },
  { path: '/pagesGiftCard/goods/list', name: 'giftCardRecord', meta: { title: '适用商品' } },
])
