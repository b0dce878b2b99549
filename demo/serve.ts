import { readFileSync } from 'node:fs'
import { extname, relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import { brotliCompress } from 'node:zlib'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { mall } from './mall'

const build = fileURLToPath(new URL(`../${process.env.BUILD ?? 'dist'}/`, import.meta.url))
const page = readFileSync(`${build}index.html`, 'utf8')
const port = Number(process.env.PORT ?? 4173)
const pack = async (content: ArrayBuffer) => new Uint8Array(await promisify(brotliCompress)(content))

/** The production build with the demo mall beside it, on one port. */
const site = new Hono()

site.use(compress())
site.route('/', mall)

/** Scripts and styles as small as a shop's own server sends them; each is packed once. */
const packed = new Map<string, Promise<Uint8Array<ArrayBuffer>>>()
site.get('/assets/:file{.+\\.(js|css)}', async (context, next) => {
  await next()
  if (!context.res.ok || !context.req.header('accept-encoding')?.includes('br')) return
  const { path } = context.req
  if (!packed.has(path)) packed.set(path, context.res.arrayBuffer().then(pack))
  context.res = new Response(await packed.get(path), context.res)
  context.res.headers.set('content-encoding', 'br')
  context.res.headers.delete('content-length')
})

// Pages have no extension; the app finds its way from the address.
site.get('*', (context, next) =>
  extname(context.req.path) ? next() : context.html(page, 200, { 'cache-control': 'no-cache' }),
)
site.use(
  serveStatic({
    root: relative(process.cwd(), build),
    // Only names that carry a hash of their content may be kept for long.
    onFound: (path, context) =>
      context.header('cache-control', path.includes('/assets/') ? 'max-age=31536000, immutable' : 'max-age=600'),
  }),
)

serve({ fetch: site.fetch, port }, () => console.log(`http://localhost:${port}`))
