import type { ActivityRecord } from '@/api/records/activity'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { CornerMarker } from '@/api/records/design/goods'
import type { DecorateComponent } from '@/api/records/design/types'
import { isMultiMerchant } from '@/mall'
import { media } from '@/mall/media'
import { cssUrl, staticImg } from '@/util'

export type ActivityBlock = DecorateComponent<'groups' | 'groupsRebate' | 'groupsFission' | 'seckill'>

/** What a card shows of its goods. */
export interface ActivityCard {
  item: DecorateGoodsItem
  /** The goods' own activity, where each has one to count down. */
  activity?: ActivityRecord
  /** How many buy together. */
  team?: string
  /** Beside the size of the team; without it that stands before the title. */
  note?: string
  /** Two words that belong together: 5人团 and 全员免单, 定金 and ￥10抵￥20. */
  terms?: [string, string]
  price: string
  /** What the goods costs outside the activity, and what it cost before. */
  normalPrice?: string
  formerPrice?: string
  sales?: string
  marker?: CornerMarker
  commission?: string
  isSoldOut?: boolean
}

/** The goods of an activity as their block shows them, whatever its kind. */
export interface ActivityView {
  /** Cards in a row that scrolls sideways, two side by side, or one below the other; absent: the head alone. */
  layout?: 'scroll' | 'two' | 'row'
  cards: ActivityCard[]
  /** The activity that the head counts down. */
  activity?: ActivityRecord
  secondTitle?: string
  /** Where the way to the rest of the goods stands, and what it tells the page that it opens. */
  more?: 'head' | 'foot'
  moreQuery: object
  badge?: { icon?: string; text?: string }
  /** Before the price. */
  priceLabel?: string
  currency: '￥' | '¥'
  button?: { icon?: string; text?: string }
  /** The ground of the whole block. */
  ground?: string
  colors: Record<string, string | undefined>
}

/** What the cards of a list have in common. */
export type CardLook = Pick<ActivityView, 'layout' | 'badge' | 'priceLabel' | 'currency' | 'button'>

/** The goods to show. Those that are being loaded leave their places. */
export const shownGoods = ({
  data,
  isLoading,
  params,
}: ActivityBlock | DecorateComponent<'presell'>): DecorateGoodsItem[] => {
  const goods = data.slice(0, Number(params.goodsnum) || data.length)
  return isLoading ? goods.map(() => ({ gid: 0 })) : goods
}

/** Whether the goods were chosen one by one, each from an activity of its own. */
export const hasManyActivities = ({ params }: ActivityBlock) =>
  String(params.activityGoodsType) === '0' && isMultiMerchant()

/** Goods chosen one by one are named all, not only those shown. */
export const moreQuery = (block: ActivityBlock) =>
  hasManyActivities(block)
    ? { goodsID: block.data.map(({ id }) => id).join(), type: 'goods' }
    : { id: block.params.activityData?.id, type: 'activity' }

/** A ground that the operator chose; a picture that he did not choose is one of the app's. */
export const chosenGround = (kind: string | undefined, color = '', picture = '', builtIn: string) => {
  if (kind === 'color') return color
  if (kind !== 'img') return undefined
  if (picture) return `${cssUrl(media(picture))} top / cover`
  // White writing stands on it, also before the picture has come.
  return `${cssUrl(staticImg(builtIn))} top / cover, linear-gradient(var(--color-deepen) 0 0)`
}
