/*
 * Draws the pictures of flash sales, pre-sales and the full-reduction banner. Banners hand their
 * texts, colours and scene to `banner`, while `band` lays a gradient and a slanted sheen under a
 * pattern for the two price strips. The drawings in `steps` become pairs of icons, and the
 * remaining labels and edges are drawn in place in `pictures`.
 */
import { banner, fading, notice, step } from '../activity.ts'
import { bag } from '../bag.ts'
import { bolt, coin, coupon, object, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, colours, gradient, path, place, rect, words } from '../paint.ts'
import { stand } from '../stage.ts'

/**
 * Serves both as solid colour for words and, thinned by opacity, as the sheen and patterns on the
 * bands, which so take on the tint of the gradient beneath.
 */
const white = '#FFFFFF'

/** The ground of a running activity's price on the goods page; white words read on all of it. */
const band = (from: string, to: string, pattern: string): Picture => ({
  width: 375,
  height: 64,
  svg: rect(0, 0, 375, 64, 0, gradient(0, from, to)) + path('M232 0H375V64H212Z', white, 'opacity=".1"') + pattern,
})

/** The steps from deposit to parcel. Reached steps are in colour. */
const steps = [
  place(coin(), 24, 24, 28),
  place(object('credit-card'), 24, 25, 32),
  place(object('delivery-truck'), 24, 25, 32),
]

/**
 * The two bolts of `seckill/bg.png` share one group opacity, so an overlap would not show
 * brighter. In `presell/text.png` the slant moves points at height 10 left by about 1.4, which is
 * why the words are centred on 40 and not on 38, half the width. Icons count from 1: the coin
 * gives `icon1.png`, drawn with the flag, and `icon1_hover.png`, drawn without it. The order of
 * `steps` thus decides the file names.
 */
export const pictures: Pictures = {
  'seckill/banner.png': banner({
    title: '限时秒杀',
    line: '好价不等人，先到先得',
    from: '#FF8A3D',
    to: '#FF5236',
    scene:
      place(bolt('#FFF0B8'), -56, -84, 36, 8) +
      place(bolt('#FFF0B8'), 58, -92, 22, 12) +
      stand(object('alarm-clock'), 48, 58) +
      stand(bag('delighted', 'cheer', '#FFB02E'), -10, 92),
  }),
  'presell/banner.png': banner({
    title: '好物预售',
    line: '早下单，早享好价',
    from: '#FF9F8A',
    to: '#FB6A6A',
    scene:
      place(sparkle('#FFE9B0'), -58, -84, 14) +
      place(sparkle('#FFE9B0'), 58, -92, 9) +
      stand(object('package'), 44, 64) +
      stand(bag('happy', 'wave'), -18, 92),
  }),
  'activity/full_reduce/full_reduce_bg.png': banner({
    title: '凑单更划算',
    line: '满减满折，多买多省',
    from: '#FFB03D',
    to: '#FF8230',
    scene:
      place(coupon(), -52, -84, 46, -14) +
      place(coin(), 62, -92, 22, 12) +
      stand(object('shopping-cart'), 36, 78, { mirror: true }) +
      stand(bag('delighted', 'cheer'), -26, 78),
  }),

  'seckill/bg.png': band(
    '#FF3C29',
    '#FF6F30',
    `<g opacity=".14">${place(bolt(white), 196, 34, 70)}${place(bolt(white), 160, 40, 44)}</g>`,
  ),
  'presell/bg.png': band(
    '#FF5A45',
    '#FF8435',
    circle(196, 6, 26, white, 'opacity=".1"') + circle(170, 62, 18, white, 'opacity=".1"'),
  ),
  'presell/bg2.png': notice('#FFEBD2', '#FFF7EA'),
  'presell/text.png': {
    width: 76,
    height: 20,
    svg: `<g transform="skewX(-8)">${words('好物预售', 40, 10, { size: 17, bold: true, colour: white })}</g>`,
    on: '#ff8a4d',
  },
  'presell/full-text.png': {
    width: 68,
    height: 20,
    svg:
      rect(0, 0, 68, 20, 10, gradient(0, colours.coral, colours.red)) +
      words('全款预售', 34, 10, { size: 12, bold: true, colour: white }),
    on: '#ffebd2',
  },
  ...Object.fromEntries(
    steps.flatMap((thing, index) => [
      [`presell/icon${index + 1}.png`, step(thing, true)],
      [`presell/icon${index + 1}_hover.png`, step(thing)],
    ]),
  ),

  'presell/presell_bg.png': fading('#FF6A4D', '#FFA24D'),
  // The edges of further cards, below the block.
  'presell/presell_bg_bottom.png': {
    width: 351,
    height: 14,
    svg:
      path('M24 0H327V6a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8Z', '#FFE6CF') +
      path('M12 0H339a8 8 0 0 1-8 7H20a8 8 0 0 1-8-7Z', '#FFD3B0'),
  },
}
