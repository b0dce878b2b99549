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

/** Goods as a list gives them, or an entry of a block, which names its goods apart. */
type SoldGoods = Omit<DecorateGoodsItem, 'gid' | 'id'> & ({ gid: Id } | { id: Id })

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
    async buyGoods(goods: SoldGoods, mode: PickerMode = 'spec', row?: Id): Promise<PickerAction | undefined> {
      const { type, plugin_account } = goods
      // Some lists leave it to the goods' own record.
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
