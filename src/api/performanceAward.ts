import { get, type BackendRecord } from './endpoint'

export const performanceAwardApi = {
  getPerActList: get<BackendRecord, BackendRecord>('/apps/performanceAward/index/list'),
  getPerActEndList: get<BackendRecord, BackendRecord>('/apps/performanceAward/index/end-list'),
  getPerActData: get<BackendRecord, BackendRecord>('/apps/performanceAward/index/detail'),
}
