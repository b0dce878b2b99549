import { bag } from '../bag.ts'
import { coin, coupon, object, redPacket, sheet, shop } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, circle, gradient, line, place } from '../paint.ts'
import { onDisc } from '../stage.ts'

const white = '#FFFFFF'
const signs = {
  /** Money or points were added. */
  plus: ['#7CE0A3', '#22B45E', 'M-18 0H18M0-18V18'],
  /** Money or points were spent. */
  minus: ['#8CC4FF', '#3B7DF0', 'M-18 0H18'],
  /** Money or points were refunded. */
  back: ['#FFC56B', '#FF8A1F', 'M-14 20H6a15 15 0 0 0 0-30H-18M-6-24L-20-10-6 4'],
  cancelled: ['#FF9A80', '#F23A27', 'M-14-14L14 14M14-14L-14 14'],
} as const

/** The small mark at the lower right, which says what kind of change it was. */
const sign = (name: keyof typeof signs) => {
  const [from, to, shape] = signs[name]
  return place(
    `<g filter="${cast({ y: 3, soft: 4, opacity: 0.25 })}">${circle(0, 0, 54, white)}</g>` +
      circle(0, 0, 45, gradient(60, from, to)) +
      line(shape, white, 12),
    36,
    36,
    17,
  )
}

const gained = (thing: string) => onDisc(thing)
const spent = (thing: string) => onDisc(thing, '#F0F6FF', '#D9E7FB')
const returned = (thing: string) => onDisc(thing, '#FFF8E6', '#FFEBC2')

/**
 * The reasons for changes of balance and points: warm discs for gains, blue ones for what was spent, gold ones for
 * refunds.
 */
const records: Record<string, Picture> = {
  'balance-recharge': gained(place(object('purse'), 22, 23, 30) + sign('plus')),
  recharge: gained(place(coin(), 22, 22, 28) + sign('plus')),
  'balance-gift': gained(place(object('wrapped-gift'), 24, 23, 29)),
  'balance-fission': gained(place(redPacket(), 24, 24, 32, 6)),
  'commission-withdrawal': gained(place(shop(), 22, 23, 31) + place(coin(), 35, 34, 17)),
  'score-give': gained(place(coin('★'), 22, 22, 28) + sign('plus')),
  article: gained(place(object('newspaper'), 24, 24, 29)),

  'balance-cash': spent(place(object('credit-card'), 23, 23, 31, -8) + sign('minus')),
  'balance-deduction': spent(place(coupon('¥', '#FFD76A', '#FFA51F'), 23, 22, 33, -10) + sign('minus')),
  shopping: spent(place(bag(), 24, 23, 34)),
  score: spent(place(coin('★'), 22, 22, 28) + sign('minus')),

  'balance-refund': returned(place(coin(), 22, 22, 28) + sign('back')),
  'points-refund': returned(place(coin('★'), 22, 22, 28) + sign('back')),
  refund: returned(place(sheet(), 22, 23, 30) + sign('back')),
  'cancel-bill': returned(place(sheet(), 22, 23, 30) + sign('cancelled')),
}

export const pictures: Pictures = Object.fromEntries(
  Object.entries(records).map(([name, picture]) => [`member/detail/${name}.png`, picture]),
)
