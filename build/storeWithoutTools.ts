import type { Plugin } from 'vite'

/**
 * Removes Vuex's developer tools from the build. Vuex checks only in the browser whether to use them, so every shopper
 * would download them.
 */
export const storeWithoutTools = (): Plugin => ({
  name: 'store-without-tools',
  apply: 'build',
  transform: {
    filter: { id: /\/vuex\.esm-bundler\.js$/ },
    handler: (code) => code.replace('if (useDevtools)', 'if (false)'),
  },
})
