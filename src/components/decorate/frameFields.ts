import type { DecorateComponent } from '@/api/records/design/types'
import type { DecoratePageState } from '@/store/decorate/states'

/** The properties of `PageBox` for a designed page, to be passed by `v-bind`. `shown` are the blocks shown so far. */
export const frameFields = (page: DecoratePageState, shown: DecorateComponent[]) => ({
  customIsTop: page.isTop,
  customPageList: shown,
  customIsBottom: page.isBottom,
  customIsFixed: page.isFixed,
  customPageInfo: page.pageInfo,
  pageTop: page.pageTopHeight,
})
