import type { ListedCreditGoods } from '@/api/records/creditGoods'
import { keepPreview, previewOf } from '@/components/goods/goodsPreview'
import { openPage } from '@/router/open'
import { itemCard } from './listedItems'

/** Items have ids of their own beside those of goods. */
const nameOf = (id: string) => `creditShop/${id}`

/** What the card of an item has shown; its page begins with it. */
export const itemPreview = (id: string) => previewOf(nameOf(id))

export const openItem = (item: ListedCreditGoods) => {
  const { picture: thumb, title } = itemCard(item)
  keepPreview(nameOf(String(item.id)), { thumb, title })
  openPage('/pagesCreditShop/detail', { id: item.id })
}
