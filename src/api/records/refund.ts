import type { AppointmentSlot } from './appointment'
import type { Code, DateTime, Flag, Id, JsonText, MediaPath, Money, Numeric } from './common'
import type { OrderGoodsRecord } from './order'

/** What the shopper asks for: his money back without or with returning the products, or an exchange. */
export const refundType = { refund: 1, return: 2, exchange: 3 } as const
export type RefundType = (typeof refundType)[keyof typeof refundType]

/** The status of an after-sales case; from 0 to 9 it is open. */
export const refundStatus = {
  refused: -1,
  applied: 0,
  /** The shopper has to send the products back now. */
  approved: 1,
  completed: 10,
  /** The shop has given the money back in another way than it was paid. */
  completedByHand: 11,
} as const

type Shipment<Who extends 'member' | 'seller'> = Record<`${Who}_express_${'name' | 'sn' | 'code' | 'encoding'}`, string>

export interface RefundRecord extends Shipment<'member'>, Shipment<'seller'> {
  refund_type: Numeric
  refund_type_text: string
  /** One of `refundStatus`; 2 and 3 mean that products are being sent. */
  status: Numeric
  price: Money
  credit: Numeric
  content: string
  create_time: DateTime
  reject_reason: string
  /** The time by which the products have to be sent back; only valid if `queue_id` isn't 0. */
  timeout_cancel: DateTime
  queue_id: Id
  /** A JSON list of paths of pictures. */
  images: JsonText | ''
  refund_name: string
  refund_mobile: string
  refund_address: string
  sub_shop_id?: Id
  sub_shop_info?: { logo: MediaPath; name: string; is_self_shop: Numeric }
}

export interface ListedRefund {
  order_id: Id
  /** "0": the case is about the whole order. */
  order_goods_id: Code
  refund_type: Numeric
  status: Numeric
  create_time: DateTime
  activity_type: Code
  order_goods: OrderGoodsRecord[]
  logo?: MediaPath
  name?: string
  is_self_shop?: Numeric
}

/** What can be asked for an order or one of its lines. */
export interface RefundOffer {
  refund_type: Partial<Record<'refund' | 'return' | 'exchange', unknown>>
  goods_info: OrderGoodsRecord[]
  refund_price: {
    price: Money
    /** 1: the shopper may ask for a smaller amount. */
    is_can_edit: Numeric
    credit?: Numeric
    balance_deduct?: Money
    gift_card_deduct?: Money
    dispatch_price?: Money
  }
  appointment_info?: AppointmentSlot[]
  sub_shop_info?: { sub_shop_id: Id; sub_shop_name: string; sub_shop_logo: MediaPath; is_self_shop: Numeric }
  /** The shop's notice, HTML. */
  refund_info: string
}

/** What an after-sales case is about: a whole order, or one of its lines. */
export interface RefundTarget {
  order_id: Id
  order_goods_id?: Id
}

export interface RefundDetail extends Pick<RefundOffer, 'goods_info' | 'appointment_info'> {
  refund: RefundRecord
  /** 1: the shopper can turn to the platform. */
  platform_join: Numeric
}

export interface RefundSubmission extends RefundTarget {
  refund_type: '1' | '2' | '3'
  /** Missing for an exchange. */
  price?: Money
  content: string
  /** A JSON list of paths of pictures. */
  images?: JsonText
  need_platform?: Flag
}

export interface ExpressCompany {
  name: string
  code: string
  key: string
}
