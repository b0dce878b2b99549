import { fresh, get, post, type ListReply, type Nothing } from './endpoint'
import type { AddressRecord } from './records/address'
import type { BalanceLog, WithdrawRecord, WithdrawTerms, WithdrawType } from './records/balance'
import type { Flag, Id, JsonText, MediaPath, Money, Numeric, PageRequest, Switch } from './records/common'
import type { CouponRecord, CouponStatus, MerchantCoupon } from './records/coupon'
import type { CouponDetail } from './records/couponDetail'
import type { GoodsRecord } from './records/goods'
import type { MemberLevel, MemberMerchant, MemberProfile, MemberRecord, Payee, UpdateInfo } from './records/member'
import type { AppMessage, MessageType } from './records/message'
import type { PayList, PayType, PaymentParameters, PaymentReply } from './records/payment'
import type { ConsumeRank, CreditRank } from './records/ranking'
import type { OpenedRedPacket, RedPacket } from './records/redPacket'
import type { RechargeReward, RewardRecord, ShoppingRewardReply } from './records/reward'
import type { CreditSetting } from './records/setting'
import type { TeamResult } from './records/team'

interface PageOfSize extends PageRequest {
  pageSize: number
}

type ViewedGoods = { goods_id: Id; goods: GoodsRecord }

