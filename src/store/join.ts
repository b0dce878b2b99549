import type { Commit } from 'vuex'
import { api, fresh, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import type { IndustryItem, SettledMerchant, SettledSettings } from '@/api/records/settlement'
import { addModule, store as appStore } from '.'

const state = () => ({
  settings: {} as Partial<SettledSettings>,
  industry_list: [] as IndustryItem[],
  /** How far the shopper's own application has come; its texts are empty until it has loaded. */
  settled_merchant: { id: '', power_id: '', power_plan_id: '', step: '' } as SettledMerchant,
})
type State = ReturnType<typeof state>

const join = {
  namespaced: true as const,
  state,
  mutations: {
    setSetting(state: State, settings: SettledSettings) {
      state.settings = { ...settings }
    },
    setIndustryList(state: State, list: IndustryItem[]) {
      state.industry_list = [...list]
    },
    setSettledMerchant(state: State, progress: Partial<SettledMerchant> = {}) {
      state.settled_merchant = { ...state.settled_merchant, ...progress }
    },
  },
  /** Both return whether the call succeeded. */
  actions: {
    async getSettledSetting({ commit }: { commit: Commit }): Promise<boolean> {
      const reply = await successOf(api.merchantsApi.getSettledSetting())
      if (!reply) return false
      commit('setSetting', reply.settings)
      commit('setIndustryList', reply.industry_list)
      return true
    },
    /** Never from the cache: the shopper returns from a step that has just changed it. */
    async getSettledInfo({ commit }: { commit: Commit }, member_id: Id): Promise<boolean> {
      const reply = await successOf(api.merchantsApi.getSettledInfo({ member_id }, fresh))
      if (!reply) return false
      commit('setSettledMerchant', reply.settled_merchant)
      return true
    },
  },
}

/** The application of a shopper who wants to open a merchant's shop in the mall. */
export const store = addModule(appStore, 'join', join)
