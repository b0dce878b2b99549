import type { Id, Numeric } from '@/api/records/common'
import type { GoodsRecord } from '@/api/records/goods'
import type { PayList } from '@/api/records/payment'

/** What is asked for a coupon, until it is paid. */
export interface CouponBill {
  need_pay: Numeric
  pay_list: PayList
  order_id: Id
}

const state = () => ({
  /** The goods of the coupon at hand, for the page that lists them. */
  couponGoodsList: [] as { goods: GoodsRecord }[],
  /** The coupon whose payment was begun last, until the mall has answered: another try pays the same bill. */
  payInfo: {} as { coupon?: Id; bill?: CouponBill },
})
type State = ReturnType<typeof state>

export const coupon = {
  namespaced: true as const,
  state,
  mutations: {
    setCouponGoodsList(state: State, list: State['couponGoodsList']) {
      state.couponGoodsList = [...list]
    },
    setPayInfo(state: State, payment: State['payInfo']) {
      state.payInfo = payment
    },
  },
}
