import { get, post, type Nothing } from './endpoint'
import type { Flag, Id, JsonText, MediaPath, Numeric } from './records/common'
import type { DiymenuData } from './records/design/diymenu'
import type { DesignedPage } from './records/design/types'
import type { FormSubmission, MerchantFormSubmission } from './records/form'

/** Milliseconds for which designs serve again. */
const cache = 100000

export const decorateApi = {
  /** The designed page of a type; the position picks what is near. */
  decorateNewIndex: get<{ type: string; id?: Id; lat?: Numeric; lng?: Numeric }, { page?: DesignedPage }>(
    '/apps/diypage/page/get',
    { cache },
  ),
  /** The bottom menu: 0 of custom pages, 10 of the others. */
  decorateNewMenu: get<{ type: 0 | 10 }, { menu: { content: DiymenuData } }>('/apps/diypage/menu/get', { cache }),
  /** What others bought lately; type "0" names the seconds between which. */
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
  /** Sends the form of a designed page, with the page's name. */
  saveDiyForm: post<Pick<FormSubmission, 'form_id' | 'content'> & { location?: string }>('/apps/diyform/page/submit', {
    needLogin: true,
    bindSence: 'submit_form',
  }),
  /** The fields of a form; whether members may send it so often only, and whether this one has. */
  getFormDetail: get<
    { id: Id },
    { data?: { content: JsonText; is_member_submit_number: Flag; is_submit_number: Flag } }
  >('/apps/diyform/page/get'),
}
