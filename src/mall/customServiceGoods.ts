import type { GoodsDetailInfo } from '@/api/records/goods'
import { store } from '@/store'
import { isOn } from '@/util/isOn'
import { media } from './media'

/** A product as the customer service gets it, under that service's own field names. */
export const goodsFields = ({ data: { goods }, poster_url = '' }: GoodsDetailInfo) => ({
  d1: goods.title,
  d2: isOn(goods.has_option) ? `${goods.min_price}~${goods.max_price}` : String(goods.price),
  d3: String(goods.original_price),
  d4: media(goods.thumb),
  d5: encodeURIComponent(poster_url),
  d6: String(goods.id),
})

/** Tells the customer service which product the shopper is looking at. */
export const customServiceGoods = (info: GoodsDetailInfo) => {
  const fields = Object.entries(goodsFields(info)).map(([name, value]) => `&${name}=${value}`)
  store.commit('customService/setCustomServiceUrl', { h5: fields.join('') })
}
