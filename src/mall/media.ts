import { attachment, storedFile, type FileKind } from '@/common/attachment'
import { APP_ISVEXO } from '@/static/hosting'
import { config } from '@/static/settings'
import { store } from '@/store/instance'
import { staticImg } from '@/util/staticPicture'

/** A picture that the operator has chosen, from the shop's files or from another site. */
interface ChosenPicture {
  type: 'local' | 'network'
  path: string
}

/** The address of one uploaded file. */
const tomedia = (path: string, kind?: FileKind): string => attachment(store.state.setting.shopStorage, path, kind)

const replaceSources = (html: string, tag: string, address: (source: string) => string, attribute = 'src') =>
  html.replace(
    new RegExp(`(<${tag}\\b[^>]*?\\s${attribute}\\s*=\\s*)(["'])(.*?)\\2`, 'gi'),
    (_, before: string, quote: string, source: string) => before + quote + address(source) + quote,
  )

const isChosen = (source: object): source is ChosenPicture =>
  'type' in source && (source.type === 'local' || source.type === 'network') && 'path' in source

/**
 * Returns the address for the path of a picture or video; also does so for each picture in a list or in an HTML text.
 */
export function media(source: string | ChosenPicture | undefined, fallback?: string, kind?: FileKind): string
export function media(source: string[]): string[]
export function media<Source extends object>(source: Source): Source
export function media(source: unknown, fallback = '', kind?: FileKind): unknown {
  if (!source) return fallback && tomedia(fallback)
  if (Array.isArray(source)) return source.map((path: string) => tomedia(path))
  if (typeof source === 'object') {
    if (!isChosen(source)) return source
    return /https?:\/\//.test(source.path)
      ? source.path
      : storedFile(store.state.setting.shopStorage, source.path, kind)
  }
  const text = String(source)
  return text.includes('<img') ? replaceSources(text, 'img', (path) => tomedia(path, kind)) : tomedia(text, kind)
}

export const richMedia = (html: string) => (html.includes('<img') ? media(html) : html)

export const richMediaVideo = (html: string) => {
  if (!html.includes('<video')) return html
  const films = replaceSources(html, 'video', (path) => media(path, '', 'video'))
  return replaceSources(films, 'video', (path) => media(path), 'poster')
}

/** For pictures of the app that exist in the colour of each theme: "phone.png", "phone_blue.png". */
export const themeImg = (name: string) => {
  const theme = store.state.setting.theme_color
  return staticImg(theme && theme !== 'default' ? name.replace('.png', `_${theme}.png`) : name)
}

/** Pictures of WeChat can't be shown on other sites; the back end fetches them. */
export const getWechatImg = (address: string) => {
  if (!address.includes('http')) return address && media(address)
  return `${config.base_url}/utility/attachment/index/get-wechat-image${APP_ISVEXO ? '&' : '?'}url=${address}`
}
