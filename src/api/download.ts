import { get, type BackendRecord } from './endpoint'

export const downloadApi = {
  downloadAppUrl: get<BackendRecord, BackendRecord>('/apps/uniapp/download'),
}
