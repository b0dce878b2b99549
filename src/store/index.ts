import { createStore, type Module } from 'vuex'
import { deepMerge } from '@/util/objects'
import { setStore } from './instance'
import { modules } from './modules'
import { createSaver, restoredState } from './persistence'
import { actions, mutations, state } from './root'
import type { TypedStore } from './typed'

const root = { state, mutations, actions, modules }

declare module './instance' {
  interface Parts {
    root: typeof root
  }
}

const vuex = createStore(root)
vuex.replaceState(restoredState(vuex.state))
vuex.subscribe(
  createSaver(
    () => vuex.state,
    (name) => vuex.hasModule(name),
  ),
)
setStore(vuex as unknown as TypedStore<typeof root>)

/**
 * Adds a module that isn't part of the first page. Returns the store, typed with the new module: pages that use the
 * module import `store` from its file.
 */
export const addModule = <Root, Name extends string, State extends object, Added extends { state: () => State }>(
  to: TypedStore<Root>,
  name: Name,
  module: Added & Module<State, unknown>,
) => {
  const { [name]: saved }: Record<string, unknown> = { ...vuex.state }
  Object.assign(vuex.state, { [name]: deepMerge(module.state(), saved) })
  vuex.registerModule(name, module, { preserveState: true })
  return to as unknown as TypedStore<Root & { modules: Record<Name, Added> }>
}

/** The shared state of one shopper. Members are called by name: `store.commit('login/setModal', true)`. */
export { store } from './instance'
