import { get, post, type BackendRecord } from './endpoint'

export const loginApi = {
  login: get<BackendRecord, BackendRecord>('/client/wx-app/wx-app-login'),
  getAuth: get<BackendRecord, BackendRecord>('/member/index/auth'),
  postAuth: post<BackendRecord, BackendRecord>('/member/index/auth'),
  postAppAuth: post<BackendRecord, BackendRecord>('/apps/uniapp/member/account/wechat-login'),
  getLogin: post<BackendRecord, BackendRecord>('/member/index/login'),
  getCapture: get<BackendRecord, BackendRecord>('/member/index/get-capture'),
  sendSms: post<BackendRecord, BackendRecord>('/member/index/send-sms'),
  toRegister: post<BackendRecord, BackendRecord>('/member/index/register'),
  loginByCode: post<BackendRecord, BackendRecord>('/member/index/login-by-code'),
  resetPass: post<BackendRecord, BackendRecord>('/member/index/forget-password'),
  changePW: post<BackendRecord, BackendRecord>('/member/index/change-password'),
  bindMobile: post<BackendRecord, BackendRecord>('/member/index/bind-mobile'),
  bindMember: post<BackendRecord, BackendRecord>('/member/index/merge-member'),
  validateCode: post<BackendRecord, BackendRecord>('/member/index/check-sms-code'),
  changeBind: post<BackendRecord, BackendRecord>('/member/index/change-bind-mobile'),
  checkLogin: post<BackendRecord, BackendRecord>('/member/index/get-login-status', { needCache: false }),
  viewRecord: post<BackendRecord, BackendRecord>('/index/view-record'),
}
