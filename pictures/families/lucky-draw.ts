/*
 * Draws the lucky draw in separate layers: `ground` holds the page with the fixed frame, `slices`
 * the disc that turns in it, and `pointer` the button for the middle. The three are drawn round a
 * common origin and moved to their places by a translated group, so their radii can be compared
 * directly: the disc of 117.5 fits into the frame's opening of 121. The dialog, the recharge strip
 * and the step icons reuse the small wheel, bag and coin.
 */
import { step } from '../activity.ts'
import { bag } from '../bag.ts'
import { button, coin, confetti, headline, object, sheet, sparkle, wheel } from '../draw.ts'
import type { Pictures } from '../family.ts'
import { cast, circle, clip, colours, glow, gradient, lit, path, place, rect, words } from '../paint.ts'
import { panel, stand } from '../stage.ts'

const white = '#FFFFFF'

/** The colour of the page below the picture. */
const night = '#6228B4'

/**
 * Repeats a shape in equal turns about the origin, so the shape must be drawn at the top. Eight
 * slices stand 45 degrees apart; their corners at 42.1 and 101.6 are 110 times the sine and cosine
 * of 22.5, and the dividing lines get that same extra turn to fall on the borders. The index lets
 * slices and lamps alternate by parity, which needs an even count to close the circle without two
 * alike side by side.
 */
const around = (count: number, shape: (index: number) => string) =>
  Array.from(
    { length: count },
    (_, index) => `<g transform="rotate(${(index * 360) / count})">${shape(index)}</g>`,
  ).join('')

/** Eight slices, the first one at the top, on which the prizes lie. */
const slices =
  circle(0, 0, 117.5, gradient(90, '#FFD76A', '#FF9F1F')) +
  circle(0, 0, 112, white) +
  around(8, (index) => path('M0 0L-42.1-101.6A110 110 0 0 1 42.1-101.6Z', index % 2 ? '#FFF8EC' : '#FFE1D2')) +
  around(8, () => `<path d="M0 0V-110" stroke="#fff" stroke-width="2" transform="rotate(22.5)"/>`) +
  circle(0, 0, 110, glow(0.5, 0.5, 0.5, '#FFB48F .55', '#FFB48F 0 .62', '#FFB48F 0'))

/**
 * Arrow and disc share one group and so cast one shadow. The arrow's base corners lie about 33
 * from the middle, under the disc of radius 38, which hides the joint.
 */
const pointer =
  `<g filter="${cast({ y: 3, soft: 4, opacity: 0.4 })}">` +
  path('M-13-30L-2.6-53a3 3 0 0 1 5.2 0L13-30Z', gradient(90, '#FFB02E', '#FF7A3D')) +
  circle(0, 0, 38, gradient(60, '#FFE9A8', '#FFB52A')) +
  '</g>' +
  `<g filter="${lit({ depth: 3 })}">${circle(0, 0, 32, gradient(60, '#FF8E70', '#EE2F22'))}</g>` +
  headline('抽奖', 0, 0, 22, colours.wine)

/** The frame in which the wheel turns, its lamps alight by turns. */
const frame =
  `<g filter="${lit({ depth: 4, light: 0.5 })}">${circle(0, 0, 138, gradient(60, '#FF8E70', '#EE3A28'))}</g>` +
  circle(0, 0, 121, '#C4251A') +
  around(24, (index) => circle(0, -129.5, 4, index % 2 ? '#FFF7DC' : '#FFC53D'))

/**
 * A beam 330 long that widens to 68, with its tip in the wheel's middle. `ground` repeats it from
 * -120 to 120 degrees in steps of 30, which leaves the part straight below the wheel without
 * beams.
 */
const ray = path('M0 0L-34-330H34Z', white, 'opacity=".07"')

