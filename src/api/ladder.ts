import { get, type BackendRecord } from './endpoint'

export const ladderApi = {
  getLadderData: get<BackendRecord, BackendRecord>('/apps/commissionAssessment/index'),
  getLadderList: get<BackendRecord, BackendRecord>('/apps/commissionAssessment/index/get'),
}
