import { readFileSync } from 'node:fs'
import { extname, relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import { brotliCompressSync, constants } from 'node:zlib'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { mall } from './mall'

const build = fileURLToPath(new URL(`../${process.env.BUILD ?? 'dist-demo'}/`, import.meta.url))
const page = readFileSync(`${build}index.html`, 'utf8')
const port = Number(process.env.PORT ?? 4173)

/** The built app with the demo mall beside it, on one port. */
const site = new Hono()

site.use(compress())
site.route('/', mall)

/** Scripts and styles as small as a shop's own server sends them; each is packed once. */
const packed = new Map<string, Uint8Array<ArrayBuffer>>()
const pack = (content: ArrayBuffer) =>
  // The tightest quality takes twice as long and saves hardly more.
  new Uint8Array(brotliCompressSync(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } }))

site.get('/assets/:file{.+\\.(js|css)}', async (context, next) => {
  await next()
  if (!context.res.ok || !context.req.header('accept-encoding')?.includes('br')) return
  const { path } = context.req
  const content = packed.get(path) ?? pack(await context.res.arrayBuffer())
  packed.set(path, content)
  context.res = new Response(content, context.res)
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
