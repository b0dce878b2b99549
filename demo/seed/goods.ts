/*
 * Turns the entries of the catalogue into full product records for a shop. In `newGoods`,
 * `specsOf` numbers the option values, `optionsOf` makes a priced and stocked option of each
 * combination, and the price range and total stock are then read back from those options. Flags,
 * labels and delivery terms follow from the product's id by remainders, so a new id changes what a
 * product shows. `pictured` and `optionOf` search the finished records.
 */
import type { GoodsActivityMap } from '@/api/records/activity'
import type { GoodsDetail, GoodsOption, GoodsOptionsInfo } from '@/api/records/goods'
import { catalogue, type GoodsIdea } from '../pictures/catalogue'
import type { ShopId } from '../shopId'
import { money, vary } from '../vary'
import { merchantOf } from './merchants'

/** Terms that only a few products have. */
interface Extras {
  offers?: Pick<GoodsActivityMap, 'fullReduce' | 'free_dispatch' | 'shoppingReward'>
  /** The coupons that are offered on the product's page. */
  coupons?: number[]
  comments?: number
  commission?: string
  /** How many days ahead an appointment can be booked. */
  bookableDays?: number
  /** The shop has switched off the plugin that this type of product needs. */
  isPluginOff?: boolean
}

export interface Goods extends GoodsDetail {
  id: number
  department: string
  /**
   * 0 unless the record is built for shop 2, where `merchantOf` chooses the merchant.
   */
  sub_shop_id: number
  /** The choices that the shopper has; `options` holds the price and stock of each combination. */
  specs: GoodsOptionsInfo['spec']
  /**
   * Keyed by the value ids of a combination, joined with commas in the order of `specs`.
   */
  options: GoodsOptionsInfo['options']
  /**
   * Starts out empty in `newGoods`.
   */
  extras: Extras
}

/**
 * The third value of the second spec of product 3 gets 300 + 20 + 2 + 1 = 323. Ids stay unique
 * across products with up to five specs of up to twenty values; beyond that they collide.
 */
const specsOf = (id: number, options: GoodsIdea['options'] = []): GoodsOptionsInfo['spec'] =>
  options.map(({ title, values }, place) => ({
    title,
    items: values.map((value, index) => ({ id: String(id * 100 + place * 20 + index + 1), title: value, thumb: '' })),
  }))

/** All combinations with one value of each spec. */
const combinations = (specs: GoodsOptionsInfo['spec']): string[][] =>
  specs.reduce<string[][]>((found, { items }) => found.flatMap((ids) => items.map(({ id }) => [...ids, id])), [[]])

/**
 * For a price above 60, each further group of three options costs 5 more: with a price of 100,
 * options 0 to 2 cost 100 and options 3 to 5 cost 105. The original price rises equally, so the
 * discount stays the same amount.
 */
const optionsOf = (id: number, { price, originalPrice }: GoodsIdea, specs: GoodsOptionsInfo['spec']) => {
  // Needed because `combinations` returns one empty combination for no specs, which would become
  // an option without values.
  if (!specs.length) return {}
  const options = combinations(specs).map((ids, index): [string, GoodsOption] => {
    // Later options cost a little more, and some are sold out.
    const surcharge = price > 60 ? Math.floor(index / 3) * 5 : 0
    // A 0 from the first call means sold out; otherwise the second call sets the stock.
    const stock = vary(id * 7 + index, 0, 9) ? vary(id + index, 5, 80) : 0
    return [
      ids.join(),
      {
        id: id * 1000 + index,
        price: money(price + surcharge),
        original_price: money(originalPrice + surcharge),
        stock,
        thumb: '',
      },
    ]
  })
  return Object.fromEntries(options)
}

/**
 * Products take the first two, three or four, so the first two appear on each product and the last
 * on every third.
 */
const labels = [{ name: '7天无理由退货' }, { name: '48小时内发货' }, { name: '正品保证' }, { name: '运费险' }]

const description = ({ title, subtitle, picture }: GoodsIdea) => `
<p style="text-align:center;font-size:18px;font-weight:bold">${title}</p>
<p style="text-align:center;color:#969696">${subtitle}</p>
<p><img src="${picture}" style="width:100%"></p>
<p style="color:#565656;line-height:1.8">我们从选材开始把关：每一批次都经过抽检，合格后才会入库。收到商品后如有任何问题，请联系在线客服，我们会在24小时内为您处理。</p>`

