import type { PageTarget } from '@/shell'
import { config } from '@/static/settings'

type Fields = Record<string, unknown>

/** Query values that only concern the shopper. */
const secretQueryKeys = [
  'mobile',
  'old_code',
  'old_mobile',
  'account_secret',
  'qrcode_secret',
  'url_share_secret',
  'wxapp_auth_token',
]

/** What of a query may be shared, recorded and stored. */
export const publicQuery = (query: Fields) =>
  Object.fromEntries(Object.entries(query).filter(([key]) => !secretQueryKeys.includes(key)))

const pairs = (fields: Fields, write: (text: string) => string = String) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${write(key)}=${write(String(value ?? ''))}`)

/** The pairs as they are: neither written nor read queries are encoded in links of the app. */
export const createQueryParams = (fields: object) => pairs({ ...fields }).join('&')

/** The text between the first "?" and the next. */
const searchOf = (address: string) => address.split('?')[1] ?? ''

const readPairs = (search: string) =>
  search
    .split('&')
    .filter(Boolean)
    .map((pair) => pair.split('='))

const analyseText = (link: string): string | PageTarget => {
  if (/https?:\/\/|tel:/.test(link) || !link.startsWith('/')) return link
  return { path: link.split('?')[0], query: Object.fromEntries(readPairs(searchOf(link))) }
}

/** Tells a page of the app, as path and query, from any other link, which stays a text. */
export const analyseWapPath = (link: string | PageTarget): string | PageTarget => {
  if (typeof link === 'string') return analyseText(link)
  if (!link?.path) return link
  const page = analyseText(link.path)
  return typeof page === 'string' ? link : { ...link, path: page.path, query: { ...page.query, ...link.query } }
}

/** The query of an address, as in a code that was scanned; nothing is decoded. */
export const getQueryParams = (address: string): Record<string, string> => {
  const [page = ''] = address.split('#').filter(Boolean)
  return Object.fromEntries(readPairs(searchOf(page)).map(([key, value = '']) => [key, value]))
}

/** The web address that the link of another site means; nothing where it is none. */
export const siteAddress = (link: unknown): string => {
  const text = String(link ?? '')
  // Some links were encoded once more on their way.
  const plain = /^https?%3a/i.test(text) ? decodeURIComponent(text) : text
  const isWhole = plain.includes('http')
  // "undefined", "#" or a page without its first slash names no site.
  if (!isWhole && !/^[^/?#\s]+\.[^/?#\s]/.test(plain)) return ''
  const address = (isWhole ? plain : `https://${plain}`).replace(/\/$/, '')
  return /^https?:\/\/./i.test(address) ? address : ''
}

/** The address of a call of the back end; with fields it ends with "&". */
export const getUrl = (path: string, fields?: object) => {
  const address = (config.base_url ?? '') + path
  if (!fields) return address
  const query = pairs({ ...fields }, encodeURIComponent)
    .map((pair) => `${pair}&`)
    .join('')
  return (address + (address.includes('?') ? '&' : '?') + query).replace(/\?$/, '')
}
