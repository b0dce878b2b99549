import { expect, it } from 'vitest'
import type { CreditShopSetting } from '@/api/records/creditGoods'
import type { CreditSetting } from '@/api/records/setting'
import { creditRules, creditShopRules } from './rules'

const texts = (rules: { text: string }[]) => rules.map(({ text }) => text)

const credit: CreditSetting = {
  credit_text: '金豆',
  credit_limit_type: '1',
  credit_limit: 500,
  basic_credit_num: 100,
  credit_num: '1.00',
  credit_state: '1',
}
const shop: CreditShopSetting = {
  status: '1',
  finish_order_refund_type: '0',
  finish_order_refund_days: 7,
  refund_rule: '0',
}

it('says what points are worth', () => {
  expect(texts(creditRules('金豆', credit))).toEqual(['可获得金豆无限制', '100 金豆 = 1.00 元', '支持金豆抵扣'])
  const [limit, , use] = texts(creditRules('金豆', { ...credit, credit_limit_type: '2', credit_state: '0' }))
  expect([limit, use]).toEqual(['最多可获得 500 金豆', '不支持金豆抵扣'])
})

it('says whether goods bought with points can be given back', () => {
  const [late, points] = texts(creditShopRules('金豆', shop))
  expect([late, points]).toEqual(['订单完成后不支持申请售后', '售后退款时，金豆部分支持退还'])
  const [days, none] = texts(creditShopRules('金豆', { ...shop, finish_order_refund_type: '1', refund_rule: '1' }))
  expect([days, none]).toEqual(['订单完成后 7 天内支持申请售后', '售后退款时，金豆部分不支持退还'])
})
