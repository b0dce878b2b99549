import { routeTable } from './route'

export const writeoff = routeTable([
  { path: '/pagesWriteOff/goods/index', name: 'writeoff_goods', meta: { title: '商品核销', needLogin: true } },
  { path: '/pagesWriteOff/goods/write', name: 'writeoff_write', meta: { title: '核销码核销', needLogin: true } },
  { path: '/pagesWriteOff/goods/record', name: 'writeoff_record', meta: { title: '核销记录', needLogin: true } },
  {
    path: '/pagesWriteOff/order/list',
    name: 'writeoff_olist',
    meta: { title: '', needLogin: true },
    entry: 'writeOffCode',
  },
  { path: '/pagesWriteOff/order/status', name: 'writeoff_ostatus', meta: { title: '核销完成', needLogin: true } },
  {
    path: '/pagesWriteOff/goods/recordDetail',
    name: 'writeoff_rdetail',
    meta: { title: '核销成功', needLogin: true },
    window: { title: '核销记录' },
  },
  {
    path: '/pagesWriteOff/order/detail',
    name: 'writeoff_odetail',
    meta: { title: '验证结果', needLogin: true },
    entry: 'writeOffCode',
  },
])
