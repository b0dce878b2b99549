/*
 * Draws the pictures of a shop where points are the currency: coupons for sale, entry icons, a
 * header, a banner and the ground of a member's points. Two descriptions of tickets feed one
 * helper, which draws each of them as a square and as a wide picture. A star on the coins marks
 * points throughout. The larger scenes keep their figures at the right and leave the left side to
 * text.
 */
import { step } from '../activity.ts'
import { bag } from '../bag.ts'
import { coin, coupon, headline, object, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, circle, clip, colours, gradient, place, rect, words } from '../paint.ts'
import { stand } from '../stage.ts'

const white = '#FFFFFF'

/**
 * What sets one kind of coupon apart; the layout around it is the same for all kinds.
 */
interface Ticket {
  /**
   * Printed on the coupon itself, so it should stay as short as the single characters used here.
   */
  sign: string
  /**
   * The coupon's two colours, in the order in which they are passed on. The second also tints the
   * coupon's shadow and the ellipse beneath it, so it should be the stronger one.
   */
  colours: [string, string]
  /**
   * Fills the whole picture behind the translucent white rings, so it has to be dark enough for
   * them to show.
   */
  ground: string
}

/** The picture of a coupon that is sold for points. */
const goods = ({ sign, colours: [from, to], ground }: Ticket, width: number, height: number): Picture => ({
  width,
  height,
  svg:
    rect(0, 0, width, height, 0, ground) +
    `<g transform="translate(${width / 2} ${height / 2}) scale(${height / 375})">` +
    [168, 124].map((radius) => circle(0, 0, radius, white, 'opacity=".35"')).join('') +
    `<ellipse cx="0" cy="126" rx="112" ry="12" fill="${to}" opacity=".18"/>` +
    `<g filter="${cast({ y: 8, soft: 8, colour: to, opacity: 0.3 })}">${place(coupon(sign, from, to), 0, -6, 270, -10)}</g>` +
    place(coin('★'), -112, 92, 62, -12) +
    place(coin('★'), 120, -98, 46, 14) +
    place(sparkle(colours.gold), -118, -92, 24) +
    '</g>',
  pixels: 2,
  quality: 85,
  grain: 0.4,
})

/**
 * Serves both the square and the wide picture. The composition is drawn around the origin for a
 * height of 375 and scaled by the height alone: at 351 × 234 the scale is 0.624, and the largest
 * ring shrinks from a radius of 168 to about 105, within the half height of 117. A picture much
 * narrower than it is high would lose the coins at its sides.
 */
const off: Ticket = { sign: '¥', colours: ['#FF9070', '#F4432F'], ground: '#FFE0D4' }
const discount: Ticket = { sign: '折', colours: ['#FFC04D', '#FF8A1F'], ground: '#FFEBC4' }

/**
 * A faint coin around the origin, so that it can be placed and turned like the other drawings. The
 * 40 appended to the white is a hexadecimal opacity, 64 of 255 or about 25%. Where the two circles
 * overlap, their 12% and 10% add up to about 21%, so the middle looks slightly raised.
 */
const whiteCoin =
  circle(0, 0, 48, white, 'opacity=".12"') +
  circle(0, 0, 36, white, 'opacity=".1"') +
  words('★', 0, 0, { size: 46, bold: true, colour: `${white}40` })

/**
 * In the header, rings and figures share the middle x = 306, so they have to be moved together.
 * The banner's second line starts at x = 23, while its headline is centred on 104; a longer
 * headline therefore grows to both sides. The rounded clip of the points card also cuts the large
 * circle, which reaches 70 above the upper edge.
 */
export const pictures: Pictures = {
  'creditShop/full.png': goods(off, 375, 375),
  'creditShop/full_block.png': goods(off, 351, 234),
  'creditShop/discount.png': goods(discount, 375, 375),
  'creditShop/discount_block.png': goods(discount, 351, 234),

  'creditShop/credit-shop.png': step(place(object('wrapped-gift'), 22, 25, 30) + place(coin('★'), 35, 34, 17)),
  'creditShop/hot.png': step(place(coin('★'), 24, 24, 31)),
  'creditShop/reward.png': step(place(object('package'), 24, 24, 31)),
  'creditShop/oversea.png': step(place(bag(), 24, 26, 33)),

  // The shopper's name and points lie at the left, the links and the search bar below.
  'creditShop/info-bg.png': {
    width: 375,
    height: 210,
    svg:
      rect(0, 0, 375, 210, 0, gradient(90, '#FFCF9E', '#FFE7CC .9 .6', '#FFF3E6 0')) +
      [96, 66, 38].map((radius) => circle(306, 62, radius, white, 'opacity=".22"')).join('') +
      `<g transform="translate(306 112)">${stand(coin('★'), 30, 46, { turn: 8, foot: 50 })}${stand(bag('delighted', 'cheer'), -14, 78)}</g>` +
      place(coin('★'), 262, 28, 18, -14) +
      place(sparkle(white), 346, 26, 12),
    pixels: 2.5,
    on: '#f5f6f8',
  },
  'creditShop/credit_adv.jpg': {
    width: 351,
    height: 112,
    svg:
      rect(0, 0, 351, 112, 0, gradient(0, '#FF9A5C', '#FF6A4D')) +
      [96, 68, 42].map((radius) => circle(278, 60, radius, white, 'opacity=".13"')).join('') +
      headline('攒一攒，换好礼', 104, 42, 22, '#B03A1E') +
      words('逛街、签到，都离好礼更近', 23, 74, { size: 13, colour: white, anchor: 'start' }) +
      `<g transform="translate(276 102)">${place(coin('★'), -58, -66, 22, -14)}${place(coin('★'), 56, -76, 18, 12)}${stand(object('wrapped-gift'), 34, 56)}${stand(bag('delighted', 'cheer', '#FFB02E'), -14, 74)}</g>`,
    quality: 85,
  },

  // The member's points lie at the left, two links at the right: where texts are, the white is too faint to blur them.
  'member/credit-bg.png': {
    width: 351,
    height: 120,
    svg: clip(
      '<rect width="351" height="120" rx="12"/>',
      circle(288, 8, 78, white, 'opacity=".08"') + place(whiteCoin, 212, 92, 92, -14),
    ),
    pixels: 2,
    on: '#c9241a',
  },

  'reward/shopping-reward.png': {
    width: 24,
    height: 24,
    svg: place(object('wrapped-gift'), 11, 13, 20) + place(sparkle(colours.gold), 20.5, 4.5, 7),
    on: '#FFF1E4',
  },
}
