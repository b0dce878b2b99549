import { get } from './endpoint'
import type { MediaPath, Money } from './records/common'

export const chainApi = {
  /** The order that was paid on the pay platform, found by the complete address of the page. */
  getInfo: get<
    { url: string },
    {
      data: {
        shop: { logo: MediaPath; name: string }
        order: { status_text: string; order_no: string; pay_price: Money }
        jump_url: string
      }
    }
  >('/apps/leshua/index/index'),
}
