import type { Code, DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'
import type { PayList } from './payment'

/** The shop's words and pictures for its gift cards. */
export interface GiftCardSetting {
  card_title: string
  card_center_title: string
  card_center_banner: MediaPath
  active_center_title: string
  active_center_banner: MediaPath
  active_note?: string
}

export interface GiftCardOption {
  id: Id
  card_id: Id
  denomination: Money
  price: Money
  stock: Numeric
}

/** The rules of a card design. */
export interface GiftCardRules {
  title: string
  note: string
  /** What a card can pay for: 0 all products, 1 only those listed, 2 all but those listed. */
  goods_limit_type: Numeric
  goods_info: { id: Id }[]
  /** 1: valid until `expire_time`; 2: for `expire_day` days from its activation. */
  expire_time_type: Numeric
  expire_day: Numeric
  expire_time: DateTime
  /** "1": cards may be given away. */
  is_share: Code
}

/** A card design that the shop sells. */
export interface GiftCardKind extends GiftCardRules {
  id: Id
  /** "1": the design has pictures of its own, in `images`. */
  image_type: Code
  images?: MediaPath[]
  min_denomination: Money
  max_denomination: Money
  options: GiftCardOption[]
  show_stock: Numeric
  buy_limit_info?: { can_buy_num: Numeric }
}

/** The order of a gift card, until it is paid. */
export interface GiftCardBill {
  order_id: Id
  pay_price: Money
  pay_type: PayList
}

/** A card that the member holds. */
export interface GiftCardRecord {
  id: Id
  card_no: string
  card_title: string
  denomination: Money
  surplus_money: Money
  /** The name of a built-in picture, or the path of a stored one. */
  image: string
  expire_time: DateTime
  /** "1": activated. */
  active_status: Flag
  /** "2": given away. */
  is_share: Code
  is_can_share: Numeric
  has_share_history: Numeric
  share_content: string
  /** How it was given away last: `type` "1" by number and password, "2" by link. */
  share_info?: { type: string; content: string; card_no: string; create_time: DateTime; receive_time: DateTime }
  card_info: GiftCardRules
}

/** A card that the shopper is about to receive. */
export interface OfferedGiftCard {
  card_info: GiftCardRules & { denomination: Money; surplus_money: Money }
  image: string | MediaPath[]
  card_no: string
  share_content?: string
}

export interface GiftCardOrder {
  id: Id
  image: string
  title: string
  denomination: Money
  total: Numeric
  count_info: { wait_count: Numeric; active_count: Numeric; share_count: Numeric }
  create_time: DateTime
  pay_price: Money
  pay_type_text: string
  order_no: string
  card_info: { title: string; denomination: Money }
  member_card: Pick<GiftCardRecord, 'id' | 'card_no' | 'active_status' | 'is_share'>[]
}

export interface GiftCardLogEntry {
  id: Id
  /** 1 activation, 2 payment, 3 refund. */
  type: Numeric
  money: Money
  create_time: DateTime
  card_title: string
  card_no: string
  order_no: string
}

export interface GiftCardShareEntry {
  id: Id
  image: string
  title: string
  denomination: Money
  share_time: DateTime
  /** "2": activated by the person who received it. */
  is_share: Code
}

export interface GiftCardActivationEntry {
  id: Id
  title: string
  card_no: string
  surplus_money: Money
  create_time: DateTime
}
