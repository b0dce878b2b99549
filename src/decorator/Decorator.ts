import {
  designedPage,
  type DecorateComponent,
  type ListLoader,
  type PageKey,
  type PageType,
} from '@/api/records/design/types'
import { unasked } from '@/api/request/unasked'
import { store } from '@/store'
import { decorateState } from '@/store/decorate/states'
import { publicQuery } from '@/util'
import type { PageMixin } from './base/PageMixin'
import { DataSetter } from './DataSetter'
import { EventBus } from './eventBus'
import { forgetDesigns, getDecorateModel, type ModelRequest } from './getDecorateModel'
import * as modules from './modules'
import { laterModules } from './modules/later'
import * as pages from './pages'

type Pages = typeof pages
type Modules = typeof modules
type LaterModules = typeof laterModules

interface BlockModule {
  beforeCreate?(block: DecorateComponent, page: PageKey, isShown: boolean): void | Promise<void>
  onReturn?(block: DecorateComponent, page: PageKey): void | Promise<void>
}

interface Visit {
  path: string
  query?: Record<string, unknown>
}

/** Kinds of blocks that show data of the logged-in member. */
const memberBlocks = ['member', 'bindmobile', 'credit', 'distributor', 'blockgroup']

/** The entry point of the engine that shows the pages designed by the shop's operator. */
export class Decorator extends EventBus {
  /** State that all pages share; `setData` copies it to the store. */
  readonly data = decorateState()
  private readonly dataSetter = new DataSetter('decorate/updateState', this.data)
  private isSetUp = false

  getModule<Name extends keyof Modules>(name: Name): Modules[Name] {
    return modules[name]
  }

  /** Loads a module that is not part of the app's first bundle. */
  loadModule<Name extends keyof LaterModules>(name: Name): ReturnType<LaterModules[Name]>
  loadModule(name: keyof LaterModules) {
    return laterModules[name]()
  }

  /** Returns the page object of a page. All pages without a design share one. */
  getPage<Name extends keyof Pages>(name: Name): Pages[Name]
  getPage(key: PageKey): PageMixin
  getPage(key: PageKey): PageMixin {
    const all: Record<string, PageMixin> = pages
    if (typeof key === 'string') return all[key]
    const isWanted = ({ _config: { pageType, routes } }: PageMixin) =>
      typeof key === 'object' ? routes.some((path) => path === key.path) : pageType === key
    return Object.values(all).find(isWanted) ?? pages.others
  }

  getPageType(key: PageKey): PageType {
    return this.getPage(key)._config.pageType
  }

  /** Sets the engine up once, before the first designed page opens. */
  initStatus() {
    if (this.isSetUp) return
    this.isSetUp = true
    // After a reload the store still holds the pages as they were. Open layers and the chosen tab start afresh.
    for (const page of Object.values<PageMixin>(pages)) page.restore()
    this.setMaskStatus(false)
    this.getModule('advs').setShow(null)
    this.getPage('index').setTopmenuActive(0)
    store.watch(
      ({ login }) => login.isLogin,
      (isLogin, was) => {
        // `was` is null when the app's start has only found out whether a member is logged in.
        if (was !== null) forgetDesigns()
        if (!isLogin) this.forgetMember()
      },
    )
    store.watch(
      ({ setting }) => Object.values(setting.locationPosition).join(),
      () => this.getModule('search').notify(),
    )
  }

  /** Sets the current page. Called before a page opens, and again when it has opened. */
  setCurPagePath({ path, query = {} }: Visit) {
    this.setData({ pagePath: path, pageQuery: publicQuery(query), curPageType: this.getPageType({ path }) })
  }

  /** Loads the design of the current page. */
  getDecorateModel(request: ModelRequest) {
    return getDecorateModel(request)
  }

  /**
   * Lets the modules load the data of blocks that are about to show. With `isShown` the blocks are on the page already,
   * and someone has logged in or out.
   */
  onGetMorePageList(blocks: DecorateComponent[], loader: ListLoader, page: PageKey, isShown = false) {
    this.tellModules(blocks, (module, block) => this.awaitData(module.beforeCreate?.(block, page, isShown), loader))
  }

  /**
   * Called when the shopper comes back to a page that shows these blocks. If their data `isOld`, all of them load it
   * again. He doesn't hear of a call that gets lost, as they go on showing what they have.
   */
  onReturn(blocks: DecorateComponent[], loader: ListLoader, page: PageKey, isOld = false) {
    const renew = (module: BlockModule, block: DecorateComponent) => {
      if (module.onReturn) return module.onReturn(block, page)
      return isOld ? this.awaitData(module.beforeCreate?.(block, page, true), loader) : undefined
    }
    this.tellModules(blocks, (module, block) => unasked(() => renew(module, block)))
  }

  /** Sets the bottom menu. The home page's menu is also that of pages without a design. */
  updateMenu(menu: DecorateComponent<'diymenu'>, type: typeof designedPage.custom | typeof designedPage.home) {
    const links = menu.items.flatMap((item) => (item.child.length ? item.child : [item]))
    const paths = links
      .map(({ target_url }) => target_url?.trim().replaceAll('.', '^'))
      .filter((path) => path?.startsWith('/'))
    this.setData({ diymenu: menu, tabbarPages: Object.fromEntries(paths.map((path) => [path, path])) })
    if (type === designedPage.home) this.getPage('others').setPageList([menu])
  }

  /** Called when a block opens or closes a layer over the page. */
  setMaskStatus(flag: boolean) {
    this.setData({ maskStatus: flag })
  }

  /** Removes the products and prices of the former store from all pages, when the shopper has chosen another one. */
  forgetStore() {
    forgetDesigns()
    // The page of a product loads it anew each time it shows.
    const { goodDetail: _, ...others } = pages
    for (const page of Object.values<PageMixin>(others)) page.clearEntries()
  }

  /** Removes the member's data from all pages after a logout. */
  private forgetMember() {
    for (const page of Object.values<PageMixin>(pages)) page.clearPageInfo(memberBlocks)
    void this.getModule('diymenu').getCartNum()
  }

  private async awaitData(loading: void | Promise<void>, loader: ListLoader) {
    if (!loading) return
    await loading
    loader.checkPageList()
  }

  private tellModules(
    blocks: DecorateComponent[],
    tell: (module: BlockModule, block: DecorateComponent) => void | Promise<void>,
  ) {
    const present: Partial<Record<string, BlockModule>> = modules
    const later: Partial<Record<string, () => Promise<BlockModule>>> = laterModules
    const load = async (block: DecorateComponent) => {
      const module = present[block.id] ?? (await later[block.id]?.())
      if (module) await tell(module, block)
    }
    setTimeout(() => {
      for (const block of blocks) load(block).catch((error) => console.log(`A ${block.id} block has no data`, error))
    })
  }

  private setData(change: Partial<typeof this.data>) {
    this.dataSetter.updateState(change)
  }
}
