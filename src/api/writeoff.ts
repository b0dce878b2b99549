import { fresh, get, type ListReply } from './endpoint'
import type { Id, PageRequest } from './records/common'
import type { VerifyDetail, VerifyLogRecord } from './records/verification'

export const writeOffApi = {
  getDetailByCode: get<{ code: string }, { data: VerifyDetail }>('/apps/verify/verify/index/get-detail-by-code', {
    needLogin: true,
  }),
  getDetailById: get<{ order_id: Id; code_id: Id; log_id: Id }, { data: VerifyDetail }>(
    '/apps/verify/verify/index/get-detail-by-order-id',
    { needLogin: true },
  ),
  /** "0" all, "1" pick-ups, "2" virtual products, "3" those verified by this member, "5" counting cards. */
  getListByCrond: get<
    PageRequest & { list_type: '0' | '1' | '2' | '3' | '5'; pagesize: 5 },
    ListReply<VerifyLogRecord> & { page: number }
  >('/apps/verify/verify/index/log', { needLogin: true }),
  /** `times` is for counting cards. Never cached, as each use is a call of its own. */
  commitVerify: get<{ code: string; order_id: Id; times?: number }>('/apps/verify/verify/index/confirm-verify', {
    changes: true,
    inPlace: true,
    ...fresh,
    needLogin: true,
  }),
}
