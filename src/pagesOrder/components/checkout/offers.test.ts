import { expect, test } from 'vitest'
import type { OrderConfirmRecord } from '@/api/records/checkout'
import { store } from '@/store/orderCreate'
import { goneMeans } from './offers'

const part = (select_coupon_id: string, coupon: number[], more: object = {}) => ({
  select_coupon_id,
  activity_return_data: { coupon: coupon.map((id) => ({ id })), gift_card: [{ id: 31 }] },
  extra_discount_rules_package: [],
  ...more,
})

test.each<[what: string, chosen: object, order: object, kept?: object]>([
  ['a coupon and a card that are offered', { select_coupon_id: 5, select_gift_card_id: '31' }, part('', [4, 5])],
  [
    'a coupon that is applied, but not listed',
    { select_coupon_id: 5 },
    part('5', [], { extra_price_package: { coupon: '5.00' } }),
  ],
  ['the wish for no coupon', { select_coupon_id: -1, select_gift_card_id: -1 }, part('', [4])],
  ['no coupon that is still named, but not applied', { select_coupon_id: 5 }, part('5', []), { select_coupon_id: '' }],
  ['no coupon that has run out', { select_coupon_id: 5 }, part('', [4]), { select_coupon_id: '' }],
  ['no card that is spent', { select_gift_card_id: 32 }, part('', []), { select_gift_card_id: '' }],
  [
    "each merchant's coupon by itself",
    { merchant_select_coupon_id: { 7: 5, 8: 6 } },
    part('', [], { sub_shop: [part('', [5], { sub_shop_id: 7 }), part('', [5], { sub_shop_id: 8 })] }),
    { merchant_select_coupon_id: { 7: 5 } },
  ],
])('the order keeps %s', (_what, chosen, order, kept) => {
  const none = { select_coupon_id: '', select_gift_card_id: '', merchant_select_coupon_id: {} }
  store.commit('orderCreate/setOrderCreateInfo', { ...none, ...chosen })
  expect(goneMeans(order as unknown as OrderConfirmRecord)?.choices).toEqual(kept)
})
