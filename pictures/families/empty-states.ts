/*
 * Draws the pictures for pages that have nothing to show, as SVG text keyed by image path. The
 * helpers return pieces of markup, and joining them sets the depth, since later pieces paint over
 * earlier ones. Scenes are laid out in units of a stage 160 wide; `picture` scales the stage to
 * the wanted size, and `pictures` turns the names into paths.
 */
import { bag } from '../bag.ts'
import {
  coin,
  confetti,
  coupon,
  heart,
  moon,
  object,
  offline,
  openBox,
  padlock,
  pin,
  redPacket,
  sheet,
  shop,
  snore,
  sparkle,
  steps,
  tick,
  wheel,
} from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, line, path, place } from '../paint.ts'
import { stage, stand } from '../stage.ts'

/**
 * Sole and heel are two closed shapes in one path, drawn upright round the origin. The footprint
 * scene turns them by 75 to 85 degrees, so that the toes point right, towards the bag at 102, and
 * shifts the middle print down to set left and right feet apart.
 */
const print = path(
  'M-10-40C8-48 20-20 14 4 12 14-12 16-14 4-18-16-26-34-10-40ZM-11 24C-2 20 8 22 10 26 14 40-8 46-11 24Z',
  '#FFA98E',
)
/**
 * Dashes of .1 with gaps of 5 read as dots once their ends are round. The curve runs from the
 * origin to -14, 10, so from 54, -62 at a size of 100 it leads to 40, -52, near the left bag. The
 * mirrored copy leads from 106 to 120, just as far from the middle at 80.
 */
const friend = line('M0 0q-9-2-14 10', '#FFB59C', 2.5, 'stroke-dasharray=".1 5"')

/** What the bag looks for, for each page that can be empty. */
const scenes: Record<string, string> = {
  address: stand(bag('happy', 'wave'), 58, 76) + stand(pin(), 116, 62, { foot: 50 }),
  article: stand(bag('curious'), 58, 76) + stand(object('newspaper'), 116, 54),
  assessment_ladder: stand(bag('happy', 'cheer'), 52, 70) + stand(steps(), 114, 68),
  award: stand(bag('curious'), 56, 76) + stand(object('wrapped-gift'), 114, 56),
  balance: stand(bag('curious'), 57, 76) + stand(object('purse'), 115, 54),
  bill: stand(bag('curious'), 56, 76) + stand(sheet(), 115, 64, { turn: 5, foot: 49 }),
  cart: stand(bag('happy', 'wave'), 46, 68) + stand(object('shopping-cart'), 106, 78, { mirror: true }),
  cash: stand(bag('curious'), 57, 76) + stand(coin(), 116, 50, { foot: 50 }),
  chain_shop: stand(shop(), 100, 92, { foot: 44 }) + stand(bag('happy', 'wave'), 42, 56),
  collection:
    stand(bag('happy', 'wave'), 60, 76) + place(heart(), 116, -54, 42, 10) + place(heart(), 132, -82, 16, -12),
  commission: stand(shop(), 100, 92, { foot: 44 }) + stand(bag('asleep'), 42, 56) + place(snore(), 30, -66, 18),
  coupon:
    stand(bag('curious', 'wave'), 56, 76) + stand(coupon('¥', '#FFD76A', '#FFA51F'), 117, 62, { turn: -12, foot: 38 }),
  'credit-new': stand(bag('curious'), 57, 76) + stand(coin('★'), 116, 50, { foot: 50 }),
  draw: stand(bag('sorry'), 52, 70) + stand(wheel(), 114, 74, { foot: 49 }),
  expire: stand(bag('sorry'), 57, 76) + stand(object('alarm-clock'), 116, 56),
  footprint:
    place(print, 22, -34, 17, 75) +
    place(print, 38, -22, 17, 85) +
    place(print, 54, -36, 17, 80) +
    stand(bag('happy', 'wave'), 102, 76),
  goods_pack: stand(bag('sorry'), 52, 72) + stand(openBox(), 114, 66),
  groupsFission: stand(bag('happy'), 34, 50) + stand(bag('happy'), 126, 50) + stand(bag('delighted', 'cheer'), 80, 74),
  message: stand(bag('happy', 'wave'), 56, 76) + stand(object('open-mailbox-with-lowered-flag'), 116, 60),
  no_network: stand(bag('sorry'), 54, 74) + place(offline(), 114, -42, 62),
  no_redpacket: stand(bag('sorry'), 54, 74) + stand(redPacket(), 116, 60, { turn: 6, foot: 49 }),
  rank: stand(bag('happy', 'cheer'), 54, 74) + stand(object('trophy'), 116, 60),
  search: stand(bag('curious', 'wave'), 64, 78) + place(object('magnifying-glass-tilted-left'), 112, -46, 54),
  subline:
    place(friend, 54, -62, 100) +
    place(`<g transform="scale(-1 1)">${friend}</g>`, 106, -62, 100) +
    stand(bag('happy'), 32, 42) +
    stand(bag('happy'), 128, 42) +
    stand(bag('happy', 'wave'), 80, 76),
  verifyCounting: stand(bag('curious'), 56, 76) + stand(object('ticket'), 116, 60, { foot: 34 }),
  'vip-level':
    stand(bag('happy', 'cheer'), 80, 78) +
    place(object('crown'), 80, -82, 36) +
    place(sparkle(), 124, -70, 12) +
    place(sparkle(), 134, -84, 7),
}

