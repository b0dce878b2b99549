import { get, type BackendRecord } from './endpoint'

export const chainApi = {
  getInfo: get<BackendRecord, BackendRecord>('/apps/leshua/index/index'),
}
