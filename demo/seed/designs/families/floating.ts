import { goodsGroup } from '../goodsGroup'
import { block, customPage } from '../page'

const pageLink = '/pagesCustom/index/index?pageId=2'
const code = '/code?page=%2F'

const advert = block('advs', 'cards', {
  items: [{ target_url: pageLink }, {}, {}],
  style: 'normal',
  bg_color: '#0f1218',
  opacity: 0.6,
  is_open: '1',
  show_type: 1,
  intervals: 30,
  close_manually: '1',
  shudown_time: 0,
})

const followBar = block('followbar', 'code', {
  params: {
    icontype: '2',
    iconstyle: 'circle',
    sharetext: '关注我们，新品和优惠抢先知道',
    btntext: '关注',
    btnicon: 'icon-m-add',
    btnclick: '1',
    qrcodeurl: code,
    showtype: '1',
  },
  style: {
    background: '#fff0ee',
    textcolor: '#1f2329',
    btncolor: '#ffffff',
    btnbgcolor: '#ff3c29',
    highlight: '#6b717b',
  },
})

export const goTop = block('gotop', 'icon', {
  params: {
    gotopheight: 300,
    gotopclick: '0',
    iconposition: 'right bottom',
    gotoptype: '0',
    iconclass: 'icon-m-a-shouhui15banben',
  },
  style: { width: 80, top: 30, left: 0, background: '#ffffff', opacity: 1, iconcolor: '#5c626b' },
})

const customer = (key: string, position: string, offset: number, look: object, params: object = {}) => ({
  ...block('customer', key, {
    position,
    opacity: 1,
    params: {
      customer: 'qv',
      link_url: '/pagesCustomer/index',
      titlename: '联系客服',
      customerType: '0',
      iconclass: 'icon-m-shangpinzhushou1',
      ...params,
    },
    style: {
      offset_up_down: offset,
      offset_left_right: 0,
      bordercolor: '#ff3c29',
      iconcolor: '#ff3c29',
      bgcolor: '#ffffff',
      titlecolor: '#1f2329',
      ...look,
    },
  }),
  isfixed: 1,
})

/** The floating blocks of the front page. The lower left corner is left free for red packets. */
export const frontPageLayers = [
  block('advs', 'start', {
    items: [{ target_url: '/pagesGoods/goodList/index' }],
    style: 'default',
    is_open: '1',
    show_type: 1,
    intervals: 30,
    close_manually: '1',
    shudown_time: 5,
  }),
  followBar,
  goTop,
  block('layer', 'gifts', {
    position: 'right bottom',
    link_url: '/pagesMember/coupon/list/index',
    link_url_name: '领券中心',
    style: { width: 112, offset_up_down: 150, offset_left_right: -16 },
  }),
]

/** All kinds of floating blocks. The page is long enough for the button that leads back to its top. */
export const floating = customPage(6, '悬浮组件', [
  followBar,
  advert,
  goTop,
  block('layer', 'code', {
    position: 'left bottom',
    btnclick: '1',
    qrcodeurl: code,
    style: { width: 112, offset_up_down: 30, offset_left_right: 0 },
  }),
  customer('column', 'left bottom', 260, { styleType: 'three', width: 54 }),
  customer('row', 'right bottom', 160, {
    styleType: 'two',
    width: 190,
    bgcolor: '#ff3c29',
    iconcolor: '#ffffff',
    titlecolor: '#ffffff',
  }),
  customer('ring', 'right bottom', 300, {
    styleType: 'one',
    width: 104,
    offset_left_right: 30,
    bgcolor: '#ff3c29',
    titlecolor: '#ffffff',
  }),
  customer('picture', 'right bottom', 480, { showType: '1', width: 104, offset_left_right: 30 }),
  goodsGroup('new', { params: { goodsdata: '3' }, goods: [1, 2, 3, 4, 5, 6] }),
  goodsGroup('popular', { params: { goodsdata: '4' }, goods: [1, 2, 3, 4, 5, 6] }),
])
