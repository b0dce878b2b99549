import type { ActivityName } from '@/api/records/activity'
import {
  designedPage,
  type DecorateComponent,
  type PageInfo,
  type PageSettings,
  type PageType,
} from '@/api/records/design/types'
import type { GoodsDetailInfo } from '@/api/records/goods'

/** The state that all designed pages share. */
export const decorateState = () => ({
  /** The bottom menu loaded last, and the paths of the pages that it links to, with "^" for each dot. */
  diymenu: null as DecorateComponent<'diymenu'> | null,
  tabbarPages: {} as Record<string, string>,
  /** The current page. */
  pagePath: '',
  curPageType: designedPage.home as PageType,
  /** With a `previewId` the page is a preview, whose blocks ignore taps. */
  pageQuery: {} as Record<string, unknown>,
  /** A block has opened a layer over the page. */
  maskStatus: false,
})

/** The pop-up advert. */
export const advsState = () => ({
  /** Null until it is decided whether the advert is shown. */
  show: null as boolean | null,
  /** Seconds until the advert closes itself. */
  leftTime: 1,
})

/** The state of one designed page. */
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
  /**
   * The id of the custom page or the merchant's shop that these blocks belong to; empty for pages with a single design.
   */
  designId: '',
  /** The design is being loaded. */
  pageLoading: true,
})
export type DecoratePageState = ReturnType<typeof pageState>

export const indexPageState = () => ({
  ...pageState(),
  /** Position of the chosen tab of the top menu. */
  topmenuActive: 0,
  /** The id of the custom page shown under the top menu; empty for the home page's own blocks. */
  tabPageId: '',
  /** Whether the page of the chosen tab has loaded. */
  tabStatus: 'shown' as 'loading' | 'shown' | 'lost',
})

export const customPageState = () => ({
  ...pageState(),
  /** Whether a custom page shows the bottom menu, by page id. */
  showMenu: {} as Record<string, boolean>,
  /** The id of the last requested page, if the shop has no such page. */
  missingId: '',
})

export const merchantPageState = () => ({
  ...pageState(),
  /** True until the shop has loaded. */
  showSkeleten: true,
  /** The shop's template style. */
  styleType: 1,
})

export const goodDetailPageState = () => ({
  ...pageState(),
  /** True until the product has loaded. */
  showSkeleten: true,
  /** `merchant_service` lists the customer services of the product's merchant. */
  detailInfo: null as (GoodsDetailInfo & { merchant_service?: string[] }) | null,
  /** The id of the product in `detailInfo`. */
  goodId: '',
  /** Products in an activity have blocks of their own: the activity for which these were loaded, or an empty text. */
  designedFor: '' as ActivityName | '',
})
