import type { DecorateComponent } from '@/api/records/design/types'
import type { DecoratePageState } from '@/store/decorate/states'

/** What the page frame takes from a designed page: `v-bind` it, with the blocks shown so far. */
export const frameFields = (page: DecoratePageState, shown: DecorateComponent[]) => ({
  customIsTop: page.isTop,
  customPageList: shown,
  customIsBottom: page.isBottom,
  customIsFixed: page.isFixed,
  customPageInfo: page.pageInfo,
  pageTop: page.pageTopHeight,
})
