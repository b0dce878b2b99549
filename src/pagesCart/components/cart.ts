import { reactive } from 'vue'
import { api, replyOrReason } from '@/api'
import type { CartReply, CartRow } from '@/api/records/cart'
import type { Id } from '@/api/records/common'
import { chosenStore } from '@/api/request/chosenStore'
import type { RequestSettings } from '@/api/request/types'
import { askForRows, cartChanges, rowsOf, sectionsOf, withoutRows, type CartSection } from '@/common/cartRows'
import { anew } from '@/common/outcome'
import { sendOnce } from '@/common/sendOnce'
import { decorator } from '@/decorator'
import { hasBindBySence, isChainShop } from '@/mall'
import { store } from '@/store'
import { hangTime } from '@/util/queue'

/** The state of a row that the mall knows. */
type Held = Pick<CartRow, 'is_selected'> & { total: number }

/** For `sendOnce`: whether the mall's cart has none of these rows any more. */
const areRowsGone = (ids: Id[]) => async (anew: RequestSettings) => {
  const rows = await askForRows(anew)
  return !rows.some(({ id }) => ids.includes(id))
}

const cents = (amount: string | number) => Math.round(Number(amount) * 100)

/**
 * The cart as the shopper sees it. A change shows at once. Changes are sent to the mall one after another, as each
 * builds on the one before; after the last one, the cart is loaded again.
 */
class Cart {
  sections: CartSection[] = []
  /** The rows whose products are no longer sold. */
  goneRows: CartRow[] = []
  /** Whether the cart has loaded once. From then on its page shows it as soon as it opens. */
  isKnown = false
  /** The cart failed to load, and the page offers a retry or the login. */
  isLost = false
  /** Why the mall refuses to show the cart; empty if a retry may help. */
  reason = ''
  /** `sum` is the app's own, until that of the mall arrives. */
  isSumPending = false
  isEditing = false
  /** The rows ticked for the favourites or for the bin. */
  marked = new Set<Id>()
  /** The store of the chain in which the shopper buys. */
  store = ''
  /**
   * What has to be added to the prices of the selected rows to get the mall's sum, in cents: reductions, for example.
   */
  correction = 0
  held = new Map<Id, Held>()
  /** What the mall holds may be something else by now. */
  isHeldOld = false
  /** Counts the refreshes: only the reply to the last one is shown. */
  turn = 0
  /**
   * Counts what makes the order another one than the shopper saw: changes that the mall has refused, and a new option,
   * with which it selects the row.
   */
  surprises = 0

  get rows() {
    return rowsOf(this.sections)
  }

  get selected() {
    return this.rows.filter(({ is_selected }) => is_selected)
  }

  get markedRows() {
    return this.rows.filter(({ id }) => this.marked.has(id))
  }

  /** The sum of the selected rows' prices, in cents. */
  get prices() {
    return this.selected.reduce((sum, { price, total }) => sum + cents(price) * Number(total), 0)
  }

  get sum() {
    return this.selected.length ? Math.max(0, this.prices + this.correction) / 100 : 0
  }

  /** Whether the rows are sold by another store of the chain. */
  isElsewhere({ shop }: CartSection) {
    return isChainShop() && Boolean(shop) && String(shop?.id) !== this.store
  }

  /** For the page that shows the cart: others may have changed it since it was loaded. */
  reload() {
    this.isHeldOld = true
    return this.refresh()
  }

  async refresh() {
    const isGuest = store.state.login.isLogin === false
    this.isLost = isGuest
    // A guest's call would wait for the login, and all later ones would wait behind it.
    if (isGuest) return store.commit('login/setModal', true)
    const turn = ++this.turn
    this.store = chosenStore()
    // Without a wait, if there is nothing to wait for: the app still knows then that nobody has asked for this.
    if (cartChanges.last && !(await cartChanges.settled(hangTime))) {
      await this.load(turn, true)
      await cartChanges.settled()
    }
    await this.load(turn)
  }

  async load(turn: number, isBehind = false) {
    if (turn !== this.turn) return
    const count = decorator.getModule('diymenu').getCartNum(true)
    const [{ reply, reason }] = await Promise.all([replyOrReason(api.goodApi.cartList()), count])
    if (turn !== this.turn) return
    this.reason = reason
    if (!reply) this.isLost = true
    else if (isBehind) this.acceptOthers(reply)
    else this.accept(reply)
    this.isSumPending = isBehind
  }

  /** While a change hangs, the mall may not know it yet: the rows that the shopper has changed stay as he sees them. */
  acceptOthers({ list }: CartReply) {
    const { held } = this
    const shown = new Map(this.rows.map((row) => [row.id, row]))
    const sections = sectionsOf(list)
    const removed = rowsOf(sections).filter(({ id }) => held.has(id) && !shown.has(id))
    this.sections = withoutRows(sections, removed)
    for (const row of this.rows) {
      const { total, is_selected } = shown.get(row.id) ?? row
      const known = held.get(row.id)
      const isChanged = known && (known.total !== Number(total) || known.is_selected !== is_selected)
      if (isChanged) Object.assign(row, { total, is_selected })
      else held.set(row.id, { total: Number(row.total), is_selected: row.is_selected })
    }
    this.isKnown = true
    this.isHeldOld = true
  }

