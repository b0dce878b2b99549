import { media } from '@/mall/media'
import type { Palette, PaletteView, PictureView, TextView } from '@/shell'
import { store } from '@/store'
import { colorRgb } from '@/util/display'
import { isOn } from '@/util/isOn'
import { staticImg } from '@/util/staticPicture'
import type { PosterElement } from './elements'

const sheet = { width: 750, height: 1334 }
const roundCorner = 12
/** The colour of a text for which the operator has chosen none. */
const ink = '#212121'
/** Space between a price and the element beside it. */
const distance = 16

/** The address of a picture, by HTTPS unless the app itself does without. */
const addressOf = (path?: string) =>
  location.protocol === 'http:' ? media(path) : media(path).replace(/^http:/, 'https:')

const isZero = (value: unknown) => Number(value || 0) === 0

const placeOf = ({ style = {} }: PosterElement) => ({ left: Number(style.left) || 0, top: Number(style.top) || 0 })

const boxOf = (element: PosterElement) => ({
  ...placeOf(element),
  width: Number(element.style?.width) || 0,
  height: Number(element.style?.height) || 0,
})

const textOf = (element: PosterElement, text: string | undefined, lineHeight: number): TextView => {
  const { style = {} } = element
  const size = Number(style.fontsize) || 0
  return {
    ...placeOf(element),
    type: 'text',
    text: text ?? '',
    size,
    lineHeight: size * (Number(style.lineheight) || lineHeight),
    color: style.color || ink,
    bold: Number(style.fontweight) > 400,
    align: style.textalign,
  }
}

const paragraph = (element: PosterElement): TextView => ({
  ...textOf(element, element.params?.content, 1.4),
  width: boxOf(element).width,
})

/** For texts of the mall, which may be too long for their box. */
const limited = (element: PosterElement): TextView => {
  const { fontsize, lineheight, height } = element.style ?? {}
  const lineHeight = (Number(fontsize) || 12) * (Number(lineheight) || 1.1)
  const view = paragraph(element)
  // A line break in the name of a product is none on the poster.
  return {
    ...view,
    text: view.text.replace(/\r?\n/g, ' '),
    maxLines: Math.max(1, Math.round(Number(height) / lineHeight) || 1),
  }
}

const hasFormerPrice = ({ params }: PosterElement) => Number.parseFloat(params?.content ?? '') > 0

/** The width for a price, up to what stands beside it or to the edge of the poster. */
const roomOf = (element: PosterElement, elements: PosterElement[]) => {
  const { left, top } = placeOf(element)
  const size = Number(element.style?.fontsize) || 0
  const beside = elements
    .filter((other) => other.id === 'poster_qrcode' || (other.id === 'poster_delprice' && hasFormerPrice(other)))
    .map(boxOf)
    // What begins at about the same place stands below the price, though their boxes may overlap.
    .filter((box) => box.left > left + 2 * size && box.top < top + size && box.top + box.height > top)
  return Math.min(sheet.width, ...beside.map((box) => box.left)) - distance - left
}

/** A price on one line. It may be wider than its box, unless that would move it out of the middle or from the right. */
const priceView = (element: PosterElement, elements: PosterElement[], text: string): TextView => {
  const view = textOf(element, text, 1)
  const room = roomOf(element, elements)
  const { width } = boxOf(element)
  if (!width || (view.align ?? 'left') === 'left') return { ...view, room }
  return { ...view, width: Math.min(width, room), room: Math.min(width, room) }
}

const price = (element: PosterElement, elements: PosterElement[]): TextView => {
  const { content = '', currency = '￥', buy_button_status, buy_button_settings } = element.params ?? {}
  const text = isOn(buy_button_status) ? `  ${buy_button_settings?.price_text ?? ''}` : currency + content
  return priceView(element, elements, text)
}

const picture = (element: PosterElement, standIn: string, isRound: boolean): PictureView => {
  const { params = {}, style = {} } = element
  const url = addressOf(params.imgurl)
  const width = isOn(params.bordershow) ? Number(style.borderwidth) || 0 : 0
  return {
    ...boxOf(element),
    type: 'picture',
    url: url || staticImg(standIn),
    standIn: staticImg(standIn),
    radius: isRound ? roundCorner : 0,
    border: { width, color: style.bordercolor ?? '' },
  }
}

