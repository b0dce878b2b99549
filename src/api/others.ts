import { get, post, type BackendRecord } from './endpoint'

export const othersApi = {
  getNoticeDetail: get<BackendRecord, BackendRecord>('/notice/get-notice'),
  getNoticeTemId: post<BackendRecord, BackendRecord>('/apps/notice/index'),
  getCustomServiceParams: get<BackendRecord, BackendRecord>('/apps/customerService/index'),
  getWxAppLink: get<BackendRecord, BackendRecord>('/apps/wxappSkip/index'),
  updateClientId: post<BackendRecord, BackendRecord>('/apps/uniapp/member/account/update-client-id'),
  getDistance: get<BackendRecord, BackendRecord>('/index/get-distance'),
  getWxappNoticeTemId: get<BackendRecord, BackendRecord>('/index/get-notice-template'),
}
