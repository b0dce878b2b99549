import { getRequestListener } from '@hono/node-server'
import type { Plugin } from 'vite'

/** The demo mall inside the development server: one port, and its modules reload as they change. */
export const demoMall = (): Plugin => ({
  name: 'demo-mall',
  apply: 'serve',
  configureServer(server) {
    server.middlewares.use((request, response, next) => {
      if (!/^\/mall(\/|$)/.test(request.url ?? '')) return next()
      server
        .ssrLoadModule('/demo/mall.ts')
        .then((module) => getRequestListener(module.mall.fetch, { overrideGlobalObjects: false })(request, response))
        .catch(next)
    })
  },
})
