/*
 * Draws the pictures for a shop's merchants: floating buttons, plan cards, pages that ask friends
 * for help, success screens, a recruiting centre and a poster. Small helpers build strings of SVG
 * from shared figures, and the exported map binds these strings to file names and sizes. Within a
 * picture, pieces are joined in painting order, so that a later piece covers an earlier one:
 * ground first, then rings, the shadow on the floor, figures and words. Groups of figures are
 * drawn around an origin on the floor and moved into place by a translate. The animated picture
 * differs from the others in that its drawing is an array with one string per frame.
 */
import { cardHeading, pageGround } from '../activity.ts'
import { bag, mark } from '../bag.ts'
import { coin, headline, object, ribbon, sheet, shop, sparkle } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, circle, clip, colours, gradient, line, path, place, rect, words } from '../paint.ts'
import { onDisc, scene, stand } from '../stage.ts'

const white = '#FFFFFF'
/**
 * Fills the house and the arrow of the floating buttons. The trolley is filled with plain red
 * instead.
 */
const glyph = gradient(60, colours.coral, colours.red)
/**
 * A red outline with round joins takes the sharp corners off a path. It adds 0.8 outside the
 * path's edge, so coordinates need that much room within the white disc.
 */
const soft = `stroke="${colours.red}" stroke-width="1.6" stroke-linejoin="round"`

/** A white button that floats over a merchant's page. */
const floating = (drawing: string): Picture => ({
  width: 48,
  height: 48,
  svg: `<g filter="${cast({ y: 2, soft: 2.2, opacity: 0.2 })}">${circle(24, 23, 20, white)}</g>` + drawing,
  quality: 80,
})

/**
 * Both cart buttons share this drawing, so the trolley does not shift when one picture replaces
 * the other. The hover version adds a dot at 36, 10: a white circle of radius 6.4 below a red one
 * of 4.8 leaves a white rim of 1.6. The dot's middle is about 17.7 from the middle of the button,
 * whose radius is 20, so it overlaps the button's edge.
 */
const trolley =
  path('M17.8 19H34.4L31.6 28.4H20Z', colours.red, soft) +
  line('M13 14.6h3.2l3.6 13.8', colours.red, 2.2) +
  circle(21.6, 32.6, 2, colours.red) +
  circle(30, 32.6, 2, colours.red)

/** A new shop and its keeper, who greets. */
const opening = (size: number) =>
  stand(shop(), size * 0.2, size, { foot: 44 }) + stand(bag('delighted', 'cheer'), -size * 0.42, size * 0.7)

/** Friends who lend a hand. */
const helpers = (size: number, spread: number) =>
  stand(bag('happy', 'wave', '#FFB02E'), -spread, size * 0.78) +
  stand(bag('happy', 'wave', '#4C9BFF'), spread, size * 0.78) +
  stand(bag('delighted', 'cheer'), 0, size)

/**
 * The quality is set after the spread, so 84 wins over a quality that onDisc may bring along.
 */
const entry = (thing: string): Picture => ({ ...onDisc(thing), quality: 84 })

/** The positions of the scraps of paper in the first frame, as parts of the picture's width and half its height. */
const scraps = [
  [0.04, 0.62],
  [0.1, 0.12],
  [0.19, 0.8],
  [0.24, 0.36],
  [0.35, 0.07],
  [0.41, 0.55],
  [0.53, 0.9],
  [0.6, 0.24],
  [0.68, 0.68],
  [0.79, 0.03],
  [0.85, 0.47],
  [0.95, 0.77],
]

/**
 * Frames of sinking scraps. In the end, each scrap has sunk to where the one below it started, so that the animation
 * can repeat.
 */
