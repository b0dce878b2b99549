import { block, customPage, heading } from '../page'
import { orderIcons } from '../parts'

const banner = (name: string) => ({ imgurl: `banners/${name}.jpg`, linkurl: '/pagesGoods/goodList/index' })

const entry = (text: string, icon: string, linkurl = '/pagesGoods/categoryList/index') => ({
  text,
  imgurl: `menu/${icon}.png`,
  linkurl,
})

const entries = [
  entry('鞋包', 'bags'),
  entry('服饰', 'clothes'),
  entry('数码', 'electronics'),
  entry('美妆', 'beauty'),
  entry('个护', 'care'),
  entry('家居', 'home'),
  entry('生鲜', 'fresh'),
  entry('零食', 'snacks'),
  entry('饮料', 'drinks'),
  entry('运动', 'sports'),
  entry('玩具文具', 'toys'),
  entry('母婴宠物', 'family'),
]

const services = [
  entry('领券', 'coupons', '/pagesMember/coupon/list/index'),
  entry('秒杀', 'flash-sale', '/pagesGoods/activity/seckillList?type=activity&id=11'),
  entry('礼品卡', 'gifts', '/pagesGiftCard/my/index'),
  entry('会员', 'members', '/pagesMember/index/index'),
]

export const navigation = customPage(3, '轮播与菜单', [
  block('banner', 'wide', {
    style: { imgheight: 180, dotstyle: 'round', dotalign: 'center', background: '#ffffff' },
    data: ['shopping-season', 'fresh-fruit', 'camping', 'pets'].map(banner),
  }),
  block('menu', 'pages', {
    style: { rownum: 5, pagenum: 2, navstyle: 'circle', background: '#ffffff' },
    data: entries,
  }),
  block('menu2', 'texts', {
    style: { margintop: 16, marginleft: 24, background: '#ffffff', iconcolor: '#ff3c29' },
    data: [
      { text: '正品保证', iconclass: 'icon-m-mianshenhe1', linkurl: '/pagesOthers/notice/detail?id=4' },
      { text: '满99包邮', iconclass: 'icon-m-manebaoyou1', linkurl: '/pagesOthers/notice/detail?id=4' },
      { text: '七天退换', iconclass: 'icon-m-tuikuan', linkurl: '/pagesOthers/notice/detail?id=4' },
    ],
  }),
  block('banner', 'card', {
    style: {
      margintop: 16,
      marginleft: 24,
      topradius: 16,
      bottomradius: 16,
      imgheight: 140,
      dotstyle: 'number',
      dotalign: 'right',
    },
    data: ['coupons', 'clean-home', 'travel'].map(banner),
  }),
  block('menu', 'row', {
    style: {
      margintop: 16,
      marginleft: 24,
      topradius: 16,
      bottomradius: 16,
      rownum: 4,
      pagenum: 1,
      navstyle: 'radius',
      background: '#fff7ed',
      color: '#8a4b08',
    },
    data: services,
  }),
  heading('orders', '我的订单'),
  orderIcons,
  block('listmenu', 'services', {
    params: { righticon: 'icon-m-right', remark: '' },
    style: { margintop: 16, marginleft: 24, marginbottom: 24, background: '#ffffff', righticoncolor: '#c3c7ce' },
    data: [
      {
        text: '优惠券',
        iconclass: 'icon-m-youhuiquan',
        iconcolor: '#ff3c29',
        linkurl: '/pagesMember/coupon/list/index',
      },
      {
        text: '收货地址',
        iconclass: 'icon-m-kuaidizhushou',
        iconcolor: '#277cf4',
        linkurl: '/pagesMember/address/list',
      },
      { text: '签到领积分', iconclass: 'icon-m-jifen', iconcolor: '#f79009', linkurl: '/pagesSignIn/index' },
    ],
  }),
])
