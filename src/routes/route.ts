import type { PageLook } from '@/shell'

export const homePage = '/pages/index/index'
/** Replaces every page while the mall is closed or not available. */
export const closePage = '/pagesOthers/close/close'
export const loginPage = '/pagesLogin/index'
/** The first page for guests in a shop that audits its members: it only offers a login. */
export const auditIndex = '/pagesMemberAudit/index'
/** Pages that only offer a login, and are of no use to a member. */
export const guestPages: string[] = [loginPage, auditIndex]
/** Whether a page belongs to the login, as do the agreements that one accepts there. */
export const isForLogin = (path: string) => /^\/pages(Login|Agreement)\//.test(path)
export const noNetworkPage = '/pagesNotNetwork/index/index'

export interface RouteMeta extends PageLook {
  /** Only for members: guests are asked to log in, and the page opens afterwards. */
  needLogin?: boolean
  /** Guests may open it even in a shop that audits its members. */
  noAudit?: boolean
  /** The scene for which the shop may ask for a bound mobile number. */
  bindSence?: string
  /** Only for distributors: others are led to the application. */
  isUse?: boolean
}

/**
 * Checks before a page opens, in `src/router/entrySteps`. `loginCheck` waits until the app knows whether the shopper is
 * a member. Pages that call the mall for their data don't need it beside `needLogin`, as the mall refuses guests.
 */
export type EntryStep = 'loginCheck' | 'otherSite' | 'writeOffCode'

export interface RouteRecord<Path extends string = string> {
  path: Path
  meta: RouteMeta
  entry?: EntryStep
}

/** The routes of an area. Being a function, it lets the compiler know their paths. */
export const routeTable = <Path extends string>(records: RouteRecord<Path>[]) => records
