import type { Id } from '@/api/records/common'
import { openPage } from '@/router/open'
import { keepPreview, previewOf } from './goodsPreview'

/** Prefixed, as a merchant and a product may have the same id. */
const nameOf = (shop: Id) => `merchant/${shop}`

/** The merchant's name from the tapped card, which his shop shows in its bar while it loads. */
export const merchantPreview = (shop: Id) => previewOf(nameOf(shop))?.title

export const openMerchant = ({ id, name }: { id: Id; name?: string }) => {
  keepPreview(nameOf(id), { title: name })
  openPage('/pagesMerchant/index/index', { shop: id })
}
