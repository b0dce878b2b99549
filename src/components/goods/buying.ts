import { shallowRef } from 'vue'
import type { Id } from '@/api/records/common'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { Page } from '@/shell'
import type { PickerAction, PickerMode } from './picker/events'

/** A goods that the shopper buys without opening its page. */
export interface CardPurchase {
  /** The page over which he chooses. */
  page: Page
  goods: CardGoods
  mode: PickerMode
  /** The cart row whose option he chooses anew. */
  row?: Id
  /** Hears what he did, or that he did nothing. */
  ended(action?: PickerAction): void
}

/** What a card knows shows while the goods are on their way. */
export type CardGoods = Pick<DecorateGoodsItem, 'gid' | 'thumb' | 'price'>

/** The purchase begun last; the frame of its page shows the sheet. */
export const latestPurchase = shallowRef<CardPurchase>()

export const loadBuySheet = () => import('./BuySheet.vue')
