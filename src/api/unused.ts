import { get, post, type BackendRecord, type Nothing } from './endpoint'
import type { Id } from './records/common'

/**
 * Endpoints that the app doesn't call, most of them for the mall's mini program. This file isn't part of the build: to
 * use an endpoint, move its line into the table of its area.
 */
export const unused = {
  articleApi: {
    getWxappQrcode: get<{ id: Id }, { patch: string }>('/apps/article/article/get-wxapp-qrcode'),
  },
  commissionApi: {
    getWxappQrcode: get<Nothing, { patch: string }>('/apps/commission/qr-code/get-wxapp'),
  },
  creditShopApi: {
    getWxQrcode: get<{ id: Id }, { patch: string }>('/apps/creditShop/index/get-wxapp'),
  },
  decorateApi: {
    decorateIndex: get<BackendRecord, BackendRecord>('/pages/index', { cache: 100000 }),
    decorateDiymenu: get<BackendRecord, BackendRecord>('/pages/get-menu', { cache: 100000 }),
    getAdvs: get<BackendRecord, BackendRecord>('/pages/get-adv', { cache: 100000 }),
    getOtherDiy: get<BackendRecord, BackendRecord>('/pages/get-other', { cache: 100000 }),
    getDanmu: get<BackendRecord, BackendRecord>('/pages/get-danmu', { cache: 100000 }),
  },
  goodApi: {
    getWxPoster: get<{ goods_id: Id }, { patch: string }>('/goods/detail/get-wxapp-qrcode'),
  },
  loginApi: {
    login: get<BackendRecord, BackendRecord>('/client/wx-app/wx-app-login'),
    getAuth: get<BackendRecord, BackendRecord>('/member/index/auth'),
    postAuth: post<BackendRecord, BackendRecord>('/member/index/auth'),
  },
  memberApi: {
    getAddressBase: post<BackendRecord, BackendRecord>('/index/get-address-list'),
    rechargeCheck: get<BackendRecord, BackendRecord>('/member/recharge/check'),
  },
  merchantsApi: {
    getMerchantCode: get<{ path: string; params: unknown }, { url: string }>('/apps/merchant/merchant/info/get-qrcode'),
    getCommissionPosterQrcode: get<Nothing, { url: string }>('/apps/merchant/commission/poster/get-wxapp-qrcode'),
  },
  orderApi: {
    getWarehouseInfo: get('/apps/warehouse/index/get-warehouse'),
    getWxGroupsQrcode: get<{ team_id: Id }, { patch: string }>('/apps/groups/invite/get-wxapp-qrcode'),
    getWxGroupsRebateQrcode: get<{ team_id: Id }, { patch: string }>('/apps/groupsRebate/invite/get-wxapp-qrcode'),
    getWxGroupsFissionQrcode: get<{ team_id: Id }, { patch: string }>('/apps/groupsFission/invite/get-wxapp-qrcode'),
    checkScene: post('/apps/wxTransactionComponent/index/check-scene'),
  },
  othersApi: {
    /** Ids of the message templates with these codes. */
    getNoticeTemId: post<{ type_code: string[] }, { data: unknown }>('/apps/notice/index'),
    getWxappNoticeTemId: get<Nothing, { data: Record<string, string> }>('/index/get-notice-template'),
  },
  signInApi: {
    getActivity: post<BackendRecord, BackendRecord>('/apps/creditSign/index/activity-detail'),
  },
}
