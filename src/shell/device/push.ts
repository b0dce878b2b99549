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

/** An id for installations without a push service. It receives no messages. */
const ownId = async () => {
  const id = localStorage.getItem(idName) ?? createId()
  localStorage.setItem(idName, id)
  return id
}

// Browsers have no push service here. To test, call `window.dispatchEvent(new CustomEvent('push', { detail: message
// }))`.
globalThis.window?.addEventListener('push', (event) => {
  if (event instanceof CustomEvent) tell('receive', { ...event.detail, type: 'receive' })
})

export const push = {
  /** Returns the id under which this installation receives messages. */
  subscribe: facility(ownId, (phone) => async () => {
    const { push: service } = await connections()
    if (service) return service.subscribe()
    // Registration fails on phones without Google's services, of which there are many. They get an id all the same.
    return import.meta.env.VITE_PUSH_MESSAGES ? phone.subscribeToPush().catch(ownId) : ownId()
  }),
  /** Starts to receive messages of the phone's push service. */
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
  /** Shows a notification. A tap on it calls the `onTap` listeners. */
  notify: facility(
    async ({ title, content, payload }: { title: string; content: string; payload: string }) =>
      showNotice({ title, content, tapped: () => tell('tap', { title, content, payload }) }),
    (phone) => phone.notify,
  ),
  /** Sets the number on the app's icon. Returns false if icons can't show one. */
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
