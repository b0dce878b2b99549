import { cents } from '../cents'
import type { Member } from '../seed/members'
import type { Order } from '../seed/orders'

/** From such an order or recharge on, a member may draw once more. */
export const drawPrices = { order: '99.00', recharge: '100.00' }

/** Goods that earn a draw, whatever they cost; the page of the draw lists them. */
export const earnsDraw = (goodsId: number) => goodsId < 1000 && goodsId % 5 === 0

export const earnDraw = (member: Member, kind: keyof typeof drawPrices, paid: string, hasDrawGoods = false) => {
  if (!hasDrawGoods && cents(paid) < cents(drawPrices[kind])) return undefined
  member.draws++
  return 'earned' as const
}

/** Who gives everything back can't draw for it, unless he already has. */
export const loseDraw = (member: Member, order: Order) => {
  if (order.draw && member.draws) member.draws--
  order.draw = undefined
}
