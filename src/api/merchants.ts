import { get, post, type ListReply, type Nothing } from './endpoint'
import type { Flag, Id, JsonText, MediaPath, Money, Numeric, PageRequest } from './records/common'
import type { ListedMerchant, MerchantCategory, MerchantContact, MerchantRecord } from './records/merchant'
import type {
  InvitedMerchant,
  MerchantReward,
  MerchantRewardCentre,
  MerchantRewardTerms,
  MerchantRewardWithdraw,
} from './records/merchantReward'
import type { PayList, PayType, PaymentReply } from './records/payment'
import type { IndustryItem, PlanHelp, SettledMerchant, SettledPlan, SettledSettings } from './records/settlement'

/** Logs the merchant in to the program in which he manages his shop. */
interface MerchantToken {
  wxapp_auth_token: string
}

export const merchantsApi = {
  getMerchantInfo: get<{ id: Id }, { data: MerchantRecord }>('/apps/merchant/merchant/info/get'),
  /** Merchants by name, page by page; or by their own ids, or those of industries or groups, joined by commas. */
  getMerchantsList: get<
    {
      merchant_name?: string
      page?: number
      id?: Id
      industry_id?: Id
      group_id?: Id
      lat?: Numeric
      lng?: Numeric
      get_activity: 1
    },
    ListReply<ListedMerchant>
  >('/apps/merchant/merchant/list/index'),
  getCategoryList: get<{ sub_shop_id: Id }, { list: MerchantCategory[] }>('/apps/merchant/goods/category/get-list'),
  getContact: get<{ sub_shop_id: Id }, { data: MerchantContact }>('/apps/merchant/merchant/contact/get'),

  getSettledSetting: get<Nothing, { settings: SettledSettings; industry_list: IndustryItem[] }>(
    '/apps/merchant/settled/index/get-settings',
  ),
  getSettledInfo: get<{ member_id: Id }, { settled_merchant?: Partial<SettledMerchant> }>(
    '/apps/merchant/settled/index/index',
  ),
  /** A picture: `VcodeImgBtn` shows it. */
  getCaptcha: get('/apps/merchant/settled/index/get-captcha'),
  getSmsVerifyCode: post<{ mobile: string; verify_code: string }>('/apps/merchant/settled/index/get-sms-verify-code'),
  submitSettledInfo: post<
    {
      name: string
      logo: MediaPath
      industry_1: Id
      industry_2: Id
      invite_code: string
      mobile: string
      sms_verify_code: string
    },
    { merchant: { id: Id } }
  >('/apps/merchant/settled/index/submit', { inPlace: true }),
  getSettledPlanList: get<{ merchant_id: Id }, { list: SettledPlan[] }>('/apps/merchant/settled/plan/list'),
  getGroupService: get<{ id: Id }, { service: Partial<Record<'rights' | 'sales' | 'apps', string[]>> }>(
    '/apps/merchant/settled/plan/get-group-service',
  ),
  /** Status 0: not paid yet, 10: paid. */
  createOrder: post<{ merchant_id: Id; plan_id: Id }, { order: { id: Id; status: Numeric } } & MerchantToken>(
    '/apps/merchant/settled/order/create',
  ),
  checkPayStatus: post<{ order_id: Id }, { success: Flag } & MerchantToken>('/apps/merchant/settled/order/get-status'),
  cancelOrder: post<{ order_id: Id }>('/apps/merchant/settled/order/cancel'),
  getPaymentList: get<Nothing, { list: PayList }>('/apps/merchant/settled/order/get-payment'),
  payOrder: post<{ id: Id; pay_type: PayType }, PaymentReply>('/apps/merchant/settled/order/pay'),
  /** Starts the request to friends to help with the fee. */
  submitPower: post<{ merchant_id: Id; plan_id: Id }, { id: Id }>('/apps/merchant/settled/power/submit', {
    inPlace: true,
  }),
  getPowerDetail: get<{ id: Id }, PlanHelp>('/apps/merchant/settled/power/detail'),
  confirmPower: post<{ id: Id }>('/apps/merchant/settled/power/confirm-power'),
  createShop: post<{ id: Id }, MerchantToken>('/apps/merchant/settled/power/create-shop', { inPlace: true }),

  getCommissionIndex: get<Nothing, MerchantRewardCentre>('/apps/merchant/commission/index/index'),
  getCommissionPosterIndex: get<Nothing, { data: JsonText }>('/apps/merchant/commission/poster/index'),
  getCommissionRecordList: get<PageRequest, ListReply<MerchantReward>>('/apps/merchant/commission/record/list'),
  getCommissionInviteList: get<PageRequest & { status?: Flag }, ListReply<InvitedMerchant>>(
    '/apps/merchant/commission/invite/list',
  ),
  getCommissionWithdrawList: get<PageRequest & { status?: '0' | '10' | '20' }, ListReply<MerchantRewardWithdraw>>(
    '/apps/merchant/commission/withdraw/list',
  ),
  getCommissionWithdrawSetting: get<Nothing, { commission: Money; settings: Partial<MerchantRewardTerms> }>(
    '/apps/merchant/commission/withdraw/index',
  ),
  submitCommissionWithdraw: post<{ apply_commission: Money; type: number; realname?: string; alipay?: string }>(
    '/apps/merchant/commission/withdraw/submit',
  ),
  /** The blocks of the shop's page. */
  getMerchantTemp: get<{ id: Id }, { data: { template_setting: JsonText } }>(
    '/apps/merchant/merchant/info/get-template-setting',
  ),
}
