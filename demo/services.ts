import type { Order } from './seed/orders'
import { fromNow, written } from './clock'

const accountFields = JSON.stringify(['卡号', '激活码'].map((key) => ({ key, type: 'text' })))

/** The keys of one virtual card; the second is so long that it needs a line of its own. */
const account = (order: Order, piece: number) => ({
  config: accountFields,
  data: JSON.stringify({
    value1: `TS${order.id}${String(piece).padStart(4, '0')}`,
    value2: `KEY-${order.code}-${order.code}-${order.code}-${piece}`,
  }),
  use_address: '1' as const,
  use_address_title: '激活地址',
  use_address_address: 'https://example.com/activate',
  use_description: '1' as const,
  use_description_title: '使用说明',
  use_description_remark: '登录后进入会员中心，填写激活码即可',
})

/** How often a counting card is used up. */
export const uses = 10
/** Of a counting card, in milliseconds from its payment: 180 days. */
const validity = 180 * 86_400_000

const countingRefund = {
  refund_status: 1,
  refund_name: '联系售后',
  refund_click_type: 2,
  refund_phone_number: '0571-88000009',
  refund_pop_content: '',
  refund_pop_pic: '',
}

/**
 * Gives a paid order what comes without a parcel: a text, the keys of cards, or the codes of a counting card.
 * Whatever else is ordered is left to the shop.
 */
export const provide = (order: Order) => {
  const [{ type }] = order.orderGoods
  if (type === '1' || type === '2') {
    order.dispatch_type = '50'
    order.status = '30'
    for (const line of order.orderGoods) line.status = '30'
  }
  if (type === '1')
    for (const line of order.orderGoods)
      Object.assign(line, {
        auto_deliver: '1',
        auto_deliver_content: `下载地址：https://example.com/files/${order.id}，提取码 ${order.code.slice(-4)}`,
      })
  if (type === '2') {
    const pieces = order.orderGoods.reduce((sum, { total }) => sum + Number(total), 0)
    order.virtual_account_data = Array.from({ length: pieces }, (_, piece) => account(order, piece + 1))
  }
  if (type === '5') {
    order.order_type = '50'
    order.verify_counting_settings = countingRefund
    order.verify_counting_code = Array.from({ length: uses }, (_, index) => ({
      id: order.id * 100 + index,
      code: String(Number(order.code) * 100 + index),
      is_used: 0,
      status_text: '待使用',
      log: [],
    }))
    order.verify_counting = {
      settings: countingRefund,
      time_limit_start: order.pay_time,
      time_limit_end: written(new Date(Date.parse(order.pay_time) + validity)),
      times_can_use: uses,
    }
  }
}

/** Uses up one code of a counting card; the last one ends the order. */
export const useCode = (order: Order, place = '西湖文三路自提点') => {
  const code = order.verify_counting_code?.find(({ is_used }) => !Number(is_used))
  if (!code) return false
  code.is_used = 1
  code.status_text = '已使用'
  code.log.push({ id: code.id, title: place, create_time: fromNow() })
  return true
}

/** How much of a counting card is left, as lists and the voucher tell it. */
export const usesLeft = ({ verify_counting_code = [] }: Order) =>
  verify_counting_code.filter(({ is_used }) => !Number(is_used)).length

/** A counting card whose time is up. */
export const hasExpired = ({ verify_counting }: Order) => (verify_counting?.time_limit_end ?? '9') <= fromNow()
