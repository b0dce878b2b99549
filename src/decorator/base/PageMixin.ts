import type { DecorateComponent, PageInfo, PageSettings, PageType } from '@/api/records/design/types'
import type { PagePath } from '@/routes/address'
import { setNavigationBar, topPage, type Page } from '@/shell'
import { store } from '@/store'
import type { DecoratePageState } from '@/store/decorate/states'
import { deepCompare, deepCopy } from '@/util/objects'
import { DataSetter, type SubStore } from '../DataSetter'
import { decorator } from '../instance'
import { mergePageInfo } from '../pageInfo'
import { setPageBottomHeight, setPageTopHeight } from '../pageList'
import { designIdOf } from '../parameters'

interface PageConfig {
  /** The module of the store in which the page publishes. */
  store: Exclude<SubStore, 'advsModule'>
  pageType: PageType
  /** The paths that the page serves. */
  routes: PagePath[]
}

const longestTitle = 11

const placeOf = ({ isfixed, isbottom, istop }: DecorateComponent) =>
  isfixed ? 'fixed' : isbottom ? 'bottom' : istop ? 'top' : 'body'

/** What all designed pages do. One object serves a page for the app's life; screens read what it publishes. */
export abstract class PageMixin<State extends DecoratePageState = DecoratePageState> {
  private readonly dataSetter: DataSetter<State>
  /** The design shown, as it came. */
  private shownList: DecorateComponent[] = []
  /** The fields of the custom forms as loaded, by block key. */
  private readonly forms: Record<string, unknown[]> = {}
  /** What the open pages are called after their content. */
  private readonly names = new WeakMap<Page, string>()

  constructor(
    readonly _config: PageConfig,
    /** The page's members: plain, and changed in place. `setData` publishes them. */
    readonly data: State,
  ) {
    this.dataSetter = new DataSetter(`decorate/${_config.store}/updateState`, data)
  }

  /** The page's screen shows. */
  onLoad() {
    this.setPageTitle()
    // A page with a menu has the count already.
    if (!store.state.login.isLogin || this.data.pageInfo.diymenu) return
    void decorator.getModule('diymenu').getCartNum()
  }

  /** The router has left the page. */
  onUnload(..._routes: unknown[]) {}

  /** Takes over what the store shows. */
  restore() {
    Object.assign(this.data, deepCopy(store.state.decorate[this._config.store]))
  }

  setData(change: (keyof State)[] | Partial<State>, now = false) {
    this.dataSetter.updateState(change, now)
  }

  /** Titles the page while it is on screen: as its design says, else with the name last given, cut to the bar's length. */
  setPageTitle(name = '') {
    // By then a page that is being opened is on screen.
    setTimeout(() => {
      const { pageType, routes } = this._config
      const { pageSettings, designId } = this.data
      const page = topPage()
      if (!page || !routes.some((path) => path === page.route.path)) return
      if (name) this.names.set(page, name.length > longestTitle ? `${name.slice(0, longestTitle)}…` : name)
      // The settings may still be those of another page of the type.
      const designed = designIdOf(pageType, page.route.query) === designId ? pageSettings.title : ''
      // Only a bar that waits for its title takes that of the route.
      const { title, barTitle } = page.route.meta
      const shown = designed || this.names.get(page) || (barTitle && title)
      if (shown) setNavigationBar({ title: shown })
    })
  }

  setPageSettings(settings: PageSettings) {
    this.data.pageSettings = settings
    this.setData(['pageSettings'])
    this.setPageTitle()
  }

  setPageLoading(loading: boolean) {
    this.data.pageLoading = loading
    // At once: the screen that opens next looks at it.
    this.setData(['pageLoading'], true)
  }

  /** Lays changes of the running page over its blocks. */
  async setPageInfo(patch: PageInfo) {
    mergePageInfo(this.data.pageInfo, patch)
    this.setPageTopHeight()
    this.setPageBottomHeight()
    this.setData(['pageInfo'])
  }

  /** Takes back the changes laid over blocks: those named, else all. */
  clearPageInfo(keys = Object.keys(this.data.pageInfo)) {
    const { pageInfo } = this.data
    const held = keys.filter((key) => key in pageInfo)
    for (const key of held) delete pageInfo[key]
    if (held.length) this.setData(['pageInfo'])
  }

  /** Deals the blocks of a design out to the body and the places around it. The design shown changes nothing. */
  setPageList(list: DecorateComponent[]) {
    if (deepCompare(list, this.shownList)) return
    this.shownList = deepCopy(list)
    const blocksAt = (place: string) => list.filter((block) => block.id && placeOf(block) === place)
    const { data } = this
    data.isFixed = blocksAt('fixed')
    data.isBottom = blocksAt('bottom').sort((a, b) => Number(a.isbottom) - Number(b.isbottom))
    data.isTop = blocksAt('top').sort((a, b) => Number(b.istop) - Number(a.istop))
    data.pageList = blocksAt('body')
    if (data.pageInfo.gotop) data.pageInfo.gotop.show = false
    this.setData(['isFixed', 'isBottom', 'isTop', 'pageList', 'pageInfo'])
    // Without such blocks the height stays for the moment, so that the body does not jump between two designs.
    if (data.isTop.length) this.setPageTopHeight()
    if (data.isBottom.length) this.setPageBottomHeight()

    // Together with the other top blocks, which it would push down later.
    decorator.getModule('followbar').initFollowbar(this._config.pageType)
    const advert = data.isFixed.find((block) => block.id === 'advs')
    if (advert) decorator.getModule('advs').init(advert)
  }

  /** Keeps the fields of a custom form as loaded. */
  keepForm(blockKey: string, fields: unknown[]) {
    this.forms[blockKey] = deepCopy(fields)
  }

  /** Puts custom forms back to their fields as loaded: those named, else all. */
  clearForms(blockKeys = Object.keys(this.forms)) {
    for (const key of blockKeys) {
      if (this.forms[key]) void this.setPageInfo({ [key]: { data: deepCopy(this.forms[key]) } })
    }
  }

  private setPageTopHeight() {
    this.data.pageTopHeight = setPageTopHeight(this.data.isTop, this.data.pageInfo)
    this.setData(['pageTopHeight'])
  }

  private setPageBottomHeight() {
    this.data.pageBottomHeight = setPageBottomHeight(this.data.isBottom, this.data.pageInfo)
    this.setData(['pageBottomHeight'])
  }
}
