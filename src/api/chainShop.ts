import { get, type Nothing } from './endpoint'
import type { ChainShopRecord } from './records/chainShop'
import type { Id, Position } from './records/common'

export const chainShopApi = {
  getChainShopOpen: get<Nothing, { data: unknown }>('/index/chain-shop-open'),
  /** The open stores: by name, by ids, or those of a group. */
  getShopList: get<Partial<Position> & { name?: string; ids?: string; group_id?: Id }, { data: ChainShopRecord[] }>(
    '/apps/chainShop/shop/get-list',
  ),
  /** The store that the mall chooses for this position; no `id`: there is none. */
  getRecommend: get<Position, { data: Partial<ChainShopRecord> }>('/apps/chainShop/shop/get-recommend'),
  getShopDetail: get<Position & { id: Id }, { data: ChainShopRecord }>('/apps/chainShop/shop/get-detail'),
}
