import { loginApi } from '@/api/login'
import { memberApi } from '@/api/member'
import { refuse } from './refusal'
import type { Member } from './seed/members'

const refusals = {
  waiting: { code: 211302, text: '您的会员申请正在审核中' },
  rejected: { code: 211303, text: '您的会员申请未通过审核' },
}

const { getAuditStatus, changeAuditStatus, closeAppAccount, getUserInfo } = memberApi

/** The way to be admitted, and out, stays open to everybody. */
const open = new Set(
  [...Object.values(loginApi), getAuditStatus, changeAuditStatus, closeAppAccount, getUserInfo].map(({ api }) => api),
)

/** A member whom the shop has turned down, or has yet to look at, does nothing there; any refusal tells him. */
export const checkAdmission = ({ audit }: Member, path: string) => {
  if (!audit || audit === 'passed' || open.has(path)) return
  const { code, text } = refusals[audit]
  throw refuse(code, text)
}
