import { bag } from '../bag.ts'
import { coupon, cross, object, sheet, shop, stamp, tick, confetti } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, clip, colours, gradient, line, lit, path, place, rect, words } from '../paint.ts'
import { scene, stand } from '../stage.ts'

const white = '#FFFFFF'

const card = `<g filter="${lit({ depth: 3, light: 0.9, shade: 0.16, tint: '#6A5A90' })}">${rect(-44, -44, 88, 88, 14, gradient(60, white, '#E9EBF5'))}</g>`

/** A card with a code of squares, 100 wide. */
const code = (colour = '#4A4E66') => {
  const eye = (x: number, y: number) =>
    rect(x, y, 22, 22, 5, colour) + rect(x + 5, y + 5, 12, 12, 2.5, white) + rect(x + 8, y + 8, 6, 6, 1.5, colour)
  const squares =
    'M-4-32h8v8h-8ZM-4-16h8v8h-8ZM-32-4h8v8h-8ZM-18-4h8v8h-8ZM-4-2h8v8h-8ZM10-4h8v8h-8ZM24-2h8v8h-8ZM4 10h8v8h-8ZM18 10h8v8h-8ZM-4 24h8v8h-8ZM12 24h8v8h-8ZM24 20h8v8h-8Z'
  return card + eye(-32, -32) + eye(10, -32) + eye(-32, 10) + path(squares, colour)
}

/** A card with keys for digits, 100 wide. */
const keypad = () =>
  card +
  Array.from({ length: 9 }, (_, index) => {
    const [x, y] = [(index % 3) * 24 - 24, Math.floor(index / 3) * 24 - 24]
    const isPressed = index === 4
    return (
      rect(x - 10, y - 10, 20, 20, 6, isPressed ? gradient(60, colours.coral, colours.red) : '#D8DCEA') +
      words(String(index + 1), x, y, { size: 15, bold: true, colour: isPressed ? white : '#5A6078' })
    )
  }).join('')

/** The badge of a verifier, 100 high. */
const badge = () =>
  `<g filter="${lit({ depth: 3, light: 0.9, shade: 0.16, tint: '#6A5A90' })}">${rect(-36, -40, 72, 88, 12, gradient(60, white, '#E9EBF5'))}</g>` +
  rect(-14, -50, 28, 18, 7, gradient(60, colours.coral, colours.red)) +
  circle(0, -8, 17, gradient(60, '#FFC56B', '#FF8A1F')) +
  circle(0, -13, 5.6, white) +
  path('M-10 2C-9-4-5-5.5 0-5.5S9-4 10 2A17 17 0 0 1-10 2Z', white) +
  rect(-22, 18, 44, 7, 3.5, '#C3C9DC') +
  rect(-15, 31, 30, 6, 3, '#D9DDEA')

/** A stamp over a code or beside its data. */
const seal = (text: string, colour: string): Picture => ({
  width: 70,
  height: 70,
  svg: place(stamp(text, colour), 35, 35, 70),
  on: '#fff',
})

/** A clock for the corner of pictures that lead to the log. */
const past =
  circle(0, 0, 52, white) + circle(0, 0, 43, gradient(60, '#FFC56B', '#FF8A1F')) + line('M0-22V2L16 12', white, 10)

/** A thing on a tile of the verifier's page. */
const tile = (thing: string): Picture => ({ width: 64, height: 64, svg: thing, quality: 80, on: '#fff' })

/** A small sign in a line of text. */
const sign = (drawing: string): Picture => ({ width: 20, height: 20, svg: drawing, on: '#fff' })

const place20 = 'M10 18.4C7 14.8 3.6 11.6 3.6 8a6.4 6.4 0 0 1 12.8 0c0 3.6-3.4 6.8-6.4 10.4Z'

export const pictures: Pictures = {
  // The number of points stands on it.
  'verify/self-bg.png': {
    width: 44,
    height: 18,
    svg: rect(0, 0, 44, 18, 9, gradient(0, '#FFE4DC', '#FFEFE8')),
    on: '#fff',
  },
  'verify/verify-icon.png': sign(place(shop(), 10, 9.4, 21)),
  'verify/verify_icon.png': sign(path(place20, gradient(60, colours.coral, colours.red)) + circle(10, 8, 2.5, white)),
  'verify/verify_avatar.png': sign(
    circle(10, 6.2, 4, gradient(60, colours.coral, colours.red)) +
      path(
        'M2.6 17.4C2.6 13.6 6 11.8 10 11.8s7.4 1.8 7.4 5.6a1 1 0 0 1-1 1H3.6a1 1 0 0 1-1-1Z',
        gradient(60, colours.coral, colours.red),
      ),
  ),
  'verify/verify_line.png': {
    width: 303,
    height: 16,
    svg:
      path('M0 0a8 8 0 0 1 0 16Z', '#E4E6EC') +
      path('M303 0a8 8 0 0 0 0 16Z', '#E4E6EC') +
      line('M18 8H285', '#D5D8E0', 1.2, 'stroke-dasharray="5 5"'),
    on: '#fff',
  },

  'verify/verify-user.png': scene(
    place(confetti(), 80, -62, 116) +
      stand(bag('delighted', 'cheer'), 54, 76) +
      stand(badge(), 116, 66, { turn: 5, foot: 48 }) +
      place(tick(), 136, -12, 24),
  ),
  'verify/verify-wechat-user.png': scene(
    stand(bag('sorry'), 54, 76) + stand(badge(), 116, 66, { turn: 5, foot: 48 }) + place(cross(), 136, -12, 24),
  ),
  'verify/link_invalid.png': scene(stand(bag('sorry'), 54, 76) + stand(object('broken-chain'), 115, 62, { foot: 44 })),
  'verify/qrcode_invalid.png': scene(
    stand(bag('sorry'), 54, 76) + stand(code('#A9AEC2'), 114, 62, { turn: 5, foot: 44 }) + place(cross(), 136, -12, 24),
  ),

  'writeoff/success.png': seal('已核销', colours.red),
  'writeoff/back.png': seal('已退款', '#8A7F9C'),
  'writeoff/timeout.png': seal('已过期', '#8A7F9C'),
  'writeoff/statussuccess.png': scene(
    place(confetti(), 80, -62, 116) +
      stand(bag('delighted', 'cheer'), 54, 76) +
      stand(coupon('', '#FFD76A', '#FFA51F'), 116, 66, { turn: -10, foot: 36 }) +
      place(tick(), 127, -29, 22),
  ),
  'writeoff/scanning.png': tile(place(code(), 32, 32, 60)),
  'writeoff/scanningwf.png': tile(place(keypad(), 32, 32, 60)),
  'writeoff/scanningrc.png': tile(place(sheet(4), 29, 31, 56) + place(past, 46, 46, 24)),
  'writeoff/in.png': {
    width: 351,
    height: 48,
    svg: clip(
      '<rect width="351" height="48" rx="8"/>',
      rect(0, 0, 351, 48, 0, gradient(0, '#FFF0E6', '#FFDCCB')) +
        circle(286, 8, 44, white, 'opacity=".3"') +
        circle(226, 52, 28, white, 'opacity=".25"'),
    ),
    on: '#f5f6f8',
  },
}
