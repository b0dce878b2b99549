import type { CouponDetail } from '@/api/records/couponDetail'

const state = () => ({
  /** The goods of the coupon at hand, for the page that lists them. */
  couponGoodsList: [] as { goods: CouponDetail['goods'][number] }[],
})
type State = ReturnType<typeof state>

export const coupon = {
  namespaced: true as const,
  state,
  mutations: {
    setCouponGoodsList(state: State, list: State['couponGoodsList']) {
      state.couponGoodsList = [...list]
    },
  },
}