const rain = (frames: number, width: number, height: number) => {
  // Twelve scraps share five tints by index, so scraps 0, 5 and 10 are gold. Both copies of a
  // scrap take the same tint, without which the colours would jump when the animation starts
  // again.
  const tints = [colours.gold, colours.coral, colours.sky, colours.mint, colours.violet]
  // Draws one copy of a scrap. Half is 0 or 1 and picks the copy that starts in the upper or the
  // lower half; part is the share of the animation that has passed, from 0 up to but not including
  // 1.
  const scrap = (index: number, half: number, part: number) => {
    // Over the whole animation a copy sinks by half the height, which is exactly the distance
    // between the two copies. With a height of 300, scrap 0 starts at 0.62 × 150 = 93 and its
    // second copy at 243; at frame 9 of 18 they are at 168 and 318.
    const [x, y] = [scraps[index][0] * width, ((scraps[index][1] + half + part) * height) / 2]
    // Imitates a scrap that turns in the air by making it narrower and wider, between 0.4 and 1 of
    // its breadth. The absolute cosine repeats after one full part, so the breadth fits when the
    // loop closes; adding the index keeps the scraps out of step. Scrap 0 is at 1 in the first
    // frame and at 0.4 halfway.
    const breadth = 0.4 + 0.6 * Math.abs(Math.cos(Math.PI * part + index))
    // The remainder brings a copy that has left at the bottom back in at the top: 318 becomes 18
    // for a height of 300. The scale is applied before the turn, so it narrows the scrap along its
    // own short side. Half a turn per animation is enough, because a rectangle around the origin
    // looks the same after 180 degrees.
    return `<rect x="-3" y="-5" width="6" height="10" fill="${tints[index % 5]}" transform="translate(${x} ${y % height}) rotate(${index * 47 + 180 * part}) scale(${breadth} 1)"/>`
  }
  // The last frame stands at 17/18 for 18 frames, not at 1: a frame at 1 would equal the first and
  // make the animation halt for a moment. Each frame holds 24 rectangles, two for each scrap.
  return Array.from({ length: frames }, (_, frame) =>
    scraps.map((_, index) => scrap(index, 0, frame / frames) + scrap(index, 1, frame / frames)).join(''),
  )
}

/** The shop's poster, 375 × 667: who recommends it stands above, the shop and its code on the white card. */
const poster =
  rect(0, 0, 375, 667, 0, gradient(90, '#FF7A5C', '#F23A2A')) +
  circle(330, 20, 130, white, 'opacity=".08"') +
  `<g transform="translate(327 78)">${stand(bag('delighted', 'cheer', '#FFB02E'), 0, 56)}</g>` +
  `<g filter="${cast({ y: 4, soft: 8, opacity: 0.25 })}">${rect(12, 76, 351, 571, 14, white)}</g>` +
  line('M36 386H339', '#FFDCCB', 1.6, 'stroke-dasharray=".1 6"')

/**
 * Rings come from translucent white circles around one middle, whose effects add up towards the
 * inside: at an opacity of .18, one layer gives 18% white, two give 33% and three 45%. A figure
 * group is moved to the height of its floor ellipse, so change both together. The group of shop
 * and keeper reaches further to the left than to the right, which is why it is moved to 196 over
 * an ellipse at 188, and to 130 over one at 125.
 */
