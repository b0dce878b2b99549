import { get, type BackendRecord } from './endpoint'

export const creditShopApi = {
  getCreditShopList: get<BackendRecord, BackendRecord>('/apps/creditShop/index/list'),
  getCreditShopDetail: get<BackendRecord, BackendRecord>('/apps/creditShop/index/detail'),
  getCreditShopOption: get<BackendRecord, BackendRecord>('/apps/creditShop/index/get-option'),
  shopStatus: get<BackendRecord, BackendRecord>('/apps/creditShop/index/get-set'),
  getWxQrcode: get<BackendRecord, BackendRecord>('/apps/creditShop/index/get-wxapp'),
}
