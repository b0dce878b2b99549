import { api, succeeded } from '@/api'
import type { AppointmentTime } from '@/api/records/appointment'
import type { Id, Money, Numeric } from '@/api/records/common'
import type { FormSubmission } from '@/api/records/form'
import type { GoodsDetailInfo, GoodsOptionsInfo } from '@/api/records/goods'
import { getActivityName, isSoldAlone } from '@/common/activity'
import { isBooked, limitQuantity, type TeamTerms } from '@/common/purchase'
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

export interface Choice {
  /** 0 or nothing while none is chosen. */
  option_id?: Id
  total: number
  /** Alone, at the normal price, though the goods are in an activity. */
  is_origin?: boolean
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

  /** The quantity that the limits of the goods allow. */
  handleLimit(_: unknown, { total }: Pick<Choice, 'total'>): number | undefined {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return undefined
    const { goods, buy_num } = info.data
    const allowed = limitQuantity(goods, buy_num, total)
    const isShort = Number(goods.ext_field.buy_limit) === 1 && Number(allowed.total) > Number(goods.stock)
    return isRefused(allowed.refusal ?? (isShort ? '库存不足' : undefined)) ? undefined : allowed.total
  },

  /** The form of the goods at hand as the shopper filled it in. */
  async validForm(): Promise<FormSubmission | undefined> {
    const info = store.state.quickPurchase.detailInfo
    return info ? filledForm(info) : undefined
  },

  /** Puts the goods at hand into the cart, or gives the cart row at hand its new option. */
  async addCart(_: unknown, { option_id: chosen, total: wanted }: Choice): Promise<boolean> {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return false
    const { goods } = info.data
    const option_id = optionOf(goods, chosen)
    if (isRefused(obstacles.option(goods, option_id) ?? obstacles.warehouse(goods))) return false
    const total = await store.dispatch('quickPurchase/handleLimit', { total: wanted })
    if (!total) return false
    return putIntoCart(info, { option_id, total, ...store.state.quickPurchase.cartChooseInfo })
  },

  /** Begins an order of the goods at hand; gives what its page is opened with. */
  async createOrder(
    _: unknown,
    { option_id: chosen, total: wanted, is_origin }: Choice,
  ): Promise<OrderQuery | undefined> {
    const info = store.state.quickPurchase.detailInfo
    if (!info) return undefined
    const { goods } = info.data
    const option_id = optionOf(goods, chosen)
    // Goods by appointment are chosen by their time.
    if (!isBooked(goods) && isRefused(obstacles.option(goods, option_id))) return undefined
    const total = await store.dispatch('quickPurchase/handleLimit', { total: wanted })
    if (!total) return undefined
    const obstacle =
      obstacles.stock(goods.stock) ??
      obstacles.login() ??
      obstacles.permission(info.perm.buy) ??
      obstacles.warehouse(goods)
    if (isRefused(obstacle)) return undefined
    const ordered = { goods_id: goods.id, option_id, total }
    const isBegun = await beginOrder({ info, ordered })
    return isBegun ? { ...ordered, type: goods.type, ...shownTerms(info, is_origin) } : undefined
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
