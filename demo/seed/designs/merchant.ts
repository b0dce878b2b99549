import { flashSale, teamSale } from './families/activities'
import { block } from './page'

/** How some merchants present their products; all others show all of them. */
const goodsOf: Partial<Record<string, object>> = {
  4: { goodsdata: '1', goodsnum: '4' },
  5: { goodsscroll: '1' },
}

/** The blocks of a merchant's front page, as he designed it. */
export const merchantBlocks = (merchant = '') =>
  [
    { ...block('merchantInfo', 'head', { params: {} }), _comIndex_: 'merchantInfo' },
    { ...flashSale('merchant', 'scroll'), data: [] },
    { ...teamSale('groups', 'merchant', 'list'), data: [] },
    block('goods', 'merchant', {
      params: { goodstype: '0', showprice: '1', showproductprice: '1', showsales: '1', ...goodsOf[merchant] },
      style: { liststyle: 'block', margintop: 16, marginleft: 24, marginbottom: 20, buystyle: 'buybtn-6' },
      data: [],
    }),
  ].map((item) => ({ ...item, isShow: true }))
