import { bag, coin, coupon, heart, object, pin, redPacket, sheet, shop, sparkle, stage } from '../draw.ts'
import type { Pictures } from '../family.ts'
import { line, place } from '../paint.ts'

const foot = (x: number, y: number, turn: number) =>
  place('<ellipse rx="22" ry="38" fill="#FFAF94"/><ellipse cy="52" rx="14" ry="12" fill="#FFAF94"/>', x, y, 9, turn)

/** What the bag looks for on each page that has nothing to show. */
const scenes: Record<string, string> = {
  address: place(bag('happy', 'wave'), 66, 82, 74) + place(pin(), 118, 86, 58),
  article: place(bag('curious'), 62, 82, 74) + place(object('newspaper'), 114, 94, 50, 4),
  assessment_ladder: place(bag('happy', 'cheer'), 60, 82, 74) + place(object('chart-increasing'), 118, 92, 50),
  award: place(bag('curious'), 60, 82, 74) + place(object('wrapped-gift'), 116, 90, 56),
  balance: place(bag('curious'), 62, 82, 74) + place(object('purse'), 114, 92, 52),
  bill: place(bag('curious'), 60, 82, 74) + place(sheet(), 116, 84, 62, 6),
  cart: place(bag('curious'), 80, 64, 66) + place(object('shopping-cart'), 80, 78, 84),
  cash: place(bag('curious'), 60, 82, 74) + place(coin(), 116, 92, 48),
  chain_shop: place(shop(), 96, 74, 88) + place(bag('happy', 'wave'), 44, 92, 54),
  collection: place(bag('happy', 'wave'), 62, 82, 74) + place(heart(), 116, 80, 40, 10),
  commission: place(shop(), 96, 74, 88) + place(bag('asleep'), 44, 92, 54),
  coupon: place(bag('curious', 'carry'), 80, 74, 74) + place(coupon(), 82, 100, 62, -5),
  'credit-new': place(bag('curious'), 60, 82, 74) + place(coin('★'), 116, 92, 48),
  draw: place(bag('sorry'), 60, 82, 74) + place(object('ferris-wheel'), 116, 84, 62),
  expire: place(bag('sorry'), 60, 82, 74) + place(object('alarm-clock'), 116, 92, 54),
  footprint: foot(26, 76, 50) + foot(40, 88, 60) + foot(54, 80, 70) + place(bag('happy', 'wave'), 98, 82, 74),
  goods_pack: place(bag('sorry'), 58, 82, 74) + place(object('package'), 114, 90, 60),
  groupsFission: place(bag('happy'), 42, 94, 48) + place(bag('happy'), 118, 94, 48) + place(bag('delighted', 'cheer'), 80, 82, 74),
  no_redpacket: place(bag('sorry'), 58, 82, 74) + place(redPacket(), 116, 84, 64, 6),
  no_network: place(bag('sorry'), 62, 82, 74) + place(object('electric-plug'), 118, 92, 50, 20),
  rank: place(bag('happy', 'cheer'), 58, 82, 74) + place(object('trophy'), 116, 88, 58),
  search: place(bag('curious', 'wave'), 68, 82, 74) + place(object('magnifying-glass-tilted-left'), 110, 76, 50),
  subline: place(bag('happy'), 38, 100, 36) + place(bag('happy'), 122, 100, 36) + place(bag('happy'), 80, 70, 60) + line('M60 80L50 88', '#FF9', 2),
  verifyCounting: place(bag('curious'), 60, 82, 74) + place(object('ticket'), 116, 90, 58),
  'vip-level': place(bag('happy', 'cheer'), 80, 84, 72) + place(object('crown'), 80, 40, 36) + place(sparkle(), 120, 50, 12),
}

const empty = (svg: string) => ({ width: 160, height: 140, svg: stage(svg), on: '#fff' })

export const pictures: Pictures = Object.fromEntries(
  Object.entries(scenes).map(([name, scene]) => [`default/${name}.png`, empty(scene)]),
)
