import { api, successOf } from '@/api'
import { store } from './instance'

interface CustomServiceSetting {
  /** The shop's sign in the chat plug-in. */
  wxapp_sign?: string
}

/** What the customer service is told of the shopper's way: as a query, and as the texts `c1` to `c5` of the plug-in. */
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
    /** Never rejects: pages that come and go ask in passing. */
    async getCustomServiceParams(): Promise<void> {
      if (!store.state.login.isLogin) return
      const reply = await successOf(api.othersApi.getCustomServiceParams({}, { cache: 10000, errorToast: false }))
      if (reply) store.commit('customService/setCustomServiceSetting', reply.data.setting)
    },
  },
}
