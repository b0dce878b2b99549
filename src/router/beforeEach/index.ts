import { apiErrorCodes } from '@/api/errorCodes'
import type { ChannelStatus, SystemSetting } from '@/api/records/setting'
import type { Reply } from '@/api/request/types'
import { auditIndex, closePage, homePage } from '@/routes/route'
import { localStorage, networkType, showToast } from '@/shell'
import { store } from '@/store'
import type { AppRoute, Redirect } from '../types'

const auditPage = '/pagesMemberAudit/audit'

/** What the steps before a page opens know; filled once for the run. */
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
   * Loads the shop's settings until one load has succeeded; a failure is told and lets the navigation go on. Gives the
   * page for a mall that is not available to the app.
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

  /** Whether the member audit may send the shopper elsewhere. */
  isUnderAudit({ path }: AppRoute) {
    return this.isAudited() || Boolean(localStorage.getItem('auditStatus')) || path === auditIndex
  }

  /** Where a shop that audits its members sends this shopper instead; nothing lets the navigation go on. */
  async getMemberAudit(to: AppRoute): Promise<Redirect | undefined> {
    const isAudited = this.isAudited()
    const isPending = Boolean(localStorage.getItem('auditStatus'))
    const isLogin = store.state.login.isLogin || (await store.dispatch('login/checkLogin').catch(() => undefined))
    if (isLogin === undefined) return undefined

    if (isAudited && !isLogin && to.path !== '/pagesLogin/dealWechat') {
      return to.path === auditIndex || to.meta?.noAudit ? undefined : { path: auditIndex }
    }
    // The home page opens, and leads on to the audit page by itself.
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
