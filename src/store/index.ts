import { createStore } from 'vuex'
import { modules } from './modules'
import { createSaver, restoredState } from './persistence'
import { actions, getters, mutations, state } from './root'
import type { TypedStore } from './typed'

const root = { state, mutations, actions, getters, modules }

const vuex = createStore(root)
vuex.replaceState(restoredState(vuex.state))
vuex.subscribe(createSaver(() => vuex.state))

/** The shared state of one shopper. Members are called by name: `store.commit('login/setModal', true)`. */
export const store = vuex as unknown as TypedStore<typeof root>
