import type { DiymenuData, DiymenuEntry, DiymenuItem } from '@/api/records/design/diymenu'
import { analyseWapPath } from '@/util'
import { isOn } from '@/util/isOn'
import { deepCompare } from '@/util/objects'

interface Place {
  path: string
  query: object
}

/** Whether a link leads to this page. A link without a query matches whatever the page's own query is. */
export const isSamePath = (link: string | undefined, { path, query }: Place) => {
  const target = analyseWapPath(link ?? '')
  if (typeof target === 'string' || target.path !== path) return false
  return !link?.includes('?') || deepCompare(target.query, { ...query })
}

export interface ShownItem {
  item: DiymenuItem
  /** The item or an entry of its sub-menu leads to the current page. */
  active: boolean
  /** Number of products in the cart. */
  badge: number
  entries: { entry: DiymenuEntry; active: boolean }[]
}

/** Returns the items of the menu as they are shown on a page. */
export const menuEntries = ({ items, cart_number, cart_num }: DiymenuData, page: Place): ShownItem[] =>
  items.map((item) => {
    const entries = item.child.map((entry) => ({ entry, active: entry.target_url === page.path }))
    return {
      item,
      entries,
      active: entries.length ? entries.some(({ active }) => active) : isSamePath(item.target_url, page),
      badge: isOn(cart_number) && item.target_url === '/pagesCart/index' ? cart_num : 0,
    }
  })
