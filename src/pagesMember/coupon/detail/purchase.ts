import { api, succeeded } from '@/api'
import type { Id } from '@/api/records/common'
import type { CouponTerms } from '@/api/records/couponDetail'
import { couponRequest, sendForCoupon } from '@/common/coupon'
import { enabledTypes, type PaymentEnd } from '@/common/payment'
import type Cashier from '@/components/payment/Cashier.vue'
import { openOrder } from '@/components/goods/openOrder'
import { showDialog, showToast } from '@/shell'
import { store } from '@/store'
import { beginOrder, isRefused, obstacles } from '@/common/purchaseSteps'

/** Sells a coupon for money, points or both; one that costs points alone needs no payment. */
export const buyCoupon = async (id: Id, cashier: InstanceType<typeof Cashier>): Promise<PaymentEnd> => {
  if (!(await showDialog({ content: '确定购买优惠券吗？' }))) return 'unpaid'
  const { coupon, bill } = store.state.coupon.payInfo
  const reply =
    (coupon === id && bill) || (await sendForCoupon(id, () => api.memberApi.getCouponPayType(couponRequest(id))))
  if (!reply) return 'unpaid'
  if (!('need_pay' in reply)) return 'paid'
  const { need_pay, pay_list, order_id } = reply
  if (!Number(need_pay)) return 'paid'
  const types = enabledTypes(pay_list)
  if (!types.length) {
    showToast('未开启支付方式')
    return 'unpaid'
  }
  const end = await cashier.settle({
    types,
    isAgreed: true,
    async pay(pay_type) {
      store.commit('coupon/setPayInfo', { coupon: id, bill: { need_pay, pay_list, order_id } })
      const paying = await api.memberApi.payCoupon({ order_id, pay_type }, { errorToast: false })
      // The next try needs a bill that can be paid.
      if (!succeeded(paying)) store.commit('coupon/setPayInfo', {})
      return paying
    },
    check: (pay_type) => api.memberApi.checkCouponPayStatus({ id: order_id, pay_type }, { errorToast: false }),
  })
  if (end === 'paid') {
    store.commit('coupon/setPayInfo', {})
    showToast('支付成功')
  }
  return end
}

/** In the points mall a coupon is ordered like a goods. */
export const orderCoupon = async ({ id, type, perm, credit_shop_stock }: NonNullable<CouponTerms['credit_shop']>) => {
  if (isRefused(obstacles.permission(perm.buy, '您暂时没有购买权限!') ?? obstacles.stock(credit_shop_stock))) return
  const ordered = { goods_id: id, option_id: 0, total: 1 }
  await beginOrder({ ordered })
  await openOrder({ ...ordered, type: '-1', credit_good_type: type, plugin: 'creditShop' })
}
