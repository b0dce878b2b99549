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
  filledForm,
  refuse,
  prepareForm,
  prepareOrder,
  obstacles,
  optionOf,
  putIntoCart,
  sameProduct,
  shownTerms,
  type NewOrder,
} from './purchaseSteps'

/** The options of a product, with the prices for buying it alone or in one activity. */
export interface OptionSet extends Partial<GoodsOptionsInfo>, TeamTerms {
  /** The level of the team, where larger teams pay less. */
  ladder?: Numeric
}

/** A time that the shopper has booked. */
export interface AppointSlot extends Pick<AppointmentTime, 'id' | 'start' | 'price'> {
  /** Its beginning and end. */
  date: string
  /** The day as "2024-05-01". */
  timestemp: string
  stock_now: Numeric
  /** For how many people. */
  total: number
}

export interface BuyRequest extends Choice {
  /** The product; if missing, the one in the store. */
  detailInfo?: GoodsDetailInfo
  /** The live room from which the shopper came. */
  liverId?: Id
  /** The cart row that gets this option in place of its former one. */
  row?: Id
}

const state = () => ({
  /** The product that the shopper is about to buy, or to put into the cart. */
  detailInfo: null as GoodsDetailInfo | null,
  optionsInfo: {} as OptionSet,
  /** The booked times, by day. */
  appointList: {} as Record<string, AppointSlot[]>,
})
type State = ReturnType<typeof state>

const mutations = {
  /** Also prepares the form that the shopper has to fill in for this product. */
  setGoodDetail(state: State, reply: GoodsDetailInfo | null) {
    prepareForm(reply)
    state.detailInfo = reply && { ...reply }
  },
  /** For the same product, loaded again: the answers in its form stay. */
  renewGoodDetail(state: State, reply: GoodsDetailInfo | null) {
    state.detailInfo = reply && { ...reply }
  },
  setOptionsInfo(state: State, reply: OptionSet) {
    state.optionsInfo = { ...reply }
  },
  setAppointList(state: State, slots: State['appointList']) {
    state.appointList = slots
  },
}

const getters = {
  /** The member's price for each bookable time, by the id of the time. */
  appointMemberPrice({ detailInfo, optionsInfo }: State): Record<string, { min_price: Money }> {
    const times = Object.values(optionsInfo.options ?? {}).flatMap(({ appointment = [] }) => appointment)
    const ofOptions = times.flatMap(({ id, activity }) => (activity?.member_price ? [[id, activity.member_price]] : []))
    return { ...detailInfo?.activity?.time_list, ...Object.fromEntries(ofOptions) }
  },
}

const productOf = ({ detailInfo }: BuyRequest) => detailInfo ?? store.state.quickPurchase.detailInfo

/** The booked times as an order sends them. */
const bookedTimes = (): OrderedTime[] =>
  Object.values(store.state.quickPurchase.appointList)
    .flat()
    .map(({ id, timestemp, total }) => ({ date: timestemp, appointment_id: id, total }))

/**
 * If the mall or a check refuses, an action shows the reason and returns undefined or false: its caller has to stop
 * then.
 */
const actions = {
  /**
   * Loads a product with its options; rejects if a call gets no answer. From a card, a product is bought at the price of a
   * flash sale, while teams are only joined on its own page. The cart has no such prices.
   */
  async getQuickPurchaseData(
    _: unknown,
    { goodId, isForCart }: { goodId: Id; isForCart?: boolean },
  ): Promise<GoodsDetailInfo | undefined> {
    store.commit('quickPurchase/setGoodDetail', null)
    store.commit('quickPurchase/setOptionsInfo', {})
    const isMeant = sameProduct()
    const reply = await api.goodApi.goodDetail({ id: goodId })
    if (!isMeant()) return undefined
    if (!succeeded(reply)) {
      // The page frame has shown the message, if there is one.
      if (!reply.message) showToast('请求错误')
      return undefined
    }
    const hasOptions = isOn(reply.data.goods.has_option) && isSoldAlone(reply.activity)
    const isInSale = getActivityName(reply.activity) === 'seckill'
    const asked = { goods_id: goodId, is_original_buy: isInSale && isForCart ? ('1' as const) : undefined }
    const options = hasOptions ? await store.dispatch('quickPurchase/getGoodOptions', asked) : {}
    if (!options || !isMeant()) return undefined
    const activeName = isInSale && !isForCart ? 'seckill' : undefined
    store.commit('quickPurchase/setOptionsInfo', { ...options, activeName })
    store.commit('quickPurchase/setGoodDetail', reply)
    return reply
  },

  async getGoodOptions(_: unknown, asked: { goods_id: Id; is_original_buy?: '1' }): Promise<OptionSet | undefined> {
    const reply = await api.goodApi.getGoodOptions(asked)
    return succeeded(reply) ? reply : undefined
  },

  /** Returns the quantity that may be bought; undefined if none may. */
  handleLimit(_: unknown, request: BuyRequest): number | undefined {
    const info = productOf(request)
    if (!info) return undefined
    const { total, refusal } = limitPurchase(info, request)
    return refuse(refusal) ? undefined : total
  },

  /** Returns the filled form of the product in the store; undefined if an answer is wrong. */
  async validForm(): Promise<FormSubmission | undefined> {
    const info = store.state.quickPurchase.detailInfo
    return info ? filledForm(info) : undefined
  },

  /** Puts a product into the cart, or changes the option of a row. */
  async addCart(_: unknown, request: BuyRequest): Promise<boolean> {
    const info = productOf(request)
    if (!info) return false
    const { goods } = info.data
    const option_id = optionOf(goods, request.option_id)
    if (refuse(obstacles.option(goods, option_id) ?? obstacles.warehouse(goods))) return false
    const total = await store.dispatch('quickPurchase/handleLimit', request)
    if (!total) return false
    const { is_activity_goods = 0 } = goods
    return putIntoCart(info, {
      option_id,
      total,
      is_activity_goods,
      ...(request.row && { is_reelect: '1', id: request.row }),
    })
  },

  /** Checks and prepares the order of a product, which `openOrder` then begins. */
  async createOrder(_: unknown, request: BuyRequest): Promise<NewOrder | undefined> {
    const info = productOf(request)
    if (!info) return undefined
    const { goods } = info.data
    const option_id = optionOf(goods, request.option_id)
    // For a product by appointment the shopper chooses times, not an option.
    if (!isBooked(goods) && refuse(obstacles.option(goods, option_id))) return undefined
    const total = await store.dispatch('quickPurchase/handleLimit', request)
    if (!total) return undefined
    const times = isBooked(goods) ? bookedTimes() : []
    const obstacle =
      obstacles.stock(goods.stock) ??
      obstacles.login() ??
      obstacles.permission(info.perm.buy) ??
      obstacles.warehouse(goods) ??
      (isBooked(goods) && !times.length ? '请选择预约时间' : undefined)
    if (refuse(obstacle)) return undefined
    const { is_origin, liverId, extend_params: team } = request
    const ordered = { goods_id: goods.id, option_id, total }
    const purchase = { info, ordered, team, times }
    if ((await prepareOrder(purchase)) !== true) return undefined
    const terms = shownTerms(info, is_origin)
    return { purchase, query: { ...ordered, type: goods.type, ...terms, room_id: liverId || undefined } }
  },

  /** Sends the form of a product whose price is agreed with the shop. */
  sendBargainData(_: unknown, form: FormSubmission) {
    return api.orderApi.submitBargainForm(form)
  },
}

const quickPurchase = { namespaced: true as const, state, mutations, getters, actions }

export const store = addModule(orderStore, 'quickPurchase', quickPurchase)
