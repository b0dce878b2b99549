/*
 * Checks the picker's rules as plain functions, without mounting a component: which option values
 * are greyed out, what price and stock are shown, which buttons are offered and what quantity is
 * allowed. The price, button and quantity cases describe a `Setting`; `terms` completes it with a
 * default product and passes it through the real `termsOf`. So the way an activity and an option
 * set are read is tested along with the rule itself.
 */
import { describe, expect, it } from 'vitest'
import type { GoodsOption, GoodsOptionsInfo } from '@/api/records/goods'
import type { OptionSet } from '@/store/quickPurchase'
import { pickerButtons } from './buttons'
import { disabledValues, optionKey } from './choice'
import { priceOf, stockOf } from './prices'
import { bookingRefusal, correctQuantity, isUsedUp, limitLabel, openingQuantity } from './quantity'
import { termsOf, type PickedGoods } from './terms'

describe('options', () => {
  const spec = (...ids: string[]): GoodsOptionsInfo['spec'][number] => ({
    title: '',
    items: ids.map((id) => ({ id, title: id, thumb: '' })),
  })
  const specs = [spec('31', '32'), spec('12', '13')]
  const stocks: Record<string, number> = { '12,31': 0, '13,31': 5, '12,32': 8, '13,32': 3 }

  // With 32 and 12 chosen, 31 is grey because putting it in place of 32 gives `12,31`, which has 0
  // left. With 32 and 13, a swap leads to `13,31` or `12,32`, with 5 and 8 left, so nothing is
  // grey.
  it.each([
    [[], []],
    [['31'], ['12']],
    [['12'], ['31']],
    [['32', '12'], ['31']],
    [['32', '13'], []],
  ])('with %j chosen, %j would complete a sold-out option', (chosen, disabled) => {
    expect(disabledValues(specs, stocks, chosen)).toEqual(disabled)
  })

  it('of a single spec are grey from the start', () => {
    expect(disabledValues([spec('12', '13')], { 12: 0, 13: 1 }, [])).toEqual(['12'])
  })

  // Sorted as text, 132 would come before 31 and give another key.
  it('are found by their values in the order of numbers', () => {
    expect(optionKey(['132', '31', '12'])).toBe('12,31,132')
  })
})

/**
 * What a case changes in the default product. `goods` is merged into the defaults field by field,
 * but `data` replaces the default data as a whole, its goods included.
 */
interface Setting {
  goods?: object
  data?: object
  activity?: object
  set?: OptionSet
  level?: number
}
/** A product that costs 100, or 80 to 100 if it has options. */
const terms = ({ goods = {}, set = {}, level = 0, ...info }: Setting) => {
  const data = {
    buy_num: 0,
    goods: { price: '100', min_price: '80', max_price: '100', stock: 9, has_option: '0', ext_field: {}, ...goods },
  }
  return termsOf({ data, ...info } as unknown as PickedGoods, set, level)
}
const option = (activity: object = {}) => ({ id: 7, price: '90', stock: 8, activity }) as unknown as GoodsOption

const range = { min_price: '40', max_price: '50' }
const taking = { 7: {} }
const presell = { presell_type: 0, price_range: range, presell_stock: 6, goods_info: taking }
const ladder = {
  inner_type: '1',
  price_range: range,
  every_ladder_min_price: { 1: '50', 2: '40' },
  activity_stock: 5,
  goods_info: taking,
}

