import { api, succeeded, successOf, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { UpdateInfo } from '@/api/records/member'
import type { RewardRecord, ShoppingRewardReply } from '@/api/records/reward'
import { readJson } from '@/common/util/objects'
import { appVersion, platformName } from '@/shell'
import { store } from './instance'

const state = () => ({
  isFirstShowUpdate: true,
  /** The back end knows a newer version than the one installed. */
  isShowUpdate: false,
  updateInfo: {} as Partial<UpdateInfo>,
})
type State = ReturnType<typeof state>

export const member = {
  namespaced: true as const,
  state,
  mutations: {
    setUpdateInfo(state: State, { updateInfo, isShowUpdate }: Pick<State, 'updateInfo' | 'isShowUpdate'>) {
      Object.assign(state, { updateInfo, isShowUpdate })
    },
    setFirstShowUpdate(state: State, flag: boolean) {
      state.isFirstShowUpdate = flag
    },
  },
  actions: {
    async checkUpdate(): Promise<ApiResult<{ data: UpdateInfo }>> {
      const installed = await appVersion()
      const reply = await api.memberApi.checkAppVersion({
        local_version: installed,
        app_type: platformName() === 'ios' ? 1 : 0,
      })
      if (succeeded(reply)) {
        const isShowUpdate = reply.data.version !== installed
        store.commit('member/setUpdateInfo', { updateInfo: reply.data, isShowUpdate })
      }
      return reply
    },
    /** What the shop grants for an order; an order that earned nothing gives an empty record. */
    async sendShoppingReward(
      _: unknown,
      order_id: Id,
    ): Promise<Partial<RewardRecord & Pick<ShoppingRewardReply, 'send_type'>>> {
      const reply = await successOf(api.memberApi.sendShoppingReward({ order_id }, { cache: 100, errorToast: false }))
      if (!reply) return {}
      const { red_package, ...reward } = reply
      return { ...reward, ...(red_package && { red_package: readJson<RewardRecord['red_package']>(red_package) }) }
    },
  },
}
