import type { App } from 'vue'
import { api, type Api } from '@/api'
import { decorator } from '@/decorator'
import { pageCover } from '@/mall/pageCover'
import { pageRouter, router } from '@/router'
import { localStorage, sessionStorage, showToast } from '@/shell'
import { APP_ISVEXO } from '@/static/hosting'
import { store } from '@/store'
import { utils } from './utils'

/** Services that no template uses yet; kept for those that will. */
const services = {
  $api: api as Api,
  $app_isVexo: APP_ISVEXO,
  $decorator: decorator,
  $loading: { showLoading: pageCover.show, hideLoading: pageCover.hide, setOtherData: pageCover.applyLook },
  $toast: (text: string) => showToast(text),
  localStorage,
  sessionStorage,
}

const members = { $store: store, $utils: utils, $Router: router, ...services }

type Members = typeof members

declare module 'vue' {
  interface ComponentCustomProperties extends Members {
    /** The current route. */
    $Route: typeof pageRouter.currentRoute.value
  }
  interface ComponentCustomProps {
    /**
     * Allows `@click` on every component: without such an event of its own, Vue puts the listener on its root element.
     */
    onClick?: (...event: never[]) => unknown
    /** So does this attribute: `:inert="saving.running"` keeps what is being saved from being changed. */
    inert?: boolean
  }
}

/** Defines the `$` names that every template knows. */
export const installGlobals = (app: App) => {
  Object.assign(app.config.globalProperties, members)
  Object.defineProperty(app.config.globalProperties, '$Route', { get: () => pageRouter.currentRoute.value })
}
