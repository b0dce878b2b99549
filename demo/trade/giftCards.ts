import type { GiftCardKind, GiftCardOption } from '@/api/records/giftCard'
import { fromNow } from '../clock'
import { nextId, ownedBy } from '../lists'
import { refuse } from '../reply'
import { giftCardKinds, secretOf, type HeldGiftCard } from '../seed/giftCards'
import type { Member } from '../seed/members'
import type { State } from '../state'

type Kind = (typeof giftCardKinds)[number]

const buyLimit = 10

const sold = (state: State, kind: Kind, member?: Member) =>
  (member ? ownedBy(state.giftCardOrders, member) : state.giftCardOrders).filter(
    ({ kind_id, card_id }) => kind_id === kind.id && card_id,
  )

const piecesIn = (orders: State['giftCardOrders']) => orders.reduce((sum, { total }) => sum + total, 0)

/** A kind of gift card with its present stock, and how many more the member may buy. */
export const offeredKind = (state: State, kind: Kind, member?: Member): GiftCardKind => ({
  ...kind,
  options: kind.options.map((option) => ({ ...option, stock: stockOf(state, kind, option) })),
  buy_limit_info: { can_buy_num: Math.max(0, buyLimit - piecesIn(sold(state, kind, member))) },
})

const stockOf = (state: State, kind: Kind, { denomination, stock }: GiftCardOption) =>
  Number(stock) - piecesIn(sold(state, kind).filter((order) => order.denomination === denomination))

export const checkPurchase = (state: State, member: Member, kind: Kind, option: GiftCardOption, total: number) => {
  if (total > stockOf(state, kind, option)) throw refuse(360201, '库存不足')
  const left = buyLimit - piecesIn(sold(state, kind, member))
  if (total > left) throw refuse(360202, left > 0 ? `最多还能购买${left}张` : '已达到最大购买数量')
}

const isTooLate = ({ expire_time }: HeldGiftCard) => expire_time <= fromNow()

/** Refuses a card that can no longer be activated or given away. */
export const checkFresh = (card: HeldGiftCard) => {
  if (card.is_share === '2') throw refuse(360102, '该礼品卡已被领取')
  if (card.active_status === '1') throw refuse(360103, '该礼品卡已激活')
  if (isTooLate(card)) throw refuse(360104, '该礼品卡已过期')
}

/** Activates a card, so that the member can pay with it. */
export const activate = (state: State, member: Member, card: HeldGiftCard) => {
  checkFresh(card)
  const { expire_time_type, expire_day } = card.card_info
  Object.assign(card, {
    active_status: '1',
    is_can_share: 0,
    expire_time: Number(expire_time_type) === 2 ? fromNow({ days: Number(expire_day) }) : card.expire_time,
  })
  state.giftCardLog.unshift({
    id: nextId(state.giftCardLog),
    member_id: member.id,
    type: 1,
    money: card.surplus_money,
    create_time: fromNow(),
    card_title: card.card_title,
    card_no: card.card_no,
    order_no: '',
  })
  return {}
}

/**
 * Gives a card to another member, who can activate it or hand it on. The giver's own record is marked as given away.
 */
export const receive = (state: State, member: Member, card: HeldGiftCard) => {
  checkFresh(card)
  if (card.member_id === member.id) throw refuse(360106, '该礼品卡已在您的卡包中')
  const id = nextId(state.giftCards)
  state.giftCards.unshift({
    ...card,
    id,
    member_id: member.id,
    secret: secretOf(id),
    order_id: undefined,
    has_share_history: 0,
    share_info: undefined,
  })
  Object.assign(card, { is_share: '2', is_can_share: 0 })
  if (card.share_info) card.share_info.receive_time = fromNow()
  return {}
}
