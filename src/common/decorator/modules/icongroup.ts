/*
 * Puts order totals on icon groups and keeps them in step with the login. Each group is counted
 * when its page is about to show it and is remembered by its key; one shared watcher on the login
 * state then recounts all remembered groups.
 */
import { api, succeeded } from '@/api'
import type { OrderTotals } from '@/api/records/order'
import { store } from '@/store'
import { ModuleMixin } from '../base/ModuleMixin'
import type { DecorateComponent, PageKey } from '../types'

const countOf: Partial<Record<string, keyof OrderTotals>> = {
  '/pagesOrder/list?status=pay': 'wait_pay',
  '/pagesOrder/list?status=send': 'wait_send',
  '/pagesOrder/list?status=pick': 'wait_receive',
  '/pagesOrder/refund/list': 'refund',
  '/pagesOrder/list': 'all',
  '/pagesOrder/list?status=finish': 'finish',
}

/** Writes the numbers of orders on the icons that lead to them. */
export class IcongroupModule extends ModuleMixin<'icongroup'> {
  /** The icon groups shown so far, each with the way to count anew. */
  private readonly shown = new Map<string, () => void>()

  override beforeCreate(block: DecorateComponent<'icongroup'>, page: PageKey) {
    const count = () => this.getOrderNum(block, page)
    // Has to be asked before the group is added below, as an empty map is the sign that no watcher
    // exists yet. Later groups join the same one.
    if (!this.shown.size) {
      store.watch(
        ({ login }) => login.isLogin,
        () => this.shown.forEach((countAgain) => countAgain()),
      )
    }
    // A group that loads again replaces its earlier entry. Recounts swallow their errors because
    // nobody awaits them, whereas the count returned below can still fail towards the caller.
    this.shown.set(block._comIndex_, () => count().catch(() => undefined))
    return count()
  }

  private async getOrderNum(block: DecorateComponent<'icongroup'>, page: PageKey) {
    const reply = store.state.login.isLogin ? await api.orderApi.getTotal({}, { cache: 5000 }) : undefined
    const totals = reply && succeeded(reply) ? reply : undefined
    const data = block.data.map((icon) => {
      const total = countOf[icon.linkurl ?? '']
      // The number is stored under the link itself: with `wait_pay` at 3 the icon for unpaid
      // orders gains `'/pagesOrder/list?status=pay': 3`. Logged out or without a good reply it is
      // 0; icons with other links pass unchanged.
      return total ? { ...icon, [icon.linkurl ?? '']: totals?.[total] ?? 0 } : icon
    })
    await this.updateBlock(block, page, { data })
  }
}

export const icongroup = new IcongroupModule()
