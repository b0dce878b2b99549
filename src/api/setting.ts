import { get, type Nothing } from './endpoint'
import type { Id, Numeric } from './records/common'
import type { AddressComponent, AppSettings, ChannelStatus, SystemSetting, VerifySetting } from './records/setting'

export const settingApi = {
  getSysSetting: get<{ sub_shop_id?: Id }, SystemSetting>('/index/get-set', { needSession: false }),
  /** Names the place of a position, "longitude,latitude". */
  getAddress: get<{ key: string; location: string }, { addressComponent?: AddressComponent }>('/index/get-address'),
  getChannelStatus: get<Nothing, ChannelStatus>('/index/get-channel-status', { needSession: false, cache: 1 }),
  getWxCode: get<Nothing, { url: string }>('/apps/wxapp/qr-code/get'),
  /** Lets the back end do the work that waits. */
  runAsyncTask: get('/utility/asyncTask/execute'),
  getVerifySetting: get<Nothing, { data: VerifySetting }>('/apps/verify/index/get-verify-setting'),
  getAppSettings: get<Nothing, { settings?: AppSettings }>('/apps/uniapp/member/account'),
  getWareSetting: get<Nothing, { data: { status: Numeric } }>('/apps/warehouse/index/get-setting'),
}
