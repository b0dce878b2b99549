import type { CouponDetail, CouponScope } from '@/api/records/couponDetail'
import { idsOf } from '../asked'
import { findItem, nextId, pageOf } from '../lists'
import { refuse, replies } from '../reply'
import type { CreditGoods } from '../seed/creditGoods'
import type { Member } from '../seed/members'
import { offeredCoupon, receiveCoupon } from '../trade/coupons'
import { payables } from '../trade/payables'
import { checkPayment, payList, startPayment } from '../trade/payment'
import { categoriesOf, couponsOf, isTaken, withMerchant } from '../views/coupons'
import { isOpenTo, recordOf } from '../views/creditGoods'
import { listed } from '../views/goods'

const soldForPoints = (item: CreditGoods, shopper?: Member): CouponDetail['credit_shop'] => ({
  ...recordOf(item),
  perm: { buy: isOpenTo(item, shopper) },
  goods_limit_type: item.limit ? 1 : 0,
  goods_limit_num: item.limit,
  goods_limit_day: 0,
  member_level_limit_type: 0,
  member_level_name: [],
  member_group_limit_type: 0,
  member_group_name: [],
})

export const coupon = replies('memberApi', {
  getCouponCenterList({ data, state, shopper }) {
    const shop = 'sub_shop_id' in data ? Number(data.sub_shop_id) : 0
    // A merchant's shop also offers the mall's own coupons.
    const coupons = state.coupons
      .filter(({ sub_shop_id }) => !shop || !sub_shop_id || sub_shop_id === shop)
      .map((item) => ({ ...withMerchant(state, item), receive: !isTaken(state, item.id, shopper) }))
    const isPaged = 'pageSize' in data
    return pageOf(coupons, isPaged ? data.page : '1', isPaged ? Number(data.pageSize) : coupons.length)
  },

  getCouponDetail({ data, state, shopper }) {
    const coupon = findItem(state.coupons, data.id, '优惠券不存在')
    const { goods_limit, named: ids, ...terms } = coupon
    const scope: CouponScope =
      goods_limit === '3'
        ? { goods_limit, goods: categoriesOf(state, coupon).map(({ id, name }) => ({ id, name })) }
        : {
            goods_limit,
            goods: state.goods.filter(({ id }) => ids.includes(id)).map((item) => listed(state, item, shopper)),
          }
    const item = data.is_credit_shop && state.creditGoods.find(({ coupon_id }) => coupon_id === coupon.id)
    return { data: { ...terms, ...scope, ...(item && { is_free: '0', credit_shop: soldForPoints(item, shopper) }) } }
  },

  getCoupon({ data, state, member }) {
    const offered = offeredCoupon(state, member, data.id)
    if (offered.is_free === '0') throw refuse(211273, '该优惠券需要购买')
    receiveCoupon(state, member, offered)
    return {}
  },

  /** Creates the order for a coupon. One that costs only points is paid and received at once. */
  getCouponPayType({ data, state, member }) {
    const { id: coupon_id } = offeredCoupon(state, member, data.id)
    const id = nextId(state.couponOrders)
    state.couponOrders.push({ id, member_id: member.id, coupon_id, is_paid: false })
    if (Number(payables.coupon.due(state, member, id))) return { need_pay: 1, pay_list: payList, order_id: id }
    payables.coupon.paid(state, member, id)
    return { need_pay: 0, pay_list: {}, order_id: id }
  },
  payCoupon: (visit) => startPayment(visit, 'coupon', idsOf(visit.data.order_id), visit.data.pay_type),
  /** Only WeChat and Alipay payments can be checked: one from the balance is done when its call returns. */
  checkCouponPayStatus(visit) {
    if (visit.data.pay_type === 'balance') throw refuse(211274, '订单不存在')
    return checkPayment(visit, 'coupon', idsOf(visit.data.id))
  },

  getCouponTotal({ state, member }) {
    const [normal, used, expired] = ([1, 2, 3] as const).map((wanted) => couponsOf(state, member, wanted).length)
    return { data: { normal, used, expired } }
  },

  getMyCouponList({ data, state, member }) {
    const status = ([1, 2, 3] as const).find((wanted) => String(wanted) === data.status) ?? 1
    return pageOf(couponsOf(state, member, status), data.page)
  },
})
