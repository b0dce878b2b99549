import { routeTable } from './route'

export const merchant = routeTable([
  { path: '/pagesMerchant/index/index', meta: { title: '店铺名称', needLogin: true, customShareInfo: true } },
  { path: '/pagesMerchant/join/index/index', meta: { title: '商户入驻', customShareInfo: true } },
  { path: '/pagesMerchant/join/step1/index', meta: { title: '商户入驻', needLogin: true } },
  { path: '/pagesMerchant/join/step2/index', meta: { title: '套餐', needLogin: true, customShareInfo: true } },
  { path: '/pagesMerchant/join/step3/index', meta: { title: '套餐支付', needLogin: true, customShareInfo: true } },
  { path: '/pagesMerchant/join/step4/index', meta: { title: '商户入驻', needLogin: true } },
  { path: '/pagesMerchant/join/agreement/index', meta: { title: '入驻协议', needLogin: true } },
  {
    path: '/pagesMerchant/commission/index/index',
    meta: { title: '推广中心', needLogin: true, customShareInfo: true },
  },
  { path: '/pagesMerchant/commission/list/index', meta: { title: '推广明细', needLogin: true } },
  { path: '/pagesMerchant/commission/detail/index', meta: { title: '佣金记录', needLogin: true } },
  { path: '/pagesMerchant/commission/withdraw/index/index', meta: { title: '奖励提现', needLogin: true } },
  { path: '/pagesMerchant/commission/withdraw/list/index', meta: { title: '提现记录', needLogin: true } },
  { path: '/pagesMerchant/index/service', meta: { title: '店铺名称', needLogin: true, customShareInfo: true } },
  { path: '/pagesMerchant/index/goods', meta: { title: '店铺名称', needLogin: true, customShareInfo: true } },
  { path: '/pagesMerchant/index/category', meta: { title: '店铺名称', needLogin: true, customShareInfo: true } },
  { path: '/pagesMerchant/list/index', meta: { title: '店铺街', needLogin: true, customShareInfo: true } },
])
