// @vitest-environment jsdom
import { expect, it } from 'vitest'
import type { DecorateGoodsItem, GoodsGroup } from '@/api/records/design/goods'
import { goodsCard, type GoodsCard } from './goodsCard'

const shop = { credit: '积分', hasCommission: true }
const activity = { id: 1, start_time: '', end_time: '' }
const withButton = {
  price: 5,
  buy_button_status: 1,
  buy_button_settings: { name: '', price_text: '面议', click_style: 1 },
}
const absent = { price: undefined, priceText: undefined, sales: undefined }
const coupon = { act_type: '1', credit_shop_credit: 100, credit_shop_price: '0.00', shop_coupon_credit: 50 } as const

type Case = [string, Partial<DecorateGoodsItem>, Partial<GoodsCard>, Partial<GoodsGroup['params']>?]

it.each<Case>([
  ['a large price in 万, cut', { price: 12399 }, { price: { integer: '1', decimal: '.23万' } }],
  ['a smaller one as it is', { price: 9999.5 }, { price: { integer: '9999', decimal: '.5' } }],
  ['a labelled former price', { productprice: 20 }, { struckPrice: '门市价:￥20' }, { productpricetext: '门市价' }],
  ['no former price', {}, { struckPrice: undefined }],
  ['no price that is hidden', { price: 5 }, { price: undefined }, { showprice: '0' }],
  ['sales of none', {}, { sales: '销量:0' }],
  ['the text of its own button', withButton, { priceText: '面议', price: undefined, sales: undefined, canBuy: false }],
  [
    'prices while its activity is announced',
    { ...withButton, activities: { preheat_activity: { ...activity, activity_type: 'seckill' } } },
    { priceText: undefined, canBuy: true },
  ],
  ['no buy icon in an activity', { activities: { seckill: activity } }, { canBuy: false }],
  [
    'none where teams alone buy',
    { activities: { groupsFission: { ...activity, inner_type: 1, rules: { success_num: 2 } } } },
    { canBuy: false },
  ],
  ['points and money', { act_type: '0', credit_shop_credit: 100, credit_shop_price: '5.00' }, { credit: '100积分' }],
  ['points alone', { act_type: '0', credit_shop_credit: 100, credit_shop_price: '0.00' }, { priceText: '100积分' }],
  ['what a coupon costs', { ...coupon, shop_coupon_balance: '9.90' }, { struckPrice: '50积分￥9.90' }],
  ['the commission', { commission: '3.50' }, { commission: '预计佣金￥3.50' }, { commisionstyle: '0' }],
  ['no empty commission', { commission: '0.00' }, { commission: undefined }, { commisionstyle: '0' }],
  ['that it is sold out', { stock: '0' }, { isSoldOut: true, canBuy: false }],
  ['nothing about an unknown stock', {}, { isSoldOut: false }],
])('a card shows %s', (_, item, card, params) => {
  const group = {
    params: { goodstype: '0', showprice: '1', showproductprice: '1', showsales: '1', ...params },
    style: { liststyle: 'block two' },
  } as const
  expect({ ...absent, ...goodsCard({ gid: 1, ...item }, group, shop) }).toMatchObject(card)
})
