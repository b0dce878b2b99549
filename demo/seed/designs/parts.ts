/*
 * Holds the builders and ready blocks from which the shops' front pages are put together.
 * `headline`, `picture`, `row` and `promises` hand their records to `block`, which joins kind and
 * key into `_comIndex_`, so two blocks of one kind on a page need different keys. `department`
 * instead pairs a tab title with a product group, whose params and style can replace its defaults.
 * `searchBar` and `orderIcons` depend on no shop and are single objects shared by their users.
 */
import type { GoodsGroup } from '@/api/records/design/goods'
import { goodsGroup } from './goodsGroup'
import { block } from './page'

/** Parts of the front pages of all shops. */

export const goodsList = (category: number) => `/pagesGoods/goodList/index?category_id=${category}`

/**
 * `picture` is a bare file name: 'gift' becomes 'menu/gift.png'.
 */
export const entry = (text: string, picture: string, linkurl: string) => ({
  text,
  imgurl: `menu/${picture}.png`,
  linkurl,
})

/**
 * Takes a bare name too, but points to a .jpg in another folder. Its return type is also the type
 * of the data in `row`.
 */
export const cell = (picture: string, linkurl: string) => ({ imgurl: `cubes/${picture}.jpg`, linkurl })

/**
 * Spread into the styles of `row` and `promises`, so a new margin or radius here changes both.
 */
export const card = { marginleft: 24, margintop: 16, topradius: 16, bottomradius: 16 }

/**
 * Built once, when the module loads, with the `_comIndex_` 'fixedsearch_top'.
 */
export const searchBar = block('fixedsearch', 'top', {
  params: {
    placeholder: '搜索商品、品牌',
    searchstyle: 'round',
    leftnav: 0,
    rightnav: 1,
    rightnavicon: 'icon-def-xiaoxi3',
    righticonlink: '/pagesMember/appmessage/index',
  },
  style: {
    background: '#ffffff',
    searchbackground: '#f5f6f8',
    searchtextcolor: '#6b717b',
    searchiconcolor: '#6b717b',
    rightnavcolor: '#1f2329',
  },
})

/**
 * Has the same kind, 'title', as `heading`, so a page with both must not give them the same key.
 */
export const headline = (key: string, title: string, secondTitle: string, linkurl: string) =>
  block('title', key, {
    params: { title, showTitle: '1', secondTitle, showmore: '1', subTitle: '更多', righticon: 'icon-m-right', linkurl },
    style: {
      paddingtop: 24,
      paddingleft: 0,
      textalign: 'left',
      titlesize: 34,
      color: '#1f2329',
      secondcolor: '#6b717b',
      secondTitlesize: 22,
      subtitlecolor: '#6b717b',
      righticoncolor: '#6b717b',
    },
  })

/**
 * The height belongs to the single entry in `data`, beside its image and link, whereas `row` keeps
 * one height in `params` for all its pictures.
 */
export const picture = (key: string, data: { imgurl: string; linkurl: string }, imgheight = 300) =>
  block('picture', key, {
    style: { paddingtop: 24, paddingleft: 24, topradius: 16, bottomradius: 16 },
    data: [{ ...data, imgheight }],
  })

/** Pictures side by side. `height` is that of a picture 370 wide. */
export const row = (
  key: string,
  cubestyle: 'cell_two' | 'cell_three',
  imgheight: number,
  data: ReturnType<typeof cell>[],
) =>
  block('cube', key, {
    params: { cubestyle, imgwidth: 370, imgheight },
    style: { ...card, margininside: 16 },
    data,
  })

/** A tab with the products of a category. */
export const department = (
  title: string,
  cateid: number,
  { params, style, goods }: Parameters<typeof goodsGroup>[1] = {},
) => ({
  title,
  goods: goodsGroup(title, {
    params: { goodsdata: '1', cateid, goodsnum: '4', ...params } satisfies Partial<GoodsGroup['params']>,
    style: { marginleft: 0, ...style },
    goods: goods ?? [1, 2, 3, 4],
  }),
})

/**
 * Icons and texts are paired by position: texts[1] goes with 'icon-m-manebaoyou1'. The tuple type
 * demands three texts, since a shorter list would leave an icon with an undefined text.
 */
export const promises = (texts: [first: string, second: string, third: string], color: string) =>
  block('menu2', 'promises', {
    style: { ...card, background: '#ffffff', iconcolor: color, textcolor: '#5c626b' },
    data: ['icon-m-mianshenhe1', 'icon-m-manebaoyou1', 'icon-m-tuikuan'].map((iconclass, index) => ({
      iconclass,
      text: texts[index],
      linkurl: '/pagesOthers/notice/detail?id=4',
    })),
  })

/** Icons that lead to the member's orders by status, with the number of those that wait. */
export const orderIcons = block('icongroup', 'orders', {
  params: { rownum: 5 },
  style: {
    margintop: 16,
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
})
