import { get, post, type Nothing } from './endpoint'
import type { DateTime, Id, Numeric, Switch } from './records/common'

export interface Notice {
  title: string
  create_time: DateTime
  /** HTML. */
  detail: string
}

export const othersApi = {
  getNoticeDetail: get<{ id: Id }, { data: Notice }>('/notice/get-notice'),
  getCustomServiceParams: get<Nothing, { data: { setting: { wxapp_sign: string } } }>('/apps/customerService/index'),
  getWxAppLink: get<{ id: Id; shop_id: Id }, { data: { path?: string } }>('/apps/wxappSkip/index'),
  /** Registers this phone for push messages; `type` 1 is iOS. */
  updateClientId: post<{ client_id: string; type: Switch }>('/apps/uniapp/member/account/update-client-id', {
    changes: false,
  }),
  /** The distance in metres. */
  getDistance: get<{ lat1: Numeric; lng1: Numeric; lat2: Numeric; lng2: Numeric }, { data: Numeric }>(
    '/index/get-distance',
  ),
}
