import type { DateTime, Id, JsonText, MediaPath, Money, Numeric } from './common'

export interface VerifyGoods {
  title: string
  option_title: string
  /** 0 physical, 1 virtual, 5 counting card. */
  type: Numeric
  total: Numeric
  price_unit: Money
  credit_unit: Numeric
  thumb: MediaPath
  refund_type?: Numeric
  refund_status?: Numeric
  form_data?: { content: JsonText }
}

/** An order as the person at the counter sees it. */
export interface VerifyDetail {
  /** 1: this account may verify the code. */
  point_auth: Numeric
  order: {
    order_no: string
    status: Numeric
    status_text: string
    order_type: Numeric
    pay_price: Money
    pay_credit: Numeric
    buyer_remark: string
    create_time: DateTime
    pay_time: DateTime
    finish_time: DateTime
    cancel_time: DateTime
    refund_status: Numeric
    orderGoods: VerifyGoods[]
  }
  verify_order: {
    /** One of `voucherStatus`. */
    status: Numeric
    /** 0: a pick-up. */
    type: Numeric
    order_id: Id
    code_id: Id
    log_id?: Id
    /** Uses left, or "不限次". */
    can_use_number: Numeric
    settings?: { goods?: { type: Numeric; type_order_limit: Numeric; type_goods_limit: Numeric } }
    verify_point_id: Id
    title: string
    buyer_name: string
    buyer_mobile: string
    log_create_time?: DateTime
    log_times?: Numeric
    log_is_used?: Numeric
    auto_status?: Numeric
  }
  form?: { content: JsonText }
  /** Who has verified it; missing until then. */
  user_info?: { name: string }
  code?: string
  code_info?: { is_used: Numeric }
}

export interface VerifyLogRecord {
  create_time: DateTime
  /** 1: verified by a verifier, else by the buyer himself. */
  type: Numeric
  username: string
  goods_info: VerifyGoods[]
  total: Numeric
  pay_price: Money
  pay_credit: Numeric
  order_id: Id
  log_id: Id
  code_id: Id
}

export interface CountingCardRecord {
  order_id: Id
  thumb: MediaPath
  goods_title: string
  time_limit_start: DateTime
  /** "长期有效" if there is no end. */
  time_limit_end: DateTime
  /** The uses that are left; 0 or less: there is no limit. */
  can_use_number: Numeric
}
