import { step } from '../activity.ts'
import { bag } from '../bag.ts'
import { coin, confetti, coupon, object, sparkle, tick } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, clip, colours, gradient, line, lit, path, place, rect } from '../paint.ts'
import { popupHead, stand } from '../stage.ts'

const white = '#FFFFFF'

/** A leaf of the calendar, 100 wide, with the day's mark. */
const calendar = (mark: string) =>
  `<g filter="${lit({ depth: 3, light: 0.9, shade: 0.16, tint: '#6A5A90' })}">${rect(-42, -38, 84, 84, 14, gradient(60, white, '#ECE9F6'))}</g>` +
  path('M-42-10V-24a14 14 0 0 1 14-14H28a14 14 0 0 1 14 14V-10Z', gradient(60, '#FFB02E', '#FF8A1F')) +
  [-20, 20].map((x) => rect(x - 4, -48, 8, 20, 4, gradient(90, '#FF9478', '#E8402C'))).join('') +
  place(mark, 0, 18, 42)

const missed = line('M-24-24L24 24M24-24L-24 24', '#FF8F78', 16)
const star = path('M0-44L13-15 44-12 21 9 28 40 0 24-28 40-21 9-44-12-13-15Z', gradient(60, '#FFD65C', '#FFA41F'))

/** The picture of a reward level that waits to be opened. */
const ready: Picture = {
  width: 48,
  height: 48,
  svg:
    circle(24, 24, 24, gradient(90, '#FFE9A6', '#FFC64A')) +
    place(object('wrapped-gift'), 24, 24, 32) +
    place(sparkle(white), 39, 11, 11) +
    place(sparkle(white), 9, 17, 7),
  quality: 70,
  on: '#fff',
}

/** The app writes at the left, to x = 200: what today brings, and the button below it. */
const box =
  clip(
    '<rect width="351" height="168" rx="12"/>',
    rect(0, 0, 351, 168, 0, gradient(90, '#FFE0C4', '#FFF1E2')) +
      [104, 76, 48].map((radius) => circle(270, 82, radius, white, 'opacity=".3"')).join(''),
  ) +
  `<ellipse cx="268" cy="147" rx="74" ry="10" fill="#FFCDAE" opacity=".7"/>` +
  place(coin('★'), 206, 44, 22, -12) +
  place(coin('★'), 330, 36, 18, 12) +
  place(sparkle(colours.gold), 228, 24, 9) +
  `<g transform="translate(268 147)">${stand(calendar(tick()), 38, 80, { turn: 6, foot: 46 })}${stand(bag('delighted', 'cheer'), -24, 92)}</g>`

const hero = (day: string, shopper: string) => place(calendar(day), 222, 112, 70, 8) + place(shopper, 142, 96, 116)

export const pictures: Pictures = {
  'SignIn/signBg.png': { width: 351, height: 168, svg: box, pixels: 2.5, quality: 85 },
  'SignIn/signRadio.png': step(place(tick(), 24, 24, 28)),
  'SignIn/signGift.png': ready,
  'SignIn/signGift2.png': step(place(object('wrapped-gift'), 24, 24, 27)),
  'SignIn/point.png': { width: 48, height: 48, svg: place(coin('★'), 24, 24, 44), quality: 80, on: '#fff' },
  'SignIn/discount.png': {
    width: 48,
    height: 48,
    svg: place(coupon('¥', '#FFA78E', '#FF5F45'), 24, 24, 46, -10),
    quality: 80,
    on: '#fff',
  },

  'SignIn/signSuccess.png': popupHead(
    colours.coral,
    place(confetti(2.2), 150, 82) + hero(tick(), bag('delighted', 'cheer')),
    '签到成功',
  ),
  'SignIn/continuousSign.png': popupHead(
    colours.gold,
    place(coin('★'), 52, 84, 30, -12) +
      place(object('wrapped-gift'), 80, 122, 50, -8) +
      place(calendar(star), 224, 112, 64, 8) +
      place(bag('delighted', 'cheer'), 150, 96, 112),
    '连续签到有奖',
  ),
  'SignIn/fillPopupBg.png': popupHead(colours.coral, hero(star, bag('happy', 'wave'))),
  'SignIn/fillNumFail.png': popupHead(colours.coral, hero(missed, bag('sorry'))),
  'SignIn/fillPointFail.png': popupHead(
    colours.coral,
    place(object('purse'), 222, 120, 62, 6) + place(bag('sorry'), 142, 96, 116),
  ),
}
