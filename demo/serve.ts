import { extname, relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { mall } from './mall'

const build = fileURLToPath(new URL(`../${process.env.BUILD ?? 'dist-demo'}`, import.meta.url))
const port = Number(process.env.PORT ?? 4173)

/** Only files with a hash of their content in the name may be cached for long. */
const howLong = (path: string) => {
  if (path.includes('/assets/')) return 'max-age=31536000, immutable'
  return path.includes('/index.html') ? 'no-cache' : 'max-age=600'
}

/** Serves the built app and the demo mall on one port. */
const site = new Hono()

site.use(compress())
site.route('/', mall)
site.use(
  serveStatic({
    root: relative(process.cwd(), build),
    precompressed: true,
    // Addresses without an extension are pages of the app, which all start with `index.html`.
    rewriteRequestPath: (path) => (extname(path) ? path : '/index.html'),
    onFound: (path, context) => context.header('cache-control', howLong(path)),
  }),
)

serve({ fetch: site.fetch, port }, () => console.log(`http://localhost:${port}`))
