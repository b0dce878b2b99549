import type { PageInfo } from '@/api/records/design/types'
import { deepMerge } from '@/util/objects'

/** Merges a patch into a page's `pageInfo`. It changes the object in place, as the lazy list keeps reading it. */
export const mergePageInfo = (pageInfo: PageInfo, patch: PageInfo) => {
  for (const [key, change] of Object.entries(patch)) {
    const entry = pageInfo[key]
    if (!entry) {
      pageInfo[key] = change
    } else if (change) {
      // Entries replace the old ones instead of being merged, even where they come as an object.
      if (change.data) delete entry.data
      if (change.items) delete entry.items
      deepMerge(entry, change)
    }
  }
}
