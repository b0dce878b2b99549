import { book, pay, payList } from '../accounts'
import { fromNow } from '../clock'
import { named, nextId, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import type { Coupon } from '../seed/coupons'
import { couponsOf, isTaken } from '../views/coupons'

type Shopper = Pick<Visit, 'state' | 'member'>

const receive = ({ state, member }: Shopper, coupon: Coupon) => {
  const days = Number(coupon.limit_day)
  state.heldCoupons.unshift({
    id: nextId(state.heldCoupons),
    member_id: member.id,
    coupon_id: coupon.id,
    end_time: coupon.time_limit === '1' ? fromNow({ days: days || 3650 }) : coupon.end_time,
    is_used: false,
  })
  return {}
}

const offered = ({ state, member }: Shopper, id: string | undefined) => {
  const coupon = named(state.coupons, id, '优惠券不存在')
  const { limit_member } = coupon
  if (limit_member !== '0' && !limit_member.includes(member.level_name)) throw refuse(211271, '您的会员等级不可领取')
  if (isTaken(state, coupon.id, member)) throw refuse(211270, '您已领取过该优惠券')
  return coupon
}

export const coupon = replies('memberApi', {
  getCouponCenterList({ data, state, shopper }) {
    const shop = 'sub_shop_id' in data ? Number(data.sub_shop_id) : 0
    const coupons = state.coupons.map((item) => ({
      ...item,
      sub_shop_id: shop,
      receive: !isTaken(state, item.id, shopper),
    }))
    const isPaged = 'pageSize' in data
    return pageOf(coupons, isPaged ? data.page : '1', isPaged ? Number(data.pageSize) : coupons.length)
  },

  getCouponDetail: ({ data, state }) => ({ data: named(state.coupons, data.id, '优惠券不存在') }),

  getCoupon: (visit) => receive(visit, offered(visit, visit.data.id)),

  /** A coupon that costs points alone is received at once. */
  getCouponPayType(visit) {
    const { state, member } = visit
    const coupon = offered(visit, visit.data.id)
    const credit = Number(coupon.credit)
    if (Number(member.credit) < credit) throw refuse(211272, '积分不足')
    if (Number(coupon.balance)) return { need_pay: 1, pay_list: payList, order_id: coupon.id }
    book(state, member, 'credit', -credit, { status: 21, status_text: '兑换优惠券' })
    receive(visit, coupon)
    return { need_pay: 0, pay_list: {}, order_id: coupon.id }
  },

  payCoupon(visit) {
    const { data, state, member } = visit
    const { balance = '0' } = offered(visit, data.order_id)
    return pay(state, member, data.pay_type, balance, { status: 14, status_text: '购买优惠券' })
  },

  checkCouponPayStatus: (visit) => receive(visit, offered(visit, visit.data.id)),

  getCouponTotal({ state, member }) {
    const [normal, used, expired] = ([1, 2, 3] as const).map((wanted) => couponsOf(state, member, wanted).length)
    return { data: { normal, used, expired } }
  },

  getMyCouponList({ data, state, member }) {
    const status = ([1, 2, 3] as const).find((wanted) => String(wanted) === data.status) ?? 1
    return pageOf(couponsOf(state, member, status), data.page)
  },
})
