import { flashSale, teamSale } from './families/activities'
import { block } from './page'

/** The blocks of a merchant's own front page, as he chose them. */
export const merchantBlocks = [
  { ...block('merchantInfo', 'head', { params: {} }), _comIndex_: 'merchantInfo' },
  { ...flashSale('merchant', 'scroll'), data: [] },
  { ...teamSale('groups', 'merchant', 'list'), data: [] },
  block('goods', 'merchant', {
    params: { goodstype: '0', showprice: '1', showproductprice: '1', showsales: '1' },
    style: { liststyle: 'block', margintop: 16, marginleft: 24, marginbottom: 20, buystyle: 'buybtn-6' },
    data: [],
  }),
].map((item) => ({ ...item, isShow: true }))
