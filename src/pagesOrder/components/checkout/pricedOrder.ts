import type { ConfirmedGoods, OrderConfirmRecord } from '@/api/records/checkout'
import type { Money } from '@/api/records/common'
import { goodsType, type GoodsType } from '@/api/records/goods'
import { dispatch, orderActivity } from '@/api/records/order'
import { GOODS_ACTIVIYIES, takesDeposit } from '@/common/activity'
import { productKey } from '@/common/cartRows'
import { creditName } from '@/mall'
import type { Query } from '@/shell'
import { store, usableWays } from '@/store/orderCreate'
import { fixedMoney } from '@/util'

/** The order of the order page as the mall priced it last, and what follows from it. */
export class PricedOrder {
  /** The query of the page's address. */
  query: Query = {}
  order?: OrderConfirmRecord
  /** The type of the first product, which decides what the page asks for. */
  goodsType: GoodsType = goodsType.physical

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

  /** The shopper has changed the cart on another phone since it was loaded on this one. */
  get differsFromCart() {
    const { goods } = this.query
    if (!goods) return false
    const shown = goods.split(',')
    const ordered = this.goods.map(productKey)
    // What is free may be a gift of the mall.
    const paid = this.goods.filter(({ price_unit }) => Number(price_unit)).map(productKey)
    return shown.some((key) => !ordered.includes(key)) || paid.some((key) => !shown.includes(key))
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
