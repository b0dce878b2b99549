import { named, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import { offeredCoupon, receiveCoupon } from '../trade/coupons'
import { payables } from '../trade/payables'
import { checkPayment, payList, startPayment } from '../trade/payment'
import { idsOf } from '../trade/terms'
import { couponsOf, isTaken } from '../views/coupons'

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

  getCoupon({ data, state, member }) {
    const offered = offeredCoupon(state, member, data.id)
    if (offered.is_free === '0') throw refuse(211273, '该优惠券需要购买')
    receiveCoupon(state, member, offered)
    return {}
  },

  /** A coupon that costs points alone is received at once. */
  getCouponPayType({ data, state, member }) {
    const { id, balance } = offeredCoupon(state, member, data.id)
    const due = payables.coupon.due(state, member, id)
    if (Number(balance)) return { need_pay: 1, pay_list: payList, order_id: id }
    if (due !== undefined) payables.coupon.paid(state, member, id)
    return { need_pay: 0, pay_list: {}, order_id: id }
  },
  payCoupon: (visit) => startPayment(visit, 'coupon', idsOf(visit.data.order_id), visit.data.pay_type),
  checkCouponPayStatus: (visit) => checkPayment(visit, 'coupon', idsOf(visit.data.id)),

  getCouponTotal({ state, member }) {
    const [normal, used, expired] = ([1, 2, 3] as const).map((wanted) => couponsOf(state, member, wanted).length)
    return { data: { normal, used, expired } }
  },

  getMyCouponList({ data, state, member }) {
    const status = ([1, 2, 3] as const).find((wanted) => String(wanted) === data.status) ?? 1
    return pageOf(couponsOf(state, member, status), data.page)
  },
})
