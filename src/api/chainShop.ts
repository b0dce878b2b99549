import { get, type BackendRecord } from './endpoint'

export const chainShopApi = {
  getChainShopOpen: get<BackendRecord, BackendRecord>('/index/chain-shop-open'),
  getShopList: get<BackendRecord, BackendRecord>('/apps/chainShop/shop/get-list'),
  getRecommend: get<BackendRecord, BackendRecord>('/apps/chainShop/shop/get-recommend'),
  getShopDetail: get<BackendRecord, BackendRecord>('/apps/chainShop/shop/get-detail'),
}
