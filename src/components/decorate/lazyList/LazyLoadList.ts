import type { DecorateComponent, ListLoader, PageType } from '@/api/records/design/types'
import { chosenStore } from '@/api/request/chosenStore'
import { decorator } from '@/decorator'
import { lifetime } from '@/decorator/lifetime'
import { deepCompare, deepCopy } from '@/util/objects'
import { blockHeight, type LoadedEntries } from './blockHeights'

/** How many screens the first step and each further one add. */
const firstStep = 1.1
const furtherStep = 0.5

/** Milliseconds to wait for the data of further blocks before the page is checked for room. */
const checkDelay = 500

/** Shows the blocks of a designed page in steps. Blocks further down are neither drawn nor loaded until then. */
export class LazyLoadList implements ListLoader {
  private pageList: DecorateComponent[] = []
  private showingList: DecorateComponent[] = []
  private scrollTop = 0
  private hasStarted = false
  /** The store of the chain whose data the blocks show. */
  private store = chosenStore()
  private loadedAt = Date.now()
  /** The height, in rpx, that the shown blocks should fill. */
  private heldHeight = 0
  private checkTimer: ReturnType<typeof setTimeout> | undefined

  constructor(
    private readonly publish: (shown: DecorateComponent[]) => void,
    private readonly pageType: PageType,
  ) {}

  refresh() {
    this.scrollTop = 0
    this.pageList = []
    this.showingList = []
    this.hasStarted = false
    this.heldHeight = 0
    this.loadedAt = Date.now()
    return this
  }

  /** Shows another version of the design as far as the former one, so that the shopper finds his place in it. */
  replace(list: DecorateComponent[]) {
    const { heldHeight, showingList } = this
    this.initPageList(list)
    Object.assign(this, { heldHeight, hasStarted: true })
    this.show(showingList.length)
  }

  /** Shows the next step of the list; a new list starts over. */
  getMore(list: DecorateComponent[], scrollTop = 0) {
    this.scrollTop = scrollTop
    this.initPageList(list)
    const screen = (window.innerHeight / Math.min(window.innerWidth, 480)) * 750
    const step = this.hasStarted ? furtherStep * screen : Math.max(firstStep * screen, this.scrollTop)
    this.heldHeight = this.hasStarted ? this.heldHeight + step : step
    this.hasStarted = true
    this.show(this.count(step, this.showingList.length))
  }

  /** Reloads the blocks' data, as prices differ between shoppers, and between the stores of a chain. */
  reloadData() {
    this.store = chosenStore()
    this.loadedAt = Date.now()
    decorator.onGetMorePageList(this.showingList, this, this.pageType, true)
  }

  /** Called when the shopper comes back from another page, or to the app. */
  onReturn() {
    if (this.store !== chosenStore()) return this.reloadData()
    const isOld = Date.now() > this.loadedAt + lifetime
    if (isOld) this.loadedAt = Date.now()
    decorator.onReturn(this.showingList, this, this.pageType, isOld)
  }

  /** Called when a block has loaded its data. The blocks may now be lower than estimated and leave room for more. */
  checkPageList() {
    clearTimeout(this.checkTimer)
    this.checkTimer = setTimeout(() => this.show(this.count(this.heldHeight)), checkDelay)
  }

  private initPageList(list: DecorateComponent[]) {
    if (deepCompare(list, this.pageList)) return
    this.refresh().pageList = [...list]
    const { isBottom, isTop, isFixed } = decorator.getPage(this.pageType).data
    decorator.onGetMorePageList([...isBottom, ...(isTop ?? []), ...(isFixed ?? [])], this, this.pageType)
  }

  /** Returns how many blocks of the list to show so that those from index `start` on fill the height. */
  private count(height: number, start = 0) {
    const pageInfo = decorator.getPage(this.pageType).data.pageInfo as LoadedEntries
    let sum = 0
    for (let index = start; index < this.pageList.length; index++) {
      sum += blockHeight(this.pageList[index], pageInfo)
      if (sum < height) continue
      if (!start) this.heldHeight = sum
      return index + 1
    }
    return this.pageList.length
  }

  private show(count: number) {
    const shown = this.showingList.length
    if (count <= shown) return
    const added = this.pageList.slice(shown, count)
    decorator.onGetMorePageList(added, this, this.pageType)
    // Blocks shown already stay the same objects, so that Vue does not update them.
    this.showingList = [...this.showingList, ...deepCopy(added)]
    this.publish(this.showingList)
  }
}
