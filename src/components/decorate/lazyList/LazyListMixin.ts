import { defineComponent, markRaw } from 'vue'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { pageOf } from '@/shell'
import { store } from '@/store'
import { deepCompare } from '@/util/objects'
import { loadBlocks } from '../blocks'
import { LazyLoadList } from './LazyLoadList'

/** Milliseconds after which the page may ask for more again. */
const settling = 200

/** Screens below the one in view that are ready before the shopper gets there. */
const ahead = 1

const missingList = (): DecorateComponent[] => {
  throw new Error('The page gives no blocks as `pageList`')
}

/** A designed page that shows its blocks as one scrolls. */
export const LazyListMixin = defineComponent({
  data: () => ({
    reachBottom: false,
    listLoader: undefined as LazyLoadList | undefined,
    /** The furthest that the page was scrolled. */
    scrollTop: 0,
    lazyLoadList: [] as DecorateComponent[],
    /** The shopper has been on another page since. */
    wasHidden: false,
    /** Counts the lists to show; the latest counts. */
    turn: 0,
  }),
  computed: {
    /** All blocks of the design: each page has its own. */
    pageList: missingList,
    /** The blocks shown so far. */
    getPageList(): DecorateComponent[] {
      return this.lazyLoadList
    },
    loadTip(): string {
      const all = this.pageList
      if (!this.reachBottom || all.length <= 1) return ''
      return this.lazyLoadList.length === all.length ? '已经到底了' : '正在加载...'
    },
  },
  methods: {
    /** Shows the page's blocks from the top. */
    $_restartList() {
      const path = pageOf(this)?.route.path ?? ''
      this.listLoader ??= markRaw(new LazyLoadList(this.$_showTogether, decorator.getPageType({ path })))
      if (this.pageList.length) this.listLoader.refresh().getMore(this.pageList)
      else if (this.lazyLoadList.length) void this.$_showTogether([])
    },
    /** Each block that came by itself would push those below it. */
    async $_showTogether(list: DecorateComponent[]) {
      const turn = ++this.turn
      await loadBlocks(list)
      if (turn === this.turn) this.loadList(list)
    },
    loadList(list: DecorateComponent[]) {
      if (list.length > this.lazyLoadList.length) setTimeout(() => (this.reachBottom = false), settling)
      this.lazyLoadList = list
      if (list.length === this.pageList.length) setTimeout(() => (this.reachBottom = true), settling)
      // Blocks that turned out lower than thought may leave nothing to scroll.
      else setTimeout(() => this.$_fillScreens(0), settling)
    },
    /** Shows more blocks until so many screens below the one in view are filled. */
    $_fillScreens(screens: number) {
      const scroller = pageOf(this)?.scroller
      if (!scroller || this.lazyLoadList.length === this.pageList.length) return
      const { scrollTop, clientHeight, scrollHeight } = scroller
      const below = scrollHeight - scrollTop - clientHeight
      if (below <= screens * clientHeight) this.listLoader?.getMore(this.pageList, this.scrollTop)
    },
  },
  onLoad() {
    this.scrollTop = 0
    this.$watch(
      () => this.pageList,
      // The same design come anew leaves the shopper where he is.
      (list, before) => deepCompare(list, before) || this.$_restartList(),
    )
    this.$watch(
      () => store.state.login.isLogin,
      (_isLogin, was) => was !== null && this.listLoader?.reloadData(),
    )
    this.$_restartList()
  },
  onShow() {
    if (this.wasHidden) this.listLoader?.onReturn()
  },
  onHide() {
    this.wasHidden = true
  },
  onPageScroll({ scrollTop }) {
    const isWhole = this.lazyLoadList.length === this.pageList.length
    if (!isWhole && scrollTop > this.scrollTop + 50) this.reachBottom = false
    this.scrollTop = Math.max(scrollTop, this.scrollTop)
    this.$_fillScreens(ahead)
  },
  onReachBottom() {
    this.reachBottom = true
    if (this.pageList.length) this.listLoader?.getMore(this.pageList, this.scrollTop)
  },
})
