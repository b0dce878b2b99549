import { routeTable } from './route'

export const others = routeTable([
  { path: '/pagesOthers/webview', meta: { title: '' }, entry: 'otherSite' },
  { path: '/pagesOthers/followPoster', meta: { title: '关注' } },
  { path: '/pagesOthers/close/close', meta: { title: '商城打烊' } },
  { path: '/pagesOthers/pluginsInvalid', meta: { title: '应用已过期' } },
  { path: '/pagesOthers/notice/detail', meta: { title: '详情' } },
  { path: '/pagesOthers/form/success', meta: { title: '提交成功' } },
  { path: '/pagesOthers/paySuccess', meta: { title: '支付成功' } },
  { path: '/pagesOthers/middle/wxapp', meta: { title: '小程序跳转' } },
  { path: '/pagesOthers/verify/operatorPlugins', meta: { title: '成为核销员', needLogin: true } },
  { path: '/pagesOthers/copyright/index', meta: { title: '联系我们' } },
  { path: '/pagesNotNetwork/index/index', meta: { title: '网络异常' } },
])