/**
 * The shop affects only `sub_shop_id`; the rest depends on the idea and the id. Product 15, with
 * index 14, is hot because 14 % 6 is 2, and takes a balance deduction of 5.00 because 14 % 20 is
 * 14.
 */
export const newGoods = (shop: ShopId, idea: GoodsIdea, id: number): Goods => {
  const index = id - 1
  const specs = specsOf(id, idea.options)
  const options = optionsOf(id, idea, specs)
  const choices = Object.values(options)
  // The idea's own price stands in when there are no options, since Math.min of nothing would be
  // Infinity.
  const prices = choices.length ? choices.map(({ price }) => Number(price)) : [idea.price]
  // With options the stock is their sum. Without, a 0 from the first `vary` is passed on by && as
  // the stock, which gives a product that is sold out.
  const stock = choices.length
    ? choices.reduce((sum, choice) => sum + choice.stock, 0)
    : vary(id, 0, 24) && vary(id, 20, 900)
  return {
    id,
    department: idea.department,
    title: idea.title,
    sub_title: idea.subtitle,
    thumb: idea.picture,
    thumb_all: [idea.picture, ...idea.gallery],
    video: idea.video,
    video_thumb: idea.video && idea.picture,
    price: money(idea.price),
    original_price: money(idea.originalPrice),
    min_price: money(Math.min(...prices)),
    max_price: money(Math.max(...prices)),
    has_option: choices.length ? '1' : '0',
    specs,
    options,
    extras: {},
    stock,
    sales: vary(id * 3, 12, 4800),
    real_sales: 0,
    type: '0',
    is_recommand: Number(index % 4 === 0),
    is_new: Number(index % 5 === 1),
    is_hot: Number(index % 6 === 2),
    buy_button_status: 0,
    content: description(idea),
    params: [
      { key: '分类', value: idea.department },
      { key: '产地', value: '中国' },
      { key: '发货地', value: '浙江杭州' },
    ],
    params_switch: 1,
    label: labels.slice(0, 2 + (index % 3)),
    form_status: 0,
    sub_shop_id: shop === 2 ? merchantOf(idea.department, id) : 0,
    dispatch_express: '1',
    dispatch_intracity: index % 3 ? '0' : '1',
    dispatch_verify: index % 2 ? '0' : '1',
    dispatch_type: index % 3 ? '0' : '2',
    dispatch_price: index % 3 ? '0.00' : '8.00',
    dispatch_verify_point_count: index % 2 ? 0 : 3,
    deduction_credit_type: index % 2 ? '0' : '1',
    deduction_credit: 0,
    deduction_balance_type: index % 20 === 14 ? '2' : '0',
    deduction_balance: index % 20 === 14 ? '5.00' : '0.00',
    ext_field: { show_sales: 1, show_stock: 1, option_type: index % 2 ? '0' : '1', buy_limit: 0 },
  }
}

/**
 * Ids are positions in the catalogue counted from 1, so moving an entry changes its id and what is
 * derived from it.
 */
export const goods = (shop: ShopId) => catalogue.map((idea, index) => newGoods(shop, idea, index + 1))

/** The product with this picture. */
export const pictured = (goods: Goods[], name: string): Goods => {
  // `name` comes without folder and ending: 'beauty-perfume' finds 'goods/beauty-perfume.jpg'.
  const found = goods.find(({ thumb }) => thumb === `goods/${name}.jpg`)
  // Stops on a misspelt name here, so that callers needn't handle undefined.
  if (!found) throw new Error(`No goods has the picture ${name}`)
  return found
}

/** An option, and the titles of its values. */
export const optionOf = (goods: Goods, id: number) => {
  // The empty array makes both names undefined when no option has the id; the result is then an
  // undefined option with an empty title.
  const [key, option] = Object.entries(goods.options).find(([, candidate]) => candidate.id === id) ?? []
  // Undoes the join in `optionsOf`: '101,121' becomes the ids 101 and 121, still as text like the
  // ids in `specs`.
  const values = key?.split(',') ?? []
  // Goes through the specs, not the key, so the titles come in the order of the specs.
  const titles = goods.specs.flatMap(({ items }) =>
    items.filter((item) => values.includes(item.id)).map(({ title }) => title),
  )
  return { option, title: titles.join('，') }
}
