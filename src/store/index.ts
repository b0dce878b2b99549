import { createStore } from 'vuex'
import { keepStore } from './instance'
import { modules } from './modules'
import { createSaver, restoredState } from './persistence'
import { actions, getters, mutations, state } from './root'
import type { TypedStore } from './typed'

const root = { state, mutations, actions, getters, modules }

declare module './instance' {
  interface Parts {
    root: typeof root
  }
}

const vuex = createStore(root)
vuex.replaceState(restoredState(vuex.state))
vuex.subscribe(createSaver(() => vuex.state, Object.keys(modules)))
keepStore(vuex as unknown as TypedStore<typeof root>)

/** The shared state of one shopper. Members are called by name: `store.commit('login/setModal', true)`. */
export { store } from './instance'
