import { showNotice } from '../dialogs/signals'
import { localStorage } from '../storage'
import { connections } from './connections'
import { facility, isPhone, phone } from './facility'
import type { PushMessage, TellOfPush } from './types'

type Listener = (message: PushMessage) => void

const idName = 'push_client_id'
const listeners = { tap: new Set<Listener>(), receive: new Set<Listener>() }
const tell: TellOfPush = (event, message) => {
  for (const listener of listeners[event]) listener(message)
}

const createId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('')

/** An id under which nothing arrives. */
const ownId = async () => {
  const id = localStorage.getItem(idName) ?? createId()
  localStorage.setItem(idName, id)
  return id
}

// A browser has no push service: `window.dispatchEvent(new CustomEvent('push', { detail: message }))` stands in for it.
globalThis.window?.addEventListener('push', (event) => {
  if (event instanceof CustomEvent) tell('receive', { ...event.detail, type: 'receive' })
})

export const push = {
  /** Gives the id under which this installation receives messages. */
  subscribe: facility(ownId, (phone) => async () => {
    const { push: service } = await connections()
    if (service) return service.subscribe()
    // Many phones have no services of Google, and their owners can't help it.
    return import.meta.env.VITE_PUSH_MESSAGES ? phone.subscribeToPush().catch(ownId) : ownId()
  }),
  /** From now on messages of the phone's service arrive. */
  async listen() {
    if (!isPhone()) return
    await (await phone()).listenToPush(tell)
    await (await connections()).push?.listen(tell)
  },
  onTap(listener: Listener) {
    listeners.tap.add(listener)
  },
  onReceive(listener: Listener) {
    listeners.receive.add(listener)
  },
  /** Posts a notice of the app's own; a tap on it arrives at the `onTap` listeners. */
  notify: facility(
    async ({ title, content, payload }: { title: string; content: string; payload: string }) =>
      showNotice({ title, content, tapped: () => tell('tap', { title, content, payload }) }),
    (phone) => phone.notify,
  ),
  /** The number on the app's icon; false when the icon can't carry one. */
  setBadge(count: number): boolean {
    if (isPhone()) {
      phone()
        .then(({ setBadge }) => setBadge(count))
        .catch(() => undefined)
      return true
    }
    if (!('setAppBadge' in navigator)) return false
    navigator.setAppBadge(Math.max(0, count)).catch(() => undefined)
    return true
  },
}
