import { markRaw, shallowReactive } from 'vue'
import { successOf, type Answer, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { GoodsRecord } from '@/api/records/goods'
import type { MerchantCategory } from '@/api/records/merchant'

interface Rows {
  list: GoodsRecord[]
  total: number
}

/** A category with those of its goods that are shown. */
export interface Shelf {
  category: MerchantCategory
  goods: GoodsRecord[]
}

/** What has come of a category; it is never asked for again. */
interface Stock {
  goods: GoodsRecord[]
  /** All pages have come. */
  isWhole: boolean
  loading?: Promise<boolean>
}

/** Goods that come, and show, together. */
export const batch = 10

/**
 * The goods of a shop, category after category in one list that grows at its end, from any category on. A `ListFoot`
 * brings more.
 */
export class GoodsCacher {
  private readonly state = shallowReactive({ list: [] as Shelf[], loading: false, failed: false, ended: false })
  private readonly stocks: Stock[]
  /** The category whose goods are being shown. */
  private current = 0
  /** Each run begins at a category; what an earlier one waits for changes nothing. */
  private run = {}

  constructor(
    readonly categories: MerchantCategory[],
    private readonly call: (category: Id, page: number) => Answer<ApiResult<Rows>>,
  ) {
    this.stocks = categories.map(() => ({ goods: [], isWhole: false }))
    markRaw(this)
  }

  /** The shelves shown. One that is full stays the same record, which spares it a new look. */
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

  /** Shows the goods from this category on. */
  turnToType(index: number): Promise<void> {
    this.run = {}
    this.current = index
    Object.assign(this.state, { list: [], loading: false, failed: false, ended: !this.categories[index] })
    return this.more()
  }

  /** Shows the next goods, or tries again what did not come; unless that is under way or everything is there. */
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

  /** Shows what has come already, of the next category where one is exhausted. Gives whether there was anything. */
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

  /** Fetches the next page of a category, once for all who wait for it. */
  private fetchNext(index: number): Promise<boolean> {
    const stock = this.stocks[index]
    stock.loading ??= this.fetchPage(stock, this.categories[index].id).finally(() => (stock.loading = undefined))
    return stock.loading
  }

  private async fetchPage(stock: Stock, category: Id) {
    const reply = await successOf(this.call(category, stock.goods.length / batch + 1))
    if (!reply) return false
    stock.goods = [...stock.goods, ...reply.list]
    stock.isWhole = reply.list.length < batch || stock.goods.length >= Number(reply.total)
    return true
  }
}
