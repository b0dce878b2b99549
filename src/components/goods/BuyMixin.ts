import { defineComponent } from 'vue'
import type { Id } from '@/api/records/common'
import type { DecorateGoodsItem } from '@/api/records/design/goods'
import { isBoughtOnItsPage, isForSale } from '@/common/purchase'
import { checkLoginStatus } from '@/mall/admission'
import { media } from '@/mall/media'
import { pageOf, painted, showToast } from '@/shell'
import { latestPurchase, loadBuySheet } from './buying'
import { paidPrice } from './listedGoods'
import { openGoods } from './openGoods'
import type { PickerAction, PickerMode } from './picker/events'

/** A product of a list, or an entry of a designed block, whose `id` is its own and whose `gid` is the product's. */
type SoldGoods = Omit<DecorateGoodsItem, 'gid' | 'id'> & ({ gid: Id } | { id: Id })

/** Lets a page sell products straight from their cards: the option picker opens over the page. */
export const BuyMixin = defineComponent({
  mounted() {
    // Loaded ahead, so that the picker opens without delay.
    void painted()
      .then(loadBuySheet)
      .catch(() => undefined)
  },
  methods: {
    /**
     * Resolves to what the shopper did, "cart" or "buy", or to undefined if he did neither. With the id of a cart row,
     * he changes the option of that row.
     */
    async buyGoods(goods: SoldGoods, mode: PickerMode = 'spec', row?: Id): Promise<PickerAction | undefined> {
      const { type, plugin_account } = goods
      // Lists that leave out `plugin_account` are checked once the product has loaded.
      if (plugin_account && !isForSale(type, plugin_account)) {
        showToast('商品暂时无法购买')
        return undefined
      }
      const gid = 'gid' in goods ? goods.gid : goods.id
      if (isBoughtOnItsPage(type)) {
        openGoods({ ...goods, id: gid })
        return undefined
      }
      if (!(await checkLoginStatus())) return undefined
      const page = pageOf(this)
      if (!page) return undefined
      return new Promise((ended) => {
        const shown = { gid, thumb: media(goods.thumb), price: paidPrice(goods) }
        latestPurchase.value = { page, goods: shown, mode, row, ended }
      })
    },
  },
})
