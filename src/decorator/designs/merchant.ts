import type { DecorateComponent, DecoratePage } from '@/api/records/design/types'
import { staticImg } from '@/util/staticPicture'
import { defaultDiymenu } from './diymenu'

type Layer = DecorateComponent<'layer'>

const floatingButton = (
  key: string,
  picture: string,
  [link_url, link_url_name]: [path: string, name: string],
  offset_up_down: string,
): Layer => ({
  id: 'layer',
  type: 'layer',
  name: '悬浮按钮',
  _comIndex_: key,
  isfixed: 1,
  btntype: '',
  is_open: '0',
  imgurl: staticImg(picture),
  link_url,
  link_url_name,
  position: 'right bottom',
  mobile: '',
  style: { width: '80', offset_up_down, offset_left_right: '-5' },
})

const shopMenu = (shop: string): DecorateComponent<'diymenu'> => {
  const menu = defaultDiymenu()
  const menuItem = (text: string, icon: string, page: string) => ({
    text,
    icon_url: `iconfont-def icon-def-${icon}`,
    target_url: `/pagesMerchant/index/${page}?shop=${shop}`,
    child: [],
  })
  return {
    ...menu,
    _comIndex_: 'diymenu_0_1612257531419',
    style: { ...menu.style, iconcolor: '#969696', textcolor: '#969696' },
    items: [
      menuItem('店铺', 'dianpu1', 'index'),
      menuItem('商品', 'gouwudai1', 'goods'),
      menuItem('分类', 'fenlei1', 'category'),
      menuItem('客服', 'xiaoxi3', 'service'),
    ],
  }
}

/**
 * The design of a merchant's shop: the merchant's own blocks, buttons to the mall's home page and cart, a bottom menu.
 */
export const merchantDesign = (shop: string, blocks: DecorateComponent[]): DecoratePage => ({
  error: 0,
  page: {
    content: [
      ...blocks,
      floatingButton('layer_1', 'merchant/top.png', ['/pages/index/index', '商城首页'], '148'),
      floatingButton('layer_2', 'merchant/cart.png', ['/pagesCart/index', '购物车'], '46'),
      shopMenu(shop),
    ],
  },
})
