import { get, post, type BackendRecord } from './endpoint'

export const decorateApi = {
  decorateNewIndex: get<BackendRecord, BackendRecord>('/apps/diypage/page/get', { cache: 100000 }),
  decorateNewMenu: get<BackendRecord, BackendRecord>('/apps/diypage/menu/get', { cache: 100000 }),
  getNewDanmu: get<BackendRecord, BackendRecord>('/apps/diypage/order-notice/get', { cache: 100000 }),
  getNotice: get<BackendRecord, BackendRecord>('/notice/get-list', { cache: 100000 }),
  getGoodPoster: get<BackendRecord, BackendRecord>('/apps/poster/index/goods', { cache: 100000 }),
  getFollowPoster: get<BackendRecord, BackendRecord>('/apps/poster/index/attention', { cache: 100000 }),
  getCommissionPoster: get<BackendRecord, BackendRecord>('/apps/poster/index/commission', { cache: 100000 }),
  saveSettingForm: post<BackendRecord, BackendRecord>('/apps/form/page/submit'),
  saveDiyForm: post<BackendRecord, BackendRecord>('/apps/diyform/page/submit', {
    needLogin: true,
    bindSence: 'submit_form',
  }),
  getFormDetail: get<BackendRecord, BackendRecord>('/apps/diyform/page/get'),
  decorateIndex: get<BackendRecord, BackendRecord>('/pages/index', { cache: 100000 }),
  decorateDiymenu: get<BackendRecord, BackendRecord>('/pages/get-menu', { cache: 100000 }),
  getAdvs: get<BackendRecord, BackendRecord>('/pages/get-adv', { cache: 100000 }),
  getOtherDiy: get<BackendRecord, BackendRecord>('/pages/get-other', { cache: 100000 }),
  getDanmu: get<BackendRecord, BackendRecord>('/pages/get-danmu', { cache: 100000 }),
  clearData: get<BackendRecord, BackendRecord>('/utility/asyncTask/execute'),
}
