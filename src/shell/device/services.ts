import { openSheet } from '../dialogs/layers'
import { connections } from './connections'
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

/**
 * Lays another site over the app, in a browser of the phone's own: in a frame it would have the app's plugins and rights
 * within reach. False where there is none but the one in which the app runs.
 */
export const showSite = facility(
  async (_address: string) => false,
  (phone) => phone.showSite,
)

/** Opens the conversation to which a link of the enterprise chat leads; without the maker's kit as a web page. */
export const openEnterpriseChat = async (link: string): Promise<void> => {
  const { enterpriseChat } = await connections()
  if (!enterpriseChat) return openOutside(link)
  const [url, query = ''] = link.split('?')
  return enterpriseChat({ url, corporationId: query.slice(query.indexOf('=') + 1) })
}
