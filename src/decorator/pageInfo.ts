import type { PageInfo } from '@/api/records/design/types'
import { deepMerge } from '@/util/objects'

/** Lays a change over a page's `pageInfo`, in place: the lazy list reads that very record. */
export const mergePageInfo = (pageInfo: PageInfo, patch: PageInfo) => {
  for (const [key, change] of Object.entries(patch)) {
    const entry = pageInfo[key]
    if (!entry) {
      pageInfo[key] = change
    } else if (change) {
      // Entries are replaced whole, also where they come as a record.
      if (change.data) delete entry.data
      if (change.items) delete entry.items
      deepMerge(entry, change)
    }
  }
}
