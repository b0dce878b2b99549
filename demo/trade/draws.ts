import { cents } from '../cents'
import type { Member } from '../seed/members'
import type { Order } from '../seed/orders'

/** The least amount of an order or a recharge that earns a draw. */
export const drawPrices = { order: '99.00', recharge: '100.00' }

/** Whether a product earns a draw at any price. The page of the draw lists these products. */
export const earnsDraw = (goodsId: number) => goodsId < 1000 && goodsId % 5 === 0

export const earnDraw = (member: Member, kind: keyof typeof drawPrices, paid: string, hasDrawGoods = false) => {
  if (!hasDrawGoods && cents(paid) < cents(drawPrices[kind])) return undefined
  member.draws++
  return 'earned' as const
}

/** Takes back the draw that an order has earned, unless the member has already used it. */
export const loseDraw = (member: Member, order: Order) => {
  if (order.draw && member.draws) member.draws--
  order.draw = undefined
}
