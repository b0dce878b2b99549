import type { Money } from '@/api/records/common'
import type { GiftCardOrder, GiftCardRecord, OfferedGiftCard } from '@/api/records/giftCard'
import { openPage } from '@/router/open'
import { cardName, faceOf, goodsLimitText, isGivenAway, openCardGoods, stampOf, validityText, type Stamp } from './card'

interface CardRow {
  title: string
  text?: string
  /** Called on a tap; without it the row is read-only. */
  open?: () => unknown
}

/** What `CardSheet` shows. */
export interface CardView {
  picture: string
  title: string
  amount: Money
  stamp?: Stamp
  rows: CardRow[]
  blessing?: string
  note?: string
}

const givenRows = ({ share_info }: GiftCardRecord): CardRow[] => [
  { title: `${cardName()}号`, text: share_info?.card_no },
  { title: '赠送时间', text: share_info?.create_time },
  { title: '领取时间', text: share_info?.receive_time },
]

const heldRows = ({ id, card_no, card_title, card_info, expire_time, active_status }: GiftCardRecord): CardRow[] => [
  { title: `${cardName()}号`, text: card_no },
  { title: '有效期', text: validityText(card_info, expire_time, active_status) },
  { title: '适用商品', text: goodsLimitText(card_info), open: () => openCardGoods(card_info, card_title) },
  ...(active_status === '0' ? [] : [{ title: '使用记录', open: () => openPage('/pagesGiftCard/my/log', { id }) }]),
]

/** A card that the member holds or has given away. */
export const heldCard = (card: GiftCardRecord): CardView => {
  const { image, card_title, surplus_money, share_content, share_info, card_info } = card
  const isGiven = isGivenAway(card)
  return {
    picture: faceOf(image),
    title: card_title,
    amount: surplus_money,
    stamp: stampOf({ ...card, expire_time_type: card_info.expire_time_type }),
    rows: isGiven ? givenRows(card) : heldRows(card),
    blessing: share_content || !isGiven ? share_info?.content || share_content : '',
    note: card_info.note,
  }
}

/** Cards that were bought together. */
export const purchasedCards = (purchase: GiftCardOrder): CardView => {
  const { image, card_info, total, pay_price, pay_type_text, create_time, order_no } = purchase
  return {
    picture: faceOf(image),
    title: card_info.title,
    amount: card_info.denomination,
    rows: [
      { title: '购卡张数', text: String(total) },
      { title: '支付金额', text: `¥${pay_price}` },
      { title: '支付方式', text: pay_type_text },
      { title: '购卡时间', text: create_time },
      { title: '订单编号', text: order_no },
    ],
  }
}

/** A card that the member can receive. */
export const offeredCard = ({ card_info, image, card_no, share_content }: OfferedGiftCard): CardView => ({
  picture: faceOf(image),
  title: card_info.title,
  amount: card_info.denomination,
  stamp: stampOf(card_info),
  rows: [
    { title: `${cardName()}号`, text: card_no },
    { title: '有效期', text: validityText(card_info, card_info.expire_time, '0') },
    { title: '适用商品', text: goodsLimitText(card_info), open: () => openCardGoods(card_info, card_info.title) },
  ],
  blessing: share_content,
  note: card_info.note,
})
