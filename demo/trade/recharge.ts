import type { RechargeAward } from '@/api/records/reward'
import { book } from '../accounts'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { receiveCoupon } from './coupons'

/** What a recharge of at least this amount earns. The largest comes last. */
const awards: (Omit<RechargeAward, 'coupon_info'> & { coupon_id?: number })[] = [
  { money: '200.00', reward: ['2'], credit: 200 },
  { money: '500.00', reward: ['1', '2', '3'], coupon_id: 3, credit: 600, balance: '30.00' },
]

export const rechargeAwards = ({ coupons }: State): RechargeAward[] =>
  awards.map(({ coupon_id, ...award }) => ({ ...award, coupon_info: coupons.filter(({ id }) => id === coupon_id) }))

/** Adds a paid recharge to the balance, with its reward. */
export const rechargePaid = (state: State, member: Member, price: number) => {
  book(state, member, 'balance', price, { status: 10, status_text: '余额充值' })
  const award = awards.filter(({ money }) => price >= Number(money)).at(-1)
  const coupon = state.coupons.find(({ id }) => id === award?.coupon_id)
  if (coupon) receiveCoupon(state, member, coupon)
  if (award?.credit) book(state, member, 'credit', Number(award.credit), { status: 20, status_text: '充值奖励' })
  if (award?.balance) book(state, member, 'balance', Number(award.balance), { status: 16, status_text: '充值奖励' })
}
