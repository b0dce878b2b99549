import { expect, it } from 'vitest'
import type { ListedActivities } from '@/api/records/activity'
import type { GoodsRecord } from '@/api/records/goods'
import '@/store'
import { foundCard, markerOf, shelvedCard, suggestedCard } from './listedGoods'

const goods: GoodsRecord = {
  id: 1,
  title: '',
  sub_title: '',
  thumb: '',
  price: '99.90',
  original_price: '12000.20',
  min_price: '99.90',
  max_price: '99.90',
  has_option: '0',
  stock: 5,
  sales: 7,
  type: '0',
  ext_field: { show_sales: 1 },
}
const time = { id: 1, start_time: '', end_time: '' }
const range = { min_price: '8.00', max_price: '9.00' }
const button = { name: '', price_text: '面议', click_style: 1 }
const deposit: ListedActivities = {
  presell: {
    ...time,
    presell_type: 0,
    goods_info: { front_money: '10.00', front_money_deduct: '15.00', presell_stock: 1 },
  },
}
const seckill: ListedActivities = {
  seckill: { ...time, goods_info: [{ activity_price: '12.50' }], price_range: range },
}
const group = (inner_type: string): ListedActivities => ({
  groups: { ...time, inner_type, activity_price: '10.00', price_range: range, rules: { success_num: 2 } },
})
const price = { integer: '99', decimal: '.90' }

it.each<[string, Partial<GoodsRecord>, object]>([
  ['prices, sales and a way to buy', {}, { price, struckPrice: '￥1.20002万', sales: '销量:7', canBuy: true }],
  ['no former price of 0', { original_price: '0.00' }, { struckPrice: undefined }],
  [
    'the price of a flash sale',
    { activities: seckill },
    { price: { integer: '12', decimal: '.50' }, sales: undefined, button: '去购买' },
  ],
  ['its lowest price', { activities: seckill, has_option: '1' }, { price: { integer: '8', decimal: '.00' } }],
  [
    'the member price, not the sale price',
    { activities: { ...seckill, member_price: '5.00' } },
    { price: { integer: '5' } },
  ],
  ['the price of a team', { activities: group('0') }, { price: { integer: '10', decimal: '.00' }, canBuy: false }],
  ['that of the largest team', { activities: group('1') }, { price: { integer: '8', decimal: '.00' } }],
  ['a deposit', { activities: deposit }, { deposit: '￥10.00抵￥15', price, button: undefined, canBuy: false }],
  [
    'the text of its own button',
    { buy_button_status: '1', ext_field: { show_sales: 1, buy_button_settings: button } },
    { priceText: '面议', sales: undefined, canBuy: false },
  ],
  [
    'prices in an activity, in spite of its own button',
    { buy_button_status: '1', activities: seckill },
    { price: { integer: '12', decimal: '.50' } },
  ],
  ['a commission of 0', { activities: { commission: '0.00' } }, { commission: '预计佣金￥0.00' }],
  ['that it is sold out', { stock: '0' }, { isSoldOut: true }],
])('a suggested product shows %s', (_, own, card) => {
  expect(suggestedCard({ ...goods, ...own })).toMatchObject(card)
})

const paidAtOnce: ListedActivities = { presell: { ...deposit.presell!, presell_type: 1 } }

it.each<[string, Partial<GoodsRecord>, object]>([
  ['prices as they come', {}, { price, struckPrice: '￥12000.20', canBuy: true }],
  [
    'the sale price, not the member price',
    { activities: { ...seckill, member_price: '5' } },
    { price: { decimal: '.5' } },
  ],
  ['the price of a team', { activities: group('0') }, { price: { integer: '10' }, sales: '销量:7' }],
  ['the whole price of a pre-sale', { activities: paidAtOnce }, { price: { integer: '10' }, struckPrice: undefined }],
  ['the usual price beside a deposit', { activities: deposit }, { price, deposit: '￥10.00抵￥15' }],
  [
    'no commission on its own button',
    { buy_button_status: 1, activities: { commission: '1' } },
    { commission: undefined },
  ],
])('a found product shows %s', (_, own, card) => {
  expect(foundCard({ ...goods, ...own })).toMatchObject(card)
})

it.each<[string, Partial<GoodsRecord>, object]>([
  ['short prices', {}, { price: { decimal: '.9' }, struckPrice: '￥1.20002万', canBuy: true }],
  ['the member price', { activities: { member_price: '5.00' } }, { price: { integer: '5', decimal: '' } }],
  ['that it is sold out, before the sales', { stock: 0 }, { sales: '已售罄 销量:7', canBuy: false }],
])('a product on the page of categories shows %s', (_, own, card) => {
  expect(shelvedCard({ ...goods, ...own })).toMatchObject(card)
})

it.each<[string | undefined, Partial<GoodsRecord>]>([
  ['限时秒杀', { activities: { ...group('0'), ...seckill }, is_recommand: 1 }],
  ['推荐', { is_recommand: '1', is_hot: 1 }],
  [undefined, {}],
])('its corner says %s', (text, own) => {
  expect(markerOf({ ...goods, ...own })?.text).toBe(text)
})
