import { withdrawType, type WithdrawTerms, type WithdrawType } from '@/api/records/balance'
import type { Money } from '@/api/records/common'
import { fixedMoney } from '@/util'

/** The message why this amount can't be withdrawn; undefined if it can. */
export const withdrawalFault = (money: Money, terms: WithdrawTerms, payout?: WithdrawType) => {
  const amount = Number(money)
  const { balance, withdraw_limit_money, realname, alipay_account } = terms
  if (!amount) return '请输入提现金额'
  if (amount > Number(balance)) return '账户余额不足'
  if (amount < Number(withdraw_limit_money)) return `最低提现${withdraw_limit_money}元`
  if (!payout) return '请选择提现方式'
  if (payout === withdrawType.alipay && !(realname && alipay_account)) return '请设置收款信息'
  return undefined
}

/** The fee for a withdrawal, and the amount that is paid out; undefined if it is free. */
export const withdrawalFee = (money: Money, { withdraw_fee, free_fee_start, free_fee_end }: WithdrawTerms) => {
  const percent = Number(withdraw_fee)
  if (!percent) return undefined
  const amount = Number(money)
  // A missing limit becomes NaN, for which both comparisons are false.
  const isBeyond = amount < Number.parseFloat(free_fee_start) || amount > Number.parseFloat(free_fee_end)
  if ((free_fee_start || free_fee_end) && !isBeyond) return undefined
  // In cents. `toFixed` first removes the floating-point error, by which half a cent could be rounded down.
  const fee = Math.round(Number((amount * percent).toFixed(6))) / 100
  return { fee: fixedMoney(fee), rest: fixedMoney(amount - fee) }
}
