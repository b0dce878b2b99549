import { api } from '@/api'
import { showToast } from '@/shell'
import { store } from '@/store'
import { indexPageState } from '@/store/decorate/states'
import { PageMixin } from '../base/PageMixin'
import { decorator } from '../instance'
import { createPageList, isRefusal, refusal, refusalNotice } from '../pageList'
import type { DecorateComponent, DecoratePage, PageSettings } from '../types'

interface Tab {
  /** The tab's position in the top menu; 0 is the home design itself. */
  key: number
  /** The custom page that the tab shows. */
  pageId?: string
  forceRefresh?: boolean
}

/** Milliseconds after a design arrived in which the top menu takes no tap. */
const settling = 1000
const defaultBackground = '#f5f5f5'

const holdsNotice = (blocks: DecorateComponent[]) => blocks.some(({ id }) => id === 'notice_modules')

/** The home page. The tabs of its top menu show other designed pages under the same top blocks. */
export class IndexDecoratorPage extends PageMixin<ReturnType<typeof indexPageState>> {
  /** Blocks and background of every tab shown so far, by its position. */
  private readonly tabs: DecorateComponent[][] = []
  private readonly backgrounds: (string | undefined)[] = []

  constructor() {
    super({ store: 'indexPage', pageType: 10, routes: ['/pages/index/index'], title: '首页' }, indexPageState())
  }

  override onLoad() {
    super.onLoad()
    decorator.getModule('gotop').onPageOnload(10)
    this.setData({ pageListGetting: false })
  }

  override setPageSettings(settings: PageSettings) {
    this.backgrounds[0] = settings.background_color
    super.setPageSettings(settings)
    this.setPageBackground(this.backgrounds[this.data.topmenuActive])
  }

  setPageBackground(color = defaultBackground) {
    this.setData({ pageSettings: { ...this.data.pageSettings, background_color: color || defaultBackground } })
  }

  /** Keeps the blocks of a tab, and shows them while that tab is the chosen one. */
  override setPageList(list: DecorateComponent[], key = 0) {
    this.tabs[key] = list
    if (key !== this.data.topmenuActive) return
    this.setData({ tabStatus: 'shown' })
    this.setPageTitle()
    super.setPageList(key ? this.underHomeTop(list) : list)
    if (!list.some(({ id }) => id === 'advs')) decorator.getModule('advs').init()
    if (this.data.pageListGetting) return
    this.setData({ pageListGetting: true })
    setTimeout(() => this.setData({ pageListGetting: false }), settling)
  }

  setTopmenuActive(key: number) {
    this.setData({ topmenuActive: key })
  }

  /** Chooses a tab. Its page is asked for once, unless it was refused. */
  async turnTab({ key, pageId, forceRefresh = false }: Tab) {
    this.setTopmenuActive(key)
    const blocks = this.tabs[key] ?? []
    const isKnown = blocks.length > 0 && !holdsNotice(blocks)
    if (isKnown) {
      this.setPageBackground(this.backgrounds[key])
      this.setPageList(blocks, key)
      if (!forceRefresh) return
    } else {
      // Not even for a moment the page of the tab before.
      super.setPageList(this.underHomeTop([]))
      this.setData({ tabStatus: 'loading' })
    }
    const reply = await this.getCustomPage(pageId, forceRefresh).catch(() => undefined)
    const isTaken = reply !== undefined && this.setTab(key, reply)
    if (!isTaken && !isKnown && key === this.data.topmenuActive) this.setData({ tabStatus: 'lost' })
  }

  /** What was asked for anew fails with a toast: the page may look the same as before. */
  private getCustomPage(pageId: string | undefined, asksAnew: boolean) {
    const { lat, lng } = store.state.setting.locationPosition
    const page = pageId ? { type: '0', id: pageId, lat, lng } : { type: '10', lat, lng }
    return api.decorateApi.decorateNewIndex(page, asksAnew ? { cache: 1 } : { errorToast: false })
  }

  /** Takes over the page of a tab; false when the reply gives none. */
  private setTab(key: number, reply: DecoratePage) {
    const error = Number(reply.error)
    if (error && !isRefusal(error)) return false
    this.backgrounds[key] = reply.page?.common?.background_color
    if (key === this.data.topmenuActive) this.setPageBackground(this.backgrounds[key])
    if (error) {
      const needsLogin = error === refusal.needsLogin
      if (needsLogin) store.commit('login/setModal', true)
      void this.setPageInfo({ notice_modules: { content: '登录', type: 'login', showBtn: needsLogin } })
      this.setPageList([refusalNotice(error, needsLogin ? '请登录后查看' : undefined)], key)
      return true
    }
    const isChosen = key === this.data.topmenuActive
    if (!reply.page && isChosen) {
      showToast('当前页面不存在')
      if (key) void this.turnTab({ key: 0 })
    }
    if (reply.page || !key) this.setPageList(createPageList(reply), key)
    return true
  }

  /** A tab keeps the home page's top menu and bars in place of its own top blocks. */
  private underHomeTop(blocks: DecorateComponent[]) {
    // After a reload the bars are there before the home design.
    const top = this.tabs[0]?.filter(({ istop }) => istop) ?? this.data.isTop
    const shown = holdsNotice(blocks) ? top.filter(({ id }) => id !== 'fixedsearch') : top
    return [...shown, ...blocks.filter(({ istop }) => !istop)]
  }
}

export const index = new IndexDecoratorPage()
