import type { ActivityName } from '@/api/records/activity'
import {
  designedPage,
  type DecorateComponent,
  type PageInfo,
  type PageSettings,
  type PageType,
} from '@/api/records/design/types'
import type { GoodsDetailInfo } from '@/api/records/goods'

/** What all designed pages share. */
export const decorateState = () => ({
  /** The bottom menu loaded last, and the page paths that it links to, with "^" for every dot. */
  diymenu: null as DecorateComponent<'diymenu'> | null,
  tabbarPages: {} as Record<string, string>,
  /** The current page. */
  pagePath: '',
  curPageType: designedPage.home as PageType,
  /** With a `previewId` the page is a preview, whose blocks do nothing. */
  pageQuery: {} as Record<string, unknown>,
  /** A block's floating layer is open. */
  maskStatus: false,
})

/** The pop-up advert. */
export const advsState = () => ({
  /** Null until the run has decided whether the advert shows. */
  show: null as boolean | null,
  /** Seconds until the advert closes itself. */
  leftTime: 1,
})

/** What every designed page publishes. */
export const pageState = () => ({
  isTop: [] as DecorateComponent[],
  /** The blocks of the scrolling body. */
  pageList: [] as DecorateComponent[],
  isBottom: [] as DecorateComponent[],
  isFixed: [] as DecorateComponent[],
  /** Heights in rpx that the blocks above and below the body take. */
  pageTopHeight: 0,
  pageBottomHeight: 0,
  pageInfo: {} as PageInfo,
  pageSettings: {} as PageSettings,
  /** The custom page or the merchant's shop whose blocks are held; empty where a page has one design only. */
  designId: '',
  /** A design is on its way. */
  pageLoading: true,
})
export type DecoratePageState = ReturnType<typeof pageState>

export const indexPageState = () => ({
  ...pageState(),
  /** Position of the chosen tab of the top menu. */
  topmenuActive: 0,
  /** The custom page that shows under the top menu; empty for the home design itself. */
  tabPageId: '',
  /** Whether the page of the chosen tab is there. */
  tabStatus: 'shown' as 'loading' | 'shown' | 'lost',
})

export const customPageState = () => ({
  ...pageState(),
  /** Whether a custom page shows the bottom menu, by page id. */
  showMenu: {} as Record<string, boolean>,
  /** The page asked for last, when the shop has no such page. */
  missingId: '',
})

export const merchantPageState = () => ({
  ...pageState(),
  /** True until the shop's data has arrived. */
  showSkeleten: true,
  /** The shop's template style. */
  styleType: 1,
})

export const goodDetailPageState = () => ({
  ...pageState(),
  /** True until the goods' data has arrived. */
  showSkeleten: true,
  /** `merchant_service` names the customer services that the goods' merchant offers. */
  detailInfo: null as (GoodsDetailInfo & { merchant_service?: string[] }) | null,
  /** The goods whose data is held. */
  goodId: '',
  /** The activity for whose goods the blocks are designed; empty for goods in none. */
  designedFor: '' as ActivityName | '',
})
