import { expect, it, vi } from 'vitest'
import type { CouponTerms } from '@/api/records/couponDetail'
import { notesOf, offerOf, termsOf } from './terms'

vi.mock('@/mall', () => ({ creditName: () => '积分' }))

const coupon = {
  is_free: '1',
  balance: '0.00',
  credit: '0',
  limit_member: '0',
  get_max_type: '0',
  get_max: 2,
  default_description: '',
  description: '<p>全店通用</p>',
} as Partial<CouponTerms> as CouponTerms

const item = {
  min_price: '9.90',
  min_price_credit: 100,
  goods_limit_type: 2,
  goods_limit_num: 1,
  goods_limit_day: 7,
  member_level_limit_type: 0,
  member_level_name: ['金卡', '银卡'],
  member_group_limit_type: 1,
  member_group_name: ['老友'],
} as unknown as CouponTerms['credit_shop']

it.each<[string, Partial<CouponTerms>, string, string[]]>([
  ['a free one', {}, '立即领取', ['不限制', '不限制', '免费领取']],
  [
    'one for two levels',
    { get_max_type: '1', limit_member: ['金卡', '银卡'] },
    '立即领取',
    ['金卡、银卡', '2张/人', '免费领取'],
  ],
  ['one for money', { is_free: '0', balance: '9.90' }, '9.9元', ['9.9元', '不限制', '不限制']],
  [
    'one for both',
    { is_free: '0', balance: '1.00', credit: '100' },
    '100积分+1元',
    ['1元', '消耗100积分', '不限制', '不限制'],
  ],
  [
    'one in the points mall for a group',
    { is_free: '0', balance: '5.00', credit_shop: item },
    '100积分+9.9元',
    ['9.9元', '消耗100积分', '老友', '每7天1张/人'],
  ],
  [
    'one in the points mall that some levels may not buy',
    { is_free: '0', credit_shop: { ...item!, member_level_limit_type: 2, goods_limit_type: 1 } },
    '100积分+9.9元',
    ['9.9元', '消耗100积分', '金卡、银卡不可购买', '1张/人'],
  ],
])('%s says what it costs and who may have it', (_name, changes, offer, texts) => {
  const changed = { ...coupon, ...changes }
  expect(offerOf(changed)).toBe(offer)
  expect(termsOf(changed).flatMap(({ rows }) => rows.map(([, text]) => text))).toEqual(texts)
})

it.each([
  ['', '无'],
  ['2', '<p>全店通用</p>'],
  ['限用一张', '限用一张'],
])('a description "%s" stands for "%s"', (default_description, notes) => {
  expect(notesOf({ ...coupon, default_description })).toBe(notes)
})
