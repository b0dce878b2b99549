import { api, succeeded, type ApiResult, type ListReply } from '@/api'
import { apiErrorCodes } from '@/api/errorCodes'
import type { CommissionLabel, CommissionOrder, CommissionSetting } from '@/api/records/commission'
import { store } from './instance'

const defaultLabels: Record<CommissionLabel, string> = {
  agent_name: '分销商',
  agent_center: '分销中心',
  become_agent: '成为分销商',
  head_agent: '总店',
  agent_commission: '分销佣金',
  commission: '佣金',
  withdraw: '提现',
  commission_order: '分销订单',
  withdraw_detail: '提现明细',
  my_down_line: '我的下线',
  level_description: '等级说明',
  commission_rank: '佣金排名',
  commission_assessment: '业绩考核',
  count_commission: '累计佣金',
  can_withdraw_commission: '可提现佣金',
  wait_account_commission: '待入账佣金',
  wait_audit_commission: '待审核佣金',
  wait_pay_commission: '待打款佣金',
  level_name_1: '一级',
  level_name_2: '二级',
  level_name_3: '三级',
}

const state = () => ({
  /** The operator's distribution settings and label texts, once loaded. */
  commissionSetting: undefined as CommissionSetting | undefined,
})
type State = ReturnType<typeof state>

export const commissionSet = {
  namespaced: true as const,
  state,
  mutations: {
    setCommissionSetting(state: State, setting: CommissionSetting) {
      state.commissionSetting = setting
    },
  },
  actions: {
    async getCommissionSetting(): Promise<ApiResult<CommissionSetting>> {
      const reply = await api.commissionApi.commissionSet()
      if (succeeded(reply)) store.commit('commissionSet/setCommissionSetting', reply)
      return reply
    },
    /**
     * Loads the distributor's orders. Rejects with "noOpen" if the shop has switched distribution off, with
     * "noCommission" if the member is no distributor, and with "noLogin" for a guest.
     */
    async getCommissionStatus(): Promise<ApiResult<ListReply<CommissionOrder>>> {
      const status = await api.commissionApi.getCommissionStatus()
      // The page frame asks him to log in; the page itself has to stay as it is.
      if (Number(status.error) === apiErrorCodes.NEED_LOGIN_CODE) throw 'noLogin'
      // Any other refusal says nothing about the programme; the page's own call tells the shopper why.
      if (!succeeded(status) && Number(status.error) !== apiErrorCodes.COMMISSION_CLOSE_CODE) throw 'refused'
      if (!succeeded(status) || Number(status.is_open) === 0) throw 'noOpen'
      const orders = await api.commissionApi.allCommissionOrder({}, { errorToast: false })
      if (Number(orders.error) === apiErrorCodes.NOT_AGENT_CODE) throw 'noCommission'
      return orders
    },
  },
  getters: {
    /** The operator's words for the parts of distribution, or the usual ones until his have loaded. */
    labels({ commissionSetting }: State): Record<CommissionLabel, string> {
      const labels = { ...defaultLabels }
      for (const name of Object.keys(labels) as CommissionLabel[])
        labels[name] = commissionSetting?.[name] ?? labels[name]
      return labels
    },
  },
}
