import { api, succeeded } from '@/api'
import type { AppointmentTime } from '@/api/records/appointment'
import type { OrderedTime } from '@/api/records/checkout'
import type { Id, Money, Numeric } from '@/api/records/common'
import type { FormSubmission } from '@/api/records/form'
import type { GoodsDetailInfo, GoodsOptionsInfo } from '@/api/records/goods'
import { getActivityName, isSoldAlone } from '@/common/activity'
import { isBooked, type TeamTerms } from '@/common/purchase'
import { limitPurchase, type Choice } from '@/common/purchaseLimits'
import { showToast } from '@/shell'
import { isOn } from '@/util/isOn'
import { addModule } from '.'
import { store as orderStore } from './orderCreate'
import {
  beginOrder,
  filledForm,
  isRefused,
  layOutForm,
  obstacles,
  optionOf,
  putIntoCart,
  shownTerms,
  type OrderQuery,
} from './purchaseSteps'

/** What a goods can be chosen by, under the terms of buying alone or of one activity. */
export interface OptionSet extends Partial<GoodsOptionsInfo>, TeamTerms {
  /** The level of the team. */
  ladder?: Numeric
}

/** A time that the shopper booked, and for how many. */
export interface AppointSlot extends Pick<AppointmentTime, 'id' | 'start' | 'price'> {
  /** From when to when. */
  date: string
  /** The day as "2024-05-01". */
  timestemp: string
  stock_now: Numeric
  total: number
}

export interface BuyRequest extends Choice {
  /** The product, where it isn't the one at hand. */
  detailInfo?: GoodsDetailInfo
  /** The live room from which the shopper came. */
  liverId?: Id
}

const state = () => ({
  /** The goods that the shopper is about to buy, or to put into the cart. */
  detailInfo: null as GoodsDetailInfo | null,
  optionsInfo: {} as OptionSet,
  /** The cart row whose option is chosen anew by the next goods put into the cart. */
  cartChooseInfo: null as { is_reelect: '1'; id: Id } | null,
  /** The booked times, by day. */
  appointList: {} as Record<string, AppointSlot[]>,
})
type State = ReturnType<typeof state>

const mutations = {
  /** Also lays out the form that the shopper fills in to buy the goods. */
  setGoodDetail(state: State, reply: GoodsDetailInfo | null) {
    layOutForm(reply)
    state.detailInfo = reply && { ...reply }
  },
  /** The same goods, loaded anew: what the shopper has filled in stays. */
  renewGoodDetail(state: State, reply: GoodsDetailInfo | null) {
    state.detailInfo = reply && { ...reply }
  },
  setOptionsInfo(state: State, reply: OptionSet) {
    state.optionsInfo = { ...reply }
  },
  setCartChooseInfo(state: State, row: State['cartChooseInfo']) {
    state.cartChooseInfo = row
  },
  setAppointList(state: State, slots: State['appointList']) {
    state.appointList = slots
  },
}

const getters = {
  /** What the member pays for a bookable time, by its id. */
  appointMemberPrice({ detailInfo, optionsInfo }: State): Record<string, { min_price: Money }> {
    const times = Object.values(optionsInfo.options ?? {}).flatMap(({ appointment = [] }) => appointment)
    const ofOptions = times.flatMap(({ id, activity }) => (activity?.member_price ? [[id, activity.member_price]] : []))
    return { ...detailInfo?.activity?.time_list, ...Object.fromEntries(ofOptions) }
  },
}

const productOf = ({ detailInfo }: BuyRequest) => detailInfo ?? store.state.quickPurchase.detailInfo

/** The times that the shopper booked. */
const bookedTimes = (): OrderedTime[] =>
  Object.values(store.state.quickPurchase.appointList)
    .flat()
    .map(({ id, timestemp, total }) => ({ date: timestemp, appointment_id: id, total }))

/** Only the goods asked for last are shown. */
let latestRequest = 0

/**
 * Where the shop or a check refuses, the shopper is told and the action gives nothing: what its caller planned next must
 * not happen then.
 */
