import { api, succeeded, type ApiResult, type ListPage } from '@/api'
import type { CommissionOrder, CommissionSetting } from '@/api/records/commission'
import { store } from './instance'

const notDistributor = 331200

const state = () => ({
  /** The operator's distribution settings and label texts; null until loaded. */
  commissionSetting: null as CommissionSetting | null,
})

export const commissionSet = {
  namespaced: true as const,
  state,
  mutations: {
    setCommissionSetting(state: { commissionSetting: CommissionSetting | null }, setting: CommissionSetting) {
      state.commissionSetting = setting
    },
  },
  actions: {
    async getCommissionSetting(): Promise<ApiResult<CommissionSetting>> {
      const reply = await api.commissionApi.commissionSet()
      if (succeeded(reply)) store.commit('commissionSet/setCommissionSetting', reply)
      return reply
    },
    /** Rejects with "noOpen" while distribution is off, and with "noCommission" for who is no distributor. */
    async getCommissionStatus(): Promise<ApiResult<ListPage<CommissionOrder>>> {
      const status = await api.commissionApi.getCommissionStatus()
      if (!succeeded(status) || Number(status.is_open) === 0) throw 'noOpen'
      const orders = await api.commissionApi.allCommissionOrder({}, { errorToast: false })
      if (Number(orders.error) === notDistributor) throw 'noCommission'
      return orders
    },
  },
}