  accept({ list, lose_list = [], total_price }: CartReply) {
    this.sections = sectionsOf(list)
    this.goneRows = lose_list
    this.isKnown = true
    this.isEditing &&= this.sections.length > 0
    this.correction = cents(total_price) - this.prices
    this.hold(this.rows)
  }

  hold(rows: CartRow[]) {
    this.held = new Map(rows.map(({ id, total, is_selected }) => [id, { total: Number(total), is_selected }]))
    this.isHeldOld = false
  }

  change<Result>(send: () => Promise<Result>): Promise<Result> {
    this.isSumPending = true
    const changed = cartChanges.add(async () => {
      // A change is sent as the difference from what the mall holds.
      const rows = this.isHeldOld && (await askForRows(anew).catch(() => undefined))
      if (rows) this.hold(rows)
      return send()
    })
    void this.refresh()
    return changed
  }

  /** Quick taps on one row are sent together, in one call. */
  setTotal(row: CartRow, total: number, isTyped = false) {
    if (hasBindBySence('add_cart')) return store.commit('login/setModal', true)
    row.total = total
    void this.change(async () => {
      const held = this.held.get(row.id)
      const wanted = Number(row.total)
      if (!held || held.total === wanted) return
      const by = wanted - held.total
      const isChanged = await sendOnce(
        api.goodApi.changeCartNum({
          goods_id: row.goods_id,
          option_id: row.option_id || 0,
          ...(isTyped ? { total: wanted, mode: 2 } : { total: Math.abs(by), mode: by > 0 ? 1 : 0 }),
        }),
        async (anew) => (await askForRows(anew)).some(({ id, total }) => id === row.id && Number(total) === wanted),
      )
      if (isChanged) held.total = wanted
      else {
        row.total = held.total
        this.surprises++
      }
    })
  }

  /** The mall turns the selection of each row round that is sent to it, so only rows that differ are sent. */
  select(rows: CartRow[], is_selected: boolean) {
    for (const row of rows) row.is_selected = is_selected
    void this.change(async () => {
      // The shopper may have turned some of them again while this change was waiting for others.
      const turned = rows.flatMap((row) => {
        const held = this.held.get(row.id)
        return held && held.is_selected !== row.is_selected ? [{ row, held, wanted: row.is_selected }] : []
      })
      if (!turned.length) return
      const isAll = rows.length === this.rows.length && rows.every((row) => row.is_selected)
      const isTurned = await sendOnce(
        api.goodApi.selectCart(isAll ? { select_all: 1 } : { select_all: 0, id: turned.map(({ row }) => row.id) }),
        async (anew) => {
          const now = new Map((await askForRows(anew)).map((row) => [row.id, Boolean(row.is_selected)]))
          return turned.every(({ row, wanted }) => now.get(row.id) === wanted)
        },
      )
      for (const { row, held, wanted } of turned) {
        if (isTurned) held.is_selected = wanted
        else row.is_selected = held.is_selected
      }
      if (!isTurned) this.surprises++
    })
  }

  /** Ticks rows in the edit mode. */
  mark(rows: CartRow[], isMarked: boolean) {
    for (const { id } of rows) {
      if (isMarked) this.marked.add(id)
      else this.marked.delete(id)
    }
  }

  edit(isEditing: boolean) {
    this.isEditing = isEditing
    this.marked.clear()
  }

  /** Removes rows, or moves them to the favourites. If the mall refuses, they come back, and the result is false. */
  remove(rows: CartRow[], favorite: 0 | 1): Promise<boolean> {
    const { sections } = this
    const ids = rows.map((row) => row.id)
    this.sections = withoutRows(sections, rows)
    this.mark(rows, false)
    return this.change(async () => {
      const call = api.goodApi.delCart({ clear_all: 0, favorite, id: ids.join() })
      const isGone = Boolean(await sendOnce(call, areRowsGone(ids)))
      this.sections = isGone ? withoutRows(this.sections, rows) : sections
      if (!isGone) this.surprises++
      return isGone
    })
  }

  /** Takes out what is no longer sold. Returns whether the mall has done it. */
  removeGone(): Promise<boolean> {
    const id = this.goneRows.map((row) => row.id)
    return this.change(async () => {
      if (!(await sendOnce(api.goodApi.removeLose({ id }), areRowsGone(id)))) return false
      this.goneRows = []
      return true
    })
  }

  /** The next member has a cart of his own. */
  forget() {
    Object.assign(this, new Cart(), { turn: this.turn + 1, isLost: true })
  }
}

/** One cart for the whole app, so that its page shows the last state as soon as it opens. */
export const cart = reactive(new Cart())

store.watch(
  ({ login }) => login.isLogin !== false && String(login.userInfo.id ?? ''),
  (_member, former) => former && cart.forget(),
)
