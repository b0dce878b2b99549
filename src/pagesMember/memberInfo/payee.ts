import type { Payee } from '@/api/records/member'

/** Begins like an e-mail address, or ends like a mobile number. */
const account = /^\w+(\.\w+)*@(\w+\.)+\w+|1[3-9,]\d{9}$/

/** The first thing that keeps money from reaching the payee, as the shopper is told of it. */
export const payeeFault = ({ realname, alipay, alipay_account_repeat }: Payee): string | undefined => {
  if (!realname) return '请输入姓名'
  if (!alipay) return '请输入支付宝账号'
  if (!alipay_account_repeat) return '请确认支付宝账号'
  if (alipay !== alipay_account_repeat) return '两次输入账号不一致'
  return account.test(alipay) ? undefined : '请输入正确的支付宝账号'
}
