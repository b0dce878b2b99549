import { inject, reactive, toRaw, type InjectionKey } from 'vue'
import { api, succeeded, successOf, type Success } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import {
  noDispatch,
  type ById,
  type ConfirmedGoods,
  type OrderConfirmRecord,
  type OrderedGoods,
} from '@/api/records/checkout'
import type { Id, Money } from '@/api/records/common'
import type { FormTemplate } from '@/api/records/form'
import { goodsType, type GoodsType } from '@/api/records/goods'
import { dispatch, orderActivity } from '@/api/records/order'
import { GOODS_ACTIVIYIES, takesDeposit } from '@/common/activity'
import { forgetAttempt } from '@/common/attempts'
import { decorator } from '@/decorator'
import { creditName } from '@/mall'
import { showToast, type Query } from '@/shell'
import { store, usableWays } from '@/store/orderCreate'
import { clone, fixedMoney } from '@/util'
import { offerForms, timesOf } from './offers'
import { askPrice } from './requests'
import { orderTotals, takeBack } from './takeBack'

type Confirmed = Success<{ order: OrderConfirmRecord; form?: FormTemplate }>
type Choices = typeof store.state.orderCreate

/** The refusals that ask for a login or a mobile number: its form opens over the page, which stays open for it. */
const asksForAccount = ({ error }: { error: number | string }) => includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, error)

/** What was placed: one order, or one for each merchant. */
export interface PlacedOrder {
  ids: Id[]
  /** Those of `ids` that still have to be paid. */
  unpaid: Id[]
  /** The id of each merchant's order, by merchant: the answers to his form are sent with it. */
  formOrders: ById<Id>
  /** The price of all orders together. */
  price: number
}

/**
 * The state of the order page: the order as the back end priced it last. The shopper's choices are in the store's
 * `orderCreate`; `choose` writes them there and requests a new price.
 */
export class Checkout {
  /** The query of the page's address. */
  query: Query = {}
  /** Names the attempt to place this order, built from what is bought: a reload finds the attempt by it. */
  composition = ''
  /** The page was reloaded, so the store still has the shopper's choices. */
  isReloaded = false
  order?: OrderConfirmRecord
  /** The quantities for which the order was priced last, one for each of `goods`. */
  totals: number[] = []
  /** The type of the first product, which decides what the page asks for. */
  goodsType: GoodsType = goodsType.physical
  isConfirming = false
  /** The last request for a price got no reply, or the page never got a first price for want of a login. */
  isLost = false
  /** The mall refuses this order as a whole: the page closes. */
  isRefused = false
  /**
   * The very array that this page has put into the store's `goods_info`. Another order page that opens over this one
   * replaces it, by which `ownsStore` knows whose choices the store holds.
   */
  ordered: unknown
  /** Set as soon as the order exists; further taps only pay it. */
  placed?: PlacedOrder
  /** The answers to the forms of the placed order have been sent. */
  hasForms = false
  /** The choices of this page, kept while another page covers it. */
  kept?: { order: Choices; form: typeof store.state.form }
  /** The former values of choices that are not priced yet: `takeBack` restores them if the mall refuses. */
  former: Partial<Choices> = {}
  /** The shopper has saved pick-up contacts, from which he can choose. */
  hasContacts = false
  /** The shopper has ticked that the deposit of a pre-sale is not refunded. */
  acceptsDeposit = false
  /** The number of the last request for a price: replies to earlier ones are ignored. */
  turn = 0
  /** The last change of a quantity in the cart, which has to be done before the order is priced. */
  cartChange?: Promise<unknown>
  /** Set while the last choice is being read or priced; resolves to false if the mall refuses it. */
  pending?: Promise<boolean>

  get dispatchType() {
    return store.state.orderCreate.dispatch_type
  }

  /** The ways of dispatch from which the shopper can choose. */
  get ways() {
    return usableWays(store.state.orderCreate.dispatch_status)
  }

  /** One part for each merchant; the order itself where there are no merchants. */
  get parts() {
    return this.order ? (this.order.sub_shop ?? [this.order]) : []
  }

  get goods(): ConfirmedGoods[] {
    return this.parts.flatMap(({ goods_info }) => goods_info)
  }

  /** The order is sent from the shop's warehouse, and the shopper chooses the express company. */
  get isFromWarehouse() {
    const isSent = this.goodsType === goodsType.physical && this.dispatchType === dispatch.express
    return isSent && Boolean(store.state.setting.wareSetting)
  }

  /** The shopper has pasted a sender and a receiver from which no address could be read so far: no order without it. */
  get isUnread() {
    const { drop_ship_string, address_code } = store.state.orderCreate.drop_ship_info ?? {}
    return store.state.setting.dropSettings.wap_template === 0 && Boolean(drop_ship_string) && !address_code
  }

