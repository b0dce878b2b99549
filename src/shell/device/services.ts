import { openSheet } from '../dialogs/layers'
import { connections } from './connections'
import { facility } from './facility'
import type { PaymentProvider, PaymentResult } from './types'

/** Passes the payment order that the back end has prepared to the payment service. */
export const requestPayment = async (request: { provider: PaymentProvider; order: unknown }): Promise<PaymentResult> =>
  (await connections()).pay?.[request.provider]?.(request.order) ?? 'unsupported'

/** Returns the code with which the back end logs the shopper in by WeChat. Rejects if the shopper refuses. */
export const weChatAuthorisationCode = async (): Promise<string> => {
  const { authorise } = await connections()
  if (!authorise) throw new Error('暂不支持微信登录')
  const code = await authorise()
  if (!code) throw new Error('已取消微信授权')
  return code
}

/** Returns the text of a scanned code, or an empty text if the shopper cancels. Rejects if the camera can't be used. */
export const scanCode = facility(
  () => openSheet(() => import('./ScanSheet.vue'), {}, ''),
  (phone) => phone.scanCode,
)

const openElsewhere = facility(
  async (address: string): Promise<void> => {
    const opened = window.open(address)
    // The browser has blocked the new window, so the site replaces the app; "back" returns to it.
    if (!opened) return window.location.assign(address)
    opened.opener = null
  },
  (phone) => phone.openOutside,
)

/** Opens a web address or a page of the app store outside the app. Rejects if that fails. */
export const openOutside = async (address: string): Promise<void> => {
  if (!/^(https?|itms-apps|market):\/\//i.test(address)) throw new Error('Nothing outside the app has this address')
  await openElsewhere(address)
}

/**
 * On a phone, opens another site over the app in the phone's own browser: in a frame of the app it could reach the
 * plugins and permissions. Returns false if the app itself runs in a browser, where nothing is opened.
 */
export const showSite = facility(
  async (_address: string) => false,
  (phone) => phone.showSite,
)

/** Opens a link to an enterprise chat: in the chat's own app if its kit is connected, else as a web page. */
export const openEnterpriseChat = async (link: string): Promise<void> => {
  const { enterpriseChat } = await connections()
  if (!enterpriseChat) return openOutside(link)
  const [url, query = ''] = link.split('?')
  return enterpriseChat({ url, corporationId: query.slice(query.indexOf('=') + 1) })
}