/** Applies the `mode` of a picture; without one it is cut to its box. */
const fitted = (view: PictureView, { style = {} }: PosterElement): PictureView => {
  if (style.mode === 'scaleToFill') return { ...view, isStretched: true }
  return style.mode ? { ...view, height: undefined } : view
}

/** Draws an element, by its id. */
const kinds: Record<string, (element: PosterElement, elements: PosterElement[]) => PaletteView[]> = {
  poster_bgimg: (element) =>
    isZero(element.params?.bgtype)
      ? [{ type: 'rectangle', left: 0, top: 0, ...sheet, color: element.style?.bgcolor ?? '' }]
      : [{ ...picture(element, 'decorate/page_bg_img.png', false), left: 0, top: 0, ...sheet }],
  poster_goodname: (element) => [limited(element)],
  poster_nickname: (element) => [limited(element)],
  poster_shopname: (element) => [{ ...limited(element), align: element.style?.textalign ?? 'center' }],
  poster_text: (element) => [paragraph(element)],
  poster_articletitle: (element) => [limited(element)],
  poster_articledigest: (element) => [limited(element)],
  poster_exptime: (element) => [textOf(element, element.params?.content, 1.4)],
  poster_price: (element, elements) => [price(element, elements)],
  poster_sellprice: (element, elements) => [price(element, elements)],
  poster_delprice: (element, elements) =>
    hasFormerPrice(element)
      ? [{ ...priceView(element, elements, `￥${element.params?.content}`), struckThrough: true }]
      : [],
  poster_avatar(element) {
    const { params = {}, style = {} } = element
    const view = picture(element, 'decorate/avatar_square.png', false)
    return [
      {
        ...view,
        color: style.bgcolor,
        radius: isZero(params.borderradius) ? view.width : 0,
        border: { width: isOn(params.bordershow) ? Number(style.borderwidth) || 1 : 0, color: style.bordercolor ?? '' },
      },
    ]
  },
  poster_goodimg: (element) => [picture(element, 'decorate/page_bg_img.png', isZero(element.params?.borderradius))],
  poster_img: (element) => [
    fitted(picture(element, 'decorate/page_bg_img.png', isZero(element.style?.borderradius)), element),
  ],
  poster_qrcode(element) {
    const { standIn: _none, ...view } = picture(element, '', isZero(element.params?.borderradius))
    const { left, top, width, height } = boxOf(element)
    // A code that is cut or stretched can't be scanned.
    const side = Math.min(width, height)
    return [{ ...view, left: left + (width - side) / 2, top: top + (height - side) / 2, width: side, height: side }]
  },
  poster_shoplogo(element) {
    const { height, ...view } = picture(element, 'decorate/page_bg_img.png', false)
    const radius = Number(element.style?.borderRadius) || 0
    return [fitted({ ...view, radius, ...(isOn(element.params?.imgscaletype) && { height }) }, element)]
  },
  poster_commission(element) {
    const { params = {}, style = {} } = element
    const { commission } = store.state.setting.pluginsPerms
    if (!commission || isZero(params.commission)) return []
    const box = boxOf(element)
    const label = textOf(element, `预计佣金 ￥${params.commission}`, 1)
    return [
      {
        ...box,
        type: 'rectangle',
        color: colorRgb(style.bgcolor ?? '', style.opacity),
        radius: Number(style.borderradius) || 0,
      },
      { ...label, width: box.width, room: box.width - distance, lineHeight: box.height, align: 'center' },
    ]
  },
}

/** Converts the elements of a design to a palette for `paint`; elements of unknown kinds are left out. */
export const painterJSON = (elements: PosterElement[]): Palette => ({
  ...sheet,
  radius: 18,
  // Shows where the operator's ground is transparent.
  color: '#fff',
  views: elements.flatMap((element) => kinds[element.id]?.(element, elements) ?? []),
})
