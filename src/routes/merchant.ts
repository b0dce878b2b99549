import { routeTable } from './route'

export const merchant = routeTable([
  {
    path: '/pagesMerchant/index/index',
    name: 'merchant_index',
    meta: { title: '店铺名称', needLogin: true, customShareInfo: true },
  },
  {
    path: '/pagesMerchant/join/index/index',
    name: 'merchant_join_index',
    meta: { title: '商户入驻', customShareInfo: true },
  },
  {
    path: '/pagesMerchant/join/step1/index',
    name: 'merchant_join_step1',
    meta: { title: '商户入驻', needLogin: true },
  },
  {
    path: '/pagesMerchant/join/step2/index',
    name: 'merchant_join_step2',
    meta: { title: '套餐', needLogin: true, customShareInfo: true },
  },
  {
    path: '/pagesMerchant/join/step3/index',
    name: 'merchant_join_step3',
    meta: { title: '套餐支付', needLogin: true, customShareInfo: true },
  },
  {
    path: '/pagesMerchant/join/step4/index',
    name: 'merchant_join_step4',
    meta: { title: '商户入驻', needLogin: true },
  },
  {
    path: '/pagesMerchant/join/agreement/index',
    name: 'merchant_join_agreement',
    meta: { title: '入驻协议', needLogin: true },
  },
  {
    path: '/pagesMerchant/commission/index/index',
    name: 'merchant_commission_index',
    meta: { title: '分佣中心', needLogin: true, customShareInfo: true },
    window: { title: '推广中心' },
  },
  {
    path: '/pagesMerchant/commission/list/index',
    name: 'merchant_commission_list',
    meta: { title: '推广记录', needLogin: true },
    window: { title: '推广明细' },
  },
  {
    path: '/pagesMerchant/commission/detail/index',
    name: 'merchant_commission_detail',
    meta: { title: '佣金明细', needLogin: true },
    window: { title: '佣金记录' },
  },
  {
    path: '/pagesMerchant/commission/withdraw/index/index',
    name: 'merchant_commission_withdraw_index',
    meta: { title: '奖励提现', needLogin: true },
  },
  {
    path: '/pagesMerchant/commission/withdraw/list/index',
    name: 'merchant_commission_withdraw_list',
    meta: { title: '提现记录', needLogin: true },
  },
  {
    path: '/pagesMerchant/index/service',
    name: 'merchant_service',
    meta: { title: '店铺名称', needLogin: true, customShareInfo: true },
  },
  {
    path: '/pagesMerchant/index/goods',
    name: 'merchant_goods',
    meta: { title: '店铺名称', needLogin: true, customShareInfo: true },
  },
  {
    path: '/pagesMerchant/index/category',
    name: 'merchant_category',
    meta: { title: '店铺名称', needLogin: true, customShareInfo: true },
  },
  {
    path: '/pagesMerchant/list/index',
    name: 'merchant_list',
    meta: { title: '店铺街', needLogin: true, customShareInfo: true },
  },
])
