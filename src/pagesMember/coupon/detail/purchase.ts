import { api } from '@/api'
import type { Id } from '@/api/records/common'
import type { CouponRecord } from '@/api/records/coupon'
import type { CouponTerms } from '@/api/records/couponDetail'
import type { PayList } from '@/api/records/payment'
import { addOnce } from '@/common/addOnce'
import { couponRequest, newCoupon } from '@/common/coupon'
import { anew } from '@/common/outcome'
import { begunBill, enabledTypes, paidWhen, type PaymentEnd } from '@/common/payment'
import { openOrder } from '@/components/goods/openOrder'
import type Cashier from '@/components/payment/Cashier.vue'
import { isOnScreen, showDialog, showToast } from '@/shell'
import { refuse, obstacles } from '@/store/purchaseSteps'

interface CouponBill {
  order_id: Id
  pay_list: PayList
  /** Ids of the coupons that the member had before; undefined if they couldn't be loaded. */
  held?: Id[]
}

const silently = { errorToast: false } as const

/** The bill for a coupon whose payment has begun, perhaps before the app was closed. */
export const begunPurchase = (id: Id) =>
  begunBill(`payment of coupon ${id}`, async (pay_type, { order_id, held }: CouponBill) => {
    if (pay_type !== 'balance') return api.memberApi.checkCouponPayStatus({ id: order_id, pay_type }, silently)
    // The mall checks only payments by WeChat and Alipay. One from the balance has brought a new coupon.
    if (!held) return Promise.reject({ message: '', status: 0 })
    const { load, findNew } = newCoupon(id)
    return paidWhen(Boolean(await findNew(await load(anew), held)))
  })

/** Orders the coupon. Returns 'paid' if it costs only points, which the mall takes at once; undefined if it failed. */
const askForBill = async (id: Id): Promise<CouponBill | 'paid' | undefined> => {
  const added = newCoupon(id)
  let held: Id[] | undefined
  const remember = (mine: CouponRecord[]) => (held = added.remember(mine))
  const reply = await addOnce(`coupon ${id}`, { ...added, remember }, () =>
    api.memberApi.getCouponPayType(couponRequest(id)),
  )
  if (!reply) return undefined
  if (!('need_pay' in reply) || !Number(reply.need_pay)) return 'paid'
  const { order_id, pay_list } = reply
  return { order_id, pay_list, held }
}

/** Buys a coupon for money, points or both. */
export const buyCoupon = async (id: Id, cashier: InstanceType<typeof Cashier>): Promise<PaymentEnd> => {
  const purchase = begunPurchase(id)
  const begun = await purchase.resume()
  if (begun === 'paid') return 'paid'
  // He may have left while the mall was looking for an earlier payment.
  if (!isOnScreen(cashier) || !(await showDialog({ content: '确定购买优惠券吗？' }))) return 'unpaid'
  const bill = begun ?? (await askForBill(id))
  if (!bill) return 'unpaid'
  if (bill === 'paid') return 'paid'
  const { order_id, pay_list } = bill
  const types = enabledTypes(pay_list)
  if (!types.length) {
    showToast('未开启支付方式')
    return 'unpaid'
  }
  const end = await cashier.settle({
    types,
    isAgreed: true,
    endsWhenShort: true,
    trustsBalance: true,
    ...purchase.billOf(bill),
    pay: (pay_type) => api.memberApi.payCoupon({ order_id, pay_type }, silently),
  })
  if (end === 'paid') showToast('支付成功')
  return end
}

/** Opens the order page: in the points mall a coupon is ordered like a product. */
export const orderCoupon = async ({ id, type, perm, credit_shop_stock }: NonNullable<CouponTerms['credit_shop']>) => {
  if (refuse(obstacles.permission(perm.buy, '您暂时没有购买权限!') ?? obstacles.stock(credit_shop_stock))) return
  const ordered = { goods_id: id, option_id: 0, total: 1 }
  const query = { ...ordered, type: '-1', credit_good_type: type, plugin: 'creditShop' } as const
  await openOrder({ purchase: { ordered }, query })
}
