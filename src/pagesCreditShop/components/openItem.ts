import type { ListedCreditGoods } from '@/api/records/creditGoods'
import { keepPreview, previewOf } from '@/components/goods/goodsPreview'
import { openPage } from '@/router/open'
import { itemCard } from './listedItems'

/** Prefixed, as an item of the points mall and a product may have the same id. */
const nameOf = (id: string) => `creditShop/${id}`

/** Picture and title from the item's card, which its page shows while it loads. */
export const itemPreview = (id: string) => previewOf(nameOf(id))

export const openItem = (item: ListedCreditGoods) => {
  const { picture: thumb, title } = itemCard(item)
  keepPreview(nameOf(String(item.id)), { thumb, title })
  openPage('/pagesCreditShop/detail', { id: item.id })
}
