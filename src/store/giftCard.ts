import type { Id } from '@/api/records/common'
import type { PayType } from '@/api/records/payment'
import { addModule, store as appStore } from '.'

interface PendingPayment {
  payType: PayType | ''
  order_id: Id
}

const state = () => ({
  /** The purchase whose payment was begun last, until it is known to be paid: an answer may have been lost. */
  payInfo: { payType: '', order_id: '' } as PendingPayment,
})
type State = ReturnType<typeof state>

const giftCard = {
  namespaced: true as const,
  state,
  mutations: {
    setPayInfo(state: State, payment: PendingPayment) {
      state.payInfo = payment
    },
  },
  getters: {
    payInfo: ({ payInfo }: State) => payInfo,
  },
}

export const store = addModule(appStore, 'giftCard', giftCard)
