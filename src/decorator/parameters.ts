import { designedPage, type PageType } from '@/api/records/design/types'
import { localStorage } from '@/shell/storage'
import { readJson } from '@/util/objects'

type Query = Record<string, unknown>

/** Decodes what can be decoded, and keeps the rest as it stands. */
const decode = (text: string) =>
  text.replace(/(?:%[\da-f]{2})+/gi, (bytes) => {
    try {
      return decodeURIComponent(bytes)
    } catch {
      return bytes
    }
  })

/** A scanned code carries the parameters of its page in one text. */
const readScene = (scene: string): Query => {
  const pairs = decode(decode(scene)).split('&')
  const { custom_params, ...parameters }: Query = Object.fromEntries(pairs.map((pair) => pair.split('=')))
  if (!custom_params) return parameters
  const { liverId } = readJson<Query>(decode(String(custom_params))) ?? {}
  return { ...parameters, liverId }
}

/** What the address of a page says, with what a scanned code adds. */
export const parametersOf = (query: Query): Query =>
  query.scene ? { ...readScene(String(query.scene)), ...query } : query

/** The custom page to which a link leads. */
export const pageIdOf = (link = '') => /pageId=(\d+)$/.exec(link)?.[1]

/** Which of the designs of its type a page with this query shows; the store's `designId` tells which is held. */
export const designIdOf = (type: PageType, query: Query) => {
  const { pageId, previewId, id, shop } = parametersOf(query)
  if (type === designedPage.merchant) return String(shop || localStorage.getItem('merchant__id') || '')
  if (type === designedPage.custom && pageId) return String(pageId)
  return previewId ? String(id || previewId).replace('/', '') : ''
}
