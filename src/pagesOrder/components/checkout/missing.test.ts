import { expect, test, vi } from 'vitest'
import type { OrderConfirmRecord } from '@/api/records/checkout'
import { dispatch } from '@/api/records/order'
import { store } from '@/store/orderCreate'
import { createCheckout } from './checkout'
import { lapsedTime } from './deliveryTimes'
import { missing } from './missing'

const contact = { buyer_name: '林小满', buyer_mobile: '13800000001' }
const { express, intracity, pickUp } = dispatch
const over = '所选配送时间已失效，请重新选择'
/** At half past three. */
const hours = {
  span_detail: ['12:00-15:00', '15:00-18:00'],
  span_detail_now: ['15:00-18:00'],
  merchant_span_detail: { 7: ['15:00-18:00'], 8: ['15:00-18:00'] },
  merchant_span_detail_now: { 7: ['15:00-18:00'], 8: [] },
}

const ofMerchant = (verify_setting: object, more: object = {}) => ({
  sub_shop: [{ sub_shop_id: 9, goods_info: [{ type: '0' }], verify_setting, ...more }],
})

test.each<[what: string, dispatch_type: string, order: object, choices: object, lack?: string]>([
  ['that is sent', express, {}, {}],
  ['without an address', express, { address_id: 0 }, {}, '请添加收货地址'],
  ['that is delivered in the city', intracity, {}, {}],
  ['without its time of delivery', intracity, { delivery_time: '1' }, {}, '请选择配送时间'],
  ['with its time of delivery', intracity, { delivery_time: '1' }, { deliveryTime: '2026-05-01 15:00-18:00' }],
  ['for tomorrow', intracity, { delivery_time: '1' }, { deliveryTime: '2026-05-02 12:00-15:00' }],
  ['for hours that are over', intracity, { delivery_time: '1' }, { deliveryTime: '2026-05-01 12:00-15:00' }, over],
  ['for yesterday', intracity, { delivery_time: '1' }, { deliveryTime: '2026-04-30 15:00-18:00' }, over],
  [
    'of which one merchant has no hours today',
    intracity,
    {
      sub_shop: [
        { sub_shop_id: 7, sub_shop_name: '馋嘴小院', intracity_delivery_time: 1 },
        { sub_shop_id: 8, sub_shop_name: '晨露果园', intracity_delivery_time: 1 },
      ],
    },
    { merchant_delivery_time: { 7: '2026-05-01 15:00-18:00', 8: '2026-05-01 15:00-18:00' } },
    '晨露果园的配送时间已失效，请重新选择',
  ],
  ['to a place out of reach', intracity, { dispatch_intracity_error: { code: 230132 } }, {}, '超出同城配送范围'],
  [
    'that could be sent instead',
    intracity,
    { dispatch_intracity_error: { code: 230132 }, over_scope: 1 },
    {},
    '超出同城配送范围，请选择快递',
  ],
  ['that is picked up', pickUp, {}, contact],
  ['without a contact', pickUp, {}, {}, '请填写自提联系人信息'],
  ['with a wrong number', pickUp, {}, { ...contact, buyer_mobile: '1380000' }, '请填写正确的手机号'],
  ['without its time of pick-up', pickUp, { dispatch_verify_delivery_time: '1' }, contact, '请选择自提时间'],
  [
    'of products that no point has together',
    pickUp,
    { dispatch_verify_point_count: 0 },
    contact,
    '商品没有共同的自提点  请核对或拆分下单',
  ],
  ["without a merchant's point", pickUp, ofMerchant({ verify_compulsive_buyers: '1' }), contact, '未选择自提点'],
  [
    "with a merchant's point",
    pickUp,
    ofMerchant({ verify_compulsive_buyers: '1' }),
    { ...contact, merchant_address_id: { 9: 3 } },
  ],
  ["without a merchant's time of pick-up", pickUp, ofMerchant({ delivery_time: '1' }), contact, '请选择自提时间'],
  [
    "without a merchant's time of delivery",
    intracity,
    ofMerchant({}, { intracity_delivery_time: '1' }),
    {},
    '请选择配送时间',
  ],
])('tells what an order %s lacks', (_what, dispatch_type, order, choices, lack) => {
  vi.useFakeTimers({ now: new Date('2026-05-01 15:30') })
  const none = { buyer_name: '', buyer_mobile: '', deliveryTime: '', merchant_address_id: {} }
  store.commit('orderCreate/setOrderCreateInfo', { ...none, ...hours, ...choices, dispatch_type } as never)
  const checkout = createCheckout()
  const confirmed = { dispatch_type, address_id: 7, over_scope: 0, goods_info: [{ type: '0' }], ...order }
  checkout.order = confirmed as unknown as OrderConfirmRecord
  expect(missing(checkout) ?? lapsedTime(checkout)).toBe(lack)
})
