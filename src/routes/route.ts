import type { PageLook } from '@/shell'

export const homePage = '/pages/index/index'
/** Stands for a mall that is closed or not available. */
export const closePage = '/pagesOthers/close/close'
export const loginPage = '/pagesLogin/index'
/** Where a shop that audits its members has guests log in first. */
export const auditIndex = '/pagesMemberAudit/index'
/** These only lead to a login: a member has no business there. */
export const guestPages: string[] = [loginPage, auditIndex]
/** The pages of a login, with what one agrees to there. */
export const isForLogin = (path: string) => /^\/pages(Login|Agreement)\//.test(path)
export const noNetworkPage = '/pagesNotNetwork/index/index'

export interface RouteMeta extends PageLook {
  needLogin?: boolean
  /** Reachable for logged-out shoppers of a shop that audits its members. */
  noAudit?: boolean
  /** The scene for which the shop may ask for a bound mobile number. */
  bindSence?: string
  /** Needs the distributor status check. */
  isUse?: boolean
}

/** Steps that a route takes of its own before its page opens. */
export type EntryStep = 'loginCheck' | 'otherSite' | 'writeOffCode'

export interface RouteRecord<Path extends string = string> {
  path: Path
  meta: RouteMeta
  entry?: EntryStep
}

/** An area's routes; the compiler knows their paths. */
export const routeTable = <Path extends string>(records: RouteRecord<Path>[]) => records
