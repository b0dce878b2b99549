import { inject, reactive, type InjectionKey } from 'vue'
import { api, fresh, succeeded, successOf, type Success } from '@/api'
import { noDispatch, type ConfirmedGoods, type OrderConfirmRecord, type OrderedGoods } from '@/api/records/checkout'
import type { FormTemplate } from '@/api/records/form'
import { goodsType } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { findAttempt, forgetAttempt } from '@/common/attempts'
import { decorator } from '@/decorator'
import { showToast, type Query } from '@/shell'
import { store } from '@/store/orderCreate'
import { clone, pause } from '@/util'
import { hangTime } from '@/util/queue'
import { deliveryHours, goneMeans, offerForms, pickUpHours } from './offers'
import { PricedOrder } from './pricedOrder'
import { askPrice, asksForAccount } from './requests'
import { present, takeBack, write, type Changes, type Unpriced } from './unpriced'

type Confirmed = Success<{ order: OrderConfirmRecord; form?: FormTemplate }>
type Choices = typeof store.state.orderCreate

/**
 * The state of the order page. The shopper's choices are in the store's `orderCreate`; `choose` writes them there and
 * requests a new price.
 */
export class Checkout extends PricedOrder {
  /** Names the attempt to place this order, built from what is bought: a reload finds the attempt by it. */
  composition = ''
  /** The page was reloaded, so the store still has the shopper's choices. */
  isReloaded = false
  /** The last request for a price got no reply, or the mall asks for a login first. The choices stand. */
  isLost = false
  /** The mall refuses this order as a whole: the page closes. */
  isRefused = false
  /** Why the mall has refused the last price. */
  refusal = ''
  /** Which of his choices the last `review` has found gone. */
  loss = ''
  /**
   * The very array that this page has put into the store's `goods_info`. Another order page that opens over this one
   * replaces it, by which `ownsStore` knows whose choices the store holds.
   */
  ordered: unknown
  /** The choices of this page, kept while another page covers it. */
  kept?: { order: Choices; form: typeof store.state.form }
  /** The choices that the price on the page doesn't contain yet: the mall may still refuse them. */
  unpriced: Unpriced[] = []
  /** The shopper has saved pick-up contacts, from which he can choose. */
  hasContacts = false
  /** The shopper has ticked that the deposit of a pre-sale is not refunded. */
  acceptsDeposit = false
  /** The number of the last request for a price. Each choice leads to a new one, and only its reply is shown. */
  turn = 0
  /** Set while the last choice is being read or priced; resolves to false if the mall refuses it. */
  pending?: Promise<boolean>

  get isConfirming() {
    return this.pending !== undefined
  }

  begin(query: Query) {
    const { appointment_info, extend_params, composed } = store.state.orderCreate
    this.query = query
    this.isReloaded = composed === JSON.stringify(query)
    this.composition = `order ${JSON.stringify([query, appointment_info, extend_params])}`
  }