  /** The terms of the pre-sale; undefined for any other order. */
  get presell() {
    const isPresell = String(this.order?.activity_type) === orderActivity.presell
    return isPresell ? this.order?.extra_discount_rules_package[0]?.presell : undefined
  }

  /** The shopper came from a sale (`in_sale`), but the order was priced without one: the sale has ended. */
  get hasLostSale() {
    const { order } = this
    if (this.query.in_sale !== '1' || !order || Number(order.activity_type)) return false
    return ![order, ...this.parts]
      .flatMap((part) => [part.extra_price_package, ...part.extra_discount_rules_package])
      .some((sign) => GOODS_ACTIVIYIES.some((name) => name in sign))
  }

  /** The order is a pre-sale of which only the deposit is paid now. */
  get isDeposit() {
    return takesDeposit(this.presell)
  }

  /** The sum in points and money, as the shopper reads it. */
  sumOf(money: Money | number = this.order?.pay_price ?? 0) {
    const credit = Number(this.order?.pay_credit)
    return `${credit ? `${credit}${creditName()}+` : ''}￥${fixedMoney(money)}`
  }

  begin(query: Query) {
    const { appointment_info, extend_params, composed } = store.state.orderCreate
    this.query = query
    this.isReloaded = composed === JSON.stringify(query)
    this.composition = `order ${JSON.stringify([query, appointment_info, extend_params])}`
  }

  open() {
    const { goods_id, option_id = '', total = '1', type, is_cart, plugin, credit_good_type } = this.query
    store.commit('orderCreate/setOrderCreateInfo', { composed: JSON.stringify(this.query) })
    // After a reload the quantity chosen here counts, not the one in the address.
    const isFresh = goods_id && !this.isReloaded
    const goods = isFresh ? [{ goods_id, option_id, total }] : store.state.orderCreate.goods_info
    this.setGoods(is_cart === '1' ? [] : goods)
    const isVirtual = type === goodsType.virtual || type === goodsType.cardKey
    const isUnsent = isVirtual && this.dispatchType !== dispatch.pickUp
    const isCoupon = plugin === 'creditShop' && credit_good_type === '1'
    if (isUnsent || isCoupon) store.commit('orderCreate/setOrderCreateInfo', { dispatch_type: noDispatch })
    if (type === goodsType.appointment) {
      store.commit('orderCreate/setOrderCreateInfo', { dispatch_type: dispatch.pickUp })
      this.goodsType = goodsType.appointment
    }
    if (isVirtual) this.goodsType = goodsType.virtual
    store.commit('orderCreate/setOrderCreateInfo', { deliveryTime: '', merchant_delivery_time: {} })
    return this.confirm()
  }

  /** Called when another page covers this one: keeps the choices, which another order page would replace. */
  leave() {
    if (this.ownsStore) this.kept = clone({ order: store.state.orderCreate, form: store.state.form })
  }

  /** Called when the page shows again. Puts its choices back if another order page has replaced them in the store. */
  async resume() {
    const { changeAddress, changeDropInfo } = store.state.orderCreate
    if (!this.order) return this.isLost ? this.confirm() : undefined
    if (!this.ownsStore && this.kept) {
      store.commit('form/restore', this.kept.form)
      store.commit('orderCreate/setOrderCreateInfo', clone(this.kept.order))
      this.ordered = store.state.orderCreate.goods_info
      await this.confirm()
    } else if (!this.placed && (changeAddress || changeDropInfo)) {
      // A refusal restores the address that was priced last.
      if (changeAddress) this.former = { ...this.former, address_id: this.former.address_id ?? this.order.address_id }
      store.commit('orderCreate/setOrderCreateInfo', { changeAddress: false, changeDropInfo: false })
      await this.choose({})
    }
  }

  /** Called when the page closes. Replies that come later are ignored, so that they can't reach the next order. */
  close() {
    if (this.placed) forgetAttempt(this.composition)
    this.turn++
    if (!this.ownsStore) return
    this.ordered = undefined
    store.commit('orderCreate/clearOrder')
    store.commit('form/resetForm')
    store.commit('form/resetFormList')
  }

  /** Whether the choices in the store are those of this page. */
  get ownsStore() {
    return this.ordered === store.state.orderCreate.goods_info
  }

  setGoods(goods: OrderedGoods[]) {
    store.commit('orderCreate/setGoodsInfo', goods)
    this.ordered = store.state.orderCreate.goods_info
  }

