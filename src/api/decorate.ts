import { get, post, type Nothing } from './endpoint'
import type { Flag, Id, JsonText, MediaPath, Numeric } from './records/common'
import type { DiymenuData } from './records/design/diymenu'
import type { DesignedPage } from './records/design/types'
import type { FormSubmission, MerchantFormSubmission } from './records/form'

/** Milliseconds for which designs stay in the cache. */
const cache = 100000

export const decorateApi = {
  /** A designed page, by its kind. The position is for blocks that show what is near. */
  decorateNewIndex: get<{ type: string; id?: Id; lat?: Numeric; lng?: Numeric }, { page?: DesignedPage }>(
    '/apps/diypage/page/get',
    { cache },
  ),
  /** The bottom menu: 0 for custom pages, 10 for all others. */
  decorateNewMenu: get<{ type: 0 | 10 }, { menu: { content: DiymenuData } }>('/apps/diypage/menu/get', { cache }),
  /** Recent orders of others; for type "0" those within a span of seconds. */
  getNewDanmu: get<
    { type: string; start_second?: Numeric; end_second?: Numeric },
    { list: { avatar: MediaPath; nickname: string; time: Numeric }[] }
  >('/apps/diypage/order-notice/get', { cache }),
  getNotice: get<{ limit: Numeric }, { list: { id: Id; link: string; title: string }[] }>('/notice/get-list', {
    cache,
  }),
  getGoodPoster: get<Nothing, { data: { content: JsonText } }>('/apps/poster/index/goods', { cache }),
  getFollowPoster: get<Nothing, { data: { content: JsonText; qr_code: string; deadline: string } }>(
    '/apps/poster/index/attention',
    { cache },
  ),
  getCommissionPoster: get<Nothing, { data: { content: JsonText; url: string } }>('/apps/poster/index/commission', {
    cache,
  }),
  saveSettingForm: post<FormSubmission | MerchantFormSubmission>('/apps/form/page/submit'),
  /** Sends the form of a designed page. */
  saveDiyForm: post<Pick<FormSubmission, 'form_id' | 'content'> & { location?: string }>('/apps/diyform/page/submit', {
    needLogin: true,
    bindSence: 'submit_form',
  }),
  /** The fields of a form, how often a member may send it, and whether this one already has. */
  getFormDetail: get<
    { id: Id },
    { data?: { content: JsonText; is_member_submit_number: Flag; is_submit_number: Flag } }
  >('/apps/diyform/page/get'),
}
