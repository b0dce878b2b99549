import type { DecorateComponent, PageInfo } from '@/api/records/design/types'
import { deepCopy, deepMerge } from '@/util/objects'

/**
 * Merges a block of the design with its changes in `pageInfo`: first those for all blocks of its kind, then those for
 * this block alone. Lists are replaced, not merged.
 */
export const mergeBlock = (block: DecorateComponent, pageInfo: PageInfo, loadsData = false): DecorateComponent => {
  const patch = deepMerge(
    deepCopy(pageInfo[block.id] ?? {}),
    pageInfo[block._comIndex_] ?? {},
  ) as Partial<DecorateComponent>
  const merged = deepCopy(block)
  if (merged.data && patch.data) merged.data = patch.data
  if (loadsData) merged.isLoading = !patch.data
  if (merged.items && patch.items) merged.items = patch.items
  return deepMerge(merged, patch)
}
