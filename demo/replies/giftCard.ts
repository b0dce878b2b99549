import type { GiftCardOrder, OfferedGiftCard } from '@/api/records/giftCard'
import { idsOf, oneOf, piecesOf } from '../asked'
import { cents, yuan } from '../cents'
import { fromNow } from '../clock'
import { findItem, nextId, findOwnItem, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import { giftCardKinds, type GiftCardPurchase, type HeldGiftCard } from '../seed/giftCards'
import type { State } from '../state'
import { activate, checkFresh, checkPurchase, offeredKind, receive } from '../trade/giftCards'
import { payables } from '../trade/payables'
import { checkPayment, payList, payTypeOf, startPayment } from '../trade/payment'
import { isUsable } from '../views/giftCards'

type Shopper = Pick<Visit, 'state' | 'member'>

/** Whether a card belongs to a tab of the list: "0" to be activated, "1" activated, "-1" no longer usable. */
const inState = (card: HeldGiftCard, status: string | undefined) =>
  status === '-1' ? !isUsable(card) : isUsable(card) && card.active_status === status

const cardOf = ({ state, member }: Shopper, id: string | undefined) =>
  findOwnItem(state.giftCards, member, id, '礼品卡不存在')

/** Finds a card by its number and password, or by the id and secret of a shared link. */
const offered = ({ giftCards }: State, number: string | undefined, secret: string | undefined) => {
  const card = giftCards.find(
    (held) => [held.card_no, String(held.id)].includes(number ?? '') && held.secret === secret,
  )
  if (!card) throw refuse(360101, '卡号或密码错误')
  checkFresh(card)
  return card
}

const offerOf = ({
  card_info,
  denomination,
  surplus_money,
  image,
  card_no,
  share_content,
}: HeldGiftCard): OfferedGiftCard => ({
  card_info: { ...card_info, denomination, surplus_money },
  image,
  card_no,
  share_content,
})

const payTypes = { balance: '余额支付', wechat: '微信支付', alipay: '支付宝支付', delivery: '货到付款' }

/**
 * Whether the receiver of a given card has activated it. Cards of the seed that were given away have no receiver here:
 * they count as activated.
 */
const isActivated = ({ giftCards }: State, { id, card_no, is_share }: HeldGiftCard) => {
  const copies = giftCards.filter((card) => card.card_no === card_no && card.id !== id)
  return is_share === '2' && (!copies.length || copies.some(({ active_status }) => active_status === '1'))
}

const orderOf = (state: State, order: GiftCardPurchase): GiftCardOrder => {
  const cards = state.giftCards.filter(({ order_id }) => order_id === order.id)
  const isGiven = ({ is_share }: HeldGiftCard) => is_share === '2'
  const count = (status: string) => cards.filter((card) => !isGiven(card) && card.active_status === status).length
  const { title } = findItem(giftCardKinds, String(order.kind_id))
  const { denomination, total, pay_price } = order
  return {
    id: order.id,
    image: cards[0]?.image ?? '',
    title,
    denomination,
    total,
    count_info: { wait_count: count('0'), active_count: count('1'), share_count: cards.filter(isGiven).length },
    create_time: order.create_time,
    pay_price,
    pay_type_text: cents(pay_price) ? payTypes[payTypeOf(state, order.id, 'giftCard')] : '免费领取',
    order_no: `GK${order.create_time.replace(/\D/g, '')}`,
    card_info: { title, denomination },
    member_card: cards,
  }
}

export const giftCard = replies('giftCardApi', {
  giftCardSetting: () => ({
    data: {
      active_center_banner: '',
      active_center_title: '激活中心',
      card_center_banner: '',
      card_center_title: '礼品卡中心',
      card_title: '礼品卡',
      active_note: '请输入卡号与密码激活礼品卡，激活后可用于支付订单。',
    },
  }),

  getCardList: ({ data }) => pageOf(giftCardKinds, data.page),
  getCardInfo: ({ data, state, shopper }) => ({
    data: offeredKind(state, findItem(giftCardKinds, data.id, '礼品卡不存在'), shopper),
  }),

  /** Places an order for gift cards. Free cards need no payment, and are handed out at once. */
  gifCardSubmit({ data, state, member }) {
    const kind = findItem(giftCardKinds, data.id, '礼品卡不存在')
    const option = findItem(kind.options, data.option_id, '请选择面值')
    const total = piecesOf(data.total ?? '1')
    checkPurchase(state, member, kind, option, total)
    const id = nextId(state.giftCardOrders)
    const pay_price = yuan(cents(option.price) * total)
    state.giftCardOrders.unshift({
      id,
      member_id: member.id,
      kind_id: kind.id,
      denomination: option.denomination,
      image: data.image,
      total,
      pay_price,
      create_time: fromNow(),
    })
    if (!cents(pay_price)) payables.giftCard.paid(state, member, id)
    return { data: { order_id: id, pay_price, pay_type: payList } }
  },

  gifCardPay: (visit) => startPayment(visit, 'giftCard', idsOf(visit.data.order_id), visit.data.pay_type),
  gifCardCheckPay(visit) {
    const { card_id } = findOwnItem(visit.state.giftCardOrders, visit.member, visit.data.order_id, '订单不存在')
    if (!card_id) checkPayment(visit, 'giftCard', idsOf(visit.data.order_id))
    return { data: { status: 1, id: card_id ?? 0 } }
  },

  myCardList: ({ data, state, member }) =>
    pageOf(
      ownedBy(state.giftCards, member).filter((card) => inState(card, data.status)),
      data.page,
    ),
  myCardDetail: (visit) => ({ data: cardOf(visit, visit.data.id) }),
  myCardActive: (visit) => activate(visit.state, visit.member, cardOf(visit, visit.data.id)),

  getCardCount({ state, member }) {
    const [wait_count, active_count, expire_count] = ['0', '1', '-1'].map(
      (status) => ownedBy(state.giftCards, member).filter((card) => inState(card, status)).length,
    )
    return { data: { wait_count, active_count, expire_count } }
  },

  myCardShare(visit) {
    const { data } = visit
    const card = cardOf(visit, data.id)
    checkFresh(card)
    if (card.card_info.is_share !== '1') throw refuse(360105, '该礼品卡不支持赠送')
    const type = oneOf(['1', '2'], data.type, '请选择赠送方式')
    const { content = '' } = data
    const { card_no, secret } = card
    Object.assign(card, {
      share_content: content,
      has_share_history: 1,
      share_info: { type, content, card_no, create_time: fromNow(), receive_time: '' },
    })
    return { data: { card_no, account_secret: secret, share_id: card.id, url_share_secret: secret } }
  },

  accountActiveDetail: ({ data, state }) => ({ data: offerOf(offered(state, data.card_no, data.account_secret)) }),
  accountActiveBind: ({ data, state, member }) =>
    receive(state, member, offered(state, data.card_no, data.account_secret)),
  shareDetail: ({ data, state }) => ({ data: offerOf(offered(state, data.share_id, data.url_share_secret)) }),
  shareBind: ({ data, state, member }) => receive(state, member, offered(state, data.share_id, data.url_share_secret)),
  validCardCode: ({ data, state }) => ({ data: offerOf(offered(state, data.card_no, data.qrcode_secret)) }),
  cardCodeBind: ({ data, state, member }) => receive(state, member, offered(state, data.card_no, data.qrcode_secret)),

  cardBuyLog({ data, state, member }) {
    const paid = ownedBy(state.giftCardOrders, member).filter(({ card_id }) => card_id)
    return pageOf(
      paid.map((order) => orderOf(state, order)),
      data.page,
    )
  },
  cardBuyDetail: ({ data, state, member }) => ({
    data: orderOf(state, findOwnItem(state.giftCardOrders, member, data.id, '订单不存在')),
  }),
  cardSendLog: ({ data, state, member }) =>
    pageOf(
      ownedBy(state.giftCards, member).flatMap((card) => {
        const { id, image, card_title: title, denomination, share_info, active_status } = card
        if (!share_info || active_status !== '0') return []
        const share_time = share_info.create_time
        return { id, image, title, denomination, share_time, is_share: isActivated(state, card) ? '2' : '1' }
      }),
      data.page,
    ),

  cardUserLog({ data, state, member }) {
    const card = data.id ? cardOf({ state, member }, data.id) : undefined
    return pageOf(
      ownedBy(state.giftCardLog, member).filter(({ card_no }) => !card || card_no === card.card_no),
      data.page,
    )
  },

  getCovertRecord: ({ data, state, member }) =>
    pageOf(
      ownedBy(state.giftCardLog, member)
        .filter(({ type }) => type === 1)
        .map(({ id, card_title, card_no, money: surplus_money, create_time }) => ({
          id,
          title: card_title,
          card_no,
          surplus_money,
          create_time,
        })),
      data.page,
      Number(data.pagesize ?? 20),
    ),
})
