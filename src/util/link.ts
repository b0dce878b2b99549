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

const readQuery = (search: string): Record<string, string> =>
  Object.fromEntries(readPairs(search).map(([key, value = '']) => [key, value]))

/** The parts of an address; nothing is decoded. */
export const getQueryParams = (href: string) => {
  const [path = '', fragment] = href.split('#').filter(Boolean)
  const host = /^https?:\/\/[^/&?#]*/.exec(href)?.[0] ?? ''
  const search = searchOf(path)
  return {
    href,
    host,
    path,
    pathname: path.split('?')[0].replace(host, ''),
    search,
    hash: fragment === undefined ? '' : `#${fragment}`,
    query: readQuery(search),
    hashQuery: readQuery(searchOf(fragment ?? '')),
  }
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

/** Adds to the query before the "#"; any `mode` but 0 adds at the very end. */
export const addQueryParams = (address: string, fields: object, mode = 0) => {
  const { host, path, pathname, hash, href, query } = getQueryParams(address)
  const added = createQueryParams(fields)
  const joined = () => {
    if (mode !== 0) return href + (hash.includes('?') ? '&' : '?') + added
    if (!path.includes('?')) return `${path}?${added}${hash}`
    return `${host}${pathname}?${createQueryParams({ ...query, ...fields })}${hash}`
  }
  return joined().replace(/[?&]$/, '')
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

/** The root of the shop's web build, to which page paths are appended. */
export const getWapUrl = () => String(config.wap_url)
