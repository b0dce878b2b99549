import { withdrawType, type WithdrawTerms, type WithdrawType } from '@/api/records/balance'
import type { Money } from '@/api/records/common'
import { fixedMoney } from '@/util'

/** What keeps the shopper from withdrawing so much, in words for him. */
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

/** What the shop keeps of a withdrawal, and what is left; nothing where it is free. */
export const withdrawalFee = (money: Money, { withdraw_fee, free_fee_start, free_fee_end }: WithdrawTerms) => {
  const percent = Number(withdraw_fee)
  if (!percent) return undefined
  const amount = Number(money)
  // A missing end is no number, which no amount lies beyond.
  const isBeyond = amount < Number.parseFloat(free_fee_start) || amount > Number.parseFloat(free_fee_end)
  if ((free_fee_start || free_fee_end) && !isBeyond) return undefined
  // In cents; a product of decimals may miss a half by a hair.
  const fee = Math.round(Number((amount * percent).toFixed(6))) / 100
  return { fee: fixedMoney(fee), rest: fixedMoney(amount - fee) }
}
