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

/** Serves what shoppers uploaded and the mall's own pictures. */
export const attachment = async (context: Context) => {
  const path = decodeURIComponent(context.req.path.replace('/mall/attachment/', ''))
  const upload = memory().uploads.get(path)
  if (upload) return context.body(await upload.arrayBuffer(), 200, { 'content-type': types[extname(path)] })

  const file = normalize(join(pictures, path))
  const type = types[extname(file)]
  const content = file.startsWith(pictures) && type && (await readFile(file).catch(() => undefined))
  if (!content) return context.notFound()
  return context.body(new Uint8Array(content), 200, { 'content-type': type, 'cache-control': 'max-age=3600' })
}
