import { fresh, get, post, upload, type ListReply, type Nothing } from './endpoint'
import type { SettleCheckReply, SettleCheckRequest } from './records/cart'
import type { ConfirmRequest, CreatedOrder, CreateRequest, OrderConfirmRecord } from './records/checkout'
import type { CommentSetting } from './records/comment'
import type { Flag, Id, MediaPath, Numeric, PageRequest } from './records/common'
import type { ContactRecord } from './records/contact'
import type { DeliveryArea, DeliverySpans, RiderDispatch } from './records/delivery'
import type { FormSubmission, FormTemplate, MerchantFormSubmission } from './records/form'
import type { FirstCloseOrder, OrderDetail, OrderGoodsRecord, OrderRecord, OrderTotals } from './records/order'
import type { PackageDetail, PackageRecord, ShipmentQuery, ShipmentTrace } from './records/parcel'
import type { PayList, PayType, PaymentReply } from './records/payment'
import type {
  ExpressCompany,
  ListedRefund,
  RefundDetail,
  RefundOffer,
  RefundSubmission,
  RefundTarget,
} from './records/refund'
import type { UploadSetting } from './records/setting'
import type { FissionTeam, RebateRecord, TeamReply } from './records/team'
import type { VoucherRecord } from './records/voucher'

type OrderList = ListReply<OrderRecord> & { comment_setting: CommentSetting }

