import { api, succeeded } from '@/api'
import { store } from './instance'

type CustomServiceSetting = Record<string, unknown>

export const customService = {
  namespaced: true as const,
  state: () => ({ customServiceSetting: {} as CustomServiceSetting }),
  mutations: {
    setCustomServiceSetting(state: { customServiceSetting: CustomServiceSetting }, setting: CustomServiceSetting) {
      state.customServiceSetting = { ...setting }
    },
  },
  actions: {
    async getCustomServiceParams(): Promise<void> {
      if (!store.state.login.isLogin) return
      const reply = await api.othersApi.getCustomServiceParams({}, { cache: 10000, errorToast: false })
      if (succeeded(reply)) store.commit('customService/setCustomServiceSetting', reply.data.setting)
    },
  },
}
