import type { DecorateComponent, PageInfo, PageSettings } from '@/common/decorator/types'

/** What every designed page publishes; its page object holds the same members. */
export const pageState = () => ({
  /** Heights in rpx that the blocks above and below the body take. */
  pageTopHeight: 0,
  pageBottomHeight: 0,
  /** The design accepted last, as it came. */
  cachePagList: [] as DecorateComponent[],
  isTop: [] as DecorateComponent[],
  /** The blocks of the scrolling body. */
  pageList: [] as DecorateComponent[],
  isBottom: [] as DecorateComponent[],
  isFixed: [] as DecorateComponent[],
  /** Which custom page or merchant's shop the blocks belong to; empty where a page has one design only. */
  designId: '',
  pageInfo: {} as PageInfo,
  pageSettings: {} as PageSettings,
  pageLoading: true,
  /** True for a short time after a design arrived. */
  pageListGetting: false,
  /** True for a short time after the page came to the front. */
  onshowing: false,
  /** The fields of the page's custom forms as loaded, by block key; they empty a form that was filled in. */
  forClearFormData: {} as Record<string, unknown[]>,
})
export type DecoratePageState = ReturnType<typeof pageState>

export const indexPageState = () => ({
  ...pageState(),
  showSkeleten: true,
  /** Position of the chosen tab of the top menu; 0 is the home design itself. */
  topmenuActive: 0,
  /** Blocks and settings of every tab shown so far, by its position. */
  customPageList: { 0: [] } as Record<number, DecorateComponent[]>,
  customPageSettings: { 0: { title: '', background_color: '' } } as Record<number, PageSettings>,
})

export const customPageState = () => ({
  ...pageState(),
  showSkeleten: true,
  /** Whether a custom page shows the bottom menu, by page id. */
  showMenu: {} as Record<string, boolean>,
})

export const merchantPageState = () => ({
  ...pageState(),
  showSkeleten: true,
  /** The shop's template style. */
  styleType: 1,
})

export const goodDetailPageState = () => ({
  ...pageState(),
  showSkeleten: true,
  /** The goods-detail reply, whole. */
  detailInfo: {} as Record<string, unknown>,
  /** The normal option set of the goods, and that of its activity. */
  optionsInfo: {} as Record<string, unknown>,
  activeOptInfo: {} as Record<string, unknown>,
  goodId: null as string | number | null,
  hasOnLoad: false,
})
