import { api, succeeded, type ApiResult } from '@/api'
import type { UpdateInfo } from '@/api/records/member'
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
  },
}