/** The wheel's middle lies at 187.5, 286. */
const ground =
  rect(0, 0, 375, 540, 0, gradient(90, '#8A4FE0', `${night} 1 .9`, night)) +
  `<g transform="translate(187.5 286)">${[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((step) => `<g transform="rotate(${step * 30})">${ray}</g>`).join('')}${circle(0, 0, 150, '#FFB45C', 'opacity=".22"')}</g>` +
  headline('幸运大转盘', 187.5, 52, 42, '#3B1280', white, '#FFE08A') +
  place(sparkle('#FFE08A'), 44, 40, 16) +
  place(sparkle('#FFE08A'), 334, 66, 12) +
  path(
    'M92 384H283L318 452H57Z',
    '#CE3120',
    'stroke="#E2452B" stroke-width="12" stroke-linejoin="round"',
  ) +
  `<g transform="translate(187.5 286)">${frame}</g>` +
  `<g filter="${cast({ y: 4, soft: 6, colour: '#2A0A66', opacity: 0.5 })}">${rect(24, 444, 327, 64, 18, '#FF9A78')}${rect(24, 447, 327, 61, 18, '#F9634A')}</g>` +
  place(coin(), 30, 402, 40, -14) +
  place(object('wrapped-gift'), 340, 404, 52, 10)

/**
 * The turntable measures 235, twice 117.5, and is moved by half of that, so the disc's centre is
 * the picture's centre and the disc can turn without wobbling. The gradient of `draw_bg.png`
 * reaches `night` at .9 of 540, which is 486, and stays there, so the lower edge meets the page
 * without a seam. In the modal the hero's group is moved down by 152, as the things in it stand on
 * height 0; the words start below it at 192, and the button ends at 264 + 46 = 310 of 364.
 */
export const pictures: Pictures = {
  'draw/turntable_bg.png': {
    width: 235,
    height: 235,
    svg: `<g transform="translate(117.5 117.5)">${slices}</g>`,
    on: night,
  },
  'draw/pointer.png': { width: 140, height: 140, svg: `<g transform="translate(70 70)">${pointer}</g>`, on: '#FFF8EC' },
  'draw/draw_bg.png': { width: 375, height: 540, svg: ground, pixels: 2, quality: 85, grain: 0 },
  'draw/modal.png': {
    width: 300,
    height: 364,
    svg:
      panel(
        364,
        colours.violet,
        place(confetti(2.2), 150, 84) +
          `<g transform="translate(0 152)">${stand(wheel(), 196, 116, { foot: 48 })}${stand(bag('delighted', 'cheer'), 104, 96)}</g>`,
      ) +
      words('恭喜获得抽奖机会', 150, 192, { size: 24, bold: true }) +
      words('转一转，好礼等你拿', 150, 226, { size: 15, colour: '#6F6676' }) +
      button('去抽奖', 50, 264, 200, 46),
    pixels: 2.5,
    quality: 85,
    grain: 0,
    on: '#55565c',
  },
  'draw/recharge_bg.png': {
    width: 327,
    height: 96,
    svg:
      clip(
        '<rect width="327" height="96" rx="12"/>',
        rect(0, 0, 327, 96, 0, gradient(0, '#9B63F0', '#7A45DC')) +
          [84, 58].map((radius) => circle(264, 52, radius, white, 'opacity=".12"')).join(''),
      ) +
      headline('幸运大转盘', 76, 32, 22, '#3B1280') +
      button('去抽奖', 20, 54, 84, 28, '#FFE9A8', '#FFC247', colours.wine) +
      `<g transform="translate(262 86)">${stand(wheel(), 18, 82, { foot: 48 })}${stand(bag('delighted', 'cheer'), -34, 56)}</g>`,
    quality: 85,
    on: '#fff',
  },
  'draw/icon-goods.png': step(place(bag(), 24, 26, 32)),
  'draw/icon-consume.png': step(place(sheet(3), 22, 23, 30) + place(coin(), 34, 33, 18)),
  'draw/icon-recharge.png': step(place(object('purse'), 24, 24, 32)),
}
