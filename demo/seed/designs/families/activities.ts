import type { ActivityName } from '@/api/records/activity'
import type { TeamGoods } from '@/api/records/design/activityGoods'
import type { DecorateKinds } from '@/api/records/design/types'
import { fromNow } from '../../../clock'
import { chosenGoods } from '../goodsGroup'
import { block, customPage, heading } from '../page'

/** The running sale of each kind. `place` selects its products: every twentieth of the catalogue, from there on. */
const running: Record<ActivityName, { id: number; place: number }> = {
  seckill: { id: 11, place: 0 },
  groups: { id: 21, place: 1 },
  groupsRebate: { id: 31, place: 2 },
  groupsFission: { id: 41, place: 3 },
  presell: { id: 51, place: 4 },
}

const chosen = (name: ActivityName) => {
  const { id, place } = running[name]
  const data = chosenGoods(...Array.from({ length: 6 }, (_, index) => index * 20 + place + 1))
  return { activityData: { id }, data }
}

const box = { margintop: 16, marginleft: 24, marginbottom: 0, topradius: 16, bottomradius: 16 }

const head = {
  titlecolor: '#ffffff',
  titleiconcolor: '#ffffff',
  titlesize: 32,
  textcolor: '#ffffff',
  numcolor: '#ff3c29',
  countbgcolor: '#ffffff',
  morecolor: '#ffffff',
}

type Seckill = DecorateKinds['seckill']

export const flashSale = (
  key: string,
  listtype: 'scroll' | 'list',
  params: Partial<Seckill['params']> = {},
  style: Partial<Seckill['style']> = {},
) => {
  const { activityData, data } = chosen('seckill')
  return block('seckill', key, {
    params: {
      activityData,
      activityGoodsType: '1',
      goodsnum: 6,
      showacttitle: '1',
      titletype: 'texticon',
      titleicon: 'icon-m-miaoshabiaoti',
      titlename: '限时秒杀',
      titleweight: 'bold',
      titlebg: listtype === 'list' ? 'img' : '',
      bgstyle: 'img',
      showmore: '1',
      showprice: '1',
      showsales: listtype === 'list' ? '1' : '0',
      showbtn: '1',
      btntext: '马上抢',
      ...params,
    },
    style: {
      ...box,
      ...head,
      listtype,
      morecolor: listtype === 'list' ? '#6b717b' : '#ffffff',
      tagtextcolor: '#ff3c29',
      tagbgcolor: '#fff0ee',
      tagbordercolor: '#ff3c29',
      ...style,
    },
    data,
  })
}

export const teamSale = (
  kind: 'groups' | 'groupsRebate' | 'groupsFission',
  key: string,
  listtype: 'scroll' | 'blocktwo' | 'list',
  params: Partial<TeamGoods['params']> = {},
) => {
  const { activityData, data } = chosen(kind)
  return block(kind, key, {
    params: {
      activityData,
      activityGoodsType: '1',
      goodsnum: 4,
      activitygoodscount: 6,
      showacttitle: '1',
      titletype: 'texticon',
      titleicon: 'icon-m-pintuan1',
      titlename: '拼团更划算',
      titleweight: 'bold',
      titlebg: listtype === 'scroll' ? '' : 'img',
      bgstyle: listtype === 'scroll' ? 'img' : 'color',
      listtype,
      showsales: '1',
      showreward: '1',
      pricegrouptext: '',
      showprice: '1',
      pricetext: '单买',
      showbtn: '1',
      btnstyle: '0',
      btntext: '去拼团',
      ...params,
    },
    style: { ...box, ...head, btncolor: '#ff6f29', bgcolor: '#ffe3e0' },
    data,
  })
}

type Presell = DecorateKinds['presell']

const preSale = (key: string, listtype: 'block three' | 'list', params: Partial<Presell['params']> = {}) => {
  const { activityData, data } = chosen('presell')
  return block('presell', key, {
    params: {
      activityData: { ...activityData, end_time: fromNow({ days: 5 }) },
      goodsnum: 6,
      showicon: '1',
      saleout: '0',
      showSaleDeposit: '1',
      showprice: '1',
      showsales: '1',
      showbtn: '1',
      btntext: '去预订',
      showmore: '1',
      bgstyle: 'img',
      ...params,
    },
    style: {
      ...box,
      listtype,
      background: '#ffffff',
      activitycolor: '#ffffff',
      textcolor: '#ffffff',
      numcolor: '#ff3c29',
      countbgcolor: '#ffffff',
      morecolor: '#b3261e',
      goodsicon: 'presell',
      iconstyle: 'rectangle',
    },
    data,
  })
}

export const activities = customPage(20, '限时活动', [
  flashSale('cards', 'scroll', { showtag: '1' }),
  flashSale('rows', 'list', { goodsnum: 3, showtag: '1', showbadge: '1', badgeicon: 'icon-m-shandian' }),
  teamSale('groups', 'cards', 'scroll', { titletype: 'img', titleimgwidth: 100, showsales: '0' }),
  teamSale('groups', 'two', 'blocktwo', { btnstyle: '1', showbadge: '1', badgetext: '拼团' }),
  heading('rebate', '拼中发货，没中有奖'),
  teamSale('groupsRebate', 'rows', 'list', { goodsnum: 3, titlename: '拼团返利' }),
  teamSale('groupsFission', 'rows', 'list', {
    goodsnum: 3,
    titlename: '拼团免单',
    secTitlename: '满员就有机会拿回全款',
  }),
  heading('presell', '抢先预订'),
  preSale('panel', 'block three'),
  preSale('rows', 'list', { goodsnum: 3 }),
  heading('written', '往期拼团'),
  block('groupsgoods', 'written', {
    style: { liststyle: 'list', groupscorner: '#ff3c29', pricecolor: '#ff3c29', buybtncolor: '#ff3c29' },
    data: [
      { thumb: 'goods/drinks-tea.jpg', title: '明前龙井 礼盒装', productprice: '168.00', price: '128.00', bargain: 3 },
      { thumb: 'goods/home-mugs.jpg', title: '粗陶马克杯 两只装', productprice: '59.00', price: '39.00', bargain: 2 },
    ],
  }),
])
