import { routeTable } from './route'

export const writeoff = routeTable([
  { path: '/pagesWriteOff/goods/index', meta: { title: '商品核销', needLogin: true } },
  { path: '/pagesWriteOff/goods/write', meta: { title: '核销码核销', needLogin: true } },
  { path: '/pagesWriteOff/goods/record', meta: { title: '核销记录', needLogin: true } },
  { path: '/pagesWriteOff/order/list', meta: { title: '', needLogin: true }, entry: 'writeOffCode' },
  { path: '/pagesWriteOff/order/status', meta: { title: '核销完成', needLogin: true } },
  { path: '/pagesWriteOff/goods/recordDetail', meta: { title: '核销记录', needLogin: true } },
  { path: '/pagesWriteOff/order/detail', meta: { title: '验证结果', needLogin: true }, entry: 'writeOffCode' },
])
