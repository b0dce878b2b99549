import type { TypedStore } from './typed'

/** `index.ts` declares the type of the store here. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Parts {}
type AppStore = Parts extends { root: infer Root } ? TypedStore<Root> : never

/**
 * The store, for its own modules and the helpers that they import: importing `index.ts` there would be a circle. All
 * other files import the store from `@/store`.
 */
export let store: AppStore

export const setStore = (created: AppStore) => {
  store = created
}
