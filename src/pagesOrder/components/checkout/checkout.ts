import { inject, reactive, type InjectionKey } from 'vue'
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

/** A login or a number is asked for over the page, which waits. */
const asksForAccount = ({ error }: { error: number | string }) => includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, error)

/** The order when it is placed, or the orders of several merchants. */
export interface PlacedOrder {
  ids: Id[]
  unpaid: Id[]
  /** The order to which the answers of a merchant's form belong, by merchant. */
  formOrders: ById<Id>
  /** What has to be paid for all of it. */
  price: number
}

/**
 * The order that the page puts together, as the back end priced it last. What the shopper chooses stands in the store's
 * `orderCreate`; `choose` writes it there and has the order priced anew.
 */
export class Checkout {
  query: Query = {}
  /** Tells this order from those that are put together of something else. */
  composition = ''
  /** The page was loaded anew while the shopper was on it. */
  isReloaded = false
  order?: OrderConfirmRecord
  /** Of its goods, as they were priced. */
  totals: number[] = []
  /** Of the first goods. */
  goodsType: GoodsType = goodsType.physical
  isConfirming = false
  /** The last choice could not be priced: nothing came back. */
  isLost = false
  /** This order can't be had. */
  isRefused = false
  /** The goods of this page as the store holds them: another purchase that begins over it brings its own. */
  ordered: unknown
  placed?: PlacedOrder
  /** The answers to the forms of the placed order have been sent. */
  hasForms = false
  kept?: { order: Choices; form: typeof store.state.form }
  /** What the choices that are not priced yet have taken the place of. */
  former: Partial<Choices> = {}
  /** The shopper has saved who picks orders up. */
  hasContacts = false
  /** The shopper knows that the deposit of a pre-sale is not given back. */
  acceptsDeposit = false
  /** The price asked for last; earlier ones no longer count. */
  turn = 0
  cartChange?: Promise<unknown>
  /** What the order has to wait for: its last choice is being read or priced. False where it can't be had. */
  pending?: Promise<boolean>

  get dispatchType() {
    return store.state.orderCreate.dispatch_type
  }

  /** The ways in which it can reach the buyer. */
  get ways() {
    return usableWays(store.state.orderCreate.dispatch_status)
  }

  /** The parts of the order: one for each merchant, else the order itself. */
  get parts() {
    return this.order ? (this.order.sub_shop ?? [this.order]) : []
  }

  get goods(): ConfirmedGoods[] {
    return this.parts.flatMap(({ goods_info }) => goods_info)
  }

  /** Sent by the shop's warehouse, with a company that the shopper chooses. */
  get isFromWarehouse() {
    const isSent = this.goodsType === goodsType.physical && this.dispatchType === dispatch.express
    return isSent && Boolean(store.state.setting.wareSetting)
  }

  /** The pasted sender and receiver are not read yet, or can't be: the order must wait. */
  get isUnread() {
    const { drop_ship_string, address_code } = store.state.orderCreate.drop_ship_info ?? {}
    return store.state.setting.dropSettings.wap_template === 0 && Boolean(drop_ship_string) && !address_code
  }

  /** The terms of a pre-sale. */
  get presell() {
    const isPresell = String(this.order?.activity_type) === orderActivity.presell
    return isPresell ? this.order?.extra_discount_rules_package[0]?.presell : undefined
  }

  /** The shopper came for the price of a sale, of which the order has no sign any more. */
  get hasLostSale() {
    const { order } = this
    if (this.query.in_sale !== '1' || !order || Number(order.activity_type)) return false
    return ![order, ...this.parts]
      .flatMap((part) => [part.extra_price_package, ...part.extra_discount_rules_package])
      .some((sign) => GOODS_ACTIVIYIES.some((name) => name in sign))
  }

  /** Only a deposit is paid now. */
  get isDeposit() {
    return takesDeposit(this.presell)
  }

  /** What is paid, in points and money, as the shopper reads it. */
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

  /** The page is covered: what it composes stays with it. */
  leave() {
    if (this.ownsStore) this.kept = clone({ order: store.state.orderCreate, form: store.state.form })
  }

  /** The page shows again, perhaps after a purchase that began over it, or with another address. */
  async resume() {
    const { changeAddress, changeDropInfo } = store.state.orderCreate
    if (!this.order) return this.isLost ? this.confirm() : undefined
    if (!this.ownsStore && this.kept) {
      store.commit('form/restore', this.kept.form)
      store.commit('orderCreate/setOrderCreateInfo', clone(this.kept.order))
      this.ordered = store.state.orderCreate.goods_info
      await this.confirm()
    } else if (changeAddress || changeDropInfo) await this.choose({})
  }

  /** The page has gone: what still comes for it must not reach the next order. */
  close() {
    if (this.placed) forgetAttempt(this.composition)
    this.turn++
    if (!this.ownsStore) return
    this.ordered = undefined
    store.commit('orderCreate/clearOrder')
    store.commit('form/resetForm')
    store.commit('form/resetFormList')
  }

  get ownsStore() {
    return this.ordered === store.state.orderCreate.goods_info
  }

  setGoods(goods: OrderedGoods[]) {
    store.commit('orderCreate/setGoodsInfo', goods)
    this.ordered = store.state.orderCreate.goods_info
  }

  /** Takes what the shopper has chosen, and has the order priced anew. */
  choose(choices: Partial<Choices>) {
    const former: Partial<Choices> = {}
    for (const [name, value] of Object.entries(store.state.orderCreate))
      if (name in choices) Object.assign(former, { [name]: value })
    this.former = { ...former, ...this.former }
    store.commit('orderCreate/setOrderCreateInfo', choices)
    return this.confirm()
  }

  /** Offers the member's own contact for the pick-up; one that he has chosen or typed stays. */
  async takeContact() {
    const reply = await successOf(api.orderApi.getContact({ page: 1 }, { cache: 100, errorToast: false }))
    if (!reply || !this.ownsStore) return
    const [first] = reply.list
    this.hasContacts = Number(reply.total) > 0
    const { buyer_name, buyer_mobile } = store.state.orderCreate
    if (buyer_name || buyer_mobile || Number(first?.is_default) !== 1) return
    store.commit('orderCreate/setOrderCreateInfo', { buyer_name: first.name, buyer_mobile: first.mobile })
  }

  /** Changes the quantity of one of its goods. */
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

  /** Whether the order is what the shopper has chosen last, as soon as that is known. */
  async isSettled() {
    let isTaken = true
    while (this.pending) isTaken = await this.pending
    return isTaken
  }

  async price(): Promise<boolean> {
    const turn = ++this.turn
    this.isConfirming = true
    const wanted = this.goods.map(({ total }) => Number(total))
    const reply = await askPrice(this).catch(() => undefined)
    if (turn !== this.turn) return true
    this.isConfirming = false
    this.isLost = !reply || (!this.order && asksForAccount(reply))
    if (reply && succeeded(reply)) {
      this.accept(reply)
      // The cart may have refused a quantity.
      return wanted.every((total, index) => total === this.totals[index])
    }
    if (reply && !takeBack(this)) this.isRefused = !asksForAccount(reply)
    return false
  }

  /**
   * Has the order priced once more before it is placed; gives its sum, or nothing when the shopper has to look at it
   * again: it can't be had so, or goes elsewhere than to the address that he saw.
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
    // Never another one without a word.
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
    if (times && this.ownsStore) store.commit('orderCreate/setOrderCreateInfo', times)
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
