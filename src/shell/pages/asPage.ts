import { defineComponent, type Component, type ComponentPublicInstance } from 'vue'
import type { Page } from '../openPages'
import { callHook, hasHook } from './lifecycle'

/**
 * Wraps a component as a page: adds the hooks `onLoad` and `onShow` between `created` and `mounted`, and `onUnload`.
 */
export const asPage = (screen: Component) =>
  defineComponent({
    extends: screen as object,
    inject: { hostPage: { from: 'page' } },
    beforeMount() {
      const page = this.hostPage as Page
      page.screen = this as ComponentPublicInstance
      // All pages have the hook from a mixin, but links to most of them, such as the login, make no sense.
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
