import { routeTable } from './route'

export const others = routeTable([
  { path: '/pagesOthers/webview', name: 'webview', meta: { title: '' }, entry: 'otherSite' },
  { path: '/pagesOthers/followPoster', name: 'followPoster', meta: { title: '关注' } },
  { path: '/pagesOthers/close/close', name: 'home_close', window: { title: '商城打烊' } },
  { path: '/pagesOthers/pluginsInvalid', name: 'pluginsInvalid', window: { title: '应用已过期' } },
  { path: '/pagesOthers/notice/detail', name: 'notice_detail', meta: { title: '公告详情' }, window: { title: '详情' } },
  { path: '/pagesOthers/form/success', name: 'formSuccess', meta: { title: '提交成功' } },
  { path: '/pagesOthers/paySuccess', name: 'paySuccess', meta: { title: '支付成功' } },
  { path: '/pagesOthers/middle/wxapp', name: 'wxapp', meta: { title: '小程序跳转' } },
  {
    path: '/pagesOthers/verify/operatorPlugins',
    name: 'operatorPlugins',
    meta: { title: '成为核销员', needLogin: true },
  },
  { path: '/pagesOthers/copyright/index', name: 'copyrightIndex', meta: { title: '联系我们' } },
  { path: '/pagesNotNetwork/index/index', name: 'pagesNotNetwork', meta: { title: '网络异常' } },
])
