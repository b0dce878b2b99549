import type { DiymenuData, DiymenuEntry, DiymenuItem } from '@/api/records/design/diymenu'
import { analyseWapPath } from '@/util'
import { isOn } from '@/util/isOn'
import { deepCompare } from '@/util/objects'

interface Place {
  path: string
  query: object
}

/** Whether a link leads to the page: a link without a query does whatever the page was opened with. */
export const isSamePath = (link: string | undefined, { path, query }: Place) => {
  const target = analyseWapPath(link ?? '')
  if (typeof target === 'string' || target.path !== path) return false
  return !link?.includes('?') || deepCompare(target.query, { ...query })
}

export interface ShownItem {
  item: DiymenuItem
  /** It leads to the page at hand, by itself or by its sub-menu. */
  active: boolean
  /** Number of goods in the cart. */
  badge: number
  entries: { entry: DiymenuEntry; active: boolean }[]
}

/** The menu as it stands on a page. */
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
