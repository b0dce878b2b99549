import { apiErrorCodes } from '@/api/errorCodes'
import type { ChannelStatus, SystemSetting } from '@/api/records/setting'
import type { Reply } from '@/api/request/types'
import { auditIndex, closePage, homePage } from '@/routes/route'
import { localStorage, networkType, showToast } from '@/shell'
import { store } from '@/store'
import type { AppRoute, Redirect } from '../types'

const auditPage = '/pagesMemberAudit/audit'

/** Data and checks for the steps before a page opens. What is loaded here is kept until the app is closed. */
class BeforeEachHelper {
  sessionId = ''
  systemSetting: Partial<SystemSetting> = {}
  channelStatus: Partial<ChannelStatus> = {}

  getNetworkType = networkType

  haveSessionId() {
    this.sessionId ||= localStorage.getItem('session-id') ?? ''
    if (!this.sessionId) store.commit('login/setLogin', false)
    return this.sessionId
  }

  /**
   * Loads the shop's settings, unless that has succeeded before. A failure shows a toast and lets the navigation go on.
   * Returns the page to open instead if the mall is not available in this app.
   */
  async getSysSetting(): Promise<Redirect | undefined> {
    if (this.systemSetting.basic) return undefined
    try {
      this.systemSetting = await store.dispatch('setting/getSysSetting')
      return undefined
    } catch (failure) {
      console.error('The settings could not be loaded', failure)
      showToast('系统设置错误')
      const isUnavailable = (failure as Partial<Reply>).error === apiErrorCodes.CREDIT_PERM_CODE
      return isUnavailable ? { path: closePage, NAVTYPE: 'replaceAll' } : undefined
    }
  }

  async getChannelStatus() {
    if (this.channelStatus.wxapp_setting) return this.channelStatus
    try {
      this.channelStatus = await store.dispatch('setting/getChannelStatus')
      return this.channelStatus
    } catch (failure) {
      if (typeof failure === 'string') showToast(failure)
      throw failure
    }
  }

  private isAudited() {
    const { pluginsPerms, systemSetting } = store.state.setting
    return Boolean(pluginsPerms.memberAudit && Number(systemSetting.member_audit_status))
  }

  /** Whether the member audit may lead this shopper to another page. */
  isUnderAudit({ path }: AppRoute) {
    return this.isAudited() || Boolean(localStorage.getItem('auditStatus')) || path === auditIndex
  }

  /** For shops that admit members only after an audit: returns the page to open instead, or undefined to go on. */
  async getMemberAudit(to: AppRoute): Promise<Redirect | undefined> {
    const isAudited = this.isAudited()
    const isPending = Boolean(localStorage.getItem('auditStatus'))
    const isLogin = store.state.login.isLogin || (await store.dispatch('login/checkLogin').catch(() => undefined))
    if (isLogin === undefined) return undefined

    if (isAudited && !isLogin && to.path !== '/pagesLogin/dealWechat') {
      return to.path === auditIndex || to.meta?.noAudit ? undefined : { path: auditIndex }
    }
    // The home page opens, and then opens the audit page by itself.
    if (to.path === homePage) store.commit('setting/setForceToaudit', isLogin && isPending)
    if (isLogin && isPending && to.path !== '/pagesMember/bindTel/change') {
      if (to.path === auditPage) return undefined
      if (to.path !== homePage) return { path: auditPage }
      store.commit('loading/setLoadState', false)
      return undefined
    }
    if (to.path === auditIndex) return { path: homePage, NAVTYPE: 'replace' }
    return undefined
  }
}

export const beforeEachHelper = new BeforeEachHelper()
