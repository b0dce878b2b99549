/** "refreshMyVideo": a page reloads, so its videos have to stop. */
type DecoratorEvent = 'refreshMyVideo'

type Listener = () => void

/** Lets pages send events to blocks without knowing them. */
export class EventBus {
  private listeners = new Map<DecoratorEvent, Set<Listener>>()

  $on(event: DecoratorEvent, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set()
    this.listeners.set(event, listeners.add(listener))
  }

  $off(event: DecoratorEvent, listener: Listener) {
    this.listeners.get(event)?.delete(listener)
  }

  $emit(event: DecoratorEvent) {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener()
  }
}
