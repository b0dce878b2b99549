import type { GiftCardOrder, OfferedGiftCard } from '@/api/records/giftCard'
import { fromNow } from '../clock'
import { named, nextId, own, ownedBy, pageOf } from '../lists'
import { refuse, replies, type Visit } from '../reply'
import type { GiftCardPurchase } from '../seed/blank'
import { giftCardKinds, type HeldGiftCard } from '../seed/giftCards'
import type { State } from '../state'
import { checkPayment, payList, startPayment } from '../trade/payment'
import { idsOf } from '../asked'
import { money } from '../vary'
import { isUsable } from '../views/giftCards'

type Shopper = Pick<Visit, 'state' | 'member'>

/** "0" to be activated, "1" activated, "-1" no longer usable. */
const inState = (card: HeldGiftCard, status: string | undefined) =>
  status === '-1' ? !isUsable(card) : isUsable(card) && card.active_status === status

const cardOf = ({ state, member }: Shopper, id: string | undefined) => own(state.giftCards, member, id, '礼品卡不存在')

/** The card that a number with its password, or a link, stands for. */
const offered = ({ giftCards }: State, number: string | undefined, secret: string | undefined) => {
  const card = giftCards.find((candidate) => [candidate.card_no, String(candidate.id)].includes(number ?? ''))
  if (!card || card.secret !== secret || card.active_status === '1') throw refuse(360101, '卡号或密码错误')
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

const activate = ({ state, member }: Shopper, card: HeldGiftCard) => {
  card.member_id = member.id
  card.active_status = '1'
  card.is_can_share = 0
  card.is_share = '0'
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

const orderOf = (state: State, order: GiftCardPurchase): GiftCardOrder => {
  const cards = state.giftCards.filter(({ order_id }) => order_id === order.id)
  const count = (status: string) => cards.filter(({ active_status }) => active_status === status).length
  const { title } = named(giftCardKinds, String(order.kind_id))
  const { denomination, total, pay_price } = order
  return {
    id: order.id,
    image: cards[0]?.image ?? '',
    title,
    denomination,
    total,
    count_info: { wait_count: count('0'), active_count: count('1'), share_count: 0 },
    create_time: order.create_time,
    pay_price,
    pay_type_text: '在线支付',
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
  getCardInfo: ({ data }) => ({ data: named(giftCardKinds, data.id, '礼品卡不存在') }),

  gifCardSubmit({ data, state, member }) {
    const kind = named(giftCardKinds, data.id, '礼品卡不存在')
    const option = named(kind.options, data.option_id, '请选择面值')
    const total = Number(data.total ?? 1)
    const id = nextId(state.giftCardOrders)
    const pay_price = money(Number(option.price) * total)
    state.giftCardOrders.push({
      id,
      member_id: member.id,
      kind_id: kind.id,
      denomination: option.denomination,
      total,
      pay_price,
      create_time: fromNow(),
    })
    return { data: { order_id: id, pay_price, pay_type: payList } }
  },

  gifCardPay: (visit) => startPayment(visit, 'giftCard', idsOf(visit.data.order_id), visit.data.pay_type),
  gifCardCheckPay(visit) {
    checkPayment(visit, 'giftCard', idsOf(visit.data.order_id))
    const { card_id = 0 } = own(visit.state.giftCardOrders, visit.member, visit.data.order_id)
    return { data: { status: 1, id: card_id } }
  },

  myCardList: ({ data, state, member }) =>
    pageOf(
      ownedBy(state.giftCards, member).filter((card) => inState(card, data.status)),
      data.page,
    ),
  myCardDetail: (visit) => ({ data: cardOf(visit, visit.data.id) }),
  myCardActive: (visit) => activate(visit, cardOf(visit, visit.data.id)),

  getCardCount({ state, member }) {
    const [wait_count, active_count, expire_count] = ['0', '1', '-1'].map(
      (status) => ownedBy(state.giftCards, member).filter((card) => inState(card, status)).length,
    )
    return { data: { wait_count, active_count, expire_count } }
  },

  myCardShare(visit) {
    const card = cardOf(visit, visit.data.id)
    card.share_content = visit.data.content ?? ''
    card.has_share_history = 1
    card.given = { by: visit.member.id, time: fromNow() }
    return {
      data: { card_no: card.card_no, account_secret: card.secret, share_id: card.id, url_share_secret: card.secret },
    }
  },

  accountActiveDetail: ({ data, state }) => ({ data: offerOf(offered(state, data.card_no, data.account_secret)) }),
  accountActiveBind: (visit) => activate(visit, offered(visit.state, visit.data.card_no, visit.data.account_secret)),
  shareDetail: ({ data, state }) => ({ data: offerOf(offered(state, data.share_id, data.url_share_secret)) }),
  shareBind: (visit) => activate(visit, offered(visit.state, visit.data.share_id, visit.data.url_share_secret)),
  validCardCode: ({ data, state }) => ({ data: offerOf(offered(state, data.card_no, data.qrcode_secret)) }),
  cardCodeBind: (visit) => activate(visit, offered(visit.state, visit.data.card_no, visit.data.qrcode_secret)),

  cardBuyLog({ data, state, member }) {
    const paid = ownedBy(state.giftCardOrders, member).filter(({ card_id }) => card_id)
    return pageOf(
      paid.map((order) => orderOf(state, order)),
      data.page,
    )
  },
  cardBuyDetail: ({ data, state, member }) => ({
    data: orderOf(state, own(state.giftCardOrders, member, data.id, '订单不存在')),
  }),
  cardSendLog: ({ data, state, member }) =>
    pageOf(
      state.giftCards.flatMap(({ id, image, card_title, denomination, given, member_id }) =>
        given?.by === member.id
          ? {
              id,
              image,
              title: card_title,
              denomination,
              share_time: given.time,
              is_share: member_id === member.id ? '1' : '2',
            }
          : [],
      ),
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
