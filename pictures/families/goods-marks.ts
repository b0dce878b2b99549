/*
 * Draws the marks laid over goods and coupons, and the picture for goods without appointments.
 * `corner` and `spentStamp` fix shape and size, so their entries differ in colours or text alone;
 * the other marks are written out in `pictures`.
 */
import { bag } from '../bag.ts'
import { object, stamp } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { colours, gradient, line, path, place } from '../paint.ts'
import { stage, stand } from '../stage.ts'

/**
 * A corner of a product's picture, deep enough for white text. The app writes along its long side, turned by -45
 * degrees around 14, 14.
 */
const corner = (from: string, to: string): Picture => ({
  width: 48,
  height: 48,
  svg:
    path('M0 0H44q4 0 1 3L3 45q-3 3-3-1Z', gradient(45, from, to)) + line('M3 39L39 3', '#FFFFFF', 1, 'opacity=".45"'),
  on: '#fff',
})

/**
 * For coupons that can no longer be used, hence the muted hint colour. The stamp fills the picture
 * from its centre at 28, 28.
 */
const spentStamp = (text: string): Picture => ({
  width: 56,
  height: 56,
  svg: place(stamp(text, colours.hint), 28, 28, 56),
  on: '#fff',
})

/**
 * `goods/7.png` is a flat tag with just its lower right corner rounded, by a radius of 9, half its
 * height. The stamp for a received coupon is written out because it keeps the default colour of
 * `stamp` and lies on red, not on white.
 */
export const pictures: Pictures = {
  'goods/1.png': corner('#CF4A10', '#BE3F0B'),
  'goods/3.png': corner('#D6336C', '#C2255C'),
  'goods/4.png': corner('#D93025', '#C4271A'),
  'goods/7.png': {
    width: 48,
    height: 18,
    svg: path('M0 0H48V9a9 9 0 0 1-9 9H0Z', gradient(0, '#FF7A5C', '#F23A2A')),
    on: '#fff',
  },
  'goods/noappoint.png': {
    width: 160,
    height: 140,
    svg: stage(stand(bag('sorry'), 54, 76) + stand(object('spiral-calendar'), 115, 58, { foot: 46 })),
    on: '#fff',
  },
  'coupon/receive.png': { width: 56, height: 56, svg: place(stamp('已领取'), 28, 28, 56), on: '#fb4630' },
  'coupon/used.png': spentStamp('已使用'),
  'coupon/expired.png': spentStamp('已过期'),
}
