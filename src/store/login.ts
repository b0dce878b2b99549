import { api, succeeded } from '@/api'
import type { BoundAccount, MemberRecord } from '@/api/records/member'
import { reqCacher } from '@/api/request/reqCacher'
import { isLoginExpired, setSessionGuest, setSessionMember } from '@/api/request/session'
import { moment } from '@/api/request/unasked'
import { showToast, type PageTarget } from '@/shell'
import { store } from './instance'

interface RegistForm {
  mobile: string
  code: string
  verify_code: string
}

const state = () => ({
  /** Null until the first login check. */
  isLogin: null as boolean | null,
  isBind: null as boolean | null,
  isNeedBind: null as boolean | null,
  userInfo: {} as Partial<MemberRecord>,
  /** Functions that send the calls which wait for a login. */
  pendingApis: [] as (() => void)[],
  loginVisible: false,
  /** The page that a guest wanted to open when he was asked to log in. */
  wanted: null as PageTarget | null,
  privacySelected: false,
  /** The input of the first page of a registration or password recovery, for the second page. */
  registForm: null as RegistForm | null,
  /** If the mobile number that a member wants to bind belongs to another account: both accounts, and the number. */
  user: {} as Partial<BoundAccount>,
  bind_user: {} as Partial<BoundAccount>,
  bind_mobile: null as string | null,
})
type State = ReturnType<typeof state>

const mutations = {
  setLogin(state: State, value: boolean) {
    // While a member's login has expired, his open pages still show him as logged in.
    if (isLoginExpired()) return
    if (value !== state.isLogin) {
      // The cached replies were for the guest or the former member.
      if (state.isLogin !== null) reqCacher.clearAllCache()
      if (!value) setSessionGuest(state.isLogin === true)
      state.isLogin = value
      if (value) store.commit('login/checkApis')
    }
    if (value) state.loginVisible = false
  },
  setBind(state: State, value: boolean) {
    state.isBind = value
  },
  setNeedBind(state: State, value: boolean) {
    state.isNeedBind = value
  },
  /** True asks a guest to log in, and tells a member to bind a mobile number; false closes the login. */
  setModal(state: State, value: boolean) {
    if (value && !moment().asksForLogin && !isLoginExpired()) return
    state.loginVisible = value && (!state.isLogin || isLoginExpired())
    if (value && !state.loginVisible) showToast('请先绑定手机号')
  },
  setWanted(state: State, page: PageTarget | null) {
    state.wanted = page
  },
  setPendings(state: State, resume: () => void) {
    state.pendingApis.push(resume)
  },
  checkApis(state: State) {
    const calls = state.pendingApis
    state.pendingApis = []
    for (const resume of calls) resume()
  },
  setUserInfo(state: State, record: Partial<MemberRecord>) {
    if (record === state.userInfo) return
    if (record.id !== undefined) setSessionMember(String(record.id))
    // The fields of another member must not be mixed with those of the former one.
    const isAnother = record.id !== undefined && String(record.id) !== String(state.userInfo.id)
    state.userInfo = isAnother ? { ...record } : { ...state.userInfo, ...record }
  },
  setBindUser(state: State, { user, bind_user, bind_mobile }: Pick<State, 'user' | 'bind_user' | 'bind_mobile'>) {
    Object.assign(state, { user, bind_user, bind_mobile })
  },
  setRegistData(state: State, form: RegistForm) {
    state.registForm = { ...form }
  },
  clearRegistData(state: State) {
    state.registForm = null
  },
  setPrivacyStatus(state: State, value: boolean) {
    state.privacySelected = value
  },
}

const actions = {
  /** Asks the back end whether the shopper is logged in; rejects with false if the call fails. */
  async checkLogin(): Promise<boolean> {
    try {
      const reply = await api.loginApi.checkLogin()
      if (!succeeded(reply)) throw reply
      const isLogin = Boolean(Number(reply.success))
      if (isLogin) store.commit('login/setUserInfo', { id: reply.member_id })
      store.commit('login/setLogin', isLogin)
      store.commit('login/setNeedBind', Number(reply.bind_method) === 2)
      return isLogin
    } catch {
      return Promise.reject(false)
    }
  },
}

export const login = { namespaced: true as const, state, mutations, actions }
