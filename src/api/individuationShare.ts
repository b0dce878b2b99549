import { get, type BackendRecord } from './endpoint'

export const individuationShareApi = {
  getShare: get<BackendRecord, BackendRecord>('/apps/individuationShare/share/index'),
}
