import { get, type BackendRecord } from './endpoint'

export const writeOffApi = {
  getDetailByCode: get<BackendRecord, BackendRecord>('/apps/verify/verify/index/get-detail-by-code', {
    needLogin: true,
  }),
  getDetailById: get<BackendRecord, BackendRecord>('/apps/verify/verify/index/get-detail-by-order-id', {
    needLogin: true,
  }),
  getListByCrond: get<BackendRecord, BackendRecord>('/apps/verify/verify/index/log', { needLogin: true }),
  commitVerify: get<BackendRecord, BackendRecord>('/apps/verify/verify/index/confirm-verify', { needLogin: true }),
}
