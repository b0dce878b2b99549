import { connections } from './connections'
import { openSheet } from '../dialogs/layers'
import { facility } from './facility'
import type { PaymentProvider, PaymentResult } from './types'

/** Hands the back end's payment order to the payment service. */
export const requestPayment = async (request: { provider: PaymentProvider; order: unknown }): Promise<PaymentResult> =>
  (await connections()).pay?.[request.provider]?.(request.order) ?? 'unsupported'

/** The code with which the back end signs the shopper in by his WeChat account; rejects when he refuses. */
export const weChatAuthorisationCode = async (): Promise<string> => {
  const { authorise } = await connections()
  if (!authorise) throw new Error('暂不支持微信登录')
  const code = await authorise()
  if (!code) throw new Error('已取消微信授权')
  return code
}

/** Gives the text of a code, or nothing when the shopper closes the camera; rejects where it can't be used. */
export const scanCode = facility(
  () => openSheet(() => import('./ScanSheet.vue'), {}, ''),
  (phone) => phone.scanCode,
)

const openElsewhere = facility(
  async (address: string): Promise<void> => {
    const opened = window.open(address)
    // Blocked: it takes the app's place, and "back" returns.
    if (!opened) return window.location.assign(address)
    opened.opener = null
  },
  (phone) => phone.openOutside,
)

/** Opens an address of the web or of the phone's app store outside the app; rejects where that fails. */
export const openOutside = async (address: string): Promise<void> => {
  if (!/^(https?|itms-apps|market):\/\//i.test(address)) throw new Error('Nothing outside the app has this address')
  await openElsewhere(address)
}

/** Opens a conversation of the enterprise chat; a browser knows the corporation from the address. */
export const openEnterpriseChat = async (url: string, _corporationId: string): Promise<void> => openOutside(url)
