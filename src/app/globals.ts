import type { App } from 'vue'
import { api, type Api } from '@/api'
import { decorator } from '@/decorator'
import { pageCover } from '@/mall/pageCover'
import { pageRouter, router } from '@/router'
import { localStorage, sessionStorage, showToast } from '@/shell'
import { APP_ISVEXO } from '@/static/hosting'
import { store } from '@/store'
import { messageTargets } from '@/tessaroLib/messageTargets'
import { utils } from './utils'

const members = {
  $store: store,
  $api: api as Api,
  $utils: utils,
  $Router: router,
  localStorage,
  sessionStorage,
  $getRect: utils.getRect,
  $decorator: decorator,
  $loading: { showLoading: pageCover.show, hideLoading: pageCover.hide, setOtherData: pageCover.applyLook },
  $app_isVexo: APP_ISVEXO,
  $pushTarget: messageTargets.push,
  $message: messageTargets.send,
  $popTarget: messageTargets.pop,
  /** Shows a short text. */
  $toast(text: string) {
    showToast(text)
  },
}

type Members = typeof members

declare module 'vue' {
  interface ComponentCustomProperties extends Members {
    /** The current route. */
    $Route: typeof pageRouter.currentRoute.value
  }
  interface ComponentCustomProps {
    /** Every component takes a tap: one that doesn't report it leaves it to its root element. */
    onClick?: (...event: never[]) => unknown
  }
}

/** What every component reaches without importing it. */
export const installGlobals = (app: App) => {
  Object.assign(app.config.globalProperties, members)
  Object.defineProperty(app.config.globalProperties, '$Route', { get: () => pageRouter.currentRoute.value })
}
