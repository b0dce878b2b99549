import { designedPage, type PageType } from '@/api/records/design/types'
import { localStorage } from '@/shell/storage'
import { readJson } from '@/util/objects'

type Query = Record<string, unknown>

/** Like `decodeURIComponent`, but leaves sequences that can't be decoded as they are. */
const decode = (text: string) =>
  text.replace(/(?:%[\da-f]{2})+/gi, (bytes) => {
    try {
      return decodeURIComponent(bytes)
    } catch {
      return bytes
    }
  })

/** Parses the parameter `scene`, in which a scanned code passes all parameters of its page. */
const readScene = (scene: string): Query => {
  const pairs = decode(decode(scene)).split('&')
  const { custom_params, ...parameters }: Query = Object.fromEntries(pairs.map((pair) => pair.split('=')))
  if (!custom_params) return parameters
  const { liverId } = readJson<Query>(decode(String(custom_params))) ?? {}
  return { ...parameters, liverId }
}

/** Returns a page's query, together with the parameters of a scanned code. */
export const parametersOf = (query: Query): Query =>
  query.scene ? { ...readScene(String(query.scene)), ...query } : query

/** Returns the id of the custom page that a link opens. */
export const pageIdOf = (link = '') => /pageId=(\d+)$/.exec(link)?.[1]

/**
 * Returns the id of the design that a page with this query shows. The store's `designId` is that of the design there.
 */
export const designIdOf = (type: PageType, query: Query) => {
  const { pageId, previewId, id, shop } = parametersOf(query)
  if (type === designedPage.merchant) return String(shop || localStorage.getItem('merchant__id') || '')
  if (type === designedPage.custom && pageId) return String(pageId)
  return previewId ? String(id || previewId).replace('/', '') : ''
}
