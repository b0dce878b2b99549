import type { CreditShopSetting } from '@/api/records/creditGoods'
import type { CreditSetting } from '@/api/records/setting'

/** One paragraph of a page of rules. */
export interface Rule {
  title: string
  text: string
}

/** How points are earned and what they are worth; `name` is the shop's word for them. */
export const creditRules = (
  name: string,
  { credit_limit_type, credit_limit, basic_credit_num, credit_num, credit_state }: CreditSetting,
): Rule[] => [
  {
    title: `${name}上限`,
    text: Number(credit_limit_type) === 2 ? `最多可获得 ${credit_limit} ${name}` : `可获得${name}无限制`,
  },
  { title: `${name}换算规则`, text: `${basic_credit_num} ${name} = ${credit_num} 元` },
  { title: `${name}抵扣`, text: `${credit_state === '0' ? '不' : ''}支持${name}抵扣` },
]

const afterSales: Partial<Record<string, (days: CreditShopSetting['finish_order_refund_days']) => string>> = {
  0: () => '订单完成后不支持申请售后',
  1: (days) => `订单完成后 ${days} 天内支持申请售后`,
}

/** The rules for products that are bought with points. */
export const creditShopRules = (
  name: string,
  { finish_order_refund_type, finish_order_refund_days, refund_rule }: CreditShopSetting,
): Rule[] => [
  { title: '订单售后', text: afterSales[finish_order_refund_type]?.(finish_order_refund_days) ?? '' },
  { title: `${name}退还规则`, text: `售后退款时，${name}部分${refund_rule === '1' ? '不' : ''}支持退还` },
  { title: '其他', text: `${name}商品订单不支持分销，不支持优惠叠加` },
]
