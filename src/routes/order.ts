import { routeTable } from './route'

export const order = routeTable([
  { path: '/pagesOrder/create', name: 'order_create', meta: { title: '确认订单', needLogin: true, bindSence: 'buy' } },
  { path: '/pagesOrder/remarkBuyer', name: 'order_remarkBuyer', meta: { title: '买家备注', needLogin: true } },
  { path: '/pagesOrder/invoice', name: 'order_invoice', meta: { title: '发票信息', needLogin: true } },
  { path: '/pagesOrder/alipay', name: 'order_alipay', meta: { title: '支付宝支付' } },
  {
    path: '/pagesOrder/paySuccess',
    name: 'order_paySuccess',
    meta: { needLogin: true },
    window: { barColor: '#FF4029', barText: 'white' },
  },
  {
    path: '/pagesOrder/detail',
    name: 'order_detail',
    meta: { title: '订单详情', needLogin: true },
    window: { barColor: '#FF4029', barText: 'white' },
  },
  { path: '/pagesOrder/list', name: 'order_list', meta: { title: '订单列表', needLogin: true } },
  { path: '/pagesOrder/refund/list', name: 'order_refundList', meta: { title: '售后列表', needLogin: true } },
  { path: '/pagesOrder/refund/start', name: 'order_refundStart', meta: { title: '选择售后类型', needLogin: true } },
  { path: '/pagesOrder/refund/action', name: 'order_refundAction', meta: { title: '仅退款', needLogin: true } },
  {
    path: '/pagesOrder/refund/detail',
    name: 'order_refundDetail',
    meta: { title: '退款详情', needLogin: true },
    window: { title: '售后详情', barColor: '#FF4029', barText: 'white' },
  },
  { path: '/pagesOrder/refund/express', name: 'order_refundExpress', meta: { title: '填写快递单号', needLogin: true } },
  {
    path: '/pagesOrder/refund/expressChoose',
    name: 'order_chooseExpress',
    meta: { title: '选择快递公司', needLogin: true },
  },
  { path: '/pagesOrder/refund/expressInfo', name: 'order_expressInfo', meta: { title: '查看物流', needLogin: true } },
  { path: '/pagesOrder/package/list', name: 'order_package_list', meta: { title: '查看物流', needLogin: true } },
  {
    path: '/pagesOrder/package/detail',
    name: 'order_package_detail',
    meta: { title: '物流详情', needLogin: true },
    window: { title: '查看物流' },
  },
  { path: '/pagesOrder/comment/list', name: 'order_nocomments', meta: { title: '待评价商品', needLogin: true } },
  { path: '/pagesOrder/comment/index', name: 'order_comments', meta: { title: '评价', needLogin: true } },
  { path: '/pagesOrder/deliveryArea', name: 'delivery_area', meta: { title: '同城配送范围' } },
  { path: '/pagesOrder/deliveryInfo', name: 'delivery_info', meta: { title: '配送信息', needLogin: true } },
  { path: '/pagesOrder/contactList', name: 'contact_list', meta: { title: '联系人', needLogin: true } },
])
