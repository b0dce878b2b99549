import type { DetailNavbarAction } from '@/api/records/design/goodsDetail'
import type { DecorateComponent } from '@/api/records/design/types'

type Navbar = DecorateComponent<'detail_navbar'>

/** An icon button on the left side of the bar. */
export interface Slot {
  icon?: string
  text?: string
  color?: string
  /** Number of products in the cart. */
  badge?: number
  action: DetailNavbarAction
}

const slots = {
  like: ({ params: { favor }, style }: Navbar): Slot => ({
    icon: Number(favor) ? 'icon-m-xingxingshixin' : 'icon-m-xingxingkongxin',
    text: Number(favor) ? '已收藏' : '收藏',
    color: Number(favor) ? style.dotcolor : style.iconcolor,
    action: { btn: 'like' },
  }),
  shop: ({ params, style }: Navbar): Slot => ({
    icon: 'icon-m-iconfontshop',
    text: '店铺',
    color: style.iconcolor,
    action: {
      btn: 'shop',
      sub_shop_info_id: params.sub_shop_info?.id ?? '',
      sub_shop_name: params.sub_shop_info?.name,
    },
  }),
  tocart: ({ params: { badge }, style }: Navbar): Slot => ({
    icon: 'icon-m-cart',
    text: '购物车',
    color: style.iconcolor,
    badge,
    action: { btn: 'tocart' },
  }),
  customer: ({ params, style }: Navbar): Slot => ({
    icon: params.customericonclass,
    text: params.customertext,
    color: style.iconcolor,
    action: { btn: 'customer', url: params.customerlink, wxappid: params.customer_wxappid },
  }),
  likeLink: ({ params, style }: Navbar): Slot => ({
    icon: params.likeiconclass,
    text: params.liketext,
    color: style.iconcolor,
    action: { btn: 'custom', url: params.likelink, wxappid: params.like_wxappid },
  }),
  shopLink: ({ params, style }: Navbar): Slot => ({
    icon: params.shopiconclass,
    text: params.shoptext,
    color: style.iconcolor,
    action: { btn: 'custom', url: params.shoplink, wxappid: params.shop_wxappid },
  }),
  cartLink: ({ params, style }: Navbar): Slot => ({
    icon: params.carticonclass,
    text: params.carttext,
    color: style.iconcolor,
    action: { btn: 'custom', url: params.cartlink, wxappid: params.cart_wxappid },
  }),
}

type SlotName = keyof typeof slots

/** The three places from left to right: the setting for each, and what its values show. Other values leave it empty. */
const places: ['hidelike' | 'hideshop' | 'hidecart', Partial<Record<string, SlotName>>][] = [
  ['hidelike', { '0': 'like', '-1': 'shop', '-2': 'tocart', '-3': 'likeLink', '-4': 'customer' }],
  ['hideshop', { '0': 'shop', '-1': 'like', '-2': 'tocart', '-3': 'shopLink', '-4': 'customer' }],
  ['hidecart', { '0': 'tocart', '-1': 'like', '-2': 'shop', '-3': 'cartLink', '-4': 'customer' }],
]

/** During a flash sale the operator's settings don't count. */
const seckillSlots: SlotName[] = ['shop', 'like']

export const navbarSlots = (navbar: Navbar): Slot[] => {
  const { params } = navbar
  const names =
    params.activityName === 'seckill' ? seckillSlots : places.map(([place, codes]) => codes[String(params[place])])
  return names.flatMap((name) => (name ? [slots[name](navbar)] : []))
}
