import type { ExpressCompany } from '@/api/records/refund'

export const order = {
  namespaced: true as const,
  state: () => ({
    /** Who brings a return to the shop; empty until the shopper has chosen. */
    refund_checkEx: {} as Partial<ExpressCompany>,
  }),
  mutations: {
    setRefundCheckEx(state: { refund_checkEx: Partial<ExpressCompany> }, company: Partial<ExpressCompany>) {
      state.refund_checkEx = company
    },
  },
}
