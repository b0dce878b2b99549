import { defineComponent } from 'vue'
import type { Id } from '@/api/records/common'
import { checkLoginStatus } from '@/common/admission'
import { pageOf, painted } from '@/shell'
import { latestPurchase, loadBuySheet, type CardGoods } from './buying'
import type { PickerAction, PickerMode } from './picker/events'

/** Buying straight from a card, wherever goods stand: the option picker opens over the page. */
export const BuyMixin = defineComponent({
  mounted() {
    // The sheet moves at once when it is wanted.
    void painted()
      .then(loadBuySheet)
      .catch(() => undefined)
  },
  methods: {
    /** Gives what the shopper did, "cart" or "buy", or nothing. With a cart row he chooses its option anew. */
    async buyGoods(goods: CardGoods, mode: PickerMode = 'spec', row?: Id): Promise<PickerAction | undefined> {
      if (!(await checkLoginStatus())) return undefined
      const page = pageOf(this)
      if (!page) return undefined
      return new Promise((ended) => {
        latestPurchase.value = { page, goods, mode, row, ended }
      })
    },
  },
})
