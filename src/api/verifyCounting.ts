import { get, type BackendRecord } from './endpoint'

export const verifyCountingApi = {
  getListVerify: get<BackendRecord, BackendRecord>('/apps/verifyCounting/package/list'),
}
