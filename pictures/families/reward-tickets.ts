import { bag } from '../bag.ts'
import { coin, coupon, headline, object, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, clip, colours, gradient, line, mix, path, place, rect } from '../paint.ts'

const white = '#FFFFFF'

/** A ticket whose stub, with the amount, ends at the notches. */
const ticket = (width: number, height: number, stub: number, from: string, to: string): Picture => {
  const shape = `M8 0H${stub - 7}a7 7 0 0 0 14 0H${width - 8}a8 8 0 0 1 8 8V${height - 8}a8 8 0 0 1-8 8H${stub + 7}a7 7 0 0 0-14 0H8a8 8 0 0 1-8-8V8A8 8 0 0 1 8 0Z`
  return {
    width,
    height,
    svg:
      path(shape, gradient(0, from, to)) +
      line(`M${stub} 13V${height - 13}`, '#FFB49C', 1.4, 'stroke-dasharray=".1 5"'),
    on: '#f65a40',
  }
}

const pill = (from: string, to: string) => rect(0, 0, 200, 44, 22, gradient(90, from, to))
const button: Picture = { width: 200, height: 44, svg: pill('#FFE9A8', '#FFC247'), on: '#55565c' }

/** The figures on the edge of a pop-up's card. */
const guests =
  place(coupon('¥', '#FFD76A', '#FFA51F'), 62, 58, 62, -14) +
  place(object('wrapped-gift'), 232, 58, 50, 6) +
  place(coin(), 268, 30, 22, 14) +
  place(sparkle(colours.gold), 34, 26, 12) +
  place(bag('delighted', 'cheer'), 150, 45, 92)

/** A card of a reward pop-up, 300 wide, from y = 70 on. */
const card = (bottom: number, from: string, to: string) =>
  guests +
  clip(
    `<rect x="8" y="72" width="284" height="${bottom - 72}" rx="20"/>`,
    rect(8, 72, 284, bottom - 72, 0, gradient(90, from, to)) +
      [150, 104].map((radius) => circle(250, 92, radius, white, 'opacity=".07"')).join(''),
  )

const popup = (svg: string): Picture => ({ width: 300, height: 440, svg, pixels: 2.25, quality: 80, on: '#55565c' })

/** The look with a title: text on the card, tickets on its sheet from y = 138 to 362, the button below from y = 388. */
const titled = (title: string, from: string, to: string, sheet = '#FFF6EC') =>
  card(376, from, to) + headline(title, 150, 104, 28, mix(to, colours.wine, 0.6)) + rect(18, 130, 264, 236, 14, sheet)

export const pictures: Pictures = {
  // The look of a ticket: the reward's name stands above the slot, the tickets below it, the button at the foot.
  'ticket/will-receive-bg.png': popup(
    card(432, '#FF8A6B', '#F4432F') +
      path('M24 134H276V356a12 12 0 0 1-12 12H36a12 12 0 0 1-12-12Z', colours.wine, 'opacity=".12"'),
  ),
  'ticket/ticket-open.png': {
    width: 264,
    height: 16,
    svg:
      rect(0, 0, 264, 16, 8, gradient(90, '#B81A18', '#D9352A')) +
      rect(5, 4, 254, 8, 4, gradient(90, '#6E0E14', '#8A1420')),
    on: '#f65a40',
  },
  'ticket/ticket.png': ticket(236, 72, 84, '#FFF3E4', white),
  'ticket/new-people-bg.png': popup(titled('新人专享', '#FF8799', '#FB496F', '#FFDDE2')),
  'ticket/new-people-button.png': button,
  'ticket/consumption-new-bg.png': popup(titled('消费奖励', '#FFA63D', '#FF7A3D')),
  'ticket/consumption-button.png': button,
  'ticket/shopping-new-bg.png': popup(
    titled('购物奖励', '#FF8A6B', '#F4432F') + `<g transform="translate(50 388)">${pill('#FFE9A8', '#FFC247')}</g>`,
  ),
  'ticket/title.png': ticket(236, 72, 84, '#FFDCCB', '#FFEBE0'),
  'ticket/coupon-bg.png': ticket(311, 76, 100, '#FFDCCB', '#FFF1E9'),
}