export const orderApi = {
  allOrderList: get<PageRequest, OrderList>('/order/list/all'),
  payOrderList: get<PageRequest, OrderList>('/order/list/pay'),
  sendOrderList: get<PageRequest, OrderList>('/order/list/send'),
  pickOrderList: get<PageRequest, OrderList>('/order/list/pick'),
  finishOrderList: get<PageRequest, OrderList>('/order/list/finish'),
  deleteOrderList: get<PageRequest, OrderList>('/order/list/delete'),
  orderDetail: get<{ order_id: Id }, OrderDetail>('/order/detail/index', fresh),
  /** Whether the order may be shown to this shopper. */
  checkOrderStatus: get<{ order_id: Id }>('/apps/customOrder/index'),
  cancelOrder: post<{ id: Id }>('/order/op/cancel'),
  deleteOrder: post<{ id: Id }>('/order/op/delete'),
  finishOrder: post<{ id: Id }>('/order/op/finish'),
  /** The unpaid order that closes first, or an empty record. */
  getFirstCloseOrder: get<Nothing, { order: Partial<FirstCloseOrder> }>('/order/list/get-first-close-order'),
  getTotal: get<Nothing, OrderTotals>('/order/list/get-total'),
  getPackageList: get<{ order_id: Id }, { list: PackageRecord[] }>('/order/detail/express-package-list'),
  getPackage: get<{ order_id: Id; package_id: Id }, PackageDetail>('/order/detail/get-express'),
  getDispatchArea: get<{ sub_shop_id?: Id }, { data: DeliveryArea }>('/dispatch/intracity/get-dispatch-area'),
  /** Where the rider is. */
  queryOrderStatus: post<
    { order_id: Id; dispatch_type: string },
    { data: { order_status: Numeric; order_trace: unknown; dispatch: RiderDispatch } }
  >('/dispatch/intracity/query-order-status'),

  getCommentList: get<PageRequest & { order_id: Id }, ListReply<OrderGoodsRecord>>('/order/comment/wait-list'),
  getCommentGoods: get<{ order_goods_id: Id }, { goods: OrderGoodsRecord }>('/order/comment/write-comment'),
  submitComment: post<{ order_goods_id: Id; level: number; content: string; images: MediaPath[] }>(
    '/order/comment/write-comment',
  ),

  confirmOrder: post<ConfirmRequest, { order: OrderConfirmRecord; form?: FormTemplate }>('/order/create/confirm', {
    changes: false,
    ...fresh,
  }),
  createOrder: post<CreateRequest, { order: CreatedOrder }>('/order/create/index', {
    needLogin: true,
    bindSence: 'buy',
  }),
  /** Whether all selected products can be sent in the same way; if not, the reply groups them by the ways. */
  preOrderCreate: post<SettleCheckRequest, SettleCheckReply>('/goods/cart/check-select', {
    changes: false,
    ...fresh,
  }),
  /** `presell_pay_type` 0 the deposit, 1 the rest. */
  getPayList: get<{ order_id: Id | Id[]; activity_type?: string; presell_pay_type?: 0 | 1 }, { payList: PayList }>(
    '/pay/index',
  ),
  pay: post<{ order_id: Id | Id[]; pay_type: PayType }, PaymentReply>('/pay/index/pay'),
  orderPayResult: post<{ order_id: Id | Id[]; pay_type: PayType }>('/pay/index/check'),
  /** By merchant, if the mall has several. */
  getDeliveryTime: get<{ 'sub-shop-id'?: string }, { data: DeliverySpans | Record<string, DeliverySpans> }>(
    '/order/index/get-intracity-delivery-time',
  ),
  getDate: get<PageRequest & { pagesize: number }, { date: { timestemp: string; date: string; text: string }[] }>(
    '/order/index/get-date',
  ),
  getContact: get<PageRequest, ListReply<ContactRecord>>('/apps/verify/order/get-contacts'),
  deleteContact: get<{ id: Id }>('/apps/verify/order/delete-contacts', { changes: true }),
  submitGoodsForm: post<FormSubmission>('/apps/form/submit-temp/submit'),
  submitBargainForm: post<FormSubmission | MerchantFormSubmission>('/apps/form/page/submit'),

  refundInfo: get<RefundTarget & { need_platform?: Flag }, RefundOffer>('/order/refund', fresh),
  refundSubmit: post<RefundSubmission>('/order/refund/submit', { inTurn: true }),
  refundList: get<PageRequest, ListReply<ListedRefund>>('/order/refund/list', fresh),
  refundDetail: get<RefundTarget & { is_edit?: Numeric }, RefundDetail>('/order/refund/detail', fresh),
  cancelRefund: get<RefundTarget & { is_edit: 1 }>('/order/refund/cancel', { ...fresh, changes: true }),
  exchangeSuc: post<RefundTarget & { is_edit: 1 }>('/order/refund/exchange-close'),
  expressList: get<Nothing, { list: ExpressCompany[] }>('/order/refund/all-express'),
  submitExpress: post<
    RefundTarget & {
      is_edit: Numeric
      express_sn: string
      express_code: string
      express_name: string
      express_encoding: string
    }
  >('/order/refund/express', { inTurn: true }),
  queryExpress: get<ShipmentQuery, ShipmentTrace>('/order/refund/query-express'),

  getVerifyInfo: get<{ order_id: Id }, { data?: Partial<VoucherRecord> }>('/apps/verify/order/get-verify-info'),
  /** The buyer himself confirms the pick-up, or one use of a counting card. */
  confirmVerify: get<{ order_id: Id; sub_shop_id?: Id }>('/apps/verify/order/confirm-verify', {
    changes: true,
    ...fresh,
  }),

  groupsOrder: get<{ team_id: Id }, TeamReply>('/apps/groups/invite', { needLogin: true }),
  groupsRebateOrder: get<{ team_id: Id }, TeamReply>('/apps/groupsRebate/invite', { needLogin: true }),
  groupsFissionOrder: get<{ team_id: Id }, TeamReply>('/apps/groupsFission/invite', { needLogin: true }),
  /** "1" the team isn't complete yet, "2" the free order isn't given yet, "3" it is. */
  groupsFissionList: get<PageRequest & { status: '1' | '2' | '3' }, ListReply<FissionTeam>>(
    '/apps/groupsFission/center/list',
    { needLogin: true },
  ),
  getGroupsRebate: get<{ order_id: Id }, { data: RebateRecord }>('/apps/groupsRebate/rebate-info/get-rebate'),

  /** The call takes the local path of the file. */
  uploadFile: upload<string, { path: MediaPath }>('/utility/attachment/upload'),
  getUploadSet: get<Nothing, { settings: { image: UploadSetting } }>('/utility/attachment/upload/get-settings'),
}
