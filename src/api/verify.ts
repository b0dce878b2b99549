import { post } from './endpoint'
import type { Id, Numeric } from './records/common'

export const verifyApi = {
  /** Whether an invitation that was made at this time has expired. */
  invalid: post<{ time: Numeric }>('/member/index/invalid', { changes: false }),
  isOperator: post<{ member_id: Id; uid: Id }>('/member/index/login-after', { changes: false }),
  bindVerify: post<{ member_id: Id; uid: Id; time: Numeric }>('/member/index/bind-verifier', { inPlace: true }),
}
