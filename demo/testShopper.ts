import qs from 'qs'
import { mall } from './mall'

/** The fields that tests read from replies. */
interface Reply {
  error: number
  message: string
  id: number
  path: string
  data: Record<string, string>
  list: { total: number; list: unknown[] }
  order: { id: number; pay_price: string }
  order_id: number
  result: { data: Record<string, string> }
  status: string
  shop_type: string
  is_chain_shop: boolean
}

export const jsonCall = async (path: string, init?: RequestInit): Promise<Reply> =>
  (await mall.request(`/mall${path}`, init)).json()

export const tool = (path: string, data: object = {}) =>
  jsonCall(`/demo/${path}`, { method: 'POST', body: JSON.stringify(data) })

/** Lets the shop's staff do something, as `npm run shop` does. */
export const shop = (act: string, ...words: (string | number)[]) => tool(`shop/${act}`, words.map(String))

/** An address for orders of the fifth member, who has none. */
export const receiver = {
  address_code: 1,
  buyer_name: '小五',
  buyer_mobile: '13800000005',
  address_detail: '文三路1号',
}

/** One shopper's app: calls with a session of its own. */
export const shopper = (shop = 1) => {
  const headers: Record<string, string> = { 'shop-id': String(shop) }
  const get = (path: string) => jsonCall(path, { headers })
  const post = (path: string, data: object = {}) =>
    jsonCall(path, {
      method: 'POST',
      headers: { ...headers, 'content-type': 'application/x-www-form-urlencoded' },
      body: qs.stringify(data),
    })
  return {
    get,
    post,
    async start() {
      delete headers['session-id']
      headers['session-id'] = (await post('/member/index/get-session-id')).data['session-id']
    },
    /** Chooses a store of the chain. */
    enter(store: number) {
      headers['sub-shop-id'] = String(store)
    },
    /** Opens the app by the link of a member. */
    follow(inviter: string) {
      headers['inviter-id'] = inviter
    },
    async login(mobile = '13800000001', password = 'mall2026') {
      await this.start()
      return post('/member/index/login', { mobile, password, type: 'wap' })
    },
  }
}
