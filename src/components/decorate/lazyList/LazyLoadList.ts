import type { DecorateComponent, ListLoader, PageType } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { deepCompare, deepCopy } from '@/util/objects'
import { blockHeight, type LoadedEntries } from './blockHeights'

/** Parts of a screen that the first step and every further one add. */
const firstStep = 1.1
const furtherStep = 0.5

/** Milliseconds in which the data of several blocks is answered by one check. */
const checkDelay = 500

/** Shows the blocks of a designed page in steps: what no one has scrolled to is neither drawn nor asks for data. */
export class LazyLoadList implements ListLoader {
  private pageList: DecorateComponent[] = []
  private showingList: DecorateComponent[] = []
  private scrollTop = 0
  private hasStarted = false
  /** The height in rpx that the shown blocks are meant to fill. */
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
    return this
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

  /** Another shopper has other prices. */
  reloadData() {
    decorator.onGetMorePageList(this.showingList, this, this.pageType, true)
  }

  /** The shopper comes back from another page. */
  onReturn() {
    decorator.onReturn(this.showingList, this.pageType)
  }

  /** Data has arrived, and the shown blocks may be lower than thought. */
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

  /** How many blocks it takes from `start` on to fill the height. */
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
    // The blocks shown so far stay the same records, which spares them a new look.
    this.showingList = [...this.showingList, ...deepCopy(added)]
    this.publish(this.showingList)
  }
}
