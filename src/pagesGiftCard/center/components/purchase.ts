import { api, succeeded, successOf } from '@/api'
import type { Id, Money } from '@/api/records/common'
import type { GiftCardBill } from '@/api/records/giftCard'
import { addOnce, forgetAttempt, newRow } from '@/common/addOnce'
import { awaitMoney, enabledTypes, type PaymentEnd } from '@/common/payment'
import type Cashier from '@/components/payment/Cashier.vue'
import { showToast } from '@/shell'
import { store } from '@/store/giftCard'

/** What the shopper has chosen, as the mall asks for it. */
interface CardWish {
  id: Id
  total: number
  option_id: Id
  image: string
}

const silently = { errorToast: false } as const
const unpaid = 1

/** Error 0 once the purchase is paid, with its card. */
const checkPaid = async (order_id: Id) => {
  const { error, message, data } = await api.giftCardApi.gifCardCheckPay({ order_id }, silently)
  const isPaid = Number(error) === 0 && Number(data?.status) === 1
  return { message, error: isPaid ? 0 : error || unpaid, card: isPaid ? data?.id : undefined }
}

const forget = () => store.commit('giftCard/setPayInfo', { payType: '', order_id: '' })

/** The same choice at the same price. */
const nameOf = (wish: CardWish, price: Money) => `gift card ${JSON.stringify([wish, price])}`

/** The card of a payment whose answer never came, if it was made all the same. Rejects while nobody can tell. */
export const findPaidCard = async (kind: Id): Promise<Id | undefined> => {
  const { order_id, purchase } = store.state.giftCard.payInfo
  if (!purchase || String(purchase.kind) !== String(kind)) return undefined
  const { card } = await checkPaid(order_id).catch((failure) => {
    showToast('网络不给力，请稍后再试')
    throw failure
  })
  if (card) forget()
  return card
}

/** Cards that cost nothing are bought with the order itself, which then must not be sent twice. */
const orderCards = async (wish: CardWish, price: Money): Promise<GiftCardBill | undefined> => {
  const name = nameOf(wish, price)
  const { purchase } = store.state.giftCard.payInfo
  if (purchase?.name === name) return purchase.order
  const send = () => api.giftCardApi.gifCardSubmit(wish)
  if (Number(price)) return (await successOf(send()))?.data
  const bought = newRow(
    (anew) => api.giftCardApi.cardBuyLog({ page: 1 }, anew),
    ({ id }) => id,
  )
  const order = await addOnce(name, { ...bought, isKept: true }, send)
  if (!order) return undefined
  return 'data' in order ? order.data : { order_id: order.id, pay_price: order.pay_price, pay_type: {} }
}

/** Sells cards: how it ended, with the new card, or the first of several, where they were paid. */
export const buyCards = async (
  wish: CardWish,
  price: Money,
  cashier: InstanceType<typeof Cashier>,
): Promise<{ end: PaymentEnd; card?: Id }> => {
  const order = await orderCards(wish, price)
  if (!order) return { end: 'unpaid' }
  const { order_id, pay_price, pay_type } = order
  let card: Id | undefined
  const check = async () => {
    const reply = await checkPaid(order_id)
    card = reply.card
    return reply
  }
  if (!Number(pay_price)) {
    const end = await awaitMoney(check, () => cashier.isThere)
    if (end !== 'gone') forgetAttempt(nameOf(wish, price))
    return { end, card }
  }
  const types = enabledTypes(pay_type)
  if (!types.length) {
    showToast('未开启支付方式')
    return { end: 'unpaid' }
  }
  const purchase = { kind: wish.id, name: nameOf(wish, price), order }
  const end = await cashier.settle({
    types,
    check,
    async pay(payType) {
      store.commit('giftCard/setPayInfo', { payType, order_id, purchase })
      const reply = await api.giftCardApi.gifCardPay({ order_id, pay_type: payType }, silently)
      // The next try needs an order that can be paid.
      if (!succeeded(reply)) forget()
      return reply
    },
  })
  if (end === 'paid') forget()
  return { end, card }
}