  /** Writes the shopper's choices to the store and requests a new price. */
  choose(choices: Partial<Choices>) {
    const former: Partial<Choices> = {}
    for (const [name, value] of Object.entries(store.state.orderCreate))
      if (name in choices) Object.assign(former, { [name]: value })
    // `address_id` alone would be restored for the way of dispatch that is chosen now, which may be refused as well.
    if ('address_id' in choices) former.cacheAddressId = { ...store.state.orderCreate.cacheAddressId }
    this.former = { ...former, ...this.former }
    store.commit('orderCreate/setOrderCreateInfo', choices)
    return this.confirm()
  }

  /** Fills in the member's default contact for the pick-up, unless he has already chosen or typed one. */
  async takeContact() {
    const reply = await successOf(api.orderApi.getContact({ page: 1 }, { cache: 100, errorToast: false }))
    if (!reply || !this.ownsStore) return
    const [first] = reply.list
    this.hasContacts = Number(reply.total) > 0
    const { buyer_name, buyer_mobile } = store.state.orderCreate
    if (buyer_name || buyer_mobile || Number(first?.is_default) !== 1) return
    store.commit('orderCreate/setOrderCreateInfo', { buyer_name: first.name, buyer_mobile: first.mobile })
  }

  /** Changes the quantity of one product and requests a new price. */
  async setTotal(goods: ConfirmedGoods, total: number) {
    goods.total = total
    orderTotals(this, [goods])
    await this.choose({})
  }

  confirm() {
    return this.waitFor(this.price())
  }

  async waitFor(work: Promise<boolean>) {
    this.pending = work
    await work
    if (this.pending === work) this.pending = undefined
  }

  /** Waits until nothing is pending; returns false if the last choice was refused or could not be priced. */
  async isSettled() {
    let isTaken = true
    while (this.pending) isTaken = await this.pending
    return isTaken
  }

  async price(): Promise<boolean> {
    const turn = ++this.turn
    this.isConfirming = true
    const wanted = this.goods.map(({ total }) => Number(total))
    // This request carries the address that is chosen by now.
    store.commit('orderCreate/setOrderCreateInfo', { changeAddress: false })
    const reply = await askPrice(this).catch(() => undefined)
    if (turn !== this.turn) return true
    // Another order page has taken the store over: `resume` requests the price again.
    if (this.order && !this.ownsStore) return true
    // Another address was chosen meanwhile, on its own page: its price counts.
    if (this.order && store.state.orderCreate.changeAddress) {
      void this.resume()
      return true
    }
    this.isConfirming = false
    this.isLost = !reply || (!this.order && asksForAccount(reply))
    if (reply && succeeded(reply)) {
      this.accept(reply)
      // The cart may have kept another quantity than the one that was asked for.
      return wanted.every((total, index) => total === this.totals[index])
    }
    if (reply && !takeBack(this)) this.isRefused = !asksForAccount(reply)
    return false
  }

  /**
   * Requests the price once more before the order is placed, and returns the sum. Returns undefined if the shopper has
   * to look at the order again: no price came, or the mall replaced the `address` that he saw.
   */
  async review(address: Id = 0): Promise<string | undefined> {
    await this.confirm()
    if (this.isLost || this.isRefused || this.isConfirming) return undefined
    const isSamePlace = String(this.order?.address_id ?? 0) === String(address)
    return isSamePlace ? this.sumOf() : undefined
  }

  accept({ order, form }: Confirmed) {
    const isFirst = !this.order
    const { cacheAddressId, dispatch_type } = store.state.orderCreate
    const wanted = Number(cacheAddressId[dispatch_type])
    // The mall replaces an address that was deleted meanwhile: the shopper has to hear of it.
    if (wanted && dispatch_type !== dispatch.pickUp && Number(order.address_id) !== wanted)
      showToast('原收货地址已失效，请确认收货地址')
    this.order = order
    this.former = {}
    this.totals = this.goods.map(({ total }) => Number(total))
    if (!order.sub_shop) this.goodsType = order.goods_info[0].type
    const { address_id = 0, warehouse_id } = order
    store.commit('orderCreate/setOrderCreateInfo', {
      changeAddress: false,
      address_id,
      ...(this.isFromWarehouse && Number(warehouse_id) && { warehouse_id }),
    })
    if (isFirst) offerForms(order, form)
    void this.takeTimes(order)
    void decorator.getModule('diymenu').getCartNum()
  }

  async takeTimes(order: OrderConfirmRecord) {
    const times = await timesOf(order)
    if (times && toRaw(this.order) === toRaw(order) && this.ownsStore)
      store.commit('orderCreate/setOrderCreateInfo', times)
  }
}

export const createCheckout = (): Checkout => reactive(new Checkout())

export const checkoutKey: InjectionKey<Checkout> = Symbol('checkout')

/** For a component of the order page: `setup: () => ({ checkout: useCheckout() })`. */
export const useCheckout = (): Checkout => {
  const checkout = inject(checkoutKey)
  if (!checkout) throw new Error('This component belongs to the order page')
  return checkout
}
