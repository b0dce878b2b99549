import { api, successOf } from '@/api'
import { store } from './instance'

interface CustomServiceSetting {
  /** The signature by which the chat plug-in knows the shop. */
  wxapp_sign?: string
}

/**
 * What the customer service learns about the page that the shopper comes from: a query, and the plug-in's `c1` to `c5`.
 */
interface CustomServiceUrl {
  h5: string
  wxapp: Partial<Record<'c1' | 'c2' | 'c3' | 'c4' | 'c5', string>>
}

const state = () => ({
  customServiceSetting: {} as CustomServiceSetting,
  customServiceUrl: { h5: '', wxapp: {} } as CustomServiceUrl,
})
type State = ReturnType<typeof state>

export const customService = {
  namespaced: true as const,
  state,
  mutations: {
    setCustomServiceSetting(state: State, setting: CustomServiceSetting) {
      state.customServiceSetting = { ...setting }
    },
    setCustomServiceUrl(state: State, part: Partial<CustomServiceUrl>) {
      Object.assign(state.customServiceUrl, part)
    },
  },
  actions: {
    /** Never rejects: its callers don't wait for it. */
    async getCustomServiceParams(): Promise<void> {
      if (!store.state.login.isLogin) return
      const reply = await successOf(api.othersApi.getCustomServiceParams({}, { cache: 10000, errorToast: false }))
      if (reply) store.commit('customService/setCustomServiceSetting', reply.data.setting)
    },
  },
}
