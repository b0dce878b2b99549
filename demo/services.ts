import type { Id } from '@/api/records/common'
import { fromNow, written } from './clock'
import type { Order } from './seed/orders'

const accountFields = JSON.stringify(['卡号', '激活码'].map((key) => ({ key, type: 'text' })))

/** The keys of one virtual card. The second is long enough to need a line of its own. */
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

/** How many uses a counting card has. */
export const uses = 10
/** The product whose counting card has no limit of uses. */
export const unlimitedCard = 1027

/** How long a counting card is valid, in days from its payment. */
export const validity = (goodsId: Id) => (Number(goodsId) === unlimitedCard ? 30 : 180)

const unlimited = '-1'
const isUnlimited = ({ verify_counting }: Order) => verify_counting?.times_can_use === unlimited

const newCode = ({ id, code }: Order, index: number) => ({
  id: id * 1000 + index,
  code: String(Number(code) * 1000 + index),
  is_used: 0,
  status_text: '待使用',
  log: [],
})

const countingRefund = {
  refund_status: 1,
  refund_name: '联系售后',
  refund_click_type: 2,
  refund_phone_number: '0571-88000009',
  refund_pop_content: '',
  refund_pop_pic: '',
}

/**
 * Delivers what needs no parcel: a text, the keys of virtual cards, or the codes of a counting card. Orders of other
 * goods are left to the shop.
 */
export const deliverWithoutParcel = (order: Order) => {
  const [{ type, goods_id }] = order.orderGoods
  const pieces = order.orderGoods.reduce((sum, { total }) => sum + Number(total), 0)
  if (type === '1' || type === '2') {
    order.dispatch_type = '50'
    order.status = '30'
    for (const line of order.orderGoods) line.status = '30'
  }
  if (type === '1')
    for (const line of order.orderGoods.filter(({ ext_field }) => !ext_field?.is_credit_shop_coupon))
      Object.assign(line, {
        auto_deliver: '1',
        auto_deliver_content: `下载地址：https://example.com/files/${order.id}，提取码 ${order.code.slice(-4)}`,
      })
  if (type === '2') order.virtual_account_data = Array.from({ length: pieces }, (_, piece) => account(order, piece + 1))
  if (type === '5') {
    order.order_type = '50'
    order.verify_counting_settings = countingRefund
    const hasLimit = Number(goods_id) !== unlimitedCard
    const codes = hasLimit ? uses * pieces : 1
    order.verify_counting_code = Array.from({ length: codes }, (_, index) => newCode(order, index))
    order.verify_counting = {
      settings: countingRefund,
      time_limit_start: order.pay_time,
      time_limit_end: written(new Date(Date.parse(order.pay_time) + validity(goods_id) * 86_400_000)),
      times_can_use: hasLimit ? codes : unlimited,
    }
  }
}

/** Uses one code of a counting card. Returns false if none is left. */
export const useCode = (order: Order, place = '西湖文三路自提点') => {
  const codes = order.verify_counting_code ?? []
  const code = codes.find(({ is_used }) => !Number(is_used))
  if (!code) return false
  if (isUnlimited(order)) codes.push(newCode(order, codes.length))
  code.is_used = 1
  code.status_text = '已使用'
  code.log.push({ id: code.id, title: place, create_time: fromNow() })
  return true
}

/** The uses that are left of a counting card. */
export const usesLeft = (order: Order) =>
  isUnlimited(order) ? Infinity : (order.verify_counting_code ?? []).filter(({ is_used }) => !Number(is_used)).length

/** The uses that are left, with a word in place of the number where there is no limit. */
export const countedUses = (order: Order, withoutLimit = unlimited) => {
  const left = usesLeft(order)
  return left === Infinity ? withoutLimit : left
}

/** Whether the time of a counting card is over. */
export const hasExpired = ({ verify_counting }: Order) => (verify_counting?.time_limit_end ?? '9') <= fromNow()
