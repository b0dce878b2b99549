import type { PayoutTerms } from '@/api/records/commission'
import type { Money } from '@/api/records/common'
import type { Payee } from '@/api/records/member'

/**
 * The message that says why this amount can't be withdrawn, or undefined if it can. Pass `payee` only if the money goes
 * to an account of his.
 */
export const withdrawalFault = (
  money: Money,
  { can_withdraw_commission, withdraw_limit }: Pick<PayoutTerms, 'can_withdraw_commission' | 'withdraw_limit'>,
  payee?: Pick<Payee, 'realname' | 'alipay'>,
) => {
  const amount = Number(money)
  if (!amount) return '请输入提现金额'
  if (amount > Number(can_withdraw_commission)) return '佣金不足'
  if (amount < Number(withdraw_limit)) return '未达到最低提现额度'
  if (payee && !(payee.realname && payee.alipay)) return '请设置收款信息'
  return undefined
}
