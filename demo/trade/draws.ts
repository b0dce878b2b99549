import { cents } from '../cents'
import type { Member } from '../seed/members'

/** From such an order or recharge on, a member may draw once more. */
export const drawPrices = { order: '99.00', recharge: '100.00' }

export const earnDraw = (member: Member, kind: keyof typeof drawPrices, paid: string) => {
  if (cents(paid) < cents(drawPrices[kind])) return undefined
  member.draws++
  return 'earned' as const
}
