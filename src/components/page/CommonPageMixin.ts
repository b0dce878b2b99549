import { defineComponent, type InjectionKey } from 'vue'
import { keepInviter } from '@/common/inviter'
import { lateOutcomes } from '@/common/task'
import { decorator } from '@/decorator'
import { media } from '@/mall/media'
import { pageCover } from '@/mall/pageCover'
import { routeHooks } from '@/router/routeHooks'
import { homePage } from '@/routes/route'
import { isOnScreen, pageOf } from '@/shell'
import { store } from '@/store'
import { createQueryParams, publicQuery } from '@/util'

/** How long after a page shows its design is requested once more, in milliseconds. */
const designDelay = 1000

declare module 'vue' {
  interface ComponentCustomOptions {
    /**
     * The page removes its cover itself, by `pageCover.hide()`, once its data has loaded. Other pages are uncovered
     * when they are mounted.
     */
    waitsForData?: boolean
    /** Something that the shopper did on another page has been done only now: load what it may have changed. */
    onLateOutcome?(): void
  }
}

/** Called by a part that fills the page, such as a list: the part hides the cover when its data is there. */
export const takeOverCover: InjectionKey<() => void> = Symbol('takeOverCover')

/** What nearly every page does when it is shown, hidden, scrolled and shared. */
export const CommonPageMixin = defineComponent({
  provide(): Record<symbol, () => void> {
    return { [takeOverCover as symbol]: () => (this.isCoverTaken = true) }
  },
  data: () => ({
    isCoverTaken: false,
    /** How often the skeleton state has ended since the page was created. */
    loadingFlg: 0,
    createdAt: Date.now(),
  }),
  computed: {
    isSkeleton: (): boolean => store.getters['loading/isSkeleton'],
    lateOutcomes: () => lateOutcomes.count,
    shareTitle: (): string => store.state.setting.systemSetting.share?.title ?? '',
    shareLogo: (): string | undefined => store.state.setting.systemSetting.share?.logo,
  },
  watch: {
    isSkeleton(shows: boolean) {
      if (!shows) this.loadingFlg++
    },
    lateOutcomes: {
      // At once, so that it shares the calls of `onShow` when the shopper comes back to the app.
      flush: 'sync',
      handler() {
        if (isOnScreen(this)) this.$options.onLateOutcome?.call(this)
      },
    },
  },
  mounted() {
    if (!this.$options.waitsForData && !this.isCoverTaken) pageCover.hide()
    console.debug(`组建的渲染时间：${this.$Route.path}：${Date.now() - this.createdAt}`)
  },
  methods: {
    /**
     * The query of a shared link: that of the page, with the shopper as inviter, and without what concerns only him.
     */
    $_shareQuery(changes: Record<string, unknown> = {}) {
      const query = publicQuery({ ...this.$Route.query, ...changes })
      const { id } = store.state.login.userInfo
      if (id) query.inviter_id = id
      return createQueryParams(query)
    },
    $_shareCard() {
      return { title: this.shareTitle || this.$Route.meta.title || '', imageUrl: media(this.shareLogo ?? '') }
    },
  },
  onShareToChat() {
    const { needLogin, bindSence } = this.$Route.meta
    // Whoever gets the link could not open such a page.
    const path = needLogin || bindSence ? homePage : this.$Route.path
    return { ...this.$_shareCard(), path: `${path}?${this.$_shareQuery()}` }
  },
  onShow() {
    const { path, query } = this.$Route
    void routeHooks.setNavigationBarColor(this.$Route)
    const page = decorator.getPage(this.$Route)
    page.onLoad()
    keepInviter(query)
    setTimeout(() => void decorator.getDecorateModel({ pagePath: path, otherdata: query }), designDelay)
    decorator.getModule('gotop').showAt(pageOf(this)?.scroller?.scrollTop ?? 0, page)
  },
  onHide() {
    // `$Route` is that of the next page by now.
    const path = pageOf(this)?.route.path ?? ''
    void decorator.getPage({ path }).setPageInfo({ gotop: { show: false } })
  },
  onPageScroll(event) {
    decorator.getModule('gotop').onPageScroll(event, this.$Route)
  },
})
