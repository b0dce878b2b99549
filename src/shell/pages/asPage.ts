import { defineComponent, type Component, type ComponentPublicInstance } from 'vue'
import type { Page } from '../openPages'
import { callHook, hasHook } from './lifecycle'

/** Wraps a screen so that it lives as a page: created, load, show, mounted … unload. */
export const asPage = (screen: Component) =>
  defineComponent({
    extends: screen as object,
    inject: { hostPage: { from: 'page' } },
    beforeMount() {
      const page = this.hostPage as Page
      page.screen = this as ComponentPublicInstance
      // Nobody would want a link to the others, such as the login.
      const isShared = page.route.meta.quitsApp || page.route.meta.customShareInfo || 'onShareToChat' in screen
      page.bar.canShare = Boolean(isShared) && hasHook(page.screen, 'onShareToChat')
      callHook(page.screen, 'onLoad', page.route.query)
      callHook(page.screen, 'onShow')
    },
    beforeUnmount() {
      const page = this.hostPage as Page
      callHook(page.screen, 'onUnload')
      page.screen = undefined
    },
  })
