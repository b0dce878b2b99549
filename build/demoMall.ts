import { getRequestListener } from '@hono/node-server'
import type { Plugin } from 'vite'

/** Runs the demo mall inside the development server: on the same port, and loaded again when its code changes. */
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
