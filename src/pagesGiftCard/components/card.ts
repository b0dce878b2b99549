import type { Flag, Id, MediaPath, Money, Numeric } from '@/api/records/common'
import type { GiftCardKind, GiftCardRules } from '@/api/records/giftCard'
import { media } from '@/mall/media'
import { router } from '@/router'
import { openPage } from '@/router/open'
import { store } from '@/store'
import { readTime, staticImg } from '@/util'

/** The pictures that the app has for cards, in the order in which they are offered. */
const builtInFaces = ['thumb_orange', 'thumb_pink', 'thumb_blue']

/** The address of a card's picture: a built-in face, or one of the shop's; of several the first. */
export const faceOf = (image: string | MediaPath[]) => {
  const [face] = [image].flat()
  return builtInFaces.includes(face) ? staticImg(`activity/gift_card/${face}.png`) : media(face)
}

/** The pictures of the stamps, and what they say. */
export const stamps = { sent: '已赠送', expressed: '已过期', spent: '已用完' }
export type Stamp = keyof typeof stamps

interface Standing {
  is_share: string
  surplus_money: Money
  expire_time_type: Numeric
  expire_time: string
}

/** Whether the card is somebody else's now. */
export const isGivenAway = ({ is_share }: { is_share: string }) => is_share === '2'

/** What has become of a card; nothing while it can be used. Days that began with its activation are not counted. */
export const stampOf = (card: Standing): Stamp | undefined => {
  const { surplus_money, expire_time_type, expire_time } = card
  if (isGivenAway(card)) return 'sent'
  if (Number(surplus_money) === 0) return 'spent'
  const end = readTime(expire_time)
  return Number(expire_time_type) === 1 && end && end.getTime() < Date.now() ? 'expressed' : undefined
}

export const endText = (end: string) => (readTime(end) ? end : '永久有效')

/** Until when a card is valid, or for how long once it is activated. */
export const validityText = (
  { expire_time_type, expire_day }: Pick<GiftCardRules, 'expire_time_type' | 'expire_day'>,
  end: string,
  activeStatus: Flag,
) => (Number(expire_time_type) === 2 && activeStatus === '0' ? `激活后${expire_day}天有效` : endText(end))

export const goodsLimitText = ({ goods_limit_type }: GiftCardRules) =>
  ['全部商品', '部分商品可用', '部分商品不可用'][Number(goods_limit_type)]

/** Shows for which goods a card holds, or for which it doesn't. */
export const openCardGoods = ({ goods_limit_type, goods_info }: GiftCardRules, card_title: string) => {
  const type = Number(goods_limit_type)
  if (!type) return openPage('/pagesGoods/goodList/index')
  const goodsIds = goods_info.map(({ id }) => id).join(',')
  return openPage('/pagesGiftCard/goods/list', { goodsIds, type, card_title })
}

export const openCard = (id: Id) => router.push({ path: '/pagesGiftCard/my/detail', query: { id } })

/** What the shop calls its gift cards. */
export const cardName = () => store.state.setting.giftSetting.card_title

/** The faces among which the buyer of a design chooses, by the names that the mall knows. */
export const faceNames = ({ image_type, images }: Pick<GiftCardKind, 'image_type' | 'images'>) =>
  image_type === '1' ? images || [] : builtInFaces

export const facesOf = (kind: Pick<GiftCardKind, 'image_type' | 'images'>) =>
  faceNames(kind).map((name) => faceOf(name))
