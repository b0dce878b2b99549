import { get, post, type BackendRecord, type Nothing } from './endpoint'
import type { Id, Numeric } from './records/common'
import type { BoundAccount } from './records/member'

/** Proves that a mobile number belongs to the shopper: the code from the picture and the one from the SMS. */
export interface MobileProof {
  mobile: string
  verify_code: string
  code: string
}

export const loginApi = {
  /** Logs in with a WeChat authorisation. */
  postAppAuth: post<{ code: string }>('/apps/uniapp/member/account/wechat-login'),
  /** Logs in by password. */
  getLogin: post<{ mobile: string; password: string; type: 'wap' }>('/member/index/login'),
  /** The picture with the code. */
  getCapture: get('/member/index/get-capture'),
  sendSms: post<{
    mobile: string
    verify_code: string
    type: 'login_code' | 'user_reg' | 'retrieve_pwd' | 'bind'
  }>('/member/index/send-sms'),
  toRegister: post<MobileProof & { password: string }>('/member/index/register'),
  loginByCode: post<MobileProof>('/member/index/login-by-code'),
  resetPass: post<MobileProof & { newpass: string; reply_password: string }>('/member/index/forget-password'),
  /** The old password is only needed if there is one. */
  changePW: post<{ password: string; confirm_password: string; old_password?: string }>(
    '/member/index/change-password',
  ),
  /** The reply names both accounts when the number belongs to another one. */
  bindMobile: post<MobileProof, { user?: BoundAccount; bind_user?: BoundAccount; bind_mobile?: string }>(
    '/member/index/bind-mobile',
  ),
  /** Merges two accounts into the selected one. */
  bindMember: post<{ select_member_id: Id; discard_member_id: Id; mobile: string }>('/member/index/merge-member'),
  validateCode: post<{ mobile: string; code: string; type: 'user_reg' | 'bind'; verify_code?: string }>(
    '/member/index/check-sms-code',
  ),
  changeBind: post<MobileProof & { old_mobile?: string; old_code?: string; reset_audit_status?: string }>(
    '/member/index/change-bind-mobile',
  ),
  /** `success` is empty or 0 for a guest; `bind_method` 2 asks for a bound mobile number. */
  checkLogin: post<Nothing, { success: Numeric; member_id?: Id; bind_method?: Id }>('/member/index/get-login-status', {
    changes: false,
  }),
  viewRecord: post<{ page: string; params?: BackendRecord; sub_shop_id?: Id }>('/index/view-record', {
    changes: false,
  }),
}
