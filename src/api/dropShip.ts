import { get, post, type BackendRecord } from './endpoint'

export const dropShopApi = {
  getDropList: get<BackendRecord, BackendRecord>('/apps/dropShip/index/list'),
  addDropInfo: post<BackendRecord, BackendRecord>('/apps/dropShip/index/add'),
  getDropSet: get<BackendRecord, BackendRecord>('/apps/dropShip/index/get-setting'),
  getDropSeller: get<BackendRecord, BackendRecord>('/apps/dropShip/index/detail'),
  editDropSeller: post<BackendRecord, BackendRecord>('/apps/dropShip/index/edit'),
}
