import type { Id } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { Choice } from '@/common/purchaseLimits'
import type { leavePage } from '@/common/task'
import { hasBindBySence } from '@/mall'
import { store } from '@/store/quickPurchase'
import { addCart, createOrder } from './indexTools'
import type { GoodsPickerEvent } from './picker/events'

/**
 * Sells a product from its card: remembers what the shopper chooses in the option picker, and does what he taps there.
 */
export class CartAdder {
  optionId: Id = 0
  optionChoseNum = 1
  /** The product is in an activity, but the shopper buys it alone at its normal price. */
  isOrigin = false
  /** The cart row whose option is changed. */
  row?: Id

  /** Loads the product for the picker, and forgets what was chosen of the last one. */
  getGoodDetail(goodId: Id, isForCart: boolean): Promise<GoodsDetailInfo | undefined> {
    Object.assign(this, { optionId: 0, optionChoseNum: 1, isOrigin: false })
    return store.dispatch('quickPurchase/getQuickPurchaseData', { goodId, isForCart })
  }

  /**
   * Handles an event of the picker in `sheet`. Resolves to true when the picker can close, as the product is in the cart
   * or its order has begun.
   */
  async pickerCallback({ type, data }: GoodsPickerEvent, sheet: Parameters<typeof leavePage>[0]): Promise<boolean> {
    if (type === 'choose') {
      this.optionId = data.options?.id ?? 0
      this.isOrigin = data.is_origin
    }
    if (type === 'changeNum') this.optionChoseNum = data.total
    if (type !== 'clickBtn') return false
    return data.type === 'cart' ? this.addCart() : data.type === 'buy' && createOrder(sheet, this.choice())
  }

  private addCart() {
    if (!hasBindBySence('add_cart')) return addCart(this.choice())
    store.commit('login/setModal', true)
    return true
  }

  private choice(): Choice & { row?: Id } {
    return { row: this.row, option_id: this.optionId, total: this.optionChoseNum, is_origin: this.isOrigin }
  }
}
