import { get, post, type BackendRecord } from './endpoint'

export const signInApi = {
  getSignInfo: get<BackendRecord, BackendRecord>('/apps/creditSign/index/list'),
  getRewards: get<BackendRecord, BackendRecord>('/apps/creditSign/index/calculate-rewards'),
  getActivity: post<BackendRecord, BackendRecord>('/apps/creditSign/index/activity-detail'),
  clickSignIn: post<BackendRecord, BackendRecord>('/apps/creditSign/index/sign'),
  supplementSignIn: post<BackendRecord, BackendRecord>('/apps/creditSign/index/supplement-sign'),
  receiveReward: post<BackendRecord, BackendRecord>('/apps/creditSign/index/receive-reward'),
  getSupplement: get<BackendRecord, BackendRecord>('/apps/creditSign/index/get-supplement-count'),
  setDailyReminder: post<BackendRecord, BackendRecord>('/apps/creditSign/index/set-daily-reminder'),
  getDetail: get<BackendRecord, BackendRecord>('/apps/creditSign/index/member-sign-detail'),
}