export const pictures: Pictures = {
  'merchant/top.png': floating(
    path('M24 13.6L34 22.4V32a1.6 1.6 0 0 1-1.6 1.6H15.6A1.6 1.6 0 0 1 14 32V22.4Z', glyph, soft) +
      line('M20.4 27.4q3.6 3 7.2 0', white, 2.2),
  ),
  'merchant/cart.png': floating(trolley),
  'merchant/cart_hover.png': floating(trolley + circle(36, 10, 6.4, white) + circle(36, 10, 4.8, colours.red)),
  'merchant/merchant-share.png': floating(
    path('M27 13.2l9 7.6-9 7.6v-4.6c-6.4 0-10.4 2-13.4 6.4.8-7.4 5-12 13.4-12.8Z', glyph, soft),
  ),

  // The plans of a merchant: cards in six colours lie on the pale ground.
  'merchant/bg-meal.png': {
    width: 375,
    height: 320,
    svg:
      rect(0, 0, 375, 320, 0, gradient(90, '#FFD3C0', '#FFE9DF 1 .6', '#FFE9DF 0')) +
      [150, 104, 62].map((radius) => circle(300, 30, radius, white, 'opacity=".18"')).join(''),
    pixels: 2,
    on: '#f5f6f8',
  },
  'merchant/bg-card.png': {
    width: 140,
    height: 140,
    svg: `<g opacity=".14">${clip('<rect width="140" height="140"/>', place(mark(white, '#9A9A9A'), 84, 84, 150, -12))}</g>`,
    pixels: 2,
    on: '#3f84ff',
  },
  'merchant/discount-right.png': {
    width: 12,
    height: 24,
    svg: path('M0 0H12L6 12 12 24H0Z', colours.gold),
    on: '#3f84ff',
  },
  'merchant/plan-nodata.png': scene(stand(shop(), 100, 92, { foot: 44 }) + stand(bag('curious'), 42, 56)),

  // The pages on which a merchant asks friends for help, and counts who has helped.
  'merchant/logo-help.png': scene(`<g transform="translate(80 0)">${helpers(78, 46)}</g>`),
  'merchant/invite-title.png': {
    width: 340,
    height: 92,
    svg: headline('好友助力，免费开店', 170, 28, 34) + ribbon('人数集齐，套餐费全免', 170, 72, 212, 28),
    on: '#f65a40',
  },
  'merchant/invite-bg1.png': pageGround('#FF9470', '#F4432F'),
  'merchant/invite-bg2.png': {
    width: 375,
    height: 170,
    svg:
      [150, 108, 66].map((radius) => circle(188, 150, radius, white, 'opacity=".1"')).join('') +
      `<ellipse cx="188" cy="150" rx="128" ry="17" fill="#FFD9CB"/>` +
      place(coin(), 54, 70, 30, -12) +
      place(coin(), 322, 58, 24, 12) +
      place(object('wrapped-gift'), 330, 116, 40, 8) +
      place(sparkle(colours.gold), 86, 34, 12) +
      `<g transform="translate(188 150)">${stand(shop(), 0, 128, { foot: 44 })}${stand(bag('delighted', 'cheer'), -74, 78)}${stand(bag('happy', 'wave', '#FFB02E'), 76, 66)}</g>`,
    pixels: 2.25,
    on: '#f65a40',
  },
  'merchant/invite-bg4.png': cardHeading('#FFE6D6'),
  'merchant/invite-bg3.png': {
    width: 351,
    height: 120,
    svg:
      path('M0 8A8 8 0 0 0 8 0H343a8 8 0 0 0 8 8V108a12 12 0 0 1-12 12H12A12 12 0 0 1 0 108Z', white) +
      line('M20 1H331', '#FFB49C', 1.6, 'stroke-dasharray=".1 6"'),
    on: '#f65a40',
  },
  'merchant/join-success.png': {
    width: 375,
    height: 400,
    svg:
      rect(0, 0, 375, 400, 0, gradient(90, '#FFE4DC', '#FFF6F2 1 .7', '#FFF6F2 0')) +
      [160, 114, 70].map((radius) => circle(188, 160, radius, white, 'opacity=".4"')).join('') +
      `<ellipse cx="188" cy="256" rx="130" ry="16" fill="#FFCDB9" opacity=".6"/>` +
      `<g transform="translate(196 256)">${opening(164)}</g>` +
      words('恭喜您，入驻成功', 188, 318, { size: 26, bold: true }) +
      words('店铺已经准备好，快去布置吧', 188, 354, { size: 15, colour: '#6F6676' }),
    pixels: 2,
    on: '#fff',
  },
  'merchant/join-success.gif': {
    width: 375,
    height: 300,
    svg: rain(18, 375, 300),
    pixels: 1.5,
    delay: 80,
    on: '#fff6f2',
  },

  // The centre of members who bring merchants.
  'merchant/bg-commission.png': {
    width: 375,
    height: 200,
    svg: clip(
      '<path d="M0 0H375V166Q188 210 0 166Z"/>',
      rect(0, 0, 375, 200, 0, gradient(90, '#FF9470', '#F4503A')) +
        [150, 104, 60].map((radius) => circle(306, 70, radius, white, 'opacity=".1"')).join('') +
        place(coin(), 244, 44, 24, -12) +
        '<ellipse cx="300" cy="126" rx="62" ry="9" fill="#FFD9CB"/>' +
        `<g transform="translate(308 126)">${stand(shop(), 0, 92, { foot: 44 })}${stand(coin(), -44, 38, { foot: 50 })}</g>`,
    ),
    pixels: 2.25,
    on: '#f5f6f8',
  },
  'merchant/icon-promote.jpg': entry(place(object('megaphone'), 24, 24, 30)),
  'merchant/icon-commission.jpg': entry(place(sheet(), 21, 23, 30) + place(coin(), 33, 33, 18)),
  'merchant/icon-withdraw.jpg': entry(place(object('purse'), 24, 24, 30)),
  'merchant/merchant-nodata.png': scene(stand(bag('curious'), 56, 76) + stand(sheet(), 115, 64, { turn: 5, foot: 49 })),
  'merchant/setup_invite.jpg': {
    width: 250,
    height: 200,
    svg:
      rect(0, 0, 250, 200, 0, gradient(90, '#FF9470', '#F6503A')) +
      [130, 92, 56].map((radius) => circle(125, 140, radius, white, 'opacity=".12"')).join('') +
      '<ellipse cx="125" cy="182" rx="104" ry="13" fill="#FFD9CB"/>' +
      headline('邀您来开店', 125, 38, 34) +
      `<g transform="translate(130 182)">${opening(104)}</g>` +
      place(coin(), 34, 96, 24, -12) +
      place(coin(), 220, 84, 20, 12),
  },
  'merchant/poster_bg.png': { width: 375, height: 667, svg: poster, pixels: 2 },
}
