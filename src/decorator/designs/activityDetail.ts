import type { ActivityName } from '@/api/records/activity'
import type { DecorateComponent, DecoratePage } from '@/api/records/design/types'
import { commentSettings } from './comment'

const navbar = (hidecart: string): DecorateComponent<'detail_navbar'> => ({
  id: 'detail_navbar',
  type: 'detail_navbar',
  name: '底部导航',
  _comIndex_: 'detail_navbar',
  params: {
    hidelike: '-1',
    hideshop: '-1',
    hidecart,
    hidecartbtn: 0,
    textbuy: '立即购买',
    goodstext: '商品',
    liketext: '关注',
    customertext: '客服',
    customericonclass: 'iconfont-m- icon-m-fenxiaoshangdengji',
    likeiconclass: 'iconfont-m- icon-m-fenxiaoshangdengji',
    customerlink: '/pagesCustomer/index',
  },
  style: {
    background: '#ffffff',
    textcolor: '#969696',
    iconcolor: '#969696',
    cartcolor: '#212121',
    buycolor: '#ff3c29',
    dotcolor: '#ff3c29',
    dividercolor: '#e6e7eb',
  },
})

/** Values of `hidecart`. "4" leaves the cart out: products of a group purchase are always bought at once. */
const slotOfCart: Record<ActivityName, string> = {
  presell: '0',
  seckill: '0',
  groups: '4',
  groupsRebate: '4',
  groupsFission: '4',
}

/** The design of a product's page during an activity, which operators can't change. */
export const getActivityDetailPage = (activity: ActivityName): DecoratePage => ({
  error: 0,
  page: {
    common: { background_color: '#f5f5f5' },
    content: [
      {
        id: 'detail_swipe',
        type: 'detail_swipe',
        name: '商品图',
        _comIndex_: 'detail_swipe',
        params: { video: '', video_thumb: '' },
        style: {
          dotstyle: 'round',
          dotalign: 'center',
          background: '#ffffff',
          leftright: '5',
          bottom: '5',
          opacity: '0.8',
        },
        data: [],
      },
      {
        id: 'detail_info',
        type: 'detail_info',
        name: '商品信息',
        _comIndex_: 'detail_info',
        params: {
          hideshare: '1',
          share: '分享',
          share_link: '',
          share_icon: 'iconfont-m- icon-m-shangpinxiangqing-fenxiang',
          hidecomsission: '1',
        },
        style: {
          margintop: 0,
          marginbottom: 0,
          background: '#ffffff',
          titlecolor: '#000000',
          subtitlecolor: '#999999',
          pricecolor: '#ff5555',
          textcolor: '#cccccc',
          timecolor: '#fff2e2',
          timetextcolor: '#ef4f4f',
          linepriceColor: '#969696',
          expresscolor: '#565656',
          sellcolor: '#565656',
          stockcolor: '#565656',
        },
      },
      {
        id: 'detail_sale',
        type: 'detail_sale',
        name: '营销信息',
        _comIndex_: 'detail_sale',
        params: { label_style: '0' },
        style: {
          margintop: 16,
          marginbottom: 0,
          titlecolor: '#969696',
          couponBackground: '#FF3C29',
          background: '#ffffff',
          textcolor: '#212121',
          numcolor: '#ff3c29',
          activeTagColor: '#ff3c29',
          servercolor: '#fff3f5',
          serverTextColor: '#ff3c29',
        },
      },
      {
        id: 'detail_spec',
        type: 'detail_spec',
        name: '商品规格',
        _comIndex_: 'detail_spec',
        params: { specs: '' },
        style: { background: '#ffffff', textcolor: '#212121', margintop: 16, marginbottom: 0 },
      },
      {
        id: 'detail_comment',
        type: 'detail_comment',
        name: '商品评价',
        _comIndex_: 'detail_comment',
        ...commentSettings,
      },
      {
        id: 'detail_pullup',
        type: 'detail_pullup',
        name: '商品详情',
        _comIndex_: 'detail_pullup',
        params: { content: '', hidecomsission: '1', comsissiontitle: '预计佣金', params_switch: '1' },
        style: { margintop: 16, background: '#FFFFFF', textcolor: '#333333' },
        data: [],
      },
      {
        id: 'blank',
        type: 'blank',
        name: '辅助空白',
        _comIndex_: 'blank',
        params: {},
        style: { height: '20', background: '#f5f5f5' },
      },
      navbar(slotOfCart[activity]),
    ],
  },
})
