import { api, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import { awaitMoney, enabledTypes, type PaymentEnd } from '@/common/payment'
import { sendOnce } from '@/common/sendOnce'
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

/** The card of a payment whose answer never came, if it was made all the same. Rejects while nobody can tell. */
export const findPaidCard = async (): Promise<Id | undefined> => {
  const { order_id } = store.state.giftCard.payInfo
  if (!order_id) return undefined
  const { card } = await checkPaid(order_id).catch((failure) => {
    showToast('网络不给力，请稍后再试')
    throw failure
  })
  forget()
  return card
}

/** Cards that cost nothing are bought with the order itself, which then must not be sent twice. */
const orderCards = async (wish: CardWish, isFree: boolean) => {
  const send = () => api.giftCardApi.gifCardSubmit(wish)
  if (!isFree) return (await successOf(send()))?.data
  const before = await successOf(api.giftCardApi.cardBuyLog({ page: 1 }, { cache: 100 }))
  if (!before) return undefined
  const order = await sendOnce(send(), async (anew) => {
    const { total, list } = await api.giftCardApi.cardBuyLog({ page: 1 }, anew)
    const latest = Number(total) > before.total ? list?.[0] : undefined
    return latest && { data: { order_id: latest.id, pay_price: latest.pay_price, pay_type: {} } }
  })
  return order?.data
}

/** Sells cards: how it ended, with the new card, or the first of several, where they were paid. */
export const buyCards = async (
  wish: CardWish,
  isFree: boolean,
  cashier: InstanceType<typeof Cashier>,
): Promise<{ end: PaymentEnd; card?: Id }> => {
  const order = await orderCards(wish, isFree)
  if (!order) return { end: 'unpaid' }
  const { order_id, pay_price, pay_type } = order
  let card: Id | undefined
  const check = async () => {
    const reply = await checkPaid(order_id)
    card = reply.card
    return reply
  }
  if (!Number(pay_price)) return { end: await awaitMoney(check, () => cashier.isThere), card }
  const types = enabledTypes(pay_type)
  if (!types.length) {
    showToast('未开启支付方式')
    return { end: 'unpaid' }
  }
  const end = await cashier.settle({
    types,
    check,
    pay(payType) {
      store.commit('giftCard/setPayInfo', { payType, order_id })
      return api.giftCardApi.gifCardPay({ order_id, pay_type: payType }, silently)
    },
  })
  if (end === 'paid') forget()
  return { end, card }
}