describe('the price', () => {
  // `toMatchObject` compares only the fields named in a row, so a row without `stock` leaves it
  // unchecked. The deposit row expects 90 - 30 = 60 as the final price, and the option's own stock
  // of 4 instead of the pre-sale's 6. Buying alone has no `activeName`, so the normal 100 holds
  // despite the flash sale.
  it.each<[string, Setting, GoodsOption | undefined, object]>([
    ['of a product', {}, undefined, { price: '100', stock: 9 }],
    ['of a product with options', { goods: { has_option: '1' } }, undefined, { price: '80-100' }],
    [
      'of a product whose options cost the same',
      { goods: { has_option: '1', max_price: '80' } },
      undefined,
      { price: '80' },
    ],
    [
      'of an option for members',
      {},
      option({ member_price: { min_price: '85' } }),
      { price: '90', member_price: '85' },
    ],
    [
      'of a deposit',
      { activity: { presell } },
      option({ presell: { front_money: '10', front_money_deduct: '30', presell_stock: 4 } }),
      { price: '10', final_price: 60, stock: 4 },
    ],
    [
      'in a flash sale, whatever members pay',
      {
        activity: { seckill: { activity_price: '60', activity_stock: 3 }, member_price: { min_price: '85' } },
        set: { activeName: 'seckill' },
      },
      undefined,
      { price: '60', stock: 3, member_price: undefined },
    ],
    ['of buying alone', { activity: { seckill: { activity_price: '60' } } }, undefined, { price: '100', stock: 9 }],
    [
      'in a group before its size is chosen',
      { activity: { groups: ladder }, set: { activeName: 'groups' } },
      undefined,
      { price: '40-50', stock: 5 },
    ],
    [
      'in a group of the second size',
      { activity: { groups: ladder }, set: { activeName: 'groups' }, level: 2 },
      undefined,
      { price: '40' },
    ],
    [
      'of an option in a group of the second size',
      { activity: { groups: ladder }, set: { activeName: 'groups' }, level: 2 },
      option({ groups: { price: '55', ladder_price: { 2: '45' }, activity_stock: 4 } }),
      { price: '45', stock: 4 },
    ],
  ])('%s', (_, setting, chosen, price) => {
    expect(priceOf(terms(setting), chosen)).toMatchObject(price)
  })

  // Where there are times, the members' range spans the lowest prices of the times, 8 to 10, and
  // the `max_price` of 0 isn't used.
  it.each<[string, object, string | undefined]>([
    ['what members pay', { member_price: { min_price: '8', max_price: '9.5' } }, '8.00-9.50'],
    [
      'what members pay for the times',
      {
        member_price: { min_price: '8', max_price: '0' },
        time_list: { 1: { min_price: '10' }, 2: { min_price: '8' } },
      },
      '8.00-10.00',
    ],
    ['no price for members', {}, undefined],
  ])('of a product by appointment tells %s', (_, activity, member_price) => {
    expect(priceOf(terms({ goods: { type: '3' }, activity }))).toMatchObject({ price: '80-100', member_price })
  })

  // The members' 9 and 9.00 differ as text but are the same amount, so one price is shown instead
  // of a range. The option's own price of 90 plays no part.
  it('of an option by appointment spans its times', () => {
    const appointment = ['10', '12.5', '10'].map((price) => ({ price, original_price: '20', stock_now: 0 }))
    const booked = { ...option({ member_price: { min: '9', max: '9.00' } }), appointment } as GoodsOption
    const price = priceOf(terms({ goods: { type: '3' } }), booked)
    expect(price).toMatchObject({ price: '10.00-12.50', delPrice: '20.00', member_price: '9.00' })
  })

  // The sale lists only option 8, so option 7 has nothing to sell, though it carries an activity
  // stock of 3.
  it('leaves nothing of an option that takes no part', () => {
    const seckill = { activity_price: '60', activity_stock: 3, goods_info: { 8: {} } }
    const inSale = terms({ activity: { seckill }, set: { activeName: 'seckill' } })
    expect(stockOf(inSale, option({ seckill: { activity_stock: 3 } }))).toBe(0)
  })
})

it('a product is only offered for the cart if that sells it at the price on screen', () => {
  const buttons = (set: OptionSet) =>
    pickerButtons(terms({ goods: { type: '0' }, activity: { seckill: { activity_stock: 5 } }, set }), 'spec')
  expect(buttons({}).map(({ action }) => action)).toEqual(['cart', 'buy'])
  expect(buttons({ activeName: 'seckill' }).map(({ action }) => action)).toEqual(['buy'])
})

