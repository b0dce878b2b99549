import { store } from '@/store'
import type { decorate } from '@/store/decorate'
import { renew } from './renew'

/** The modules in which the engine's objects publish. */
export type SubStore = keyof typeof decorate.modules

/** Copies members of one plain object to the store, in one commit for all calls of a turn. */
export class DataSetter<State extends object> {
  private newData: Partial<State> = {}
  private readonly published: Partial<State> = {}
  private updating?: ReturnType<typeof setTimeout>

  constructor(
    private readonly mutation: 'decorate/updateState' | `decorate/${SubStore}/updateState`,
    private readonly state: State,
  ) {}

  /** Publishes members by name, or new values that the object takes over; `now` does not wait for the turn's end. */
  updateState(change: (keyof State)[] | Partial<State>, now = false) {
    if (Array.isArray(change)) {
      for (const name of change) this.newData[name] = this.state[name]
    } else {
      Object.assign(this.state, change)
      Object.assign(this.newData, change)
    }
    clearTimeout(this.updating)
    if (now) this.commit()
    // A timer, not a promise: what follows from promises of this turn joins the commit.
    else this.updating = setTimeout(() => this.commit())
  }

  private commit() {
    const change: Partial<State> = {}
    for (const name in this.newData) {
      const value = renew(this.published[name], this.newData[name])
      if (value !== this.published[name]) this.published[name] = change[name] = value
    }
    this.newData = {}
    if (Object.keys(change).length) store.commit(this.mutation, change)
  }
}
