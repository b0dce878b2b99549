import { isLoginExpired, isTakenOver } from '@/api/request/session'
import { sessionStorage } from '@/shell/storage'
import { deepMerge } from '@/util/objects'

const key = 'store_'

/** Milliseconds after a change until the state is written, so that one write saves several changes. */
const batch = 1000

/**
 * Fields that are never saved, by module: the last reply, the network, waiting calls, and the SMS codes that one
 * page hands to the next.
 */
const momentary: Record<string, string[]> = {
  '': ['requestInfo', 'isRequestingSessionId', 'areaBottom', 'liverCode', 'showWxCode'],
  login: ['pendingApis', 'loginVisible', 'registForm'],
  network: ['networkStatus'],
}

const without = (record: object, fields: string[] = []) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !fields.includes(name)))

/** The initial state, with the state merged into it that was saved before the app was reloaded. */
export const restoredState = <State extends object>(initial: State): State => {
  try {
    return deepMerge(initial, JSON.parse(sessionStorage.getItem(key) || '{}') as object)
  } catch {
    return initial
  }
}

/**
 * Returns a subscriber for mutations that saves the state in the session storage, a moment after a change or as soon as
 * the app is hidden. Only the modules with changes are converted to JSON again.
 */
export const createSaver = (read: () => object, isModule: (name: string) => boolean) => {
  const texts = new Map<string, string | undefined>()
  let timer: ReturnType<typeof setTimeout> | undefined

  const write = () => {
    for (const [name, part] of Object.entries(without(read(), momentary['']))) {
      if (texts.has(name) && isModule(name)) continue
      texts.set(name, JSON.stringify(name in momentary ? without(part, momentary[name]) : part))
    }
    const fields = [...texts].filter(([, text]) => text !== undefined)
    sessionStorage.setItem(key, `{${fields.map(([name, text]) => `"${name}":${text}`).join()}}`)
  }
  const save = () => {
    if (timer === undefined || isTakenOver()) return
    clearTimeout(timer)
    timer = undefined
    // While a member's login has expired, a reload must not restore his data for a guest.
    if (isLoginExpired()) return
    try {
      write()
    } catch (error) {
      console.warn('The state could not be saved', error)
    }
  }
  globalThis.document?.addEventListener('visibilitychange', () => document.hidden && save())
  globalThis.addEventListener?.('pagehide', save)
  return ({ type }: { type: string }) => {
    texts.delete(type.split('/')[0])
    timer ??= setTimeout(save, batch)
  }
}
