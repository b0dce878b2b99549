import type { Payee } from '@/api/records/member'

/** Starts with an e-mail address, or ends with a mobile number. */
const account = /^\w+(\.\w+)*@(\w+\.)+\w+|1[3-9,]\d{9}$/

/** The message for the first invalid field; undefined if all are valid. */
export const payeeFault = ({ realname, alipay, alipay_account_repeat }: Payee): string | undefined => {
  if (!realname) return '请输入姓名'
  if (!alipay) return '请输入支付宝账号'
  if (!alipay_account_repeat) return '请确认支付宝账号'
  if (alipay !== alipay_account_repeat) return '两次输入账号不一致'
  return account.test(alipay) ? undefined : '请输入正确的支付宝账号'
}
