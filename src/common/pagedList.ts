import { shallowReactive } from 'vue'
import { replyOrReason, type Answer, type ApiResult, type Success } from '@/api'
import type { Id } from '@/api/records/common'
import { moment } from '@/api/request/unasked'
import { deepCompare } from '@/util/objects'
import { limit } from '@/util/tasks'

interface Rows<Item> {
  list: Item[]
  /** Items on all pages. */
  total?: number | string
  /** Items on a full page. */
  page_size?: number | string
}

type Call<Reply, Query extends unknown[]> = (page: number, ...query: Query) => Answer<ApiResult<Reply>>

interface State<Item, Reply> {
  list: Item[]
  /** When the first page of the items was asked for. */
  asked: number
  /** The latest reply, for its other fields. */
  reply?: Success<Reply>
  loading: boolean
  ended: boolean
  /** The last load failed; `more` tries it again. */
  failed: boolean
  /** The mall's message for a refusal, if trying again won't help. */
  reason: string
}

/** The most pages that are requested at the same time. */
const atOnce = 6
const skipped = { reply: undefined, reason: '' }

/**
 * Adds the rows of a further page that aren't in the list yet: if the mall's list grows meanwhile, a page begins with the
 * last rows of the one before. Some malls send no ids: such rows all stay.
 */
export const withNew = <Item extends { id: Id }>(list: Item[], rows: Item[]): Item[] => {
  const known = new Set(list.map(({ id }) => String(id)))
  return [...list, ...rows.filter(({ id }) => !id || !known.has(String(id)))]
}

const withAll = <Item>(list: Item[], rows: Item[]): Item[] => [...list, ...rows]

const create = <Item, Reply, Query extends unknown[]>(
  call: Call<Reply, Query>,
  rowsOf: (reply: Success<Reply>) => Rows<Item>,
  join: (list: Item[], rows: Item[]) => Item[],
) => {
  const state: State<Item, Reply> = shallowReactive({
    list: [],
    asked: 0,
    loading: false,
    ended: false,
    failed: false,
    reason: '',
  })
  let query: Query | undefined
  let next = 1
  /** Rows on the pages before `next`, also those that were left out. */
  let passed = 0
  let latest = {}
  /** Repeats the latest load. */
  let again = async () => {}

  /** Fetches these pages and shows them together. */
  const fetchPages = async (of: Query, first: number, last = first) => {
    const turn = (latest = {})
    const asked = first === 1 ? Date.now() : state.asked
    const { loading, failed } = state
    // If it gets lost, the list stays as it was. One that was loading was maybe asked for.
    const hasFailed = moment().isUnasked && !loading ? failed : true
    again = () => fetchPages(of, first, last)
    Object.assign(state, { loading: true, failed: false })
    const pages = Array.from({ length: last - first + 1 }, (_, index) => first + index)
    // Requested together: one after another would take too long for a long list. A newer load cancels the rest.
    const replies = await limit(atOnce, pages, (page) => (turn === latest ? replyOrReason(call(page, ...of)) : skipped))
    if (turn !== latest) return
    let [list, count] = first === 1 ? [[], 0] : [state.list, passed]
    let ended = false
    let page = first
    for (const { reply, reason } of replies) {
      if (!reply) {
        Object.assign(state, { loading: false, failed: hasFailed || Boolean(reason), reason })
        return
      }
      const { list: rows, total, page_size = 1 } = rowsOf(reply)
      list = join(list, rows)
      count += rows.length
      ended = !rows.length || (total === undefined ? rows.length < Number(page_size) : count >= Number(total))
      state.reply = reply
      page++
      if (ended) break
    }
    Object.assign(state, { list, asked, ended, loading: false })
    next = page
    passed = count
  }

  return {
    get list() {
      return state.list
    },
    get asked() {
      return state.asked
    },
    get reply() {
      return state.reply
    },
    get loading() {
      return state.loading
    },
    get ended() {
      return state.ended
    },
    get failed() {
      return state.failed
    },
    get reason() {
      return state.reason
    },
    /** Loaded, and without any items. */
    get empty() {
      return Boolean(state.reply) && !state.list.length
    },
    /** Loads the first page. The items stay until the new ones have come, unless the query is another one. */
    load(...of: Query): Promise<void> {
      if (!deepCompare(query, of)) Object.assign(state, { list: [], reply: undefined })
      query = of
      next = 1
      state.ended = false
      return fetchPages(of, 1)
    },
    /** Removes all items, and ignores replies that are still on their way. */
    clear() {
      latest = {}
      next = 1
      Object.assign(state, { list: [], reply: undefined, loading: false, ended: false, failed: false })
    },
    /** Loads the first page again. */
    async reload(): Promise<void> {
      if (query) await this.load(...query)
    },
    /** Loads all pages again that are on screen, so that the shopper keeps his scroll position. */
    async refresh(): Promise<void> {
      if (query) await fetchPages(query, 1, Math.max(next - 1, 1))
    },
    /** Loads the next page, or repeats a load that failed. Does nothing while loading and at the end of the list. */
    async more() {
      if (!query || state.loading) return
      if (state.failed) await again()
      else if (!state.ended) await fetchPages(query, next)
    },
  }
}

/** The second argument returns the record that holds the rows, if they aren't on the top level of the reply. */
interface Create<Row> {
  <Item extends Row, Reply, Query extends unknown[]>(
    call: Call<Reply & Rows<Item>, Query>,
  ): ReturnType<typeof create<Item, Reply & Rows<Item>, Query>>
  <Item extends Row, Reply, Query extends unknown[]>(
    call: Call<Reply, Query>,
    rowsOf: (reply: Success<Reply>) => Rows<Item>,
  ): ReturnType<typeof create<Item, Reply, Query>>
}

/**
 * A list that grows page by page, for a component's `data`: `coupons: pagedList((page, status: Status) =>
 * api.memberApi.getMyCouponList({ page, status }))`; then `coupons.load(status)`; `ListPage` does the rest. Each row has
 * an `id` of its own and is shown once, even if the mall's list grows between two pages.
 */
export const pagedList: Create<{ id: Id }> = <Item extends { id: Id }, Query extends unknown[]>(
  call: Call<Rows<Item>, Query>,
  rowsOf = (reply: Success<Rows<Item>>): Rows<Item> => reply,
) => create(call, rowsOf, withNew)

/** The same for rows without an `id` of their own, such as those of a log. */
export const pagedRows: Create<unknown> = <Item, Query extends unknown[]>(
  call: Call<Rows<Item>, Query>,
  rowsOf = (reply: Success<Rows<Item>>): Rows<Item> => reply,
) => create(call, rowsOf, withAll)
