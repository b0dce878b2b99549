import { deepMerge } from '@/common/util/objects'
import { sessionStorage } from '@/shell/storage'

const key = 'store_'

/** Milliseconds in which further changes join one write. */
const batch = 300

/** What a saved state says of a moment that is over: the last reply, the network, calls and callbacks in waiting. */
const momentary: Record<string, string[]> = {
  '': ['requestInfo', 'isRequestingSessionId', 'areaBottom', 'liverCode', 'showWxCode'],
  login: ['pendingApis', 'subcriber', 'mobileSubs', 'loginVisible', 'phoneVisible', 'isSkip'],
  network: ['networkStatus'],
}

/** The state of this run as saved before a reload, merged into the initial state. */
export const restoredState = <State extends object>(initial: State): State => {
  try {
    const saved = JSON.parse(sessionStorage.getItem(key) || '{}') as Record<string, Record<string, unknown>>
    for (const [module, fields] of Object.entries(momentary)) {
      const record = module ? (saved[module] ?? {}) : saved
      for (const field of fields) delete record[field]
    }
    return deepMerge(initial, saved)
  } catch {
    return initial
  }
}

/** Copies the state to the per-run storage after a batch of changes, and at once when the page is hidden. */
export const createSaver = (read: () => object) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const save = () => {
    if (timer === undefined) return
    clearTimeout(timer)
    timer = undefined
    try {
      sessionStorage.setItem(key, JSON.stringify(read()))
    } catch (error) {
      console.warn('The state could not be saved', error)
    }
  }
  globalThis.document?.addEventListener('visibilitychange', () => document.hidden && save())
  globalThis.addEventListener?.('pagehide', save)
  return () => {
    timer ??= setTimeout(save, batch)
  }
}
