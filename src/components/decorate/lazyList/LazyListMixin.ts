import { defineComponent, markRaw } from 'vue'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { pageOf } from '@/shell'
import { store } from '@/store'
import { deepCompare } from '@/util/objects'
import { loadBlocks } from '../blocks'
import { LazyLoadList } from './LazyLoadList'

/** Milliseconds after which the page may show more blocks again. */
const pause = 200

/** How many screens below the visible one are filled with blocks in advance. */
const ahead = 1

const missingList = (): DecorateComponent[] => {
  throw new Error('The page gives no blocks as `pageList`')
}

/** For designed pages: shows more blocks as the shopper scrolls. */
export const LazyListMixin = defineComponent({
  data: () => ({
    reachBottom: false,
    listLoader: undefined as LazyLoadList | undefined,
    /** The furthest position that the page was scrolled to. */
    scrollTop: 0,
    lazyLoadList: [] as DecorateComponent[],
    /** The shopper has been on another page since this one opened. */
    wasHidden: false,
    /** Number of the latest list to show: earlier lists whose components load late are dropped. */
    turn: 0,
  }),
  computed: {
    /** All blocks of the design. Each page overrides this. */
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
    /** Starts over with the first blocks of the page. */
    $_restartList() {
      const path = pageOf(this)?.route.path ?? ''
      this.listLoader ??= markRaw(new LazyLoadList(this.$_showTogether, decorator.getPageType({ path })))
      if (this.pageList.length) this.listLoader.refresh().getMore(this.pageList)
      else if (this.lazyLoadList.length) void this.$_showTogether([])
    },
    /** Waits for the components of all blocks: a block that appeared later would push down those below it. */
    async $_showTogether(list: DecorateComponent[]) {
      const turn = ++this.turn
      await loadBlocks(list)
      if (turn === this.turn) this.loadList(list)
    },
    loadList(list: DecorateComponent[]) {
      if (list.length > this.lazyLoadList.length) setTimeout(() => (this.reachBottom = false), pause)
      this.lazyLoadList = list
      if (list.length === this.pageList.length) setTimeout(() => (this.reachBottom = true), pause)
      // If the blocks are lower than estimated, the page may be too short to scroll.
      else setTimeout(() => this.$_fillScreens(0), pause)
    },
    /** Shows more blocks if less than `screens` screens below the visible one are filled. */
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
      (list, before) => {
        // If a reload brings the same design, the shopper stays where he is.
        if (deepCompare(list, before)) return
        if (list.length && pageOf(this)?.scroller?.scrollTop) this.listLoader?.replace(list)
        else this.$_restartList()
      },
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
