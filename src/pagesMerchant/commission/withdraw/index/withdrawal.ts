import { withdrawType, type WithdrawType } from '@/api/records/balance'
import type { Money } from '@/api/records/common'
import type { MerchantRewardTerms } from '@/api/records/merchantReward'

export const emptyPayee = () => ({ realname: '', alipay: '', alipay2: '' })
type Payee = ReturnType<typeof emptyPayee>

const payeeFault = ({ realname, alipay, alipay2 }: Payee) => {
  if (!realname) return '请填写姓名'
  if (!alipay) return '请填写支付宝账号'
  if (!alipay2) return '请填写支付宝确认账号'
  return alipay === alipay2 ? undefined : '支付宝账号和确认账号不一致'
}

/** The message that says why the reward can't be withdrawn, or undefined if it can. */
export const withdrawalFault = (
  commission: Money,
  { withdraw_limit, min_withdraw_price }: Partial<MerchantRewardTerms>,
  payout: WithdrawType | undefined,
  payee: Payee,
): string | undefined => {
  const amount = Number(commission)
  if (!amount) return '提现金额不能为0'
  if (Number(withdraw_limit) === 1 && Number(min_withdraw_price) > amount) {
    return `最低提现金额${min_withdraw_price},未满足`
  }
  if (!payout) return '请选择提现方式'
  return payout === withdrawType.alipay ? payeeFault(payee) : undefined
}
