import { routeTable } from './route'

export const order = routeTable([
  { path: '/pagesOrder/create', meta: { title: '确认订单', needLogin: true, bindSence: 'buy' } },
  { path: '/pagesOrder/remarkBuyer', meta: { title: '买家备注', needLogin: true } },
  { path: '/pagesOrder/invoice', meta: { title: '发票信息', needLogin: true } },
  { path: '/pagesOrder/alipay', meta: { title: '支付宝支付' } },
  { path: '/pagesOrder/paySuccess', meta: { needLogin: true, barColor: '#FF4029', barText: 'white' } },
  { path: '/pagesOrder/detail', meta: { title: '订单详情', needLogin: true, barColor: '#FF4029', barText: 'white' } },
  { path: '/pagesOrder/list', meta: { title: '订单列表', needLogin: true } },
  { path: '/pagesOrder/refund/list', meta: { title: '售后列表', needLogin: true } },
  { path: '/pagesOrder/refund/start', meta: { title: '选择售后类型', needLogin: true } },
  { path: '/pagesOrder/refund/action', meta: { title: '仅退款', needLogin: true } },
  {
    path: '/pagesOrder/refund/detail',
    meta: { title: '售后详情', needLogin: true, barColor: '#FF4029', barText: 'white' },
  },
  { path: '/pagesOrder/refund/express', meta: { title: '填写快递单号', needLogin: true } },
  { path: '/pagesOrder/refund/expressChoose', meta: { title: '选择快递公司', needLogin: true } },
  { path: '/pagesOrder/refund/expressInfo', meta: { title: '查看物流', needLogin: true } },
  { path: '/pagesOrder/package/list', meta: { title: '查看物流', needLogin: true } },
  { path: '/pagesOrder/package/detail', meta: { title: '查看物流', needLogin: true } },
  { path: '/pagesOrder/comment/list', meta: { title: '待评价商品', needLogin: true } },
  { path: '/pagesOrder/comment/index', meta: { title: '评价', needLogin: true } },
  { path: '/pagesOrder/deliveryArea', meta: { title: '同城配送范围' } },
  { path: '/pagesOrder/deliveryInfo', meta: { title: '配送信息', needLogin: true } },
  { path: '/pagesOrder/contactList', meta: { title: '联系人', needLogin: true } },
])
