import { dispatch, type InvoiceRecord, type OrderDetail } from '@/api/records/order'
import { store } from '@/store'
import { rulesOf } from '../order/orderFacts'

export interface InfoRow {
  title: string
  text: string
  /** A button copies the text. */
  copies?: true
  /** The whole text, which a dialog shows, as the row may cut it short. */
  whole?: string
}

const never = '0000-00-00 00:00:00'

const deliveryTitles: Partial<Record<string, string>> = {
  [dispatch.pickUp]: '自提时间',
  [dispatch.intracity]: '配送时间',
}

const kinds = ['', '纸质', '电子']
const holders = ['', '个人', '企业']

const row = (title: string, text: string | undefined, more: Partial<InfoRow> = {}): InfoRow[] =>
  text ? [{ title, text, ...more }] : []

const wholeInvoice = ({ is_electronic, is_company, title, number, address }: InvoiceRecord) => {
  // 0 and 1 are invoices on paper: older ones have a 0.
  const kind = kinds[Number(is_electronic) || 1]
  const lines = [
    ['发票类型', kind && `${kind}发票`],
    ['抬头类型', holders[Number(is_company)]],
    ['发票抬头', title],
    ['税号', number],
    ['电子邮箱', address],
  ]
  return lines.flatMap(([name, value]) => (value ? `${name}：${value}` : [])).join('\n')
}

const invoiceRow = (invoice?: InvoiceRecord): InfoRow[] => {
  if (!Number(invoice?.is_company) || !invoice) return []
  const { is_electronic, is_company, title } = invoice
  const text = [kinds[Number(is_electronic)], holders[Number(is_company)], title].filter(Boolean).join(' ')
  return [{ title: '发票信息', text, whole: wholeInvoice(invoice) }]
}

/** The rows with the data of an order: its number, times, remark and invoice. */
export const orderRows = (order: OrderDetail): InfoRow[] => {
  const { pay_time, extra_package, buyer_remark } = order
  const card = rulesOf(order).find(({ gift_card }) => gift_card)?.gift_card
  const cardName = store.state.setting.giftSetting.card_title
  const deliveryTitle = deliveryTitles[order.dispatch_type]
  const deliveryTime = extra_package?.delivery_time
  return [
    ...row('订单编号', order.order_no, { copies: true }),
    ...row('服务门店', order.chain_shop_info?.name),
    ...row('下单时间', order.create_time),
    ...row('支付时间', pay_time === never ? '-' : pay_time),
    ...(card?.card_id ? [...row(`${cardName}名称`, card.card_title), ...row(`${cardName}号`, card.card_no)] : []),
    ...(deliveryTitle && deliveryTime !== never ? row(deliveryTitle, deliveryTime) : []),
    ...invoiceRow(order.invoice_info),
    ...row('买家备注', buyer_remark, { whole: buyer_remark }),
  ]
}