/**
 * Kept apart from `scenes` because these names go into their paths without the `default/` folder.
 */
const notices: Record<string, string> = {
  have_no_browse_perm: stand(bag('sorry'), 55, 74) + stand(padlock(), 114, 58, { foot: 46 }),
  shop_close:
    stand(shop({ closed: true }), 98, 92, { foot: 44 }) + stand(bag('asleep'), 42, 56) + place(snore(), 30, -66, 18),
  shop_app_expire: stand(bag('sorry', 'wave'), 54, 74) + stand(object('construction'), 116, 60),
  submit_success:
    place(confetti(), 80, -62, 116) + stand(bag('delighted', 'cheer'), 80, 84) + place(tick(), 112, -14, 30),
}

/**
 * The width sets the scale and the stage gets the height that fills the picture at that scale. For
 * 145 by 160 the scale is .90625 and the stage is about 176.6 high; for 80 by 70 they are .5 and
 * 140. The width is a divisor, so it must not be zero.
 */
const picture = (width: number, height: number, scene: string): Picture => ({
  width,
  height,
  svg: `<g transform="scale(${width / 160})">${stage(scene, (height * 160) / width)}</g>`,
  on: '#fff',
})

/**
 * A path that occurs twice would keep its last picture without an error, so new names must differ
 * from the ones written out below the tables. Those at 145 by 160 get a stage some 37 units taller
 * than the tables' 140, with more room for the clock at -92 and the moon at -122. `lose_goods.svg`
 * bypasses `picture` and is drawn directly in its own 20 by 20 units.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(scenes).map(([name, scene]) => [`default/${name}.png`, picture(160, 140, scene)]),
  ),
  ...Object.fromEntries(Object.entries(notices).map(([name, scene]) => [`${name}.png`, picture(160, 140, scene)])),
  'default/invalid_goods.png': picture(
    145,
    160,
    stand(bag('sorry'), 50, 72) + stand(openBox(), 112, 72) + place(object('alarm-clock'), 112, -92, 40, 12),
  ),
  'decorate/merchant_shop_closed.png': picture(
    145,
    160,
    place(moon(), 40, -122, 26) +
      stand(shop({ closed: true }), 94, 106, { foot: 44 }) +
      stand(bag('asleep'), 42, 60) +
      place(snore(), 28, -72, 19),
  ),
  'decorate/merchants-nogood.png': picture(80, 70, stand(bag('curious'), 52, 76) + stand(openBox(), 112, 72)),
  'default/lose_goods.svg': {
    width: 20,
    height: 20,
    svg: circle(10, 10, 9, '#E3E5EC') + line('M6.8 6.8l6.4 6.4M13.2 6.8l-6.4 6.4', '#fff', 2),
  },
}
