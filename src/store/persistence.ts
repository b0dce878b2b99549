import { isLoginExpired, isTakenOver } from '@/api/request/session'
import { sessionStorage } from '@/shell/storage'
import { deepMerge } from '@/util/objects'

const key = 'store_'

/** Milliseconds in which further changes join one write. */
const batch = 1000

/**
 * What belongs to one moment and is never saved: the last reply, the network, calls and callbacks in waiting, and the
 * SMS codes that go from one page to the next.
 */
const momentary: Record<string, string[]> = {
  '': ['requestInfo', 'isRequestingSessionId', 'areaBottom', 'liverCode', 'showWxCode'],
  login: ['pendingApis', 'subcriber', 'loginVisible', 'registForm'],
  network: ['networkStatus'],
}

const without = (record: object, fields: string[] = []) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !fields.includes(name)))

/** The state of this run as saved before a reload, merged into the initial state. */
export const restoredState = <State extends object>(initial: State): State => {
  try {
    return deepMerge(initial, JSON.parse(sessionStorage.getItem(key) || '{}') as object)
  } catch {
    return initial
  }
}

/**
 * Copies the state to the per-run storage after a batch of mutations, and at once when the page is hidden. Modules that
 * no mutation has touched keep the text that was written of them last.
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
    // Until he is back, a reload must find nothing of him.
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
