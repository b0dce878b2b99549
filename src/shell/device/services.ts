import { openSheet } from '../dialogs/layers'

export type PaymentProvider = 'wechat' | 'alipay'
export type PaymentResult = 'paid' | 'cancelled' | 'failed'

/** Hands the back end's payment order to the payment service. */
export const requestPayment = (request: { provider: PaymentProvider; order: unknown }): Promise<PaymentResult> =>
  openSheet(() => import('./PaymentSheet.vue'), { provider: request.provider }, 'cancelled')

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
