import { localStorage, sessionStorage } from '@/shell/storage'

/*
 * One run of the app, from its start to its next reload, serves one guest or one member. When another member logs in,
 * here or in another tab, the run is taken over: it sends no more requests, and the app reloads.
 *
 * When the mall ends a member's session while he uses the app, his login has expired: his pages stay open below the
 * login page and send nothing until he has logged in again.
 */

/** The entries of the local storage that stay when a member logs out. All others belong to him and are deleted. */
const lasting = [
  'lat',
  'lng',
  'showCity',
  'sub_shop_id',
  'noChainShop',
  'loading',
  'loadingCache',
  'advsCloseTime',
  'show_privacy',
  'push_client_id',
  'keeps_replies',
]

/**
 * What stays when the mall ends a member's login: if he logs in again later, he must not buy twice what he has just
 * bought. Attempts name their member: others don't see them.
 */
const lastingForMember = [...lasting, 'attempts']

const sessionName = 'session-id'
const memberName = 'member-id'
const ownerName = 'owner'

const stored = (name: string) => localStorage.getItem(name) ?? ''
const storedOwner = () => `${stored(sessionName)} ${stored(memberName)}`

/** The session and the member of this run; undefined until there is a session. */
let owner: string | undefined
let lastMember = ''
/** Reloads the app, at the home page or at the page that is open. */
let restart: (atHome: boolean) => void = () => {}

/** The member whose login has expired, with his entries of the local storage. */
let expired: { member: string; entries: Map<string, string> } | undefined

/** Set when this run has made way for another member or a guest: it must store nothing more until the app reloads. */
let isOver = false

/** Makes the stored session and member those of this run. */
const claim = () => {
  if (expired || isOver) return
  owner = storedOwner()
  lastMember = stored(memberName) || lastMember
  sessionStorage.setItem(ownerName, owner)
}

/** Whether somebody else has logged in or out since, maybe in another tab: this run must send no more requests. */
export const isTakenOver = () => isOver || (expired ? hasMember() : owner !== undefined && owner !== storedOwner())

const handOver = (session: string, member = '', atHome = false, kept = lasting) => {
  isOver = true
  localStorage.keepOnly(kept)
  localStorage.setItem(sessionName, session)
  localStorage.setItem(memberName, member)
  restart(atHome)
}

/**
 * Called at the start, before the store restores its saved state: while this tab slept, another one may have changed
 * the member, who must not get that state.
 */
export const beginRun = () => {
  const former = sessionStorage.getItem(ownerName)
  if (former !== null && former !== storedOwner()) sessionStorage.keepOnly([])
  if (stored(sessionName)) claim()
}

/** The listener is called when this run is taken over; it has to reload the app. */
export const onTakenOver = (listener: typeof restart) => {
  restart = listener
  const check = () => isTakenOver() && restart(Boolean(lastMember))
  window.addEventListener('storage', check)
  window.addEventListener('pageshow', check)
}

/** Stores a new session, unless another tab has stored one meanwhile. Returns the one that counts. */
export const storeSession = (session: string) => {
  if (!stored(sessionName)) localStorage.setItem(sessionName, session)
  claim()
  return stored(sessionName)
}

export const dropSession = () => {
  owner = undefined
  localStorage.setItem(sessionName, '')
}

export const hasMember = () => Boolean(stored(memberName))

/** The id of the member whose pages are open, also while his login has expired; empty for a guest. */
export const memberId = () => expired?.member ?? stored(memberName)

/** The member logs out: the app restarts as a guest, with this session. */
export const endLogin = (session: string) => handOver(session, '', true)

/** Before another member logs in: the new session leaves the former member's to him, who may still use it elsewhere. */
export const changeSession = (session: string) => {
  localStorage.setItem(sessionName, session)
  localStorage.setItem(memberName, '')
  claim()
}

/**
 * The mall has told whose session this is. A guest who logs in keeps his open pages; for another member the app
 * restarts.
 */
export const setSessionMember = (member: string) => {
  if (expired || isTakenOver() || member === stored(memberName)) return
  if (lastMember && lastMember !== member) return handOver(stored(sessionName), member)
  localStorage.setItem(memberName, member)
  claim()
}

/** The mall has told that the session is a guest's. If the app still shows a member, it restarts without a session. */
export const setSessionGuest = (wasMember: boolean) => {
  if (expired || isTakenOver()) return
  if (wasMember) return handOver('', '', false, lastingForMember)
  if (!hasMember()) return
  localStorage.keepOnly([...lastingForMember, sessionName])
  claim()
}

export const isLoginExpired = () => expired !== undefined

/**
 * Keeps the member's pages until he has logged in again. Returns false if there is no member, or another one by now.
 */
export const expireLogin = () => {
  if (isTakenOver() || !hasMember()) return false
  expired = { member: memberId(), entries: new Map(localStorage.keepOnly(lastingForMember)) }
  return true
}

/** The shopper doesn't log in again: the app restarts for a guest, who must not see the member's pages. */
export const abandonExpiredLogin = (atHome: boolean) => expired && restart(atHome)

/**
 * Somebody has logged in after a login had expired. The same member goes on with his open pages; for another one the
 * app restarts, and this returns false.
 */
export const resumeLogin = (member: string) => {
  if (!expired) return true
  const session = stored(sessionName)
  if (member !== expired.member) {
    handOver(session, member)
    return false
  }
  for (const [name, text] of expired.entries) localStorage.setItem(name, text)
  localStorage.setItem(sessionName, session)
  expired = undefined
  claim()
  return true
}
