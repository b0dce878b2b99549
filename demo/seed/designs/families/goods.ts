import { goodsGroup } from '../goodsGroup'
import { customPage, heading } from '../page'

export const goodsGroups = customPage(7, '商品组', [
  heading('two', '一行两个'),
  goodsGroup('two', {
    params: { showicon: '1' },
    style: { goodsicon: 'hotsale', iconstyle: 'rectangle' },
    goods: [1, 2, 3, 4],
  }),
  heading('list', '列表'),
  goodsGroup('list', {
    params: { goodsdata: '1', cateid: 300, goodsnum: '3', commisionstyle: '1', commisiontext: '赚' },
    style: { liststyle: 'list', buystyle: 'buybtn-6', commisionopcaity: 80 },
  }),
  heading('three', '一行三个'),
  goodsGroup('three', {
    params: { goodsdata: '3', showicon: '1', showsales: '0' },
    style: { liststyle: 'block three', goodsicon: 'isnew', iconstyle: 'triangle', buystyle: 'buybtn-1' },
    goods: [1, 2, 3, 4, 5, 6],
  }),
  heading('one', '一行一个'),
  goodsGroup('one', {
    params: { goodsdata: '5' },
    style: { liststyle: 'block one', buystyle: 'buybtn-3' },
    goods: [1, 2],
  }),
  heading('rows', '横向滑动'),
  goodsGroup('scroll-three', {
    params: { goodsdata: '4', goodsscroll: '1', showsales: '0', showproductprice: '0' },
    style: { liststyle: 'block three', buystyle: '' },
    goods: [1, 2, 3, 4, 5, 6],
  }),
  goodsGroup('scroll-two', {
    params: { goodsdata: '1', cateid: 200, goodsscroll: '1' },
    style: { liststyle: 'block two', buystyle: 'buybtn-5' },
  }),
  goodsGroup('scroll-list', {
    params: { goodsdata: '1', cateid: 400, goodsscroll: '1' },
    style: { liststyle: 'list', buystyle: 'buybtn-4' },
  }),
  heading('marked', '角标、佣金与底图'),
  goodsGroup('marked', {
    params: {
      goodsdata: '1',
      cateid: 700,
      goodsnum: '4',
      showicon: '2',
      goodsiconsrc: 'menu/fresh.png',
      iconposition: 'right top',
      productpricetext: '门市价',
      commisionstyle: '0',
      componentbg: '2',
      bgimg: 'banners/fresh-fruit.jpg',
    },
    style: {
      margintop: 24,
      marginbottom: 24,
      iconzoom: 24,
      iconpaddingtop: 12,
      iconpaddingleft: 12,
      commissionBackground: '#15943a',
      commisionopcaity: 70,
    },
  }),
  heading('credit', '积分商城'),
  goodsGroup('credit', {
    params: { goodstype: '1', creditgoodsdata: '1', goodsnum: '4' },
    style: { background: '#fffaf0', pricecolor: '#c0701a', buybtncolor: '#c0701a' },
  }),
])
