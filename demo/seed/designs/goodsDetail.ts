import type { DecorateComponent, DesignedPage } from '@/api/records/design/types'
import { getActivityDetailPage } from '@/decorator/designs/activityDetail'
import type { ShopId } from '../../shopId'
import { block } from './page'
import { shopLooks } from './shopLook'

const merchantEntrance = () => {
  const { main, tint, price } = shopLooks[2]
  return block('merchshopentrance', 'merchant', {
    params: { logostyle: 'round', showgoodsnum: '1', enterbtntype: 1, enterbtntext: '进店逛逛' },
    style: {
      margintop: 16,
      background: '#ffffff',
      titlecolor: '#1f2329',
      goodsnumcolor: '#6b717b',
      selfownedcolor: price,
      selfownedlogobg: tint,
      entersolidbtncolor: main,
      entersolidbtntextcolor: '#ffffff',
      enterbtnborderradius: 32,
    },
  })
}

const chainStore = () => {
  const { main, tint } = shopLooks[3]
  return block('detail_chainInfo', 'store', {
    params: { logostyle: 'circle', bgstyle: 'color' },
    style: {
      margintop: 16,
      bgcolor: '#ffffff',
      titlecolor: '#1f2329',
      detailcolor: '#6b717b',
      addresscolor: '#6b717b',
      distancecolor: '#6b717b',
      jpscolor: main,
      jpsbgcolor: tint,
      telcolor: main,
      telbgcolor: tint,
    },
  })
}

/** The block that names the seller, below the price. */
const sellers: Partial<Record<ShopId, () => DecorateComponent>> = { 2: merchantEntrance, 3: chainStore }

/**
 * The designed page of a product, in the colours of the shop. It is based on the app's own design for products in a
 * sale, and has a cart.
 */
export const goodsDetail = (shop: ShopId): DesignedPage => {
  const { main, cart, price, tint } = shopLooks[shop]
  const styles: Partial<Record<string, object>> = {
    detail_info: { pricecolor: price, subtitlecolor: '#6b717b', linepriceColor: '#6b717b' },
    detail_sale: {
      titlecolor: '#6b717b',
      couponBackground: main,
      numcolor: price,
      activeTagColor: main,
      servercolor: tint,
      serverTextColor: main,
    },
    detail_navbar: { buycolor: main, cartcolor: cart, dotcolor: main },
  }
  const content = Object.values(getActivityDetailPage('seckill').page?.content ?? [])
  for (const { id, style } of content) if (style && typeof style === 'object') Object.assign(style, styles[id])
  const bar = content.find((component) => component.id === 'detail_navbar')
  // The seller's block already leads to the merchant's shop, so the bar has the customer service in that place.
  Object.assign(bar?.params ?? {}, { hidelike: '-4', customericonclass: 'icon-m-shangpinzhushou1' })
  const seller = sellers[shop]?.()
  if (seller)
    content.splice(
      content.findIndex(({ id }) => id === 'detail_comment'),
      0,
      seller,
    )
  return { id: 11, type: '11', common: { background_color: '#f5f6f8' }, content }
}
