import { get, type ListReply } from './endpoint'
import type { PageRequest } from './records/common'
import type { CountingCardRecord } from './records/verification'

export const verifyCountingApi = {
  /** "0" open, "1" used up, "-1" expired. */
  getListVerify: get<PageRequest & { status: '0' | '1' | '-1' }, ListReply<CountingCardRecord>>(
    '/apps/verifyCounting/package/list',
  ),
}
