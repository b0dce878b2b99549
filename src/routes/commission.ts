import { routeTable } from './route'

export const commission = routeTable([
  { path: '/pagesCommission/default', meta: { title: '分销中心', needLogin: true } },
  {
    path: '/pagesCommission/index/index',
    meta: { title: '分销中心', needLogin: true, isUse: true },
  },
  { path: '/pagesCommission/apply/index', meta: { title: '成为分销商', needLogin: true } },
  { path: '/pagesCommission/withdraw/index', meta: { title: '佣金提现', needLogin: true, isUse: true } },
  { path: '/pagesCommission/withdraw/list', meta: { title: '提现明细', needLogin: true, isUse: true } },
  { path: '/pagesCommission/order/list', meta: { title: '分销订单', needLogin: true, isUse: true } },
  { path: '/pagesCommission/downLine', meta: { title: '我的下线', needLogin: true, isUse: true } },
  { path: '/pagesCommission/statistics', meta: { title: '分销佣金', needLogin: true, isUse: true } },
  { path: '/pagesCommission/ranking', meta: { title: '累计佣金排行', needLogin: true, isUse: true } },
  { path: '/pagesCommission/toAccount', meta: { title: '待入账佣金', needLogin: true, isUse: true } },
  { path: '/pagesCommission/level', meta: { title: '分销等级说明', needLogin: true, isUse: true } },
])
