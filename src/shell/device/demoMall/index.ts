import { openSheet } from '../../dialogs/layers'
import type { Connections, PaymentProvider, PaymentResult } from '../types'

/** Reports the payment to the back end, as real payment services do by themselves. */
const reportPayment = async (order: unknown): Promise<PaymentResult> => {
  const url = order && typeof order === 'object' && 'notify_url' in order ? String(order.notify_url) : ''
  const reply: unknown = await fetch(url, { method: 'POST' }).then(
    (answer) => answer.json(),
    () => undefined,
  )
  return reply && typeof reply === 'object' && 'error' in reply && reply.error === 0 ? 'paid' : 'failed'
}

const payBy = (provider: PaymentProvider) => async (order: unknown) => {
  const result = await openSheet(() => import('./PaymentSheet.vue'), { provider }, 'cancelled')
  return result === 'paid' ? reportPayment(order) : result
}

/** Replacements for other makers' kits in the demo mall. */
export const standIns: Connections = {
  pay: { wechat: payBy('wechat'), alipay: payBy('alipay') },
  authorise: () => openSheet(() => import('./AuthorisationSheet.vue'), {}, ''),
}
