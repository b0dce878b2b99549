import type { Plugin } from 'vite'

/** The store's library decides only in the browser whether it adds its developer tools: they would travel to every shopper. */
export const storeWithoutTools = (): Plugin => ({
  name: 'store-without-tools',
  apply: 'build',
  transform: {
    filter: { id: /\/vuex\.esm-bundler\.js$/ },
    handler: (code) => code.replace('if (useDevtools)', 'if (false)'),
  },
})
