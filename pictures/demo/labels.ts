import { printed, sans, serif, type Colour, type Pen } from './materials'

export interface Label {
  brand: string
  /** The name of the goods, the largest line. */
  name?: string
  line?: string
  ground?: Colour
  ink?: Colour
  accent?: Colour
  /** What fills the lower part. */
  ornament?: (pen: Pen, width: number, height: number) => void
  serif?: boolean
  /** The part of the width that the words may take: less on round things, whose sides turn away. */
  room?: number
}

/** The printed front of a packaged thing, in proportion to its width and height. */
export const label = (
  width: number,
  height: number,
  { brand, name, line, ground, ink = '#333', accent = ink, ornament, serif: old, room = 0.84 }: Label,
) => {
  const [wide, high] = [512, Math.round((512 * height) / width)]
  const face = old ? serif : sans
  const fit = (pen: Pen, text: string, size: number, weight: number) => {
    pen.font = `${weight} ${size}px ${face}`
    const part = pen.measureText(text).width / wide
    if (part > room) pen.font = `${weight} ${(size * room) / part}px ${face}`
  }
  return printed(wide, high, (pen) => {
    if (ground) {
      pen.fillStyle = ground
      pen.fillRect(0, 0, wide, high)
    }
    ornament?.(pen, wide, high)
    pen.textAlign = 'center'
    pen.textBaseline = 'middle'
    const size = Math.min(wide * 0.2, high * 0.2)
    pen.fillStyle = accent
    fit(pen, brand, size * 0.72, 700)
    pen.fillText(brand, wide / 2, high * 0.2)
    pen.fillStyle = ink
    if (name) {
      fit(pen, name, size * 1.15, 700)
      pen.fillText(name, wide / 2, high * 0.44)
    }
    if (line) {
      fit(pen, line, size * 0.5, 400)
      pen.fillText(line, wide / 2, high * 0.62)
    }
  })
}
