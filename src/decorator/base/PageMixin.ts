import type { DecorateComponent, PageInfo, PageSettings, PageType } from '@/api/records/design/types'
import type { PagePath } from '@/routes/address'
import { pageOf, setNavigationBar, topPage, type Page } from '@/shell'
import { store } from '@/store'
import type { DecoratePageState } from '@/store/decorate/states'
import { shorten } from '@/util/display'
import { deepCompare, deepCopy } from '@/util/objects'
import { DataSetter, type SubStore } from '../DataSetter'
import { decorator } from '../instance'
import { mergePageInfo } from '../pageInfo'
import { setPageBottomHeight, setPageTopHeight } from '../pageList'
import { designIdOf } from '../parameters'

interface PageConfig {
  /** The store module that holds a copy of the page's state. */
  store: Exclude<SubStore, 'advsModule'>
  pageType: PageType
  /** The paths that the page serves. */
  routes: PagePath[]
}

const longestTitle = 11

const placeOf = ({ isfixed, isbottom, istop }: DecorateComponent) =>
  isfixed ? 'fixed' : isbottom ? 'bottom' : istop ? 'top' : 'body'

/**
 * Base class of the page objects. Each type of page has one, which lives as long as the app; page components read its
 * state from the store.
 */
export abstract class PageMixin<State extends DecoratePageState = DecoratePageState> {
  private readonly dataSetter: DataSetter<State>
  /** The current design's blocks as `setPageList` received them. */
  private shownList: DecorateComponent[] = []
  /** The fields of custom forms before the shopper changed them, by block key. */
  private readonly forms: Record<string, unknown[]> = {}
  /** Titles that open pages took from their content, such as a product's name. */
  private readonly names = new WeakMap<Page, string>()

  constructor(
    readonly _config: PageConfig,
    /** The page's state: a plain object, changed in place. `setData` copies it to the store. */
    readonly data: State,
  ) {
    this.dataSetter = new DataSetter(`decorate/${_config.store}/updateState`, data)
  }

  /** Called each time the page comes to the front. */
  onLoad() {
    this.setPageTitle()
    // Where the page has a bottom menu, the menu loads the count.
    if (!store.state.login.isLogin || this.data.pageInfo.diymenu) return
    void decorator.getModule('diymenu').getCartNum()
  }

  /** Called when the router has left the page. */
  onUnload(..._routes: unknown[]) {}

  /** Copies the state back from the store, which survives a reload. */
  restore() {
    Object.assign(this.data, deepCopy(store.state.decorate[this._config.store]))
  }

  setData(change: (keyof State)[] | Partial<State>, now = false) {
    this.dataSetter.updateState(change, now)
  }

  /** Gives the page of a component a title from its content, such as a product's name, shortened to fit the bar. */
  namePage(component: Parameters<typeof pageOf>[0], name: string) {
    // Waits until a page that is being opened is on screen.
    setTimeout(() => {
      const page = pageOf(component)
      if (page && name) this.names.set(page, shorten(name, longestTitle))
      this.setPageTitle()
    })
  }

  /** Sets the title in the navigation bar if the page is on screen: the design's title or, if it has none, its name. */
  setPageTitle() {
    setTimeout(() => {
      const { pageType, routes } = this._config
      const { pageSettings, designId } = this.data
      const page = topPage()
      if (!page || !routes.some((path) => path === page.route.path)) return
      // The settings may still belong to another page of the same type.
      const designed = designIdOf(pageType, page.route.query) === designId ? pageSettings.title : ''
      // The route's own title is only needed where the bar still shows the placeholder `barTitle`.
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
    // At once, because the page component that is created next reads it.
    this.setData(['pageLoading'], true)
  }

  /** Merges changes into the page's blocks: data that was loaded, or what the shopper chose. */
  async setPageInfo(patch: PageInfo) {
    mergePageInfo(this.data.pageInfo, patch)
    this.setPageTopHeight()
    this.setPageBottomHeight()
    this.setData(['pageInfo'])
  }

  /** Removes the changes merged by `setPageInfo`: those under the given keys, or all. */
  clearPageInfo(keys = Object.keys(this.data.pageInfo)) {
    const { pageInfo } = this.data
    const held = keys.filter((key) => key in pageInfo)
    for (const key of held) delete pageInfo[key]
    // At once: the app may be about to reload.
    if (held.length) this.setData(['pageInfo'], true)
  }

  /** Removes the products and other entries that blocks have loaded. What was entered in forms stays. */
  clearEntries() {
    const { pageInfo } = this.data
    this.clearPageInfo(Object.keys(pageInfo).filter((key) => pageInfo[key]?.data && !(key in this.forms)))
  }

  /** Sorts a design's blocks by where they stand: body, top, bottom or floating. Ignores a design already shown. */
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
    // If the new design has no such blocks, the old height stays for now, so that the body does not jump.
    if (data.isTop.length) this.setPageTopHeight()
    if (data.isBottom.length) this.setPageBottomHeight()

    // Decided now, because a follow bar that appears later would push the page down.
    decorator.getModule('followbar').initFollowbar(this._config.pageType)
    const advert = data.isFixed.find((block) => block.id === 'advs')
    if (advert) decorator.getModule('advs').init(advert)
  }

  /** Keeps a copy of a custom form's fields, to which `clearForms` returns. */
  keepForm(blockKey: string, fields: unknown[]) {
    this.forms[blockKey] = deepCopy(fields)
  }

  /** Resets what the shopper entered in custom forms: those with the given keys, or all. */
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
