import type { Flag, Id, MediaPath, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'
import type { GoodsDetail, GoodsDetailInfo, GoodsType } from './goods'

/** An item of the points mall: a product or a coupon, sold for points and money. */
export interface CreditGoodsRecord {
  id: Id
  /** "1" a coupon, "0" a product. */
  type: Numeric
  min_price: Money
  min_price_credit: Numeric
  credit_shop_stock: Numeric
  sale: Numeric
}

export interface ListedCreditGoods extends CreditGoodsRecord {
  goods_id: Id
  shop_goods?: {
    title: string
    sub_title: string
    thumb: MediaPath
    has_option: Flag
    price: Money
    goods_type: GoodsType
  }
  shop_coupon?: Pick<CouponRecord, 'coupon_name' | 'content' | 'coupon_sale_type' | 'balance' | 'credit'>
}

interface DetailInfo<Goods> extends Omit<GoodsDetailInfo, 'data' | 'perm'> {
  credit_shop: CreditGoodsRecord & {
    /** "0": no limit to what one member exchanges. */
    goods_limit_type: string
    goods_limit_num: Numeric
  }
  data: Omit<GoodsDetailInfo['data'], 'goods'> & { goods: Goods }
  /** Whether this member may exchange it. */
  perm: { buy: boolean }
  type?: Numeric
  dispatch_express?: Numeric
}

export type ExchangedGoods = DetailInfo<GoodsDetail>
export type ExchangedCoupon = DetailInfo<CouponRecord>
export type CreditGoodsDetailInfo = ExchangedGoods | ExchangedCoupon

export interface CreditShopSetting {
  /** 1: the points mall is open. */
  status: Numeric
  /** "0": no after-sales once an order is completed, "1": for `finish_order_refund_days` days. */
  finish_order_refund_type: Flag
  finish_order_refund_days?: Numeric
  /** "1": points are not given back with a refund. */
  refund_rule: Flag
}
