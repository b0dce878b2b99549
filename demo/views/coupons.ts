import type { CouponRecord } from '@/api/records/coupon'
import { fromNow } from '../clock'
import type { Member } from '../seed/members'
import type { HeldCoupon } from '../seed/coupons'
import type { State } from '../state'

/** 1 can be used, 2 used, 3 too late. */
const stateOf = ({ is_used, end_time }: HeldCoupon) => (is_used ? 2 : end_time < fromNow() ? 3 : 1)

/** The member's own coupons in one of these states. */
export const couponsOf = (state: State, member: Member, wanted: 1 | 2 | 3): CouponRecord[] =>
  state.heldCoupons
    .filter((held) => held.member_id === member.id && stateOf(held) === wanted)
    .flatMap((held) => {
      const coupon = state.coupons.find(({ id }) => id === held.coupon_id)
      if (!coupon) return []
      const { coupon_name, end_time } = { ...coupon, end_time: held.end_time }
      return [{ ...coupon, id: held.id, title: coupon_name, end_time, time_content: `${end_time.slice(0, 16)} 到期` }]
    })

/** Whether the member has taken as many as one may. */
export const isTaken = (state: State, couponId: number, member?: Member) => {
  const { get_max, get_max_type } = state.coupons.find(({ id }) => id === couponId) ?? { get_max: 0, get_max_type: '1' }
  const held = state.heldCoupons.filter((own) => own.member_id === member?.id && own.coupon_id === couponId)
  return get_max_type !== '0' && held.length >= Number(get_max)
}
