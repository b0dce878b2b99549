import type { Id } from '@/api/records/common'
import type { PayType } from '@/api/records/payment'
import { addModule, store as appStore } from '.'

const state = () => ({
  /** The money on its way into the balance: how it is paid, and its order. */
  payInfo: { payType: '' as PayType | '', order_id: '' as Id },
})
type State = ReturnType<typeof state>

const recharge = {
  namespaced: true as const,
  state,
  mutations: {
    setPayInfo(state: State, payInfo: State['payInfo']) {
      state.payInfo = payInfo
    },
  },
  getters: {
    payInfo: (state: State) => state.payInfo,
  },
}

export const store = addModule(appStore, 'recharge', recharge)
