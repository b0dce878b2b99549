import { api, fresh, succeeded } from '@/api'
import type { Id } from '@/api/records/common'
import type { CreditGoodsDetailInfo } from '@/api/records/creditGoods'
import type { GoodsOptionsInfo } from '@/api/records/goods'
import { isCouponInfo } from '@/common/pointsMall'
import { isBooked } from '@/common/purchase'
import { showToast } from '@/shell'
import { isOn } from '@/util/isOn'
import { addModule } from '.'
import { store as orderStore } from './orderCreate'
import { refuse, prepareForm, prepareOrder, obstacles, optionOf, sameProduct, type NewOrder } from './purchaseSteps'

export interface Exchange {
  /** The option's id in the points mall; 0 or undefined if none is chosen. */
  option_id?: Id
  total?: number
}

const state = () => ({
  /** The item of the points mall that the shopper is about to exchange. */
  detailInfo: null as CreditGoodsDetailInfo | null,
  optionsInfo: {} as Partial<GoodsOptionsInfo>,
})
type State = ReturnType<typeof state>

const mutations = {
  /** Also prepares the form that the shopper has to fill in for this item. */
  setGoodDetail(state: State, reply: CreditGoodsDetailInfo | null) {
    prepareForm(reply && !isCouponInfo(reply) ? reply : null)
    state.detailInfo = reply && { ...reply }
  },
  setOptionsInfo(state: State, reply: Partial<GoodsOptionsInfo>) {
    state.optionsInfo = { ...reply }
  },
}

/** As in `quickPurchase`, an action that is refused shows the reason and returns undefined. */
const actions = {
  /** Loads an item with its options; rejects if a call gets no answer. */
  async getQuickPurchaseData(_: unknown, { goodId }: { goodId: Id }): Promise<CreditGoodsDetailInfo | undefined> {
    store.commit('creditQuickPurchase/setGoodDetail', null)
    store.commit('creditQuickPurchase/setOptionsInfo', {})
    const isMeant = sameProduct()
    const reply = await api.creditShopApi.getCreditShopDetail({ id: goodId }, fresh)
    if (!isMeant()) return undefined
    if (!succeeded(reply)) {
      // The page frame has shown the message, if there is one.
      if (!reply.message) showToast('请求错误')
      return undefined
    }
    const hasOptions = !isCouponInfo(reply) && isOn(reply.data.goods.has_option)
    const options = hasOptions ? await store.dispatch('creditQuickPurchase/getGoodOptions', goodId) : {}
    if (!options || !isMeant()) return undefined
    store.commit('creditQuickPurchase/setOptionsInfo', options)
    store.commit('creditQuickPurchase/setGoodDetail', reply)
    return reply
  },

  async getGoodOptions(_: unknown, goodId: Id): Promise<GoodsOptionsInfo | undefined> {
    const reply = await api.creditShopApi.getCreditShopOption({ id: goodId }, fresh)
    return succeeded(reply) ? reply : undefined
  },

  /** Checks and prepares the order of the loaded item, which `openOrder` then begins. */
  async createOrder(_: unknown, { option_id: chosen, total = 1 }: Exchange): Promise<NewOrder | undefined> {
    const info = store.state.creditQuickPurchase.detailInfo
    if (!info) return undefined
    const { credit_shop: item, perm, type, dispatch_express } = info
    const sold = isCouponInfo(info) ? undefined : info
    const goods = sold?.data.goods
    const option_id = goods ? optionOf(goods, chosen) : 0
    const obstacle =
      (goods && !isBooked(goods) ? obstacles.option(goods, option_id) : undefined) ??
      obstacles.login() ??
      obstacles.permission(perm.buy) ??
      obstacles.stock(item.credit_shop_stock) ??
      obstacles.warehouse({ type, dispatch_express, warehouse_id: goods?.warehouse_id })
    if (refuse(obstacle)) return undefined
    const ordered = { goods_id: item.id, option_id, total }
    const purchase = { ordered, info: sold }
    // "refused" goes on as well: a form that the mall refuses doesn't stop an exchange.
    if (!(await prepareOrder(purchase))) return undefined
    const query = { ...ordered, type: goods?.type ?? '-1', credit_good_type: item.type, plugin: 'creditShop' } as const
    return { purchase, query }
  },
}

const creditQuickPurchase = { namespaced: true as const, state, mutations, actions }

export const store = addModule(orderStore, 'creditQuickPurchase', creditQuickPurchase)
