import type { CouponStatus } from '@/api/records/coupon'
import { fromNow } from '../clock'
import { flatten } from '../lists'
import type { Coupon, HeldCoupon } from '../seed/coupons'
import type { Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import type { State } from '../state'

const stateOf = ({ is_used, end_time }: HeldCoupon): CouponStatus => (is_used ? 2 : end_time < fromNow() ? 3 : 1)

export const withMerchant = ({ merchants }: State, coupon: Coupon): Coupon => ({
  ...coupon,
  sub_shop_name: merchants.find(({ id }) => id === coupon.sub_shop_id)?.name,
})

/** The member's own coupons with this status. */
export const couponsOf = (state: State, member: Member, wanted: CouponStatus): Coupon[] =>
  state.heldCoupons
    .filter((held) => held.member_id === member.id && stateOf(held) === wanted)
    .flatMap((held) => {
      const coupon = state.coupons.find(({ id }) => id === held.coupon_id)
      if (!coupon) return []
      const { coupon_name, end_time } = { ...coupon, end_time: held.end_time }
      const time_content = `${end_time.slice(0, 16)} 到期`
      return [{ ...withMerchant(state, coupon), id: held.id, title: coupon_name, end_time, time_content }]
    })

export const categoriesOf = ({ categories }: State, { named }: Coupon) =>
  flatten(categories).filter(({ id }) => named.includes(id))

/** Whether a coupon can be used for a product. A merchant's coupon is valid only for his own products. */
export const countsFor = (state: State, coupon: Coupon, { id, sub_shop_id }: Goods) =>
  (state.shop !== 2 || !coupon.sub_shop_id || coupon.sub_shop_id === sub_shop_id) &&
  {
    0: () => true,
    1: () => coupon.named.includes(id),
    2: () => !coupon.named.includes(id),
    3: () => categoriesOf(state, coupon).some(({ goods }) => goods.includes(id)),
  }[coupon.goods_limit]()

/** Whether the member has received as many of these coupons as he may. */
export const isTaken = (state: State, couponId: number, member?: Member) => {
  const { get_max, get_max_type } = state.coupons.find(({ id }) => id === couponId) ?? { get_max: 0, get_max_type: '1' }
  const held = state.heldCoupons.filter((own) => own.member_id === member?.id && own.coupon_id === couponId)
  return get_max_type !== '0' && held.length >= Number(get_max)
}
