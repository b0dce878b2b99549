import { addressOf, fileOf } from './photos'
import { loadPicture } from './pictures'

/** All lengths are in units of the palette. `paint` decides how many pixels a unit has. */
interface Place {
  left: number
  top: number
}

interface Frame {
  /** Radius of the corners; half the width makes a circle. */
  radius?: number
  border?: { width: number; color: string }
}

interface RectangleView extends Place, Frame {
  type: 'rectangle'
  width: number
  height: number
  color: string
}

export interface PictureView extends Place, Frame {
  type: 'picture'
  url: string
  /** Shown if the picture can't be loaded. */
  standIn?: string
  width: number
  /** If absent, it follows from the picture's proportions; otherwise the picture is cropped to fit. */
  height?: number
  /** Stretches the picture to the box instead of cropping it. */
  isStretched?: boolean
  /** Background of transparent pictures. */
  color?: string
}

export interface TextView extends Place {
  type: 'text'
  text: string
  /** Longer text is wrapped. If absent, it stays on one line. */
  width?: number
  /** Longer text is cut and ends with "…". */
  maxLines?: number
  /** For a text on one line: if it is wider than this, it gets a smaller font. */
  room?: number
  size: number
  lineHeight: number
  color: string
  bold?: boolean
  align?: 'left' | 'center' | 'right'
  struckThrough?: boolean
}

export type PaletteView = RectangleView | PictureView | TextView

/** The description of a drawing. Later views cover earlier ones. */
export interface Palette {
  width: number
  height: number
  radius?: number
  color?: string
  views: PaletteView[]
}

type Brush = CanvasRenderingContext2D
type Box = Place & { width: number; height: number }

const outline = (brush: Brush, { left, top, width, height }: Box, radius = 0) => {
  const corner = Math.min(radius, width / 2, height / 2)
  const [right, bottom] = [left + width, top + height]
  brush.beginPath()
  brush.moveTo(left + corner, top)
  brush.arcTo(right, top, right, bottom, corner)
  brush.arcTo(right, bottom, left, bottom, corner)
  brush.arcTo(left, bottom, left, top, corner)
  brush.arcTo(left, top, right, top, corner)
  brush.closePath()
}

/** Calls `draw`, clipped to a box with rounded corners, and then draws the border. */
const framed = (brush: Brush, box: Box, { radius = 0, border }: Frame, draw: () => void) => {
  brush.save()
  outline(brush, box, radius)
  brush.clip()
  draw()
  brush.restore()
  if (!border?.width || !border.color) return
  const inset = border.width / 2
  const { left, top, width, height } = box
  outline(
    brush,
    { left: left + inset, top: top + inset, width: width - border.width, height: height - border.width },
    Math.max(0, radius - inset),
  )
  brush.lineWidth = border.width
  brush.strokeStyle = border.color
  brush.stroke()
}

const fill = (brush: Brush, { left, top, width, height }: Box, color?: string) => {
  if (!color) return
  brush.fillStyle = color
  brush.fillRect(left, top, width, height)
}

const drawPicture = (brush: Brush, view: PictureView, picture: HTMLImageElement) => {
  const { naturalWidth, naturalHeight } = picture
  const { left, top, width, height = (width * naturalHeight) / naturalWidth } = view
  const box = { left, top, width, height }
  const scale = Math.max(width / naturalWidth, height / naturalHeight)
  const [shownWidth, shownHeight] = view.isStretched ? [naturalWidth, naturalHeight] : [width / scale, height / scale]
  framed(brush, box, view, () => {
    fill(brush, box, view.color)
    brush.drawImage(
      picture,
      (naturalWidth - shownWidth) / 2,
      (naturalHeight - shownHeight) / 2,
      shownWidth,
      shownHeight,
      left,
      top,
      width,
      height,
    )
  })
}

/**
 * Matches a line break, or what must not be broken: a space, a Latin word or a single Chinese character, with
 * punctuation that follows.
 */
