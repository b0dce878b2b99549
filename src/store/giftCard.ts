import type { Id } from '@/api/records/common'
import type { GiftCardBill } from '@/api/records/giftCard'
import type { PayType } from '@/api/records/payment'
import { addModule, store as appStore } from '.'

interface PendingPayment {
  payType: PayType | ''
  order_id: Id
  /** What was chosen, and the order that was made of it: another try pays that one. */
  purchase?: { kind: Id; name: string; order: GiftCardBill }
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
