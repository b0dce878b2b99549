import { get, type Nothing } from './endpoint'
import type { Id, Numeric } from './records/common'
import type { AddressComponent, AppSettings, ChannelStatus, SystemSetting, VerifySetting } from './records/setting'

export const settingApi = {
  getSysSetting: get<{ sub_shop_id?: Id }, SystemSetting>('/index/get-set', { needSession: false }),
  /** The address at a position, which is written "longitude,latitude". */
  getAddress: get<{ key: string; location: string }, { addressComponent?: AddressComponent }>('/index/get-address'),
  getChannelStatus: get<Nothing, ChannelStatus>('/index/get-channel-status', { needSession: false, cache: 1 }),
  getWxCode: get<Nothing, { url: string }>('/apps/wxapp/qr-code/get'),
  /** Has the back end run its pending tasks. */
  runAsyncTask: get('/utility/asyncTask/execute'),
  getVerifySetting: get<Nothing, { data: VerifySetting }>('/apps/verify/index/get-verify-setting'),
  getAppSettings: get<Nothing, { settings?: AppSettings }>('/apps/uniapp/member/account'),
  getWareSetting: get<Nothing, { data: { status: Numeric } }>('/apps/warehouse/index/get-setting'),
}
