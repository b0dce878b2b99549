import { get, type ListReply, type Nothing } from './endpoint'
import type { Id } from './records/common'
import type { CreditGoodsDetailInfo, CreditShopSetting, ListedCreditGoods } from './records/creditGoods'
import type { GoodsOptionsInfo } from './records/goods'

export const creditShopApi = {
  /** The items with these ids, joined by commas, or all. */
  getCreditShopList: get<
    { sale_sort?: '' | 'asc' | 'desc'; keyword?: string; status?: '1'; id?: string; page?: number },
    ListReply<ListedCreditGoods>
  >('/apps/creditShop/index/list'),
  getCreditShopDetail: get<{ id: Id }, CreditGoodsDetailInfo>('/apps/creditShop/index/detail'),
  getCreditShopOption: get<{ id: Id }, GoodsOptionsInfo>('/apps/creditShop/index/get-option'),
  shopStatus: get<Nothing, { data: CreditShopSetting }>('/apps/creditShop/index/get-set'),
}
