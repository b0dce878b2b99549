import { expect, it } from 'vitest'
import type { ActivityName } from '@/api/records/activity'
import type { GoodsRecord } from '@/api/records/goods'
import '@/store'
import { saleCard } from './saleCard'

const cardOf = (name: ActivityName, activities: object, goods = {}) => {
  const record = { id: 7, title: '茶杯', price: '69.00', min_price: '59.00', original_price: '0', has_option: '0' }
  return saleCard(name, { ...record, ...goods, activities } as unknown as GoodsRecord).card
}

const sale = { activity_price: '12.50', price_range: { min_price: '12000' }, rules: { success_num: 3 } }
const options = { has_option: '1' }

it.each<[string, ActivityName, object, object, object]>([
  ['the size of a team', 'groups', { groups: sale }, {}, { team: '3人团', price: '12.5', normalPrice: '单买价￥59' }],
  ['the lowest price of options', 'groups', { groups: sale }, options, { price: '1.2万', normalPrice: '单买价￥69' }],
  ['a ladder', 'groups', { groups: { ...sale, inner_type: '1' } }, {}, { team: '阶梯团', price: '1.2万' }],
  ['no team before it begins', 'groupsRebate', { preheat_activity: sale }, {}, { team: undefined, price: '12.5' }],
  [
    'which members get a free order',
    'groupsFission',
    { groupsFission: { ...sale, inner_type: 2 } },
    {},
    { terms: ['3人团', '随机免单'] },
  ],
  ['every digit of a flash sale', 'seckill', { seckill: { activity_price: '12345' } }, {}, { price: '1.2345万' }],
  ['a former price', 'seckill', { seckill: sale }, { original_price: '99.00' }, { formerPrice: '¥99' }],
  [
    'a deposit',
    'presell',
    { presell: { presell_type: 0, goods_info: { front_money: 10, front_money_deduct: '20.00' } } },
    {},
    { terms: ['定金', '￥10抵￥20'], price: '69.00' },
  ],
  [
    'a pre-sale paid at once',
    'presell',
    { presell: { presell_type: 1, goods_info: { front_money: 48 } } },
    {},
    { price: '48' },
  ],
  ['the normal price of a product that takes no part', 'groups', {}, {}, { price: '69.00' }],
])('shows %s', (_, name, activities, goods, card) => {
  expect(cardOf(name, activities, goods)).toMatchObject(card)
})
