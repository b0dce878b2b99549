import { shallowRef } from 'vue'
import type { Id } from '@/api/records/common'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import type { Page } from '@/shell'
import type { PickerAction, PickerMode } from './picker/events'

/** A purchase from a card, without opening the product's page. */
export interface CardPurchase {
  /** The page over which the picker opens. */
  page: Page
  goods: CardGoods
  mode: PickerMode
  /** The id of a cart row, to change its option. */
  row?: Id
  /** Called when the picker has closed, with what the shopper did, or undefined if he bought nothing. */
  ended(action?: PickerAction): void
}

/** What the picker shows while the product is loading. */
type CardGoods = Pick<DecorateGoodsItem, 'gid' | 'thumb' | 'price'>

/** The purchase begun last. The page frame (`PageBox`) shows the picker. */
export const latestPurchase = shallowRef<CardPurchase>()

export const loadBuySheet = () => import('./BuySheet.vue')
