const state = () => ({
  /** True if the phone has no network. */
  networkStatus: false,
})

export const network = {
  namespaced: true as const,
  state,
  mutations: {
    setNetworkStatus(state: { networkStatus: boolean }, none: boolean) {
      state.networkStatus = none
    },
  },
}
