/*
 * Builds the bottom navigation bars of the demo shops. `menu` wraps a list of items in one fixed
 * record, and the two functions in `menus` choose the items and look up the shop's colour. The
 * items are constants shared by the menus built here, so changing one in place would change it in
 * the others too.
 */
import type { DiymenuEntry, DiymenuItem } from '@/api/records/design/diymenu'
import type { DecorateComponent } from '@/api/records/design/types'
import type { ShopId } from '../../shopId'

/**
 * Without `child` the item gets a new empty list, not a missing property.
 */
const item = (text: string, icon_url: string, target_url: string, child: DiymenuEntry[] = []) => ({
  text,
  icon_url,
  target_url,
  child,
})

const home = item('首页', 'icon-m-a-shouye2-15', '/pages/index/index')
const categories = item('分类', 'icon-def-fenlei1', '/pagesGoods/categoryList/index')
/**
 * Has no target of its own; the links are in its three children, which carry no icon.
 */
const extras = item('福利', 'icon-def-liwu1-1', '', [
  { text: '签到', target_url: '/pagesSignIn/index' },
  { text: '积分商城', target_url: '/pagesCreditShop/list' },
  { text: '礼品卡', target_url: '/pagesGiftCard/my/index' },
])
const cart = item('购物车', 'icon-m-cart', '/pagesCart/index')
const member = item('我的', 'icon-m-a-wode3-15', '/pagesMember/index/index')

const colors: Record<ShopId, string> = { 1: '#ff3c29', 2: '#a67c3d', 3: '#19b038' }

/**
 * The shop's colour goes only into `iconcoloron` and `textcoloron`. Shop 3 gets '#19b038' there
 * and keeps '#ff3c29' as `cart_bgcolor`.
 */
const menu = (name: string, color: string, items: DiymenuItem[]): DecorateComponent<'diymenu'> => ({
  id: 'diymenu',
  type: 'diymenu',
  name,
  _comIndex_: 'diymenu',
  isbottom: 3,
  app_type: '0',
  cart_bgcolor: '#ff3c29',
  cart_number: '1',
  cart_num: 0,
  icon_position: 'top',
  icon_type: '0',
  style: {
    bgcolor: '#ffffff',
    bordercolor: '#eeeeee',
    bgcoloron: '#ffffff',
    iconcolor: '#565656',
    iconcoloron: color,
    textcolor: '#565656',
    textcoloron: color,
    childtextcolor: '#212121',
    childbgcolor: '#ffffff',
    childactivebgcolor: '#e6e7eb',
  },
  items,
})

/** The bottom menus: that of the mall's own pages, and that of custom pages. */
export const menus = {
  mall: (shop: ShopId) => menu('商城菜单', colors[shop], [home, categories, cart, member]),
  custom: (shop: ShopId) => menu('专题菜单', colors[shop], [home, categories, extras, cart, member]),
}
