import type { ById, ConfirmedGoods, OrderConfirmRecord } from '@/api/records/checkout'
import type { Id, Money } from '@/api/records/common'
import { goodsType, type GoodsType } from '@/api/records/goods'
import { dispatch, orderActivity } from '@/api/records/order'
import { GOODS_ACTIVIYIES, takesDeposit } from '@/common/activity'
import { productKey } from '@/common/cartRows'
import { creditName } from '@/mall'
import type { Query } from '@/shell'
import { store, usableWays } from '@/store/orderCreate'
import { fixedMoney } from '@/util'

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

/** The order of the order page as the mall has priced it last, and placed it, and what follows from that. */
export class PricedOrder {
  /** The query of the page's address. */
  query: Query = {}
  order?: OrderConfirmRecord
  /** The type of the first product, which decides what the page asks for. */
  goodsType: GoodsType = goodsType.physical
  /** The order is on its way to the mall. */
  isSent = false
  /** Set as soon as the order exists; further taps only pay it. */
  placed?: PlacedOrder
  /** The answers to the forms of the placed order have been sent. */
  hasForms = false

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

  /** The quantities of all `goods`. */
  get totals() {
    return this.goods.map(({ total }) => Number(total))
  }

  /** The order can't be changed here any more. */
  get isFixed() {
    return this.isSent || this.placed !== undefined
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

  /** The products, without what is free: that may be a gift of the mall. */
  get paidGoods() {
    return this.goods.filter(({ price_unit }) => Number(price_unit)).map(productKey)
  }

  /** Whether other products are ordered than the shopper has seen: he may change the cart on another phone meanwhile. */
  differsFrom(seen: string[]) {
    const ordered = this.goods.map(productKey)
    return seen.some((key) => !ordered.includes(key)) || this.paidGoods.some((key) => !seen.includes(key))
  }

  /** The order is a pre-sale of which only the deposit is paid now. */
  get isDeposit() {
    return takesDeposit(this.presell)
  }

  /** Where the order goes, as the shopper reads it: the text of an address may change without its id. */
  get destination() {
    const { order } = this
    // Each merchant has a point of his own, which only the shopper chooses.
    if (order?.dispatch_type === dispatch.pickUp) return `point ${order.sub_shop ? '' : order.address_id}`
    const { address_province, address_city, address_area, address_detail } = order ?? {}
    const place = [address_province, address_city, address_area, address_detail]
    return [Number(order?.address_id) || 0, order?.buyer_name, order?.buyer_mobile, ...place].join()
  }

  /**
   * Remembers what the shopper has seen when he taps. The returned function names what he has to check, as the mall has
   * changed it since: the products, or where they go. He expects the place on screen, or the address that he chose last,
   * even if the page doesn't show it yet. Another way of dispatch brings a place along that he doesn't know.
   */
  remember(): () => string | undefined {
    const { order, dispatchType, destination, paidGoods } = this
    const chosen = Number(store.state.orderCreate.address_id)
    const isChosen = chosen && chosen !== Number(order?.address_id) && order?.dispatch_type === dispatchType
    return () => {
      if (this.differsFrom(paidGoods)) return '订单商品已变更，请核对'
      if (isChosen ? Number(this.order?.address_id) === chosen : this.destination === destination) return undefined
      return this.dispatchType === dispatch.pickUp ? '请确认自提点' : '请确认收货地址'
    }
  }

  /** What the shopper agrees to: the deposit now and the rest later, or the whole sum. */
  get due(): string {
    const sum = this.sumOf(this.order?.pay_price)
    return this.isDeposit ? `定金${this.sumOf(this.presell?.front_money)}+尾款${sum}` : sum
  }

  /** A sum in points and money, as the shopper reads it. */
  sumOf(money: Money | number = 0) {
    const credit = Number(this.order?.pay_credit)
    return `${credit ? `${credit}${creditName()}+` : ''}￥${fixedMoney(money)}`
  }
}
