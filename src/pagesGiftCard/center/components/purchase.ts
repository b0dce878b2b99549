import { api, succeeded, successOf } from '@/api'
import type { Id, Money } from '@/api/records/common'
import type { GiftCardBill } from '@/api/records/giftCard'
import { addOnce, newRow } from '@/common/addOnce'
import { forgetAttempt } from '@/common/attempts'
import { agreesToSum, awaitMoney, begunBill, enabledTypes, paidWhen, type PaymentEnd } from '@/common/payment'
import type Cashier from '@/components/payment/Cashier.vue'
import { showToast } from '@/shell'
import { fixedMoney } from '@/util/money'

/** The request for an order of cards. */
interface CardWish {
  id: Id
  total: number
  option_id: Id
  image: string
}

/** The payment for cards of one design: its bill, a check whether it was paid, and the card that it has brought. */
const createPurchase = (kind: Id) => {
  let card: Id | undefined
  const check = async ({ order_id }: Pick<GiftCardBill, 'order_id'>) => {
    const reply = await api.giftCardApi.gifCardCheckPay({ order_id }, { errorToast: false })
    const isPaid = succeeded(reply) && Number(reply.data.status) === 1
    if (isPaid) card = reply.data.id
    return paidWhen(isPaid, reply)
  }
  const begun = begunBill(`payment of gift card ${kind}`, (_type, order: GiftCardBill & { wish: string }) =>
    check(order),
  )
  return { begun, check, card: () => card }
}

/** The card of an earlier payment that has gone through without the app hearing of it. */
export const findPaidCard = async (kind: Id): Promise<Id | undefined> => {
  const { begun, card } = createPurchase(kind)
  await begun.findPaid()
  return card()
}

/** Orders the cards. Free ones are bought by this call alone, so it must not be sent twice. */
const orderCards = async (name: string, wish: CardWish, price: Money): Promise<GiftCardBill | undefined> => {
  const send = () => api.giftCardApi.gifCardSubmit(wish)
  if (Number(price)) return (await successOf(send()))?.data
  const bought = newRow(
    (anew) => api.giftCardApi.cardBuyLog({ page: 1 }, anew),
    ({ id }) => id,
  )
  const order = await addOnce(name, { ...bought, keepsAttempt: true }, send)
  if (!order) return undefined
  return 'data' in order ? order.data : { order_id: order.id, pay_price: order.pay_price, pay_type: {} }
}

/** Buys cards. Returns how the payment ended and, once it is paid, the new card or the first of several. */
export const buyCards = async (
  wish: CardWish,
  price: Money,
  cashier: InstanceType<typeof Cashier>,
): Promise<{ end: PaymentEnd; card?: Id }> => {
  /** The same for two attempts to buy the same cards at the same price. */
  const name = `gift card ${JSON.stringify([wish, price])}`
  const { begun, check, card } = createPurchase(wish.id)
  const earlier = await begun.resume()
  if (earlier === 'paid') return { end: 'paid', card: card() }
  const order = earlier?.wish === name ? earlier : await orderCards(name, wish, price)
  if (!order) return { end: 'unpaid' }
  const { order_id, pay_price, pay_type } = order
  if (!Number(pay_price)) {
    const end = await awaitMoney(
      () => check(order),
      () => cashier.isThere,
    )
    if (end !== 'gone') forgetAttempt(name)
    return { end, card: card() }
  }
  const types = enabledTypes(pay_type)
  if (!types.length) {
    showToast('未开启支付方式')
    return { end: 'unpaid' }
  }
  const [shown, due] = [price, pay_price].map((sum) => `￥${fixedMoney(sum)}`)
  if (!(await cashier.isBack())) return { end: 'gone' }
  if (!(await agreesToSum(shown, due))) return { end: 'unpaid' }
  const end = await cashier.settle({
    types,
    ...begun.billOf({ ...order, wish: name }),
    pay: (pay_type) => api.giftCardApi.gifCardPay({ order_id, pay_type }, { errorToast: false }),
  })
  return { end, card: card() }
}