const unbroken = /\r?\n|\s|(?:[\x21-\x7e]+|\S)[，。、！？：；）》】」』”’…～]*/gu

/** Breaks a text into lines that are no wider than `width`. */
export const foldText = (
  text: string,
  widthOf: (line: string) => number,
  width = Number.POSITIVE_INFINITY,
  maxLines = Number.POSITIVE_INFINITY,
): string[] => {
  const lines = ['']
  const add = (part: string) => {
    const last = lines.length - 1
    if (!lines[last] || widthOf(lines[last] + part) <= width) lines[last] += part
    else lines.push(part.trimStart())
  }
  for (const part of text.match(unbroken) ?? []) {
    if (part.endsWith('\n')) lines.push('')
    else if (widthOf(part) <= width) add(part)
    else for (const letter of part) add(letter)
  }
  if (lines.length <= maxLines) return lines
  const letters = [...lines[maxLines - 1]]
  while (letters.length && widthOf(`${letters.join('')}…`) > width) letters.pop()
  return [...lines.slice(0, maxLines - 1), `${letters.join('').trimEnd()}…`]
}

const alignments = { left: 0, center: 0.5, right: 1 }

const fontFamily = () => getComputedStyle(document.documentElement).getPropertyValue('--font-family') || 'sans-serif'

const drawText = (brush: Brush, view: TextView) => {
  const { lineHeight, width, align = 'left', room } = view
  const fontOf = (size: number) => `${view.bold ? 'bold ' : ''}${size}px ${fontFamily()}`
  brush.font = fontOf(view.size)
  const size = view.size * (room === undefined ? 1 : Math.min(1, room / (brush.measureText(view.text).width || 1)))
  brush.font = fontOf(size)
  brush.fillStyle = view.color
  const widthOf = (line: string) => brush.measureText(line).width
  const { fontBoundingBoxAscent: ascent, fontBoundingBoxDescent: descent } = brush.measureText(view.text)
  const lines = room === undefined ? foldText(view.text, widthOf, width, view.maxLines) : [view.text]
  for (const [index, line] of lines.entries()) {
    const lineWidth = widthOf(line)
    const left = view.left + (width === undefined ? 0 : (width - lineWidth) * alignments[align])
    const baseline = view.top + index * lineHeight + (lineHeight - ascent - descent) / 2 + ascent
    brush.fillText(line, left, baseline)
    if (view.struckThrough) brush.fillRect(left, baseline - size * 0.32, lineWidth, size / 16)
  }
}

/** Milliseconds after which a picture that doesn't arrive is replaced by its stand-in. */
const patience = 10_000

const loadView = ({ url, standIn }: PictureView) => {
  const picture = loadPicture(url, true)
  if (!standIn) return picture
  const late = new Promise<never>((_resolve, reject) => setTimeout(reject, patience))
  return Promise.race([picture, late]).catch(() => loadPicture(standIn, true))
}

/**
 * Draws a palette `pixels` wide and returns the address of the picture. Rejects if one of its pictures can't be loaded.
 */
export const paint = async (palette: Palette, pixels: number): Promise<string> => {
  const scale = pixels / palette.width
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: pixels, height: Math.round(palette.height * scale) })
  const brush = canvas.getContext('2d')
  if (!brush) throw new Error('There is no canvas to paint on')
  const pictures = await Promise.all(
    palette.views.map((view) => (view.type === 'picture' ? loadView(view) : undefined)),
  )
  const ground = { left: 0, top: 0, width: palette.width, height: palette.height }
  brush.scale(scale, scale)
  brush.imageSmoothingQuality = 'high'
  framed(brush, ground, palette, () => {
    fill(brush, ground, palette.color)
    for (const [index, view] of palette.views.entries()) {
      const picture = pictures[index]
      if (view.type === 'text') drawText(brush, view)
      else if (view.type === 'rectangle') framed(brush, view, view, () => fill(brush, view, view.color))
      else if (picture) drawPicture(brush, view, picture)
    }
  })
  return addressOf(await fileOf(canvas, 'image/png'))
}
