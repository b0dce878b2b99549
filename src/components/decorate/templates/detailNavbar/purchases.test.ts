import { expect, it } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { navbarPurchases } from './purchases'

type Params = DecorateComponent<'detail_navbar'>['params']

const goods = { price: '12.50', min_price: '10.00', has_option: '0', stock: 5 }
const plain = { goods, goodsType: '0', hidecartbtn: 0, canbuy: true, textbuy: '立即购买' }
const ownButton = {
  ...goods,
  buy_button_status: 1,
  form_status: 0,
  ext_field: { buy_button_settings: { name: '咨询' } },
}
const rules = { limit_type: '1', limit_num: 2, success_num: 2, single_buy: '1' }
const team = { inner_type: '0', activity_price: '8.00', activity_stock: 3, rules }
const seckill = { activity_stock: 3, rules }

/** Each button as a text: its price, its label, and the action or the toast that a tap brings. */
const offer = (params: object) => {
  const purchases = navbarPurchases(params as Params)
  if (typeof purchases === 'string') return purchases
  return purchases.map(({ price = '', text, refusal, action }) =>
    [`${price}${text}`, refusal ?? [action.btn, action.activeName].filter(Boolean).join(' ')].join(': '),
  )
}

it.each<[string, object, string | string[]]>([
  ['ordinary goods', plain, ['加入购物车: add', '立即购买: buy']],
  ['an appointment', { ...plain, goodsType: '3' }, ['立即预约: buy']],
  ['goods without stock', { ...plain, canbuy: false }, '已售罄'],
  ['goods of a closed merchant', { ...plain, sub_shop_info: { sub_shop_status: 0 } }, '商户已打烊'],
  ['a button of its own', { ...plain, goods: ownButton }, ['咨询: bargaining']],
  ['a button of its own with a form', { ...plain, goods: { ...ownButton, form_status: 1 } }, ['咨询: buy']],
  ['such goods in an activity', { ...plain, goods: ownButton, isBargain: true }, ['加入购物车: add', '立即购买: buy']],
  [
    'a flash sale of a closed merchant',
    { ...plain, activityName: 'seckill', seckill, sub_shop_info: { sub_shop_status: 0 } },
    ['¥12.5原价购买: buy', '马上抢: buy seckill'],
  ],
  [
    'a flash sale of which the member has his share',
    { ...plain, activityName: 'seckill', seckill: { ...seckill, buy_count: 2 } },
    ['¥12.5原价购买: buy', '马上抢: 购买超过限制'],
  ],
  [
    'a flash sale that is sold out',
    { ...plain, activityName: 'seckill', canbuy: false, seckill: { ...seckill, activity_stock: 0 } },
    ['¥12.5原价购买: buy', '已抢光: '],
  ],
  ['a group', { ...plain, activityName: 'groups', groups: team }, ['￥12.5单独购买: buy', '￥8我要开团: buy groups']],
  [
    'a rebate group whose member has a team and his share',
    { ...plain, activityName: 'groupsRebate', groupsRebate: { ...team, has_open: 1, buy_count: 2 } },
    ['￥8我要开团: 您已有正在进行的拼团'],
  ],
  [
    'a free order, whatever the member has',
    { ...plain, activityName: 'groupsFission', groupsFission: { ...team, has_open: 1, buy_count: 2 } },
    ['￥8.00我要开团: buy groupsFission'],
  ],
  [
    'a free order without stock',
    { ...plain, activityName: 'groupsFission', groupsFission: { ...team, activity_stock: 0 } },
    ['￥8.00我要开团: 库存不足'],
  ],
])('the bar under %s', (_, params, offered) => {
  expect(offer(params)).toEqual(offered)
})