export const memberApi = {
  addAddress: post<Omit<AddressRecord, 'id'>, { id: Id }>('/member/address/create'),
  editAddress: post<AddressRecord, { id: Id }>('/member/address/save', { inTurn: true }),
  getAddress: get<{ id: Id }, { data: AddressRecord }>('/member/address/edit'),
  getAddressList: get<PageRequest, { list: ListReply<AddressRecord> }>('/member/address/index'),
  deleteAddress: get<{ id: Id }>('/member/address/delete', { changes: true }),

  getUserInfo: get<
    Nothing,
    {
      data: MemberRecord
      merchant?: MemberMerchant
      gift_card?: { active_count: Numeric }
      /** Whether the member is a verifier. */
      is_verify?: Numeric
      hash_member_id?: string
    }
  >('/member/index/user-info'),
  changeUserInfo: post<MemberProfile>('/member/index/change-user-info', { inPlace: true }),
  setCollection: post<{ value: JsonText }>('/member/index/set-withdrawal-info'),
  getCollection: get<Nothing, { data?: Payee }>('/member/index/get-withdrawal-info'),
  closeAppAccount: post<{ password: string }>('/member/account/remove-account'),
  /**
   * The status is in the error code of the reply: 211302 waiting, 211303 refused, 211304 admitted, else there is no
   * audit.
   */
  getAuditStatus: get('/member/index/get-member-status'),
  /** Asks for an audit again. */
  changeAuditStatus: post('/member/index/change-status'),
  /** `app_type` 1 is iOS. */
  checkAppVersion: get<{ local_version: string; app_type: Switch }, { data: UpdateInfo }>('/apps/uniapp/upgrade/check'),

  /** Page by page, or with `pager` 0 all coupons of one merchant. */
  getCouponCenterList: get<
    PageOfSize | { pager: 0; get_sub_shop_coupon: 1; sub_shop_id: Id },
    ListReply<MerchantCoupon>
  >('/member/coupon'),
  /** `article_id` is the article from which the shopper came. */
  getCoupon: get<{ id: Id; article_id?: Id }>('/member/coupon/get-coupon', {
    changes: true,
    ...fresh,
    bindSence: 'get_coupon',
  }),
  /** If `need_pay` is missing, the member already has the coupon. */
  getCouponPayType: post<{ id: Id; article_id?: Id }, { need_pay: Numeric; pay_list: PayList; order_id: Id }>(
    '/member/coupon/pay-coupon',
    { bindSence: 'get_coupon' },
  ),
  payCoupon: post<{ order_id: Id; pay_type: PayType }, PaymentReply>('/member/coupon/pay'),
  checkCouponPayStatus: post<{ id: Id; pay_type: PayType }>('/member/coupon/check'),
  getCouponTotal: post<Nothing, { data: { normal: Numeric; used: Numeric; expired: Numeric } }>(
    '/member/coupon/total',
    { changes: false },
  ),
  getMyCouponList: get<PageRequest & { status: CouponStatus }, ListReply<CouponRecord>>('/member/coupon/my'),
  getCouponDetail: get<{ id: Id; is_credit_shop?: 1 }, { data: CouponDetail }>('/member/coupon/detail'),

  getFavorite: get<PageRequest, ListReply<ViewedGoods & { has_activity: Flag }>>('/member/favorite'),
  changeFavorite: post<{ goods_id: Id; is_add: Switch }>('/member/favorite/change', { inPlace: true }),
  getFootprint: get<PageRequest, { data: ListReply<ViewedGoods & { date: string; favorite: unknown }> }>(
    '/member/footprint',
  ),

  /** 1 points, 2 balance. */
  getLog: get<PageOfSize & { type: 1 | 2 }, { data: ListReply<BalanceLog> }>('/member/balance-log/list'),
  withdrawRecord: get<PageOfSize, ListReply<WithdrawRecord>>('/member/withdraw/list'),
  rechargeWays: get<Nothing, { data: { recharge_money_low: Money; pay_list: PayType[] } }>('/member/recharge'),
  rechargeSubmit: post<{ pay_type: PayType; money: Money }, { order_id: Id; result: { data: PaymentParameters } }>(
    '/member/recharge/submit',
  ),
  checkFinancePayStatus: post<{ id: Id }>('/member/recharge/check'),
  withDrawInfo: get<Nothing, { data: WithdrawTerms }>('/member/withdraw'),
  /** Alipay also needs the account, entered twice, and the name of its owner. */
  submitWithdraw: post<{
    money: Money
    pay_type: WithdrawType
    realname?: string
    alipay_account?: string
    alipay_account_repeat?: string
  }>('/member/withdraw/submit'),
  getRechargeRewardActivity: get<Nothing, { data: RechargeReward }>('/apps/rechargeReward/index/get-activity'),

  /** "0" all, "1" gained, "2" deducted, "3" spent. */
  getCreditDetail: get<PageOfSize & { type: '0' | '1' | '2' | '3' }, { data: ListReply<BalanceLog> }>(
    '/member/credit/index',
  ),
  getCreditSet: get<Nothing, { data: CreditSetting }>('/member/index/get-credit-set'),
  levelList: get<Nothing, { data: MemberLevel[] }>('/member/level'),
  getCreditRank: get<Nothing, { data: CreditRank[] }>('/member/rank/credit'),
  getMyCreditRank: get<
    Nothing,
    { data: { avatar: MediaPath; credit_rank: Numeric; week_credit: Numeric; credit: Numeric } }
  >('/member/rank/my-credit'),
  getConsumeRank: get<Nothing, { data: ConsumeRank[] }>('/member/rank/consume'),
  getMyConsumeRank: get<
    Nothing,
    { data: { avatar: MediaPath; consume_rank: Numeric; week_consume: Money; consume: Money } }
  >('/member/rank/my-consume'),

  /** The reward that a guest would get for becoming a member. */
  checkNewGifts: get<Nothing, RewardRecord>('/apps/newGifts/index/un-login'),
  sendGifts: get<Nothing, RewardRecord>('/apps/newGifts/index/send-new', { changes: true }),
  getConsumeRewardActivity: get<{ order_id: Id }, RewardRecord>('/apps/consumeReward/index/send-reward', {
    changes: true,
  }),
  sendShoppingReward: get<{ order_id: Id }, ShoppingRewardReply>('/apps/shoppingReward/index/send-reward', {
    changes: true,
  }),
  /** The red packets that aren't opened yet, or those of one reward. */
  getNoRedpacket: get<PageOfSize | { scene_id: Id; scene: 11 | 12 }, ListReply<RedPacket>>('/member/red-package/list'),
  getRedpacketList: get<PageOfSize, ListReply<OpenedRedPacket> & { total_money: Money }>(
    '/member/red-package/my-red-package',
  ),
  getRedpacket: post<{ id: Id }>('/member/red-package/get'),
  getAppMsgCount: get<Nothing, { count: number }>('/member/message/list/get-unread-count'),
  getAppMsgList: get<PageOfSize & { type: MessageType }, { data: ListReply<AppMessage> }>('/member/message/list'),
  clearAppMsgCount: post<{ id: Id | 'all' }>('/member/message/list/change-read', { inPlace: true }),
  /** Whether a paid order has completed its team; empty for one without a team. */
  getGroupsSuccess: get<{ order_id: Id }, { data: Partial<TeamResult> }>('/order/index/get-groups-success'),
}
