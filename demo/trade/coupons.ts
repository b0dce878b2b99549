import { fromNow } from '../clock'
import { findItem, nextId } from '../lists'
import { refuse } from '../reply'
import type { Coupon } from '../seed/coupons'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { isTaken } from '../views/coupons'

export const receiveCoupon = (state: State, member: Member, coupon: Coupon) => {
  const days = Number(coupon.limit_day)
  state.heldCoupons.unshift({
    id: nextId(state.heldCoupons),
    member_id: member.id,
    coupon_id: coupon.id,
    end_time: coupon.time_limit === '1' ? fromNow({ days: days || 3650 }) : coupon.end_time,
    is_used: false,
  })
}

/** The coupon with this id. Refuses members who may not have it, or have it already. */
export const offeredCoupon = (state: State, member: Member, id: string | undefined) => {
  const coupon = findItem(state.coupons, id, '优惠券不存在')
  const { limit_member } = coupon
  if (Array.isArray(limit_member) && !limit_member.includes(member.level_name))
    throw refuse(211271, '您的会员等级不可领取')
  if (coupon.time_limit === '0' && (coupon.start_time > fromNow() || coupon.end_time <= fromNow()))
    throw refuse(211274, '不在领取时间内')
  if (isTaken(state, coupon.id, member)) throw refuse(211270, '您已领取过该优惠券')
  return coupon
}
