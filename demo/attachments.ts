import { readFile } from 'node:fs/promises'
import { dirname, extname, join, normalize } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Context } from 'hono'
import { memory } from './state'

const pictures = join(dirname(fileURLToPath(import.meta.url)), 'pictures/')

const types: Record<string, string> = {
  '.gif': 'image/gif',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
}

/** Players request a video in byte ranges, and some phones play no video that comes in one piece. */
const send = (context: Context, content: Uint8Array<ArrayBuffer>, headers: Record<string, string>) => {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header('range') ?? '') ?? []
  if (!first || Number(first) >= content.length) return context.body(content, 200, headers)
  const part = content.slice(Number(first), last ? Number(last) + 1 : undefined)
  const place = `bytes ${first}-${Number(first) + part.length - 1}/${content.length}`
  return context.body(part, 206, { ...headers, 'content-range': place })
}

/** Serves the mall's own pictures and videos, and the uploads of shoppers. */
export const attachment = async (context: Context) => {
  const path = decodeURIComponent(context.req.path.replace('/mall/attachment/', ''))
  const upload = memory().uploads.get(path)
  if (upload) return send(context, new Uint8Array(await upload.arrayBuffer()), { 'content-type': types[extname(path)] })

  const file = normalize(join(pictures, path))
  const type = types[extname(file)]
  const content = file.startsWith(pictures) && type && (await readFile(file).catch(() => undefined))
  if (!content) return context.notFound()
  return send(context, new Uint8Array(content), { 'content-type': type, 'cache-control': 'max-age=3600' })
}
