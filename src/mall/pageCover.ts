import type { CoreSettings } from '@/api/records/setting'
import { localStorage } from '@/shell'
import { store } from '@/store'
import { readJson } from '@/util/objects'

const cacheKey = 'loadingCache'
const defaultLook = (): CoreSettings => ({ mobile_loading: { color: '#ff3c29', style: 0, type: 0 } })

const cachedLook = () => readJson<CoreSettings>(localStorage.getItem(cacheKey) ?? '') ?? defaultLook()

/**
 * Covers a page until its first data has loaded. For the note that a tap is being worked on, see `showLoading` of the
 * shell.
 */
export const pageCover = {
  show() {
    store.commit('loading/setLoadState', true)
  },
  hide() {
    store.commit('loading/setLoadState', false)
  },
  /** Applies the look stored by the last run, then the one in the shop's settings. */
  async applyLook(ispull = false) {
    if (!ispull) store.commit('loading/setOtherData', { ...cachedLook(), ispull: false, go: true })
    try {
      const { core_settings } = await store.dispatch('setting/getSysSetting')
      const look = { ...core_settings, ispull }
      store.commit('loading/setOtherData', look)
      localStorage.setItem(cacheKey, JSON.stringify(look))
    } catch {
      store.commit('loading/setOtherData', defaultLook())
    }
  },
}
