import type { Id } from '@/api/records/common'

const state = () => ({
  /** 10 by express, 20 picked up at a point, 30 within the city. */
  dispatch_type: '10',
  /** The shipping address, or the pick-up point where one fetches the goods; 0 while none is chosen. */
  address_id: 0 as Id,
  /** The address chosen last, by way of dispatch. */
  cacheAddressId: {} as Record<string, Id>,
  /** The pick-up point chosen in each merchant's shop. */
  merchant_address_id: {} as Record<string, Id>,
})
type State = ReturnType<typeof state>

/** The order that the shopper is putting together. */
export const orderCreate = {
  namespaced: true as const,
  state,
  mutations: {
    /** In the order given: an address belongs to the way of dispatch that is chosen by then. */
    setOrderCreateInfo(state: State, info: Partial<State>) {
      for (const [name, value] of Object.entries(info)) {
        Object.assign(state, { [name]: value })
        if (name === 'address_id') state.cacheAddressId[state.dispatch_type] = state.address_id
      }
    },
  },
}
