import { post, type BackendRecord } from './endpoint'

export const verifyApi = {
  invalid: post<BackendRecord, BackendRecord>('/member/index/invalid'),
  isOperator: post<BackendRecord, BackendRecord>('/member/index/login-after'),
  bindVerify: post<BackendRecord, BackendRecord>('/member/index/bind-verifier'),
}