const actions = {
  /** Loads a goods, and with it what it can be chosen by; rejects when the line is lost. */
  async getQuickPurchaseData(_: unknown, { goodId }: { goodId: Id }): Promise<GoodsDetailInfo | undefined> {
    const request = ++latestRequest
    store.commit('quickPurchase/setGoodDetail', null)
    store.commit('quickPurchase/setOptionsInfo', {})
    const reply = await api.goodApi.goodDetail({ id: goodId })
    if (request !== latestRequest) return undefined
    if (!succeeded(reply)) {
      // What the shop says has been shown.
      if (!reply.message) showToast('请求错误')
      return undefined
    }
    const hasOptions = isOn(reply.data.goods.has_option) && isSoldAlone(reply.activity)
    const options = hasOptions ? await store.dispatch('quickPurchase/getGoodOptions', goodId) : {}
    if (!options || request !== latestRequest) return undefined
    // A flash sale holds for every order; into a group one buys on the goods' own page.
    const activeName = getActivityName(reply.activity) === 'seckill' ? 'seckill' : undefined
    store.commit('quickPurchase/setOptionsInfo', { ...options, activeName })
    store.commit('quickPurchase/setGoodDetail', reply)
    return reply
  },

  async getGoodOptions(_: unknown, goodId: Id): Promise<OptionSet | undefined> {
    const reply = await api.goodApi.getGoodOptions({ goods_id: goodId })
    return succeeded(reply) ? reply : undefined
  },

  /** The quantity that may be bought. */
  handleLimit(_: unknown, request: BuyRequest): number | undefined {
    const info = productOf(request)
    if (!info) return undefined
    const { total, refusal } = limitPurchase(info, request)
    return isRefused(refusal) ? undefined : total
  },

  /** The form of the goods at hand as the shopper filled it in. */
  async validForm(): Promise<FormSubmission | undefined> {
    const info = store.state.quickPurchase.detailInfo
    return info ? filledForm(info) : undefined
  },

  /** Puts a product into the cart, or gives the cart row at hand its new option. */
  async addCart(_: unknown, request: BuyRequest): Promise<boolean> {
    const info = productOf(request)
    if (!info) return false
    const { goods } = info.data
    const option_id = optionOf(goods, request.option_id)
    if (isRefused(obstacles.option(goods, option_id) ?? obstacles.warehouse(goods))) return false
    const total = await store.dispatch('quickPurchase/handleLimit', request)
    if (!total) return false
    const { is_activity_goods = 0 } = goods
    return putIntoCart(info, { option_id, total, is_activity_goods, ...store.state.quickPurchase.cartChooseInfo })
  },

  /** Begins an order of a product; returns what the order's page is opened with. */
  async createOrder(_: unknown, request: BuyRequest): Promise<OrderQuery | undefined> {
    const info = productOf(request)
    if (!info) return undefined
    const { goods } = info.data
    const option_id = optionOf(goods, request.option_id)
    // A product by appointment is chosen by its times.
    if (!isBooked(goods) && isRefused(obstacles.option(goods, option_id))) return undefined
    const total = await store.dispatch('quickPurchase/handleLimit', request)
    if (!total) return undefined
    const times = isBooked(goods) ? bookedTimes() : []
    const obstacle =
      obstacles.stock(goods.stock) ??
      obstacles.login() ??
      obstacles.permission(info.perm.buy) ??
      obstacles.warehouse(goods) ??
      (isBooked(goods) && !times.length ? '请选择预约时间' : undefined)
    if (isRefused(obstacle)) return undefined
    const ordered = { goods_id: goods.id, option_id, total }
    if ((await beginOrder({ info, ordered, team: request.extend_params, times })) !== true) return undefined
    const { is_origin, liverId } = request
    return { ...ordered, type: goods.type, ...shownTerms(info, is_origin), room_id: liverId || undefined }
  },

  sendFormData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitGoodsForm(form)
  },

  /** The form of goods that are sold by agreement. */
  sendBargainData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitBargainForm(form)
  },
}

const quickPurchase = { namespaced: true as const, state, mutations, getters, actions }

export const store = addModule(orderStore, 'quickPurchase', quickPurchase)
