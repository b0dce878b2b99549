import { fromNow } from '../clock'
import { ownedBy } from '../lists'
import type { HeldGiftCard } from '../seed/giftCards'
import type { Member } from '../seed/members'
import type { State } from '../state'

export const isUsable = ({ expire_time, surplus_money, is_share }: HeldGiftCard) =>
  expire_time > fromNow() && Number(surplus_money) > 0 && is_share !== '2'

/** Whether the card may pay for the goods. */
export const paysFor = ({ card_info }: HeldGiftCard, goodsId: number) => {
  const type = Number(card_info.goods_limit_type)
  const isListed = card_info.goods_info.some(({ id }) => Number(id) === goodsId)
  return type === 0 || isListed === (type === 1)
}

/** The gift cards with which the member can pay. */
export const cardsFor = ({ giftCards }: State, member: Member) =>
  ownedBy(giftCards, member).filter((card) => card.active_status === '1' && isUsable(card))
