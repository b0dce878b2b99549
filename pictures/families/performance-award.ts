/*
 * Draws the pictures of a reward for performance: badges for its state, a page ground with its
 * heading and step icons, and two pop-ups that announce success. The second pop-up is delivered in
 * pieces, namely title, stage medal, text, button and floating decoration, which share their
 * backdrop colours through constants and helpers. Helpers take the text or the index that varies,
 * and the exported map gives the results their file names. Sizes and text positions within the
 * pictures are fixed numbers, so a longer text is not made to fit.
 */
import { cardHeading, pageGround, step } from '../activity.ts'
import { bag } from '../bag.ts'
import { coin, confetti, headline, medal, metals, object, ribbon, sheet, shop, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, colours, glow, gradient, path, place, rect, words } from '../paint.ts'
import { panel, stand } from '../stage.ts'

const white = '#FFFFFF'
/**
 * The backdrop of the pieces that lie on the second pop-up. The page ground ends in the same
 * colour but writes it out, so a change here does not reach it.
 */
const coral = '#F65A40'

/**
 * The corner radius of 22 is half the height, which gives fully round ends. The text is centred at
 * 100, 22, the middle of the button. The button for details has the same measures but its own
 * drawing in red, so a change of size has to be made twice.
 */
const button = (text: string): Picture => ({
  width: 200,
  height: 44,
  svg:
    rect(0, 0, 200, 44, 22, gradient(90, '#FFE9A8', '#FFC247')) +
    words(text, 100, 22, { size: 17, bold: true, colour: colours.wine }),
  on: coral,
})

/** Sits in the upper left corner of an activity's picture. */
const badge = (text: string, from: string, to: string): Picture => ({
  width: 64,
  height: 24,
  svg:
    path('M8 0H64V12a12 12 0 0 1-12 12H0V8A8 8 0 0 1 8 0Z', gradient(0, from, to)) +
    words(text, 31, 12, { size: 12, bold: true, colour: white }),
  on: '#fff',
})

/** The medal of a stage that was reached. */
const stage = (name: string, index: number): Picture => ({
  width: 180,
  height: 132,
  svg:
    place(coin(), 28, 62, 26, -14) +
    place(coin(), 152, 46, 22, 12) +
    place(sparkle('#FFE9A8'), 44, 22, 14) +
    place(sparkle('#FFE9A8'), 142, 84, 11) +
    place(medal(metals.gold), 90, 54, 94) +
    headline(String(index + 1), 89.5, 44, 36, white, '#A8480A', '#7A2E06') +
    ribbon(`${name}奖励`, 90, 108, 112, 28),
  on: coral,
})

/**
 * For pieces that float outside a pop-up, on the same dark grey that the first pop-up has as its
 * backdrop.
 */
const floating = (width: number, height: number, svg: string): Picture => ({ width, height, svg, on: '#55565c' })

/**
 * In the first pop-up, the figures' feet stand at y = 152 and the words at 188 and 220, which
 * keeps the space from 246 down free for the button. That button is 200 × 44: placed at x = 50 it
 * leaves 50 on both sides of the 300 wide panel, and it ends at 290, above the closing words at
 * 318. The panel's height is given twice, as its argument and as the picture's height, and the two
 * must agree. The stages take number and file name from their position: the first gets a 1 on its
 * medal and becomes reward1.png. In the icon of three bags, the middle one is painted last and so
 * stands in front.
 */
export const pictures: Pictures = {
  // The pop-up of the distribution centre: the button lies at 50, 246, the words that close it around y = 318.
  'commission/performanceAward/UpToStandard.png': {
    width: 300,
    height: 372,
    svg:
      panel(
        372,
        colours.gold,
        place(confetti(2.2), 150, 84) +
          `<g transform="translate(0 152)">${stand(object('trophy'), 204, 84)}${stand(bag('delighted', 'cheer'), 116, 108)}</g>`,
      ) +
      words('恭喜您，达标啦', 150, 188, { size: 24, bold: true }) +
      words('奖励待发放，快去看看', 150, 220, { size: 15, colour: '#6F6676' }),
    pixels: 2.5,
    quality: 85,
    grain: 0,
    on: '#55565c',
  },
  'commission/performanceAward/button-detail.png': {
    width: 200,
    height: 44,
    svg:
      rect(0, 0, 200, 44, 22, gradient(0, colours.coral, colours.red)) +
      words('查看详情', 100, 22, { size: 17, bold: true, colour: white }),
    on: '#fff',
  },

  'commission/performanceAward/underway.png': badge('进行中', colours.coral, colours.red),
  'commission/performanceAward/begin.png': badge('即将开始', '#FFB02E', '#FF8A1F'),

  'commission/performanceAward/background.png': pageGround('#FFA25C', '#F65A40'),
  'commission/performanceAward/light.png': {
    width: 32,
    height: 32,
    svg:
      circle(16, 16, 16, glow(0.5, 0.5, 0.5, '#FFF6D0 .95', '#FFE08A .5 .45', '#FFD15C 0')) +
      place(sparkle(white), 16, 16, 22),
    on: coral,
  },
  'commission/performanceAward/continer.png': cardHeading('#FFE6D6'),
  'commission/performanceAward/Group1109.png': {
    width: 24,
    height: 24,
    svg: place(object('wrapped-gift'), 12, 12, 23),
    on: '#fff',
  },
  'commission/performanceAward/amount.png': step(place(sheet(3), 22, 23, 30) + place(coin(), 34, 33, 18)),
  'commission/performanceAward/people.png': step(place(shop(), 27, 23, 30) + place(bag('happy'), 15, 31, 20)),
  'commission/performanceAward/distributor.png': step(
    place(bag('happy', 'rest', '#FFB02E'), 15, 27, 22) +
      place(bag('happy', 'rest', '#4C9BFF'), 33, 27, 22) +
      place(bag('delighted'), 24, 28, 28),
  ),

  // The pop-up of a reached stage, from its title down to its button, and what floats around it.
  'commission/performanceAward/title.png': {
    width: 260,
    height: 52,
    svg: headline('恭喜您，达标啦', 130, 26, 32, '#8A1420', white, '#FFE08A'),
    on: coral,
  },
  ...Object.fromEntries(
    ['第一阶', '第二阶', '第三阶'].map((name, index) => [
      `commission/performanceAward/reward${index + 1}.png`,
      stage(name, index),
    ]),
  ),
  'commission/performanceAward/text.png': {
    width: 240,
    height: 24,
    svg: words('奖励正在路上，请留意查收', 120, 12, { size: 15, colour: white }),
    on: coral,
  },
  'commission/performanceAward/know.png': button('我知道了'),
  'commission/performanceAward/decorate_left.png': floating(
    72,
    96,
    place(coin(), 30, 62, 46, -16) + place(sparkle(colours.gold), 52, 22, 18) + place(sparkle(colours.gold), 16, 28, 9),
  ),
  'commission/performanceAward/decorate_right_up.png': floating(72, 72, place(object('party-popper'), 36, 38, 56)),
  'commission/performanceAward/decorate_right_down.png': floating(
    80,
    80,
    place(object('wrapped-gift'), 40, 42, 58, 10) + place(sparkle(colours.gold), 70, 12, 12),
  ),
}
