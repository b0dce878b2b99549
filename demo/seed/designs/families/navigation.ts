import { block, customPage, heading } from '../page'

const drink = (name: string) => `goods/drinks-${name}.jpg`
const banners = ['tea', 'coffee', 'juice', 'yogurt'].map((name) => ({
  imgurl: drink(name),
  linkurl: '/pagesGoods/goodList/index',
}))

const entries = [
  ['茶饮', 'tea'],
  ['咖啡', 'coffee'],
  ['果汁', 'juice'],
  ['酸奶', 'yogurt'],
  ['牛奶', 'milk'],
  ['汽水', 'soda'],
  ['矿泉水', 'water'],
  ['奶茶', 'milk-tea'],
  ['葡萄酒', 'wine'],
  ['全部分类', 'tea'],
  ['今日新品', 'juice'],
  ['领券中心', 'soda'],
].map(([text, name]) => ({ text, imgurl: drink(name), linkurl: '/pagesGoods/categoryList/index' }))

export const navigation = customPage(3, '轮播与菜单', [
  block('banner', 'wide', {
    style: { imgheight: 180, dotstyle: 'round', dotalign: 'center', background: '#ffffff' },
    data: banners,
  }),
  block('menu', 'pages', {
    style: { rownum: 5, pagenum: 2, navstyle: 'circle', background: '#ffffff' },
    data: entries,
  }),
  block('menu2', 'texts', {
    style: { margintop: 16, marginleft: 24, background: '#ffffff', iconcolor: '#ff3c29' },
    data: [
      { text: '正品保证', iconclass: 'icon-m-mianshenhe1' },
      { text: '满99包邮', iconclass: 'icon-m-manebaoyou1' },
      { text: '七天退换', iconclass: 'icon-m-tuikuan', linkurl: '/pagesOthers/notice/detail?id=1' },
    ],
  }),
  block('banner', 'card', {
    style: { margintop: 16, marginleft: 24, topradius: 16, bottomradius: 16, dotstyle: 'number', dotalign: 'right' },
    data: banners.slice(1),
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
    data: entries.slice(0, 4),
  }),
  heading('orders', '我的订单'),
  block('icongroup', 'orders', {
    params: { rownum: 5 },
    style: {
      margintop: 8,
      marginleft: 24,
      background: '#ffffff',
      iconcolor: '#1f2329',
      textcolor: '#5c626b',
      dotcolor: '#ff3c29',
    },
    data: [
      { text: '待付款', iconclass: 'icon-m-xiaofei5', linkurl: '/pagesOrder/list?status=pay' },
      { text: '待发货', iconclass: 'icon-def-gouwudai1', linkurl: '/pagesOrder/list?status=send' },
      { text: '待收货', iconclass: 'icon-m-manebaoyou1', linkurl: '/pagesOrder/list?status=pick' },
      { text: '退换货', iconclass: 'icon-m-tuikuan', linkurl: '/pagesOrder/refund/list' },
      { text: '全部订单', iconclass: 'icon-m-fenxiaodingdan', linkurl: '/pagesOrder/list' },
    ],
  }),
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
        linkurl: '/pagesMember/address/index',
      },
      { text: '签到领积分', iconclass: 'icon-m-jifen', iconcolor: '#f79009', linkurl: '/pagesSignIn/index' },
    ],
  }),
])
