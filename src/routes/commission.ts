import { routeTable } from './route'

export const commission = routeTable([
  { path: '/pagesCommission/default', name: 'commission_default', meta: { title: '分销中心', needLogin: true } },
  {
    path: '/pagesCommission/index/index',
    name: 'commission_index',
    meta: { title: '分销中心', needLogin: true, isUse: true },
    entry: 'decoratedPage',
  },
  { path: '/pagesCommission/apply/index', name: 'commission_apply', meta: { title: '成为分销商', needLogin: true } },
  {
    path: '/pagesCommission/withdraw/index',
    name: 'commission_withdraw',
    meta: { title: '佣金提现', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/withdraw/list',
    name: 'commission_list',
    meta: { title: '提现明细', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/order/list',
    name: 'commission_order',
    meta: { title: '分销订单', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/downLine',
    name: 'commission_downLine',
    meta: { title: '我的下线', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/statistics',
    name: 'commission_statistics',
    meta: { title: '分销佣金', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/ranking',
    name: 'commission_ranking',
    meta: { title: '累计佣金排行', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/toAccount',
    name: 'commission_toAccount',
    meta: { title: '待入账佣金', needLogin: true, isUse: true },
  },
  {
    path: '/pagesCommission/level',
    name: 'commission_level',
    meta: { title: '分销等级说明', needLogin: true, isUse: true },
  },
])
