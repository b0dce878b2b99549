import { get, type BackendRecord } from './endpoint'

export const settingApi = {
  getSysSetting: get<BackendRecord, BackendRecord>('/index/get-set', { needSession: false }),
  getAddress: get<BackendRecord, BackendRecord>('/index/get-address'),
  getChannelStatus: get<BackendRecord, BackendRecord>('/index/get-channel-status', { needSession: false, cache: 1 }),
  getWxCode: get<BackendRecord, BackendRecord>('/apps/wxapp/qr-code/get'),
  runAsyncTask: get<BackendRecord, BackendRecord>('/utility/asyncTask/execute'),
  getVerifySetting: get<BackendRecord, BackendRecord>('/apps/verify/index/get-verify-setting'),
  getAppSettings: get<BackendRecord, BackendRecord>('/apps/uniapp/member/account'),
  getWareSetting: get<BackendRecord, BackendRecord>('/apps/warehouse/index/get-setting'),
}
