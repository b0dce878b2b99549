import type { PageTarget } from '@/shell'
import { config } from '@/static/settings'

type Fields = Record<string, unknown>

/** Fields of queries that are never shared, recorded or stored. */
const secretQueryKeys = [
  'mobile',
  'old_code',
  'old_mobile',
  'account_secret',
  'qrcode_secret',
  'url_share_secret',
  'wxapp_auth_token',
]

/** The query without its secret fields. */
export const publicQuery = (query: Fields) =>
  Object.fromEntries(Object.entries(query).filter(([key]) => !secretQueryKeys.includes(key)))

const pairs = (fields: Fields, write: (text: string) => string = String) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${write(key)}=${write(String(value ?? ''))}`)

/** Joins fields to a query without encoding them, as links of the app are not decoded either. */
export const createQueryParams = (fields: object) => pairs({ ...fields }).join('&')

/** The text between the first "?" and the second one. */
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

/** Splits the path of a page into path and query; returns any other link as text. */
export const analyseWapPath = (link: string | PageTarget): string | PageTarget => {
  if (typeof link === 'string') return analyseText(link)
  if (!link?.path) return link
  const page = analyseText(link.path)
  return typeof page === 'string' ? link : { ...link, path: page.path, query: { ...page.query, ...link.query } }
}

/** Reads the query of an address, such as that of a scanned code, without decoding it. */
export const getQueryParams = (address: string): Record<string, string> => {
  const [page = ''] = address.split('#').filter(Boolean)
  return Object.fromEntries(readPairs(searchOf(page)).map(([key, value = '']) => [key, value]))
}

/** Returns the complete address for a link to another site; empty if it isn't one. */
export const siteAddress = (link: unknown): string => {
  const text = String(link ?? '')
  // Some links arrive encoded a second time.
  const plain = /^https?%3a/i.test(text) ? decodeURIComponent(text) : text
  const isWhole = plain.includes('http')
  // Refuses texts such as "undefined", "#", or a page's path without its first slash.
  if (!isWhole && !/^[^/?#\s]+\.[^/?#\s]/.test(plain)) return ''
  const address = (isWhole ? plain : `https://${plain}`).replace(/\/$/, '')
  return /^https?:\/\/./i.test(address) ? address : ''
}

/** Returns the address of an endpoint. With fields in its query it ends with "&". */
export const getUrl = (path: string, fields?: object) => {
  const address = (config.base_url ?? '') + path
  if (!fields) return address
  const query = pairs({ ...fields }, encodeURIComponent)
    .map((pair) => `${pair}&`)
    .join('')
  return (address + (address.includes('?') ? '&' : '?') + query).replace(/\?$/, '')
}
