import { store } from '@/store'
import type { decorate } from '@/store/decorate'
import { renew } from './renew'

/** The store modules into which page objects and block modules copy their state. */
export type SubStore = keyof typeof decorate.modules

/** Copies properties of a plain object into a store module. All calls of one tick share a single commit. */
export class DataSetter<State extends object> {
  private newData: Partial<State> = {}
  private readonly published: Partial<State> = {}
  private updating?: ReturnType<typeof setTimeout>

  constructor(
    private readonly mutation: 'decorate/updateState' | `decorate/${SubStore}/updateState`,
    private readonly state: State,
  ) {}

  /**
   * Copies the named properties to the store, or assigns new values to the object and copies those. With `now` this
   * happens at once instead of at the end of the tick.
   */
  updateState(change: (keyof State)[] | Partial<State>, now = false) {
    if (Array.isArray(change)) {
      for (const name of change) this.newData[name] = this.state[name]
    } else {
      Object.assign(this.state, change)
      Object.assign(this.newData, change)
    }
    clearTimeout(this.updating)
    if (now) this.commit()
    // A timer, not a promise, so that changes made by promise callbacks of this tick join the commit.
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
