import { markRaw, shallowReactive } from 'vue'
import { successOf, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { GoodsRecord } from '@/api/records/goods'
import type { MerchantCategory } from '@/api/records/merchant'
import { withNew } from '@/common/pagedList'

interface Rows {
  list: GoodsRecord[]
  total: number
}

/** A category with those of its products that are shown. */
export interface Shelf {
  category: MerchantCategory
  goods: GoodsRecord[]
}

/** The products of a category that have been fetched. They are kept, so that no page is fetched twice. */
interface Stock {
  goods: GoodsRecord[]
  /** The number of pages that have been fetched. */
  pages: number
  /** All pages have been fetched. */
  isWhole: boolean
  loading?: Promise<boolean>
}

/** The number of products that are fetched, and shown, at a time. */
export const batch = 10

/**
 * The products of a shop as one list, category after category. The list starts at any category, and grows at its end
 * when `ListFoot` calls `more`.
 */
export class GoodsCacher {
  private readonly state = shallowReactive({ list: [] as Shelf[], loading: false, failed: false, ended: false })
  private readonly stocks: Stock[]
  /** Index of the category from which the next products come. */
  private current = 0
  /** Replaced by each `turnToType`, so that answers for an earlier start don't change the list. */
  private run = {}

  constructor(
    readonly categories: MerchantCategory[],
    private readonly call: (category: Id, page: number) => Answer<ApiResult<Rows>>,
  ) {
    this.stocks = categories.map(() => ({ goods: [], pages: 0, isWhole: false }))
    markRaw(this)
  }

  /** A complete shelf stays the same object, so that Vue doesn't render it again. */
  get list() {
    return this.state.list
  }
  get loading() {
    return this.state.loading
  }
  get failed() {
    return this.state.failed
  }
  get ended() {
    return this.state.ended
  }

  /** Starts the list anew at this category. */
  turnToType(index: number): Promise<void> {
    this.run = {}
    this.current = index
    Object.assign(this.state, { list: [], loading: false, failed: false, ended: !this.categories[index] })
    return this.more()
  }

  /** Shows the next products, or tries again after a failure. Does nothing while loading or at the end. */
  async more(): Promise<void> {
    if (this.state.loading || this.state.ended) return
    const { run } = this
    Object.assign(this.state, { loading: true, failed: false })
    let isThere = true
    while (isThere && !this.showNext() && !this.state.ended) {
      isThere = await this.fetchNext(this.current)
      if (run !== this.run) return
    }
    Object.assign(this.state, { loading: false, failed: !isThere })
  }

  /**
   * Shows products that are already fetched, from the next category if this one is finished. Returns false if there are
   * none.
   */
  private showNext(): boolean {
    const { list } = this.state
    const { goods, isWhole } = this.stocks[this.current]
    const category = this.categories[this.current]
    const last: Shelf | undefined = list[list.length - 1]
    const isBegun = last?.category === category
    const shown = isBegun ? last.goods.length : 0
    const next = goods.slice(0, shown + batch)
    if (next.length > shown) {
      this.state.list = [...(isBegun ? list.slice(0, -1) : list), { category, goods: next }]
      this.state.ended = this.isLast && isWhole && next.length === goods.length
      return true
    }
    if (!isWhole) return false
    if (this.isLast) {
      this.state.ended = true
      return false
    }
    this.current++
    return this.showNext()
  }

  private get isLast() {
    return this.current === this.categories.length - 1
  }

  /** Fetches the next page of a category. Simultaneous calls share one request. Resolves to false if it fails. */
  private fetchNext(index: number): Promise<boolean> {
    const stock = this.stocks[index]
    stock.loading ??= this.fetchPage(stock, this.categories[index].id).finally(() => (stock.loading = undefined))
    return stock.loading
  }

  private async fetchPage(stock: Stock, category: Id) {
    const reply = await successOf(this.call(category, stock.pages + 1))
    if (!reply) return false
    stock.goods = withNew(stock.goods, reply.list)
    stock.pages++
    stock.isWhole = reply.list.length < batch || stock.pages * batch >= Number(reply.total)
    return true
  }
}