  open() {
    const { goods_id, option_id = '', total = '1', type, is_cart, plugin, credit_good_type } = this.query
    store.commit('orderCreate/setOrderCreateInfo', {
      composed: JSON.stringify(this.query),
      changeAddress: false,
      changeDropInfo: false,
    })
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
  resume() {
    if (!this.ownsStore && this.kept) {
      store.commit('form/restore', this.kept.form)
      store.commit('orderCreate/setOrderCreateInfo', clone(this.kept.order))
      this.ordered = store.state.orderCreate.goods_info
    } else if (!this.isLost && !this.isRefused) return undefined
    return this.isFixed ? undefined : this.confirm()
  }

  /** Called when the page closes. */
  close() {
    if (this.placed) forgetAttempt(this.composition)
    if (!this.ownsStore) return
    this.ordered = undefined
    store.commit('orderCreate/clearOrder')
    store.commit('form/resetForm')
    store.commit('form/resetFormList')
  }

  /** Whether the choices in the store are those of this page. If not, no reply may change them. */
  get ownsStore() {
    return this.ordered === store.state.orderCreate.goods_info
  }

  setGoods(goods: OrderedGoods[]) {
    store.commit('orderCreate/setGoodsInfo', goods)
    this.ordered = store.state.orderCreate.goods_info
  }

  /**
   * Writes the shopper's choices to the store and requests a new price. If the mall refuses them, they are set back to
   * their `former` values.
   */
  async choose(changes: Changes, former = present(this, changes)): Promise<void> {
    if (this.isFixed) return showToast('订单已提交，如需修改请取消后重新下单')
    this.unpriced.push({ turn: this.turn + 1, former })
    write(this, changes)
    await this.confirm()
  }

  /** Takes over the address or sender that the shopper has chosen on another page, which has written it to the store. */
  async takeOver() {
    if (!this.ownsStore || !this.kept) return
    store.commit('orderCreate/setOrderCreateInfo', { changeAddress: false, changeDropInfo: false })
    const { address_id, cacheAddressId, drop_ship_info } = this.kept.order
    await this.choose({}, { address_id, cacheAddressId, drop_ship_info })
  }

  /** Fills in the member's default contact for the pick-up, unless he has already chosen or typed one. */
  async takeContact() {
    const reply = await successOf(api.orderApi.getContact({ page: 1 }, { ...fresh, errorToast: false }))
    if (!reply || !this.ownsStore) return
    const [first] = reply.list
    this.hasContacts = Number(reply.total) > 0
    const { buyer_name, buyer_mobile } = store.state.orderCreate
    if (buyer_name || buyer_mobile || Number(first?.is_default) !== 1) return
    store.commit('orderCreate/setOrderCreateInfo', { buyer_name: first.name, buyer_mobile: first.mobile })
  }

  /** Changes the quantity of one product. */
  setTotal(goods: ConfirmedGoods, total: number) {
    const place = this.goods.indexOf(goods)
    return this.choose({ totals: this.totals.map((present, index) => (index === place ? total : present)) })
  }

  confirm() {
    return this.waitFor(this.price(this.pending))
  }

  /**
   * Loads the price without being asked, after the app was away. Unless the mall names one, the page stays as it is: the
   * tap that places the order asks again.
   */
  async renew() {
    if (!this.order || this.isFixed || this.pending) return
    const { turn } = this
    const reply = await askPrice(this, { errorToast: () => false }).catch(() => undefined)
    if (!reply || !succeeded(reply) || turn !== this.turn || !this.ownsStore) return
    if (goneMeans(reply.order)) await this.confirm()
    else this.accept(reply)
  }

  async waitFor(work: Promise<boolean>) {
    this.pending = work
    await work
    if (this.pending === work) this.pending = undefined
  }

  /** Waits until nothing is pending; returns false if a choice was refused or could not be priced. */
  async isSettled() {
    let isTaken = true
    while (this.pending) isTaken = (await this.pending) && isTaken
    return isTaken
  }

  /** `earlier` is what was pending before this request. */
  async price(earlier?: Promise<boolean>, isRepeated = false): Promise<boolean> {
    const turn = ++this.turn
    const wanted = this.totals.join()
    this.isRefused = false
    // A refusal that isn't about a new choice costs him a coupon, or closes the page: it might be a passing one.
    const isAskedAgain = !isRepeated && !this.unpriced.length
    // A refusal means nothing to a shopper who has left the page, or whose order was placed before the page opened.
    const errorToast = (isLost: boolean) =>
      (isLost || !isAskedAgain) && this.ownsStore && (this.order !== undefined || !findAttempt(this.composition))
    const reply = await askPrice(this, { errorToast }).catch(() => undefined)
    const isRefused = reply !== undefined && !succeeded(reply) && !asksForAccount(reply)
    // The refusals of earlier requests tell which choice this one is about.
    if (isRefused) {
      this.refusal = reply.message
      await earlier
    }
    // Another order page has taken the store over: `resume` asks again.
    if (!this.ownsStore) return true
    if (isRefused && takeBack(this, turn)) {
      this.isLost = false
      // Without other choices, the price on the page holds again.
      if (this.unpriced.length || turn !== this.turn) void this.confirm()
      return false
    }
    const isAccepted = reply !== undefined && succeeded(reply)
    if (isAccepted) for (const choice of this.unpriced) choice.isAccepted ||= choice.turn <= turn
    if (turn !== this.turn) return true
    if (isRefused && isAskedAgain) return this.price(earlier, true)
    // Some malls refuse the price because of a coupon or card that is gone: it may be had without them.
    const gone = isAccepted ? goneMeans(reply.order) : isRefused ? goneMeans() : undefined
    if (gone) {
      // Each further price has fewer of his choices, so this comes to an end.
      store.commit('orderCreate/setOrderCreateInfo', gone.choices)
      const isTaken = await this.price(earlier)
      if (this.isRefused) return false
      this.loss = `所选${gone.names}已不可用`
      if (!findAttempt(this.composition)) showToast(`${this.loss}，请确认订单金额`)
      return isTaken
    }
    this.isRefused = isRefused
    this.isLost = !isAccepted && !isRefused
    if (!isAccepted) return false
    this.accept(reply)
    // The cart may have kept another quantity than the one that was asked for.
    return wanted === this.totals.join()
  }

  /**
   * Requests price and hours once more before the order is placed, and returns the sum. Returns undefined if no price
   * came: the shopper has to look at the order again.
   */
  async review(): Promise<string | undefined> {
    this.loss = ''
    // Both at the same time. The hours matter less: if their call hangs, the order doesn't wait for it.
    await Promise.all([this.confirm(), Promise.race([this.loadHours(), pause(hangTime)])])
    return this.isLost || this.isRefused || this.isConfirming ? undefined : this.due
  }

  accept({ order, form }: Confirmed) {
    const isFirst = !this.order
    const { cacheAddressId, dispatch_type } = store.state.orderCreate
    const wanted = Number(cacheAddressId[dispatch_type])
    // The mall replaces an address that was deleted meanwhile: the shopper has to hear of it.
    if (wanted && dispatch_type !== dispatch.pickUp && Number(order.address_id) !== wanted)
      showToast('原收货地址已失效，请确认收货地址')
    this.order = order
    this.unpriced = []
    // The query names the products that the cart has shown.
    const { goods } = this.query
    if (isFirst && goods && this.differsFrom(goods.split(','))) showToast('订单商品与购物车所选不一致，请核对')
    if (!order.sub_shop) this.goodsType = order.goods_info[0].type
    const { address_id = 0, warehouse_id } = order
    store.commit('orderCreate/setOrderCreateInfo', {
      address_id,
      ...(this.isFromWarehouse && Number(warehouse_id) && { warehouse_id }),
    })
    if (isFirst) offerForms(order, form, this.isReloaded)
    if (order.dispatch_type === dispatch.pickUp) store.commit('orderCreate/setOrderCreateInfo', pickUpHours(order))
    else void this.loadHours()
    void decorator.getModule('diymenu').getCartNum()
  }

  /** Loads the hours for a delivery in the city. */
  async loadHours() {
    const isDelivered = () => this.order?.dispatch_type === dispatch.intracity
    const hours = this.order && isDelivered() && (await deliveryHours(this.order))
    // Meanwhile he may have chosen to pick it up, at other hours.
    if (hours && isDelivered() && this.ownsStore) store.commit('orderCreate/setOrderCreateInfo', hours)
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
