/** The blocks of a merchant's own front page, as he chose them. */
export const merchantBlocks = [
  {
    id: 'merchantInfo',
    type: 'merchantInfo',
    _comIndex_: 'merchantInfo',
    isShow: true,
    params: {},
    style: {},
    data: [],
  },
  {
    id: 'title',
    type: 'title',
    _comIndex_: 'title_merchant',
    isShow: true,
    params: { title: '店铺热卖', titleweight: 'bold', showmore: '0' },
    style: {
      paddingtop: 20,
      paddingleft: 24,
      paddingbottom: 0,
      background: '#ffffff',
      textalign: 'left',
      titlesize: 32,
    },
    data: [],
  },
  {
    id: 'goods',
    type: 'goods',
    _comIndex_: 'goods_merchant',
    isShow: true,
    params: { goodstype: '0', showtitle: '1', showprice: '1', showsales: '1', buybtn: '1' },
    style: { liststyle: 'block', margintop: 0, marginleft: 24, marginbottom: 20, background: '#ffffff' },
    data: [],
  },
]
