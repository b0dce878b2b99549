/*
 * Draws the pictures of group buying and its two variants, with rebate and with fission. `friends`
 * builds the team for two banners and the success picture, always round x = 0, so a caller that
 * needs it elsewhere wraps it in a translated group. `joining` is the first step icon of both
 * variants, and `poster` is one long string in painting order, from the red ground to the
 * sparkles.
 */
import { banner, notice, step } from '../activity.ts'
import { bag } from '../bag.ts'
import { coin, confetti, headline, object, redPacket, ribbon, sheet, sparkle, tick } from '../draw.ts'
import type { Pictures } from '../family.ts'
import { cast, circle, clip, colours, gradient, path, place, rect } from '../paint.ts'
import { scene, stand } from '../stage.ts'

/**
 * On the poster it is solid for the goods card and the code's square, and a faint .08 for the disc
 * behind them.
 */
const white = '#FFFFFF'

/** Friends beside our bag, in colours of their own. */
const friends = (size: number, spread: number) =>
  stand(bag('happy', 'wave', '#FFB02E'), -spread, size * 0.74) +
  stand(bag('happy', 'wave', '#4C9BFF'), spread, size * 0.74) +
  stand(bag('delighted', 'cheer'), 0, size)

/**
 * The two friends stand 9 to either side of the middle at 24 and are smaller, 22 against 28. They
 * come first, so our bag overlaps them.
 */
const joining = step(
  place(bag('happy', 'rest', '#FFB02E'), 15, 27, 22) +
    place(bag('happy', 'rest', '#4C9BFF'), 33, 27, 22) +
    place(bag('delighted'), 24, 28, 28),
)

/** The team's poster, 375 × 667: portrait and greeting above, goods on the white card, code and call below. */
const poster =
  rect(0, 0, 375, 667, 0, gradient(90, '#FF7A5C', '#F23A2A')) +
  circle(330, 20, 130, white, 'opacity=".08"') +
  `<g filter="${cast({ y: 4, soft: 8, opacity: 0.25 })}">${path(
    'M48 98H327a12 12 0 0 1 12 12V437a9 9 0 0 0 0 18V506a12 12 0 0 1-12 12H48a12 12 0 0 1-12-12V455a9 9 0 0 0 0-18V110a12 12 0 0 1 12-12Z',
    white,
  )}</g>` +
  rect(80, 538, 99, 99, 10, white) +
  `<g transform="translate(324 636)">${stand(bag('delighted', 'cheer', '#FFB02E'), 0, 62)}</g>` +
  place(sparkle(colours.gold), 296, 560, 12) +
  place(sparkle(white), 352, 548, 8)

/**
 * `friends(88, 46)` gives the middle bag a size of 88 and the others 88 × .74, about 65, at -46
 * and 46. In `group_success.png` the ribbon follows the team and so lies in front of it.
 * `rewardBack.png` uses one outline twice, as ground and as clip, and both must change together:
 * its lowest point is (176 + 222) / 2 = 199, while the largest disc reaches down to 70 + 150 = 220
 * and would show below the curve unclipped. Confetti and gifts come after the clip and are not cut
 * by it.
 */
export const pictures: Pictures = {
  'activity/group/banner.png': banner({
    title: '超值拼团',
    line: '叫上好友，一起买更便宜',
    from: '#FB5A7B',
    to: '#FF7F6B',
    scene: friends(88, 46),
  }),
  'activity/groups_rebate/banner.png': banner({
    title: '拼团有返利',
    line: '没拼中，退款还送奖励',
    from: '#FF9470',
    to: '#FA6048',
    scene:
      place(coin(), -52, -78, 28, -12) +
      place(coin(), 60, -88, 22, 12) +
      stand(bag('delighted', 'cheer'), -16, 92) +
      stand(redPacket(), 46, 66, { turn: 8, foot: 49 }),
  }),
  'activity/groups_fission/banner.png': banner({
    title: '组团赢惊喜',
    line: '成团后，有机会拿回货款',
    from: '#FFA63D',
    to: '#FF7A3D',
    scene: place(confetti(1.3), 0, -66) + friends(78, 42),
  }),

  // The only text on the page of a complete team.
  'activity/group/group_success.png': {
    width: 240,
    height: 134,
    svg:
      place(confetti(1.8), 120, 82) +
      `<g transform="translate(120 92)">${friends(76, 44)}</g>` +
      ribbon('拼团成功', 120, 104, 132, 32),
    on: '#fff',
  },
  'activity/group/bg1.png': notice('#FFE1E6', '#FFF1EE'),
  'activity/group/groups_label.png': {
    width: 28,
    height: 16,
    svg: rect(0, 0, 28, 16, 4, gradient(0, '#FB496F', '#FF6A4D')),
    on: '#fff',
  },
  'activity/group/poster_bg.png': { width: 375, height: 667, svg: poster, pixels: 2 },

  'activity/groups_rebate/icon1.png': joining,
  'activity/groups_rebate/icon2.png': step(place(object('delivery-truck'), 24, 25, 32)),
  'activity/groups_rebate/icon3.png': step(place(redPacket(), 24, 24, 32, 6)),
  'activity/groups_fission/icon1.png': joining,
  'activity/groups_fission/icon2.png': step(place(sheet(), 22, 23, 30) + place(tick(), 34, 34, 16)),
  'activity/groups_fission/icon3.png': step(place(coin(), 24, 24, 28)),

  'activity/groups_rebate/rewardBack.png': {
    width: 375,
    height: 200,
    svg:
      path('M0 0H375V176Q188 222 0 176Z', gradient(90, '#FF8A5C', '#F4432F')) +
      clip(
        '<path d="M0 0H375V176Q188 222 0 176Z"/>',
        [150, 104, 62].map((radius) => circle(188, 70, radius, white, 'opacity=".1"')).join(''),
      ) +
      place(confetti(2.6), 188, 92) +
      place(coin(), 74, 38, 30, -14) +
      place(coin(), 292, 30, 24, 12) +
      place(object('wrapped-gift'), 328, 88, 52, 8) +
      place(redPacket(), 48, 92, 50, -12),
    pixels: 2,
    on: '#fff',
  },
  'activity/groups_rebate/congratulations.png': {
    width: 140,
    height: 40,
    svg:
      headline('恭喜您', 70, 20, 30, '#C4251A') +
      place(sparkle(colours.gold), 10, 14, 12) +
      place(sparkle(colours.gold), 131, 26, 9),
    on: '#f65a40',
  },
  'activity/groups_rebate/empty.png': scene(
    stand(bag('curious'), 54, 76) + stand(redPacket('返'), 115, 60, { turn: 6, foot: 49 }),
  ),
}
