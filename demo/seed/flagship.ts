import { flatten } from '../lists'
import { catalogue } from '../pictures/catalogue'
import { repeated } from '../vary'
import type { Category } from './categories'
import { newGoods, type Goods } from './goods'

/** A merchant's own groups of products, beside the categories of the mall. */
interface MerchantGroup extends Category {
  sub_shop_id: number
}

/** The id of the mall's own shop. Its 300 products fill many pages. */
const owner = 1
const [groupCount, goodsInGroup] = [20, 15]

/** The price of a pack, as a factor of the single price. */
const packs: [name: string, share: number][] = [
  ['单件装', 1],
  ['两件装', 1.9],
  ['三件装', 2.7],
  ['礼盒装', 1.2],
  ['囤货装', 4.2],
]

const packed = (id: number, { thumb }: Goods, [name, share]: (typeof packs)[number]): Goods => {
  const idea = catalogue.find(({ picture }) => picture === thumb)
  if (!idea) throw new Error(`No goods has the picture ${thumb}`)
  const cost = { price: Math.ceil(idea.price * share), originalPrice: Math.ceil(idea.originalPrice * share) }
  const title = `【自营】${idea.title} ${name}`
  return {
    ...newGoods(2, { ...idea, ...cost, title, options: [], video: '' }, id),
    sub_shop_id: owner,
    is_recommand: 0,
    is_new: 0,
    is_hot: 0,
  }
}

/** Products for the mall's own shop: those of the largest categories, each in several packs. */
export const flagship = (goods: Goods[], categories: Category[]) => {
  const shelves = flatten(categories)
    .filter(({ children }) => !children.length)
    .sort((one, other) => other.goods.length - one.goods.length)
    .slice(0, groupCount)
  const groups = shelves.map(({ name, thumb, goods: ids }, group) => {
    const single = goods.filter(({ id }) => ids.includes(id))
    const own = repeated(single, goodsInGroup).map((item, index) =>
      packed(3001 + group * goodsInGroup + index, item, packs[Math.floor(index / single.length) % packs.length]),
    )
    return { name, thumb, own }
  })
  return {
    goods: groups.flatMap(({ own }) => own),
    groups: groups.map(({ name, thumb, own }, index): MerchantGroup => ({
      id: 5001 + index,
      name,
      thumb,
      goods: own.map(({ id }) => id),
      children: [],
      sub_shop_id: owner,
    })),
  }
}