describe('the quantity', () => {
  const limited = { buy_limit: 1, max_buy: 5, single_max_buy: 4, single_min_buy: 1 }
  const own = (limits: object, buy_num = 0) => ({ data: { buy_num, goods: { stock: 100, ext_field: limits } } })
  const sale = (rules: object, buy_count = 0) => ({
    activity: { seckill: { rules, buy_count } },
    set: { activeName: 'seckill' as const },
  })

  // After 3 of 5 pieces, 2 are left, fewer than the 4 of a single purchase, so 3 becomes 2. Where
  // limit and stock are both exceeded, the smaller one gives the reason: here a stock of 2 against
  // a limit of 4.
  it.each<[string, Setting, number, number, number | undefined, string | undefined]>([
    ['within all limits', own(limited), 100, 3, 3, undefined],
    ['above what the member may still buy', own(limited, 3), 100, 3, 2, '单次最多限购2件'],
    ['for a member who has reached the limit', own(limited, 5), 100, 2, undefined, '已达到最多限购个数'],
    ['above the stock', {}, 4, 6, 4, '库存不足'],
    ['above limit and stock', own(limited), 2, 6, 2, '库存不足'],
    ['below the least', own({ ...limited, single_min_buy: 3 }), 100, 2, 3, '不能再少啦'],
    ['of 0', own({ ...limited, single_min_buy: 3 }), 100, 0, 3, '至少购买3件'],
    ['under limits that are not set', own({ buy_limit: 1, single_max_buy: '' }), 100, 7, 7, undefined],
    ['above what a flash sale allows', sale({ limit_type: '1', limit_num: 2 }, 1), 100, 2, 1, '限购1件'],
    ['in a flash sale without a limit', sale({ limit_type: '0', limit_num: 0 }), 100, 7, 7, undefined],
    ['of a pre-sale', { activity: { presell } }, 100, 3, undefined, undefined],
  ])('%s', (_, setting, stock, asked, total, reason) => {
    // `toEqual` treats undefined fields as absent, so the empty answer of a pre-sale matches. The
    // last argument marks the quantity as typed; otherwise 0 would get no total and the toast
    // 不能减少了.
    expect(correctQuantity(terms(setting), stock, asked, true)).toEqual({ total, reason })
  })

  // A used-up limit has to be told first; otherwise 1 place against a limit of 0 would read
  // 单次最多限购0件.
  it.each([
    [limited, 3, 3, '单次最多限购2件'],
    [limited, 5, 1, '已达到最多限购个数'],
    [{ ...limited, max_buy: 10, single_min_buy: 2 }, 0, 1, '起购2件'],
    [limited, 3, 2, undefined],
    [{}, 0, 99, undefined],
  ])('of places under the limits %j, after %i, is not %i: %s', (limits, bought, places, refusal) => {
    expect(bookingRefusal(terms(own(limits, bought)), places)).toBe(refusal)
  })

  it('begins with the least that can be bought, and never with 0', () => {
    expect(openingQuantity(terms(own({ ...limited, single_min_buy: 3 })), 1)).toBe(3)
    // Both pieces are bought, so the allowance is min(2 - 2, 9) = 0. The picker still opens with
    // 1, and `isUsedUp` tells that nothing can be had.
    const usedUp = terms(sale({ limit_type: '1', limit_num: 2 }, 2))
    expect(openingQuantity(usedUp, 1)).toBe(1)
    expect(isUsedUp(usedUp)).toBe(true)
    expect(isUsedUp(terms(sale({ limit_type: '0', limit_num: 0 })))).toBe(false)
  })

  it('has a label only where there is a limit', () => {
    expect(limitLabel(terms(own(limited)))).toBe('限购4件')
    expect(limitLabel(terms(own({ buy_limit: 1 })))).toBe('')
    // In a sale the label tells what is left, 2 - 1 = 1; in a pre-sale it tells the limit itself.
    expect(limitLabel(terms(sale({ limit_type: '1', limit_num: 2 }, 1)))).toBe('限购1件')
    expect(limitLabel(terms({ activity: { presell: { ...presell, limit_num: 2 } } }))).toBe('限购2件')
  })
})
