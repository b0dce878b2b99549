import { fresh, get, post, type ListReply, type Nothing } from './endpoint'
import type { ActivityName, ActivityRecord, FullReduceRecord } from './records/activity'
import type { AppointmentDay, AppointmentTime } from './records/appointment'
import type { CartReply } from './records/cart'
import type { CategoryTree } from './records/category'
import type { GoodsComment } from './records/comment'
import type { DateTime, Id, Numeric, PageRequest, Switch } from './records/common'
import type { FormSubmission } from './records/form'
import type { GoodsDetailInfo, GoodsOptionsInfo, GoodsQuery, GoodsRecord } from './records/goods'
import type { VerifyPointRecord } from './records/verifyPoint'

export const goodApi = {
  categoryList: post<Nothing, CategoryTree>('/goods/category/get-list', { changes: false }),
  goodList: get<GoodsQuery, ListReply<GoodsRecord>>('/goods/list/get-list', { cache: 10000 }),
  /** The price may depend on the team that the shopper joins, and on the live room that he comes from. */
  goodDetail: get<{ id: Id; team_id?: Id; room_id?: Id; activity_type?: ActivityName }, GoodsDetailInfo>(
    '/goods/detail/get-detail',
    { cache: 5000 },
  ),
  cartList: get<Nothing, CartReply>('/goods/cart/get-list', { ...fresh, needLogin: true }),
  /** Mode 1 adds `total`, 0 takes it away, 2 sets it. */
  changeCartNum: post<
    {
      goods_id: Id
      option_id: Id
      total: Numeric
      mode: 0 | 1 | 2
      is_activity_goods?: Numeric
      form_data?: FormSubmission
      /** "1": the row `id` gets this option in place of its former one. */
      is_reelect?: '1'
      id?: Id
    },
    Nothing
  >('/goods/cart/change-total', { needLogin: true, bindSence: 'add_cart' }),
  /** Selects rows, or the whole cart if there are no ids. */
  selectCart: post<{ select_all: Switch; id?: Id | Id[] }>('/goods/cart/select'),
  getCartNum: get<Nothing, { count: number }>('/goods/cart/get-count', fresh),
  /** Deletes rows, by their ids or by a product, or moves them to the favourites. */
  delCart: post<{ clear_all: 0; favorite: Switch; id?: string; goods_id?: Id; option_id?: Id }>('/goods/cart/delete'),
  changeFavor: post<{ goods_id: Id; is_add: Switch }>('/goods/detail/change-favorite', { inPlace: true }),
  getComments: get<{ goods_id: Id; page?: number }, ListReply<GoodsComment>>('/order/comment/list'),
  /** With `is_original_buy` the prices are those for buying alone, outside the activity. */
  getGoodOptions: get<
    { goods_id: Id; type?: '3'; is_original_buy?: '1'; team_id?: Id; activity_type?: ActivityName },
    GoodsOptionsInfo
  >('/goods/detail/get-option', { cache: 10000 }),
  /** The live room that sells the product. */
  getGoodsLiver: get<{ goods_id: Id }, { room_id: Id; broadcast_room_id: Id }>(
    '/apps/broadcast/room/get-goods-broadcast',
  ),
  getActivity: get<{ activity_id: Id; activity_type?: 'presell' }, ActivityRecord>('/goods/list/get-activity'),
  removeLose: post<{ id: Id[] }>('/goods/cart/clean-lose-goods'),
  /** The points at which all these products can be picked up, the nearest first. */
  getVerifyPoint: get<{ id: Id | Id[]; lng: Numeric; lat: Numeric; sub_shop_id?: Id }, { data: VerifyPointRecord[] }>(
    '/apps/verify/index/get-verify-point',
  ),
  getVideoCheck: get<{ goods_id: Id }>('/apps/videoAccount/goods/check-status'),
  /** Has the mall create the link for videos; `getVideoGet` returns it once it is ready. */
  getVideoPre: get<{ goods_id: Id }, { mp_url?: string }>('/apps/videoAccount/goods/pre-get'),
  getVideoGet: get<{ goods_id: Id }, { mp_url?: string }>('/apps/videoAccount/goods/get-url'),
  /** `page` of the reply is the number of pages, `time` the back end's clock. */
  getAppointDate: get<{ goods_id: Id } & PageRequest, { date: AppointmentDay[]; time: DateTime; page: number }>(
    '/apps/appointment/goods/get-date-info',
  ),
  getAppointContent: get<{ goods_id: Id; time: string; option_id?: Id }, { data: AppointmentTime[] }>(
    '/apps/appointment/goods/get-time-detail',
  ),
  /** As `goodList`, for the products of all activities in a mall of several merchants. */
  getActivityGoods: get<GoodsQuery, ListReply<GoodsRecord>>('/goods/list/get-activity-goods'),
  getFullReduceActivity: get<
    { activity_id: Id; page?: number },
    { activity: FullReduceRecord; goods: ListReply<GoodsRecord> }
  >('/apps/fullReduce/index/get'),
  /** The rules of a free-order activity. */
  getgroupsFissionActivity: get<{ id: Id }, { data: string }>('/goods/detail/get-activity-description'),
}
