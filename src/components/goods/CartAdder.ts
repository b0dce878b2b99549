import type { Id } from '@/api/records/common'
import type { GoodsDetailInfo } from '@/api/records/goods'
import type { Choice } from '@/common/purchaseLimits'
import { hasBindBySence } from '@/mall'
import { store } from '@/store/quickPurchase'
import { addCart, createOrder } from './indexTools'
import type { GoodsPickerEvent } from './picker/events'

/** Sells the goods of a card: follows what the shopper chooses in the option picker, and carries out what he taps. */
export class CartAdder {
  optionId: Id = 0
  optionChoseNum = 1
  /** Chosen outside the activity of the goods. */
  isOrigin = false

  /** Loads the goods for the picker; nothing of the goods before it remains. */
  getGoodDetail(goodId: Id): Promise<GoodsDetailInfo | undefined> {
    Object.assign(this, { optionId: 0, optionChoseNum: 1, isOrigin: false })
    return store.dispatch('quickPurchase/getQuickPurchaseData', { goodId })
  }

  /** Answers an event of the picker; true when the purchase has gone on, and the picker may close. */
  async pickerCallback({ type, data }: GoodsPickerEvent): Promise<boolean> {
    if (type === 'choose') {
      this.optionId = data.options?.id ?? 0
      this.isOrigin = data.is_origin
    }
    if (type === 'changeNum') this.optionChoseNum = data.total
    if (type !== 'clickBtn') return false
    return data.type === 'cart' ? this.addCart() : data.type === 'buy' && createOrder(this.choice())
  }

  private addCart() {
    if (!hasBindBySence('add_cart')) return addCart(this.choice())
    store.commit('login/setModal', true)
    return true
  }

  private choice(): Choice {
    return { option_id: this.optionId, total: this.optionChoseNum, is_origin: this.isOrigin }
  }
}
