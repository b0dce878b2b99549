import type { ActivityRecord } from '@/api/records/activity'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { CornerMarker } from '@/api/records/design/goods'
import type { DecorateComponent } from '@/api/records/design/types'
import { isMultiMerchant } from '@/mall'
import { media } from '@/mall/media'
import { cssUrl, staticImg } from '@/util'

export type ActivityBlock = DecorateComponent<'groups' | 'groupsRebate' | 'groupsFission' | 'seckill'>

/** What a card shows of its product. */
export interface ActivityCard {
  item: DecorateGoodsItem
  /** Set where each product has an activity of its own; the card shows its countdown. */
  activity?: ActivityRecord
  /** The size of a team, such as "5人团". */
  team?: string
  /** Text beside `team`. While it is undefined, `team` stands before the title. */
  note?: string
  /** Two words side by side: 5人团 and 全员免单, 定金 and ￥10抵￥20. */
  terms?: [string, string]
  price: string
  /** The product's price outside the activity. */
  normalPrice?: string
  /** Its price in earlier days, struck through. */
  formerPrice?: string
  sales?: string
  marker?: CornerMarker
  commission?: string
  isSoldOut?: boolean
}

/** What a designed block shows of an activity and its products. All kinds of activities share this form. */
export interface ActivityView {
  /**
   * Cards in a row that scrolls sideways, in two columns, or one below the other; undefined: only the header is shown.
   */
  layout?: 'scroll' | 'two' | 'row'
  cards: ActivityCard[]
  /** The activity that the head counts down. */
  activity?: ActivityRecord
  secondTitle?: string
  /** Where the link to all products stands. */
  more?: 'head' | 'foot'
  /** The query of the page that this link opens. */
  moreQuery: object
  badge?: { icon?: string; text?: string }
  /** Text before the price. */
  priceLabel?: string
  currency: '￥' | '¥'
  button?: { icon?: string; text?: string }
  /** CSS background of the whole block. */
  ground?: string
  colors: Record<string, string | undefined>
}

/** The settings that all cards of a block share. */
export type CardLook = Pick<ActivityView, 'layout' | 'badge' | 'priceLabel' | 'currency' | 'button'>

/** The products to show; while they are loading, empty records that keep their places. */
export const shownGoods = ({
  data,
  isLoading,
  params,
}: ActivityBlock | DecorateComponent<'presell'>): DecorateGoodsItem[] => {
  const goods = data.slice(0, Number(params.goodsnum) || data.length)
  return isLoading ? goods.map(() => ({ gid: 0 })) : goods
}

/** Whether the operator chose single products, each with an activity of its own, instead of one activity. */
export const hasManyActivities = ({ params }: ActivityBlock) =>
  String(params.activityGoodsType) === '0' && isMultiMerchant()

/**
 * The query of the page with all products. Single products are all named by their ids, also those that the block
 * doesn't show.
 */
export const moreQuery = (block: ActivityBlock) =>
  hasManyActivities(block)
    ? { goodsID: block.data.map(({ id }) => id).join(), type: 'goods' }
    : { id: block.params.activityData?.id, type: 'activity' }

/**
 * The CSS background that the operator chose. `builtIn` is the app's picture for an operator who wants a picture but
 * uploaded none.
 */
export const chosenGround = (kind: string | undefined, color = '', picture = '', builtIn: string) => {
  if (kind === 'color') return color
  if (kind !== 'img') return undefined
  if (picture) return `${cssUrl(media(picture))} top / cover`
  // The text on it is white, and needs a dark background until the picture has loaded.
  return `${cssUrl(staticImg(builtIn))} top / cover, linear-gradient(var(--color-deepen) 0 0)`
}
