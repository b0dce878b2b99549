import { api, fresh, succeeded, successAfterLogin, successOf, type ApiResult } from '@/api'
import type { Id } from '@/api/records/common'
import type { MemberProfile, MemberRecord, UpdateInfo } from '@/api/records/member'
import type { RewardRecord, ShoppingRewardReply } from '@/api/records/reward'
import { unasked } from '@/api/request/unasked'
import { hasValues, sendOnce, successOrThrow } from '@/common/sendOnce'
import { appVersion, isPhone, platformName } from '@/shell'
import { readJson } from '@/util/objects'
import { createQueue } from '@/util/queue'
import { store } from './instance'

const mostCounted = 99

const changes = createQueue()

const profileOf = (member: MemberProfile): MemberProfile => {
  const { avatar, nickname, birth_year, birth_month, birth_day, province, city } = member
  return { avatar, nickname, birth_year, birth_month, birth_day, province, city }
}

const state = () => ({
  /** Unread messages, "99+" when there are more. */
  appMsgCount: 0 as number | string,
  isFirstShowUpdate: true,
  /** The back end knows a newer version of the app than the installed one; never true in a browser. */
  isShowUpdate: false,
  updateInfo: {} as Partial<UpdateInfo>,
})
type State = ReturnType<typeof state>

const saveProfile = async (changes: Partial<MemberProfile>): Promise<boolean> => {
  const loaded = await successOf(store.dispatch('member/getBasicInfo'))
  if (!loaded) return false
  const former = profileOf(loaded.data)
  const wanted = { ...former, ...changes }
  const isSaved = await sendOnce(api.memberApi.changeUserInfo(wanted), async (anew) => {
    const { data } = await successOrThrow(api.memberApi.getUserInfo({}, anew))
    // The mall may write a new value in its own way, such as the path of a picture.
    return !hasValues(data, former) || hasValues(data, wanted)
  })
  if (!isSaved) return false
  store.commit('login/setUserInfo', changes)
  // Posters take the picture from the settings.
  if (changes.avatar) store.commit('setting/setAvatar', changes.avatar)
  return true
}

export const member = {
  namespaced: true as const,
  state,
  mutations: {
    setAppMsgCount(state: State, count: number | string) {
      state.appMsgCount = count
    },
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
      const app_type = platformName() === 'ios' ? 1 : 0
      const reply = await unasked(() => api.memberApi.checkAppVersion({ local_version: installed, app_type }))
      if (succeeded(reply)) {
        const isShowUpdate = isPhone() && reply.data.version !== installed
        store.commit('member/setUpdateInfo', { updateInfo: reply.data, isShowUpdate })
      }
      return reply
    },
    /** Loads the member, never from the cache. */
    async getBasicInfo(): Promise<ApiResult<{ data: MemberRecord }>> {
      const reply = await api.memberApi.getUserInfo({}, fresh)
      if (succeeded(reply)) store.commit('login/setUserInfo', reply.data)
      return reply
    },
    /**
     * Called when the member's points, money or level may have changed: loads him again, so that all pages show them.
     */
    async refresh() {
      if (store.state.login.isLogin) await successOf(store.dispatch('member/getBasicInfo'))
    },
    /**
     * Saves some fields of the profile, and returns whether it is saved. The back end only takes all fields, so the
     * others are loaded first.
     */
    changeUserInfo: (_: unknown, profile: Partial<MemberProfile>): Promise<boolean> =>
      changes.add(() => saveProfile(profile)),
    async getAppMsgCount() {
      const reply = await successOf(api.memberApi.getAppMsgCount({}, fresh))
      if (!reply) return
      const count = Number(reply.count)
      store.commit('member/setAppMsgCount', count > mostCounted ? `${mostCounted}+` : count)
    },
    /** Requests the reward for an order; returns an empty record if it earned none. */
    async sendShoppingReward(
      _: unknown,
      order_id: Id,
    ): Promise<Partial<RewardRecord & Pick<ShoppingRewardReply, 'send_type'>>> {
      const reply = await successAfterLogin(() =>
        api.memberApi.sendShoppingReward({ order_id }, { ...fresh, errorToast: false }),
      )
      if (!reply) return {}
      const { red_package, ...reward } = reply
      return { ...reward, ...(red_package && { red_package: readJson<RewardRecord['red_package']>(red_package) }) }
    },
  },
}
