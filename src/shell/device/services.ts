import { openSheet } from '../dialogs/layers'

export type PaymentProvider = 'wechat' | 'alipay'
export type PaymentResult = 'paid' | 'cancelled' | 'failed'

/** A payment service tells the back end itself what was paid; so does the sheet that stands in for one. */
const reportPayment = async (order: unknown): Promise<PaymentResult> => {
  const url = order && typeof order === 'object' && 'notify_url' in order ? String(order.notify_url) : ''
  if (!url) return 'paid'
  const reply: unknown = await fetch(url, { method: 'POST' }).then(
    (answer) => answer.json(),
    () => undefined,
  )
  return reply && typeof reply === 'object' && 'error' in reply && reply.error === 0 ? 'paid' : 'failed'
}

/** Hands the back end's payment order to the payment service. */
export const requestPayment = async (request: {
  provider: PaymentProvider
  order: unknown
}): Promise<PaymentResult> => {
  const result = await openSheet(() => import('./PaymentSheet.vue'), { provider: request.provider }, 'cancelled')
  return result === 'paid' ? reportPayment(request.order) : result
}

/** The code with which the back end signs the shopper in by his WeChat account; rejects when he refuses. */
export const weChatAuthorisationCode = async (): Promise<string> => {
  const code = await openSheet(() => import('./AuthorisationSheet.vue'), {}, '')
  if (!code) throw new Error('已取消微信授权')
  return code
}

/** Gives the text of a code; rejects when the shopper cancels. */
export const scanCode = async (): Promise<string> => {
  const text = await openSheet(() => import('./ScanSheet.vue'), {}, '')
  if (!text) throw new Error('已取消扫码')
  return text
}

/** Opens an address of the web or of the phone's app store outside the app; throws for any other. */
export const openOutside = (address: string) => {
  if (!/^(https?|itms-apps|market):\/\//i.test(address)) throw new Error('Nothing outside the app has this address')
  const opened = window.open(address)
  // Blocked: it takes the app's place, and "back" returns.
  if (!opened) return window.location.assign(address)
  opened.opener = null
}

/** Opens a conversation of the enterprise chat; a browser knows the corporation from the address. */
export const openEnterpriseChat = async (url: string, _corporationId: string): Promise<void> => openOutside(url)
