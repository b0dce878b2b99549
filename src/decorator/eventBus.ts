/** "refreshMyVideo": videos stop, as their page refreshes. "getPageBoxHeight": the lazy lists look for room again. */
type DecoratorEvent = 'refreshMyVideo' | 'getPageBoxHeight'

type Listener = () => void

/** Events between pages and blocks that do not know each other. */
export class EventBus {
  private listeners = new Map<DecoratorEvent, Set<Listener>>()

  $on(event: DecoratorEvent, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set()
    this.listeners.set(event, listeners.add(listener))
  }

  /** Without a listener all of the event's listeners go. */
  $off(event: DecoratorEvent, listener?: Listener) {
    if (listener) this.listeners.get(event)?.delete(listener)
    else this.listeners.delete(event)
  }

  $once(event: DecoratorEvent, listener: Listener) {
    const once = () => {
      this.$off(event, once)
      listener()
    }
    this.$on(event, once)
  }

  $emit(event: DecoratorEvent) {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener()
  }
}
