import type { TypedStore } from './typed'

/** `index.ts` adds what the store is made of. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Parts {}
type AppStore = Parts extends { root: infer Root } ? TypedStore<Root> : never

/**
 * The store as its own modules and the helpers that they use reach it: they are there before it is made. All others
 * import it from `@/store`.
 */
export let store: AppStore

export const keepStore = (made: AppStore) => {
  store = made
}
