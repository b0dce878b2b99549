import { api, fresh, successOf } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import type { OrderTotals } from '@/api/records/order'
import { ModuleMixin } from '../base/ModuleMixin'

const countOf: Partial<Record<string, keyof OrderTotals>> = {
  '/pagesOrder/list?status=pay': 'wait_pay',
  '/pagesOrder/list?status=send': 'wait_send',
  '/pagesOrder/list?status=pick': 'wait_receive',
  '/pagesOrder/refund/list': 'refund',
  '/pagesOrder/list': 'all',
  '/pagesOrder/list?status=finish': 'finish',
}

/** Loads the number of orders for each icon that links to a list of orders. */
class IcongroupModule extends ModuleMixin<'icongroup'> {
  override beforeCreate(block: DecorateComponent<'icongroup'>, page: PageKey) {
    return this.count(block, page, 5000)
  }

  override onReturn(block: DecorateComponent<'icongroup'>, page: PageKey) {
    return this.count(block, page, fresh.cache)
  }

  private async count(block: DecorateComponent<'icongroup'>, page: PageKey, cache: number) {
    if (!block.data.some(({ linkurl = '' }) => countOf[linkurl])) return
    const isMember = await this.isMember()
    const totals = isMember ? await successOf(api.orderApi.getTotal({}, { cache, errorToast: false })) : undefined
    // The last numbers stay, without a word.
    if (isMember && !totals) return
    const data = block.data.map((icon) => {
      const { linkurl = '' } = icon
      const total = countOf[linkurl]
      return total ? { ...icon, [linkurl]: totals?.[total] ?? 0 } : icon
    })
    await this.updateBlock(block, page, { data })
  }
}

export const icongroup = new IcongroupModule()
