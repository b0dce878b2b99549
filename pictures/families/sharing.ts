import { bag } from '../bag.ts'
import { button, coin, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, colours, gradient, line, lit, path, place } from '../paint.ts'
import { stand } from '../stage.ts'

const white = '#FFFFFF'

/** A way to share, above its label. */
const way = (drawing: string, from: string, to: string): Picture => ({
  width: 48,
  height: 48,
  svg: circle(24, 24, 24, gradient(60, from, to)) + drawing,
  on: '#fff',
})

export const pictures: Pictures = {
  'wxapp.png': way(
    path(
      'M24 12C31.2 12 37 16.8 37 22.8S31.2 33.6 24 33.6c-1.7 0-3.3-.3-4.8-.7L14 35.6C13.3 36 12.5 35.3 12.7 34.6L13.9 30.2C12 28.2 11 25.6 11 22.8 11 16.8 16.8 12 24 12Z',
      white,
    ) + line('M19 23.5q5 5 10 0', '#22B45E', 2.4),
    '#6FD89A',
    '#22B45E',
  ),
  'copy-link.png': way(
    line(
      'M21 27L27 21M22.5 17.5L25 15a6 6 0 0 1 8.5 8.5L30.5 26M25.5 30.5L23 33a6 6 0 0 1-8.5-8.5L17.5 22',
      white,
      2.8,
    ),
    '#8CC4FF',
    '#3B7DF0',
  ),
  'download.png': way(line('M24 13V28M17.5 22L24 28.5 30.5 22M14 34H34', white, 2.8), '#FF9A7A', colours.red),

  // Parts of the cards of shared products: below the price, and around two short lines of white text.
  'appletSharing/pic1.png': {
    width: 143,
    height: 164,
    svg:
      place(coin(), 18, 34, 20, -12) +
      place(sparkle(colours.gold), 128, 26, 14) +
      `<g transform="translate(71.5 118)">${stand(bag('delighted', 'cheer'), 0, 112)}</g>` +
      button('去看看', 9, 124, 125, 34),
    on: '#fff',
  },
  'appletSharing/pic2.png': {
    width: 69,
    height: 78,
    svg:
      line('M18.5 22V16a10.5 10.5 0 0 1 21 0v6', '#FF8A6B', 3.6) +
      `<g filter="${lit({ depth: 2.5, light: 0.5 })}">${path('M7 20H51a5 5 0 0 1 5 4.6L58 70.5a6.5 6.5 0 0 1-6.5 7H6.5A6.5 6.5 0 0 1 0 70.5L2 24.6A5 5 0 0 1 7 20Z', gradient(60, '#FF8E70', colours.red))}</g>` +
      place(coin(), 57, 16, 22, 12),
    on: '#fff',
  },
}
