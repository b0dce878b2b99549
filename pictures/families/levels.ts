/*
 * Draws the badges, numbers and backgrounds of the level pages. `badge` and `number` both give 64
 * by 64, so that a number can be laid over a badge without scaling. The larger backgrounds are
 * clipped or layered from gradients, faint discs and a few ornaments in `pictures`.
 */
import { coin, crown, headline, medal, metals, sparkle, type Metal } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, circle, clip, gradient, path, place, rect } from '../paint.ts'

const white = '#FFFFFF'

/**
 * The medal is centred at 31, one above the middle, and its size of 60 leaves a narrow margin.
 */
const badge = (metal: Metal): Picture => ({
  width: 64,
  height: 64,
  svg: place(medal(metal), 32, 31, 60),
  quality: 80,
  on: '#fff',
})

/** The number of a level lies over its badge in the same size. */
const number = (level: number): Picture => ({
  width: 64,
  height: 64,
  svg: headline(String(level), 31.6, 25, level < 10 ? 24 : 19, white, '#A8480A', '#7A2E06'),
  quality: 60,
  on: '#FFD25A',
})

/**
 * Three points on a base, centred on x = 0. The stroke of 7 rounds the corners and widens the
 * crown from 72 to 79, which the scale of .15 brings to about 12 in a disc of 20.
 */
const crownShape = 'M-30 22L-36-16-15 0 0-26 15 0 36-16 30 22Z'

/**
 * Drawn in the coordinates of `crown()` and joined to it before placing, so that both get the same
 * size and tilt.
 */
const jewels =
  circle(0, 9, 6.5, gradient(60, '#FF9A80', '#F23A27')) + circle(-18, 10, 4, '#FFF3C8') + circle(18, 10, 4, '#FFF3C8')

/**
 * Level files run from 1 to 20; the digits shrink from 24 to 19 at level 10 to make room for the
 * second one. In `card-bg.png` the bars are 20 taller than their visible part: the first starts at
 * 164 - 34 = 130 and ends at 184, so the clip removes its lower round corners. The last ends at
 * 312 + 39 = 351, the card's right edge.
 */
export const pictures: Pictures = {
  'commission/level-active-icon.png': badge(metals.gold),
  'commission/level-icon.png': badge(metals.pale),
  ...Object.fromEntries(
    Array.from({ length: 20 }, (_, index) => [`commission/level/commission_level${index + 1}.png`, number(index + 1)]),
  ),
  'commission/commission-level.png': {
    width: 20,
    height: 20,
    svg:
      circle(10, 10, 10, white) +
      circle(10, 10, 9, gradient(60, '#FFC94A', '#FF8A1F')) +
      `<g transform="translate(10 10) scale(.15)">${path(crownShape, white, 'stroke="#fff" stroke-width="7" stroke-linejoin="round"')}</g>`,
    on: '#FF7A5C',
  },

  // The background of the member's portrait and the strip of levels.
  'level-bg.png': {
    width: 375,
    height: 280,
    svg:
      rect(0, 0, 375, 280, 0, gradient(90, '#FFD08A', '#FFEBCB')) +
      [150, 108, 66].map((radius) => circle(300, 40, radius, white, 'opacity=".16"')).join('') +
      `<g filter="${cast({ y: 5, soft: 5, colour: '#B86200', opacity: 0.3 })}">${place(crown() + jewels, 312, 66, 88, 12)}</g>` +
      place(sparkle(white), 262, 40, 13) +
      place(sparkle(white), 354, 112, 9),
    pixels: 2.5,
  },

  'ladder/red_bg.png': {
    width: 375,
    height: 180,
    svg: clip(
      '<path d="M0 0H375V142Q188 196 0 142Z"/>',
      rect(0, 0, 375, 180, 0, gradient(90, '#FF8A6B', '#F6503A')) +
        [150, 104, 60].map((radius) => circle(310, 10, radius, white, 'opacity=".08"')).join(''),
    ),
    pixels: 2.5,
    on: '#f5f6f8',
  },
  // The figures lie at the left and below; the steps stay faint behind them.
  'ladder/card-bg.png': {
    width: 351,
    height: 164,
    svg: clip(
      '<rect width="351" height="164" rx="12"/>',
      rect(0, 0, 351, 164, 0, gradient(90, white, '#FFF6EE')) +
        [
          [236, 34],
          [274, 58],
          [312, 84],
        ]
          .map(([x, height]) =>
            rect(x, 164 - height, 39, height + 20, 8, gradient(90, '#FFDCC8', '#FFF1E7'), 'opacity=".45"'),
          )
          .join(''),
    ),
    pixels: 2.5,
    on: '#F6503A',
  },
  'ladder/scroll-img.png': {
    width: 24,
    height: 24,
    svg: circle(12, 12, 12, white) + place(coin('★'), 11.7, 11.7, 20.5),
    on: '#FF7A5C',
  },
}
