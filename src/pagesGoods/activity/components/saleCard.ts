import type { ActivityName } from '@/api/records/activity'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { GoodsRecord } from '@/api/records/goods'
import { activityPrice } from '@/common/activity'
import type { ActivityCard, CardLook } from '@/components/activity/activityView'
import { freeTerms, teamName } from '@/components/activity/teamView'
import { commonFacts, markerOf, shopperPrice } from '@/components/goods/listedGoods'
import { activityItem } from '@/decorator/goodsItem'
import { isOn } from '@/util/isOn'
import { fullMoney, groupMoney } from '@/util/money'

type Facts = Omit<ActivityCard, 'item'>

interface Kind {
  look: CardLook
  /** What opens the product: a tap anywhere on the card, or only one on its button. */
  opener: 'click' | 'press'
  facts(goods: GoodsRecord, item: DecorateGoodsItem): Facts
}

const row = { layout: 'row', currency: '￥' } as const

const teams = (name: 'groups' | 'groupsRebate' | 'groupsFission'): Kind => ({
  look: { ...row, priceLabel: '拼团价', button: { text: '马上拼' } },
  opener: 'press',
  facts(goods, item) {
    const sale = item[`${name}Data`]
    const isLadder = name === 'groups' && isOn(sale?.inner_type)
    const hasOptions = isOn(goods.has_option)
    // Nobody can join before the activity begins.
    const isOpen = !goods.activities?.preheat_activity
    return {
      team: isOpen && name !== 'groupsFission' ? teamName(sale, isLadder) : undefined,
      terms: isOpen && name === 'groupsFission' ? freeTerms(sale) : undefined,
      price: groupMoney(activityPrice(sale, hasOptions || isLadder)),
      normalPrice: name === 'groups' ? `单买价￥${groupMoney(hasOptions ? goods.price : goods.min_price)}` : undefined,
    }
  },
})

const formerPrice = ({ original_price }: GoodsRecord, currency: string) =>
  Number(original_price) ? currency + fullMoney(original_price) : undefined

const kinds: Record<ActivityName, Kind> = {
  groups: teams('groups'),
  groupsRebate: teams('groupsRebate'),
  groupsFission: teams('groupsFission'),
  seckill: {
    look: {
      layout: 'row',
      currency: '¥',
      badge: { icon: 'icon-m-shandian', text: '限时秒杀' },
      priceLabel: '秒杀价',
      button: { text: '马上抢' },
    },
    opener: 'click',
    facts(goods, { seckillData }) {
      const { commission, isSoldOut, sales } = commonFacts(goods)
      const price = fullMoney(activityPrice(seckillData, isOn(goods.has_option)))
      return { commission, isSoldOut, sales, price, formerPrice: formerPrice(goods, '¥') }
    },
  },
  presell: {
    look: { ...row, button: { text: '去购买' } },
    opener: 'click',
    facts(goods) {
      const { commission, deposit, isSoldOut, sales } = commonFacts(goods)
      const terms: Facts['terms'] = deposit ? ['定金', deposit] : undefined
      return { commission, isSoldOut, sales, terms, price: shopperPrice(goods), marker: markerOf(goods) }
    },
  },
}

/** A product that takes no part in the activity, or no longer does. */
const plain: Kind = {
  look: row,
  opener: 'click',
  facts(goods) {
    const { commission, isSoldOut } = commonFacts(goods)
    return { commission, isSoldOut, price: shopperPrice(goods), formerPrice: formerPrice(goods, '￥') }
  },
}

export interface SaleCard extends Pick<Kind, 'look' | 'opener'> {
  card: ActivityCard
}

/** A placeholder for a product that is loading; its card needs the class "waiting". */
export const awaitedSale: Omit<SaleCard, 'opener'> = { look: row, card: { item: { gid: 0 }, price: '' } }

/**
 * The card of a product in the list of one kind of activity. `hasCountdown` adds the time that the product's own
 * activity has left.
 */
export const saleCard = (name: ActivityName, goods: GoodsRecord, hasCountdown = false): SaleCard => {
  const item = activityItem(name, goods)
  const activity = item[`${name}Data`]
  const { look, opener, facts } = activity ? kinds[name] : plain
  return { look, opener, card: { item, activity: hasCountdown ? activity : undefined, ...facts(goods, item) } }
}
