import { localStorage, sessionStorage } from '@/shell/storage'

/**
 * What the phone and the shop keep for whoever comes. All else that is stored belongs to the member, and goes with him,
 * as does the whole state of the app.
 */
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
]

const sessionName = 'session-id'
const memberName = 'member-id'
const ownerName = 'owner'

const stored = (name: string) => localStorage.getItem(name) ?? ''
const storedOwner = () => `${stored(sessionName)} ${stored(memberName)}`

/** The session and the member that this run serves; absent until there is a session. */
let owner: string | undefined
let servedMember = ''
/** Ends the run; the next one begins at the home page, or where the shopper is. */
let leave: (atHome: boolean) => void = () => {}

/** Whose session has ended in the middle: his pages wait for him, and send nothing, while a guest logs in over them. */
let absent: { member: string; belongings: Map<string, string> } | undefined

/** This run has handed the phone over, and saves nothing more until the app is loaded anew. */
let isOver = false

const serve = () => {
  if (absent || isOver) return
  owner = storedOwner()
  servedMember = stored(memberName) || servedMember
  sessionStorage.setItem(ownerName, owner)
}

/** The stored session is somebody else's by now, maybe by a login in another tab: this run may send nothing more. */
export const isTakenOver = () => isOver || (absent ? hasMember() : owner !== undefined && owner !== storedOwner())

const handOver = (session: string, member = '', atHome = false) => {
  isOver = true
  localStorage.keepOnly(lasting)
  localStorage.setItem(sessionName, session)
  localStorage.setItem(memberName, member)
  leave(atHome)
}

/** Before the state is restored: what this tab keeps of another member, of before it slept, is not this one's. */
export const beginRun = () => {
  const former = sessionStorage.getItem(ownerName)
  if (former !== null && former !== storedOwner()) sessionStorage.keepOnly([])
  if (stored(sessionName)) serve()
}

/** Calls when the session has passed to somebody else, here or in another tab. */
export const watchOwner = (listener: typeof leave) => {
  leave = listener
  const check = () => isTakenOver() && leave(Boolean(servedMember))
  window.addEventListener('storage', check)
  window.addEventListener('pageshow', check)
}

/** A session for whoever has none; another tab may have been faster. */
export const keepSession = (session: string) => {
  if (!stored(sessionName)) localStorage.setItem(sessionName, session)
  serve()
  return stored(sessionName)
}

export const dropSession = () => {
  owner = undefined
  localStorage.setItem(sessionName, '')
}

export const hasMember = () => Boolean(stored(memberName))

/** Whose pages are open; empty for a guest. */
export const memberId = () => absent?.member ?? stored(memberName)

/** What the phone keeps of him. His pages still reach it while he is absent, and nobody else does. */
export const belongings = {
  getItem: (name: string) => (absent ? (absent.belongings.get(name) ?? null) : localStorage.getItem(name)),
  setItem(name: string, text: string) {
    if (absent) absent.belongings.set(name, text)
    else localStorage.setItem(name, text)
  },
}

/** The login ends, and a guest begins anew. */
export const endLogin = (session: string) => handOver(session, '', true)

/** A member is about to log in where another one is: the former session stays the former member's. */
export const changeSession = (session: string) => {
  localStorage.setItem(sessionName, session)
  localStorage.setItem(memberName, '')
  serve()
}

/** The mall says whose session this is. A guest who logs in goes on; after another member, everything begins anew. */
export const serveMember = (member: string) => {
  if (absent || isTakenOver() || member === stored(memberName)) return
  if (servedMember && servedMember !== member) return handOver(stored(sessionName), member)
  localStorage.setItem(memberName, member)
  serve()
}

/** The mall says that this session is a guest's. A member whom the app still shows takes his session with him. */
export const serveGuest = (wasMember: boolean) => {
  if (absent || isTakenOver()) return
  if (wasMember) return handOver('')
  if (!hasMember()) return
  localStorage.keepOnly([...lasting, sessionName])
  serve()
}

export const isMemberAbsent = () => absent !== undefined

/** The member's session has ended. False where somebody else has come already. */
export const awaitMember = () => {
  if (isTakenOver() || !hasMember()) return false
  absent = { member: memberId(), belongings: new Map(localStorage.keepOnly(lasting)) }
  return true
}

/** He stays a guest, for whom his pages are not: he goes on where he is, or at home. */
export const giveUpMember = (atHome: boolean) => absent && leave(atHome)

/** Somebody has logged in over the pages of an absent member. For anybody but him everything begins anew. */
export const welcomeBack = (member: string) => {
  if (!absent) return true
  const session = stored(sessionName)
  if (member !== absent.member) {
    handOver(session, member)
    return false
  }
  for (const [name, text] of absent.belongings) localStorage.setItem(name, text)
  localStorage.setItem(sessionName, session)
  absent = undefined
  serve()
  return true
}
