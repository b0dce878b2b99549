import type { DecorateComponent, PageInfo } from '@/api/records/design/types'
import { deepCopy, deepMerge } from '@/util/objects'

/**
 * A block as the running page shows it: over the operator's record lie the patch of its kind and, stronger, the patch
 * of this one block. Lists are replaced whole, never joined.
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
