import type { Id, Numeric } from '@/api/records/common'
import { media } from '@/mall/media'

/** What a card shows of its product. */
export interface GoodsPreview {
  /** Address of the picture. */
  thumb?: string
  title?: string
  price?: Numeric
}

let latest: (GoodsPreview & { goods: string }) | undefined

/** Remembers what a tapped card shows, for the product's page to show while it loads. */
export const keepPreview = (goods: Id | undefined, { thumb = '', title, price }: GoodsPreview) => {
  latest = { goods: String(goods), thumb: media(thumb), title, price }
}

export const previewOf = (goods: Id): GoodsPreview | undefined => (latest?.goods === String(goods) ? latest : undefined)
