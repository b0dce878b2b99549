import { loginApi } from '@/api/login'
import { memberApi } from '@/api/member'
import { refuse } from './refusal'
import type { Member } from './seed/members'

const refusals = {
  waiting: { code: 211302, text: '您的会员申请正在审核中' },
  rejected: { code: 211303, text: '您的会员申请未通过审核' },
}

const { getAuditStatus, changeAuditStatus, closeAppAccount, getUserInfo } = memberApi

/** Logging in, asking for admission and closing the account are open to every member. */
const open = new Set(
  [...Object.values(loginApi), getAuditStatus, changeAuditStatus, closeAppAccount, getUserInfo].map(({ api }) => api),
)

/**
 * Refuses a call of a member who was turned down, or still waits for the shop's decision. The error code says which.
 */
export const checkAdmission = ({ audit }: Member, path: string) => {
  if (!audit || audit === 'passed' || open.has(path)) return
  const { code, text } = refusals[audit]
  throw refuse(code, text)
}
