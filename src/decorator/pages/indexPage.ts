import { api } from '@/api'
import { designedPage, type DecorateComponent, type DecoratePage, type PageSettings } from '@/api/records/design/types'
import { showToast } from '@/shell'
import { store } from '@/store'
import { indexPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'
import { lifetime } from '../lifetime'
import { createPageList, isRefusal, refusal, refusalNotice } from '../pageList'

export interface Tab {
  /** The tab's position in the top menu; -1 where no tab leads to the page. */
  key: number
  /** The custom page that the tab shows. Without one the tab shows the home page's own design. */
  pageId?: string
  forceRefresh?: boolean
}

const defaultBackground = '#f5f5f5'

const holdsNotice = (blocks: DecorateComponent[]) => blocks.some(({ id }) => id === 'notice_modules')

/** The home page. The tabs of its top menu show custom pages in it, below the home page's own top blocks. */
class IndexDecoratorPage extends PageMixin<ReturnType<typeof indexPageState>> {
  /** Blocks and backgrounds of the pages shown in tabs so far, by page id. The home page's own have an empty id. */
  private readonly designs = new Map<string, DecorateComponent[]>()
  /** When each of them was loaded. */
  private readonly loadedAt = new Map<string, number>()
  private readonly backgrounds = new Map<string, string | undefined>()

  constructor() {
    super({ store: 'indexPage', pageType: designedPage.home, routes: ['/pages/index/index'] }, indexPageState())
  }

  override onLoad() {
    super.onLoad()
    decorator.getModule('gotop').onPageOnload(designedPage.home)
    const { topmenuActive: key, tabPageId: pageId } = this.data
    if (pageId && this.isOld(pageId)) void this.turnTab({ key, pageId })
  }

  override setPageSettings(settings: PageSettings) {
    this.backgrounds.set('', settings.background_color)
    super.setPageSettings(settings)
    this.setPageBackground(this.backgrounds.get(this.data.tabPageId))
  }

  setPageBackground(color = defaultBackground) {
    this.setData({ pageSettings: { ...this.data.pageSettings, background_color: color || defaultBackground } })
  }

  /** Keeps the blocks of the home page, or of the custom page `pageId`, and shows them if their tab is chosen. */
  override setPageList(list: DecorateComponent[], pageId = '') {
    this.designs.set(pageId, list)
    if (pageId !== this.data.tabPageId) return
    this.setData({ tabStatus: 'shown' })
    this.setPageTitle()
    super.setPageList(pageId ? this.underHomeTop(list) : list)
    if (!list.some(({ id }) => id === 'advs')) decorator.getModule('advs').init()
  }

  setTopmenuActive(topmenuActive: number, tabPageId = '') {
    this.setData({ topmenuActive, tabPageId })
  }

  /** Chooses a tab. Its page is only loaded again if it was refused or is old, or if a refresh is forced. */
  async turnTab({ key, pageId = '', forceRefresh = false }: Tab) {
    this.setTopmenuActive(key, pageId)
    const blocks = this.designs.get(pageId) ?? []
    const isKnown = blocks.length > 0 && !holdsNotice(blocks)
    if (isKnown) {
      this.setPageBackground(this.backgrounds.get(pageId))
      this.setPageList(blocks, pageId)
      if (!forceRefresh && !this.isOld(pageId)) return
    } else {
      // Removes the previous tab's page while the new one is loading.
      super.setPageList(this.underHomeTop([]))
      this.setData({ tabStatus: 'loading' })
    }
    const reply = await this.getCustomPage(pageId, forceRefresh).catch(() => undefined)
    const isTaken = reply !== undefined && this.setTab(pageId, reply)
    if (!isTaken && !isKnown && pageId === this.data.tabPageId) this.setData({ tabStatus: 'lost' })
  }

  private isOld(pageId: string) {
    return Date.now() > (this.loadedAt.get(pageId) ?? Infinity) + lifetime
  }

  /** Loads a tab's page. Only a failed refresh shows a toast, as the page itself then looks no different. */
  private getCustomPage(pageId: string, isRefresh: boolean) {
    const page = pageId ? { type: String(designedPage.custom), id: pageId } : { type: String(designedPage.home) }
    const place = store.getters['setting/knownPosition']
    return api.decorateApi.decorateNewIndex({ ...page, ...place }, isRefresh ? { cache: 1 } : { errorToast: false })
  }

  /** Shows the page of a tab. Returns false if the reply is an error, unless the page is refused to this shopper. */
  private setTab(pageId: string, reply: DecoratePage) {
    const error = Number(reply.error)
    if (error && !isRefusal(error)) return false
    const background = reply.page?.common?.background_color
    const isChosen = pageId === this.data.tabPageId
    this.backgrounds.set(pageId, background)
    this.loadedAt.set(pageId, Date.now())
    if (isChosen) this.setPageBackground(background)
    if (error) {
      const needsLogin = error === refusal.needsLogin
      if (needsLogin) store.commit('login/setModal', true)
      void this.setPageInfo({ notice_modules: { content: '登录', type: 'login', showBtn: needsLogin } })
      this.setPageList([refusalNotice(error, needsLogin ? '请登录后查看' : undefined)], pageId)
      return true
    }
    if (!reply.page && isChosen) {
      showToast('当前页面不存在')
      if (pageId) void this.turnTab({ key: 0 })
    }
    if (reply.page || !pageId) this.setPageList(createPageList(reply), pageId)
    return true
  }

  /** Replaces the top blocks of a tab's page by the home page's own. */
  private underHomeTop(blocks: DecorateComponent[]) {
    // After a reload the home page's top blocks are restored before its design is loaded.
    const top = this.designs.get('')?.filter(({ istop }) => istop) ?? this.data.isTop
    const shown = holdsNotice(blocks) ? top.filter(({ id }) => id !== 'fixedsearch') : top
    return [...shown, ...blocks.filter(({ istop }) => !istop)]
  }
}

export const index = new IndexDecoratorPage()
