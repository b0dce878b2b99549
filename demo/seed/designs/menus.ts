import type { DiymenuEntry } from '@/common/decorator/kinds/diymenu'
import type { DecorateComponent } from '@/common/decorator/types'

const item = (text: string, icon_url: string, target_url: string, child: DiymenuEntry[] = []) => ({
  text,
  icon_url,
  target_url,
  child,
})

const menu: DecorateComponent<'diymenu'> = {
  id: 'diymenu',
  type: 'diymenu',
  name: '商城菜单',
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
    iconcoloron: '#ff3c29',
    textcolor: '#565656',
    textcoloron: '#ff3c29',
    childtextcolor: '#212121',
    childbgcolor: '#ffffff',
    childactivebgcolor: '#e6e7eb',
  },
  items: [
    item('首页', 'icon-m-a-shouye2-15', '/pages/index/index'),
    item('分类', 'icon-def-fenlei1', '/pagesGoods/categoryList/index'),
    item('购物车', 'icon-m-cart', '/pagesCart/index'),
    item('我的', 'icon-m-a-wode3-15', '/pagesMember/index/index'),
  ],
}

const [home, categories, cart, member] = menu.items

const customMenu: DecorateComponent<'diymenu'> = {
  ...menu,
  name: '专题菜单',
  items: [
    home,
    categories,
    item('福利', 'icon-def-liwu1-1', '', [
      { text: '签到', target_url: '/pagesSignIn/index' },
      { text: '积分商城', target_url: '/pagesCreditShop/list' },
      { text: '礼品卡', target_url: '/pagesGiftCard/my/index' },
    ]),
    cart,
    member,
  ],
}

/** The menu at the foot of the mall's own pages and the one of custom pages. */
export const menus = { mall: menu, custom: customMenu }
