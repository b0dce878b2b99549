import type { GoodsRecord } from '@/api/records/goods'

const state = () => ({
  /** The products that the coupon on screen is valid for, for the page that lists them. */
  couponGoodsList: [] as { goods: GoodsRecord }[],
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
