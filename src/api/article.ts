import { get, post, type BackendRecord } from './endpoint'

export const articleApi = {
  getArticleList: get<BackendRecord, BackendRecord>('/apps/article/list/list'),
  getGroupList: get<BackendRecord, BackendRecord>('/apps/article/group/list'),
  articleThumpsUp: post<BackendRecord, BackendRecord>('/apps/article/article/thumps-up'),
  getArticleDetail: get<BackendRecord, BackendRecord>('/apps/article/article/detail'),
  sendReward: post<BackendRecord, BackendRecord>('/apps/article/article/send-reward'),
  getWxappQrcode: get<BackendRecord, BackendRecord>('/apps/article/article/get-wxapp-qrcode'),
  increaseShare: post<BackendRecord, BackendRecord>('/apps/article/article/increase-share'),
}
