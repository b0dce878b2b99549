import type { Flag, Id, MediaPath, Money, Numeric } from '@/api/records/common'
import type { GiftCardKind, GiftCardRules } from '@/api/records/giftCard'
import { media } from '@/mall/media'
import { router } from '@/router'
import { openPage } from '@/router/open'
import { store } from '@/store'
import { readTime, staticImg } from '@/util'

/** The names of the app's own pictures for cards, in the order in which they are offered. */
const builtInFaces = ['thumb_orange', 'thumb_pink', 'thumb_blue']

/** The address of a card's picture, which is a built-in one or the shop's; for a list, that of the first. */
export const faceOf = (image: string | MediaPath[]) => {
  const [face] = [image].flat()
  return builtInFaces.includes(face) ? staticImg(`activity/gift_card/${face}.png`) : media(face)
}

/** The texts of the stamps, by the names of their pictures. */
export const stamps = { sent: '已赠送', expressed: '已过期', spent: '已用完' }
export type Stamp = keyof typeof stamps

interface Standing {
  is_share: string
  surplus_money: Money
  expire_time_type: Numeric
  expire_time: string
}

/** Whether the card has been given away, and the friend has received it. */
export const isGivenAway = ({ is_share }: { is_share: string }) => is_share === '2'

/** The stamp for a card that can't be used any more. Ignores an expiry that depends on the day of activation. */
export const stampOf = (card: Standing): Stamp | undefined => {
  const { surplus_money, expire_time_type, expire_time } = card
  if (isGivenAway(card)) return 'sent'
  if (Number(surplus_money) === 0) return 'spent'
  const end = readTime(expire_time)
  return Number(expire_time_type) === 1 && end && end.getTime() < Date.now() ? 'expressed' : undefined
}

export const endText = (end: string) => (readTime(end) ? end : '永久有效')

/** The day on which a card expires or, before its activation, the days for which it will be valid. */
export const validityText = (
  { expire_time_type, expire_day }: Pick<GiftCardRules, 'expire_time_type' | 'expire_day'>,
  end: string,
  activeStatus: Flag,
) => (Number(expire_time_type) === 2 && activeStatus === '0' ? `激活后${expire_day}天有效` : endText(end))

export const goodsLimitText = ({ goods_limit_type }: GiftCardRules) =>
  ['全部商品', '部分商品可用', '部分商品不可用'][Number(goods_limit_type)]

/** Opens the list of the products that a card can pay for, or of those that it can't. */
export const openCardGoods = ({ goods_limit_type, goods_info }: GiftCardRules, card_title: string) => {
  const type = Number(goods_limit_type)
  if (!type) return openPage('/pagesGoods/goodList/index')
  const goodsIds = goods_info.map(({ id }) => id).join(',')
  return openPage('/pagesGiftCard/goods/list', { goodsIds, type, card_title })
}

export const openCard = (id: Id) => router.push({ path: '/pagesGiftCard/my/detail', query: { id } })

/** The shop's own word for gift cards. */
export const cardName = () => store.state.setting.giftSetting.card_title

/** The pictures that a buyer can choose from, by the names that the mall expects in an order. */
export const faceNames = ({ image_type, images }: Pick<GiftCardKind, 'image_type' | 'images'>) =>
  image_type === '1' ? images || [] : builtInFaces

export const facesOf = (kind: Pick<GiftCardKind, 'image_type' | 'images'>) =>
  faceNames(kind).map((name) => faceOf(name))
