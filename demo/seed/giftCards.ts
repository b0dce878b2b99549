/*
 * Supplies the gift cards on sale, the cards that members hold and the log of their use. `kind`
 * builds what is on sale, and `newGiftCard` copies a kind's terms into a card for one member. The
 * kinds are constants whose dates are computed when the module loads, while `giftCards` and
 * `giftCardLog` compute theirs on each call. The log is written by hand, so its numbers and
 * amounts must agree with the cards.
 */
import type { GiftCardKind, GiftCardLogEntry, GiftCardRecord } from '@/api/records/giftCard'
import { fromNow } from '../clock'
import { money } from '../vary'
import { never } from './orders'

/**
 * `newGiftCard` fills all the fields added here except `order_id`, which has to come through
 * `more`.
 */
export interface HeldGiftCard extends GiftCardRecord {
  id: number
  member_id: number
  /** The order with which the card was bought. */
  order_id?: number
  /** The password with which another member can take the card. */
  secret: string
}

/**
 * The log is one flat list, so an entry has to name its member.
 */
export type GiftCardEntry = GiftCardLogEntry & { member_id: number }

/** An order for gift cards. */
export interface GiftCardPurchase {
  id: number
  member_id: number
  kind_id: number
  /**
   * An amount as text with two decimals, such as '200.00', as in the options of a kind.
   */
  denomination: string
  /** The picture on the card that the buyer chose. */
  image?: string
  total: number
  pay_price: string
  create_time: string
  /** The id of the first card, once the order is paid. */
  card_id?: number
}

/**
 * The id is repeated as `card_id` in the kind's options.
 */
type Kind = GiftCardKind & { id: number }

/**
 * `amounts` must not be empty and must rise, because the first and last become the minimum and
 * maximum. Option ids are id * 10 + index, so kind 1 has 10, 11 and 12; more than ten amounts
 * would run into the ids of the next kind. An option costs 95% of its value: 200 sells for 190.
 */
const kind = (id: number, title: string, amounts: number[], more: Partial<Kind> = {}): Kind => ({
  id,
  title,
  image_type: '0',
  images: [],
  min_denomination: `${amounts[0]}.00`,
  max_denomination: `${amounts[amounts.length - 1]}.00`,
  options: amounts.map((amount, index) => ({
    id: id * 10 + index,
    card_id: id,
    denomination: `${amount}.00`,
    price: money(amount * 0.95),
    stock: 99,
  })),
  show_stock: 1,
  note: '1. 激活后可用于支付订单；2. 余额可多次使用，不可提现。',
  goods_limit_type: 0,
  goods_info: [],
  buy_limit_info: { can_buy_num: 10 },
  expire_time_type: 2,
  expire_day: 365,
  expire_time: never,
  is_share: '1',
  ...more,
})

/**
 * The order matters: the position gives the kind its id, and the name is the key into `special`.
 */
const occasions =
  '新春 元宵 情人节 女神节 清明踏青 劳动节 母亲节 儿童节 父亲节 端午 毕业 七夕 开学 教师节 中秋 国庆 重阳 乔迁 婚礼 圣诞'.split(
    ' ',
  )

/**
 * One array, shared by the two kinds that limit their goods.
 */
const some = [1015, 1016, 1021].map((id) => ({ id }))

/** Kinds of gift cards that show one case each, by their occasion. */
const special: Partial<Record<string, Partial<Kind>>> = {
  新春: { goods_limit_type: 1, goods_info: some },
  元宵: { goods_limit_type: 2, goods_info: some },
  情人节: { image_type: '1', images: ['articles/01.jpg', 'articles/03.jpg'] },
  女神节: { is_share: '0', expire_time_type: 1, expire_time: fromNow({ days: 90 }) },
  清明踏青: {
    options: [100, 300].map((amount, index) => ({
      id: 70 + index,
      card_id: 7,
      denomination: `${amount}.00`,
      price: '0.00',
      stock: index ? 3 : 0,
    })),
  },
}

/**
 * Occasions are numbered from 3, after the two fixed kinds. The fifth, 清明踏青, gets 3 + 4 = 7, and
 * `special` has that 7 written into its option ids and `card_id`, so an occasion inserted before
 * it requires changes there.
 */
export const giftCardKinds = [
  kind(1, '心意礼品卡', [100, 200, 500]),
  kind(2, '生日礼品卡', [188, 388]),
  ...occasions.map((occasion, index) => kind(3 + index, `${occasion}礼品卡`, [100, 300], special[occasion])),
]

/** The password of a card. When a card is handed on, the new holder's has another one. */
export const secretOf = (id: number) => String(200_000 + id * 977)

/**
 * Chosen by id % 3, so card 1 gets 'thumb_pink' and card 3 'thumb_orange'.
 */
const faces = ['thumb_orange', 'thumb_pink', 'thumb_blue']

/**
 * The number follows from the id: card 1 gets 68000000 + 7907, hence 'GC68007907'. A kind with
 * expiry type 1 passes on its own date; for others the card ends 365 days from the call. A new
 * card is inactive with its full value left, unless `more` says otherwise.
 */
export const newGiftCard = (
  id: number,
  memberId: number,
  { title, ...info }: GiftCardKind,
  denomination: string,
  more: Partial<HeldGiftCard> = {},
): HeldGiftCard => ({
  id,
  member_id: memberId,
  card_no: `GC${String(68_000_000 + id * 7907)}`,
  secret: secretOf(id),
  card_title: title,
  denomination,
  surplus_money: denomination,
  image: faces[id % faces.length],
  expire_time: Number(info.expire_time_type) === 1 ? info.expire_time : fromNow({ days: 365 }),
  active_status: '0',
  is_share: '0',
  is_can_share: Number(info.is_share),
  has_share_history: 0,
  share_content: '',
  card_info: { title, ...info },
  ...more,
})

/**
 * Card 1 has 126.50 left, which is its 200.00 less the 73.50 spent in the log.
 */
export const giftCards = (): HeldGiftCard[] => [
  newGiftCard(1, 1, giftCardKinds[0], '200.00', { active_status: '1', surplus_money: '126.50', is_can_share: 0 }),
  newGiftCard(2, 1, giftCardKinds[1], '188.00'),
  newGiftCard(3, 1, giftCardKinds[0], '100.00', {
    active_status: '1',
    expire_time: fromNow({ days: -10 }),
    is_can_share: 0,
  }),
  newGiftCard(4, 2, giftCardKinds[0], '100.00'),
]

/**
 * Newest first, whatever the ids. Card 3 has its entry 375 days back, which with a term of 365
 * days gives the expiry 10 days ago in `giftCards`.
 */
export const giftCardLog = (): GiftCardEntry[] => [
  {
    id: 2,
    member_id: 1,
    type: 2,
    money: '73.50',
    create_time: fromNow({ days: -12 }),
    card_title: '心意礼品卡',
    card_no: 'GC68007907',
    order_no: 'SN2026121200012',
  },
  {
    id: 1,
    member_id: 1,
    type: 1,
    money: '200.00',
    create_time: fromNow({ days: -30 }),
    card_title: '心意礼品卡',
    card_no: 'GC68007907',
    order_no: '',
  },
  {
    id: 3,
    member_id: 1,
    type: 1,
    money: '100.00',
    create_time: fromNow({ days: -375 }),
    card_title: '心意礼品卡',
    card_no: 'GC68023721',
    order_no: '',
  },
]
