import type { DecorateKinds } from '@/api/records/design/types'
import { goodsGroup } from '../goodsGroup'
import { block, customPage } from '../page'

type Credit = DecorateKinds['credit']

const creditHead = (key: string, params: Credit['params'], style: Credit['style']) =>
  block('credit', key, {
    params: {
      creditBtn: ['0', '1'],
      recordicon: 'icon-m-jifen',
      ordericon: 'icon-m-fenxiaodingdan',
      showsearch: '1',
      tiptext: '搜索积分商品',
      cardtype: 'color',
      ...params,
    },
    style: {
      margintop: 16,
      marginleft: 24,
      marginbottom: 16,
      betweenmargin: 16,
      borderadius: 16,
      recordiconcolor: '#f79009',
      recordtextcolor: '#1f2329',
      ordericoncolor: '#f79009',
      ordertextcolor: '#1f2329',
      bgcolor: '#ffffff',
      iconcolor: '#7b818a',
      textcolor: '#7b818a',
      ...style,
    },
  })

const items = goodsGroup('credit', { params: { goodstype: '1', creditgoodsdata: '1', goodsnum: '6' } })

/** The front page of the points mall. */
export const credit = customPage(22, '积分商城', [
  creditHead(
    'band',
    { temptype: 'color' },
    {
      styletype: 'two',
      tempcolor: '#ff7a5c',
      cardcolor: '#ffffff',
      membercolor: '#1f2329',
      creditcolor: '#d92d20',
      rulecolor: '#5c626b',
      recordbcolor: '#f5c99a',
      orderbcolor: '#f5c99a',
    },
  ),
  items,
])

export const plainCredit = customPage(23, '积分兑换', [
  creditHead(
    'plain',
    { showsearch: '0' },
    {
      styletype: 'one',
      cardcolor: '#3a2a33',
      membercolor: '#ffffff',
      creditcolor: '#ffc53d',
      rulecolor: '#ffffff',
      btncolor: '#ffffff',
    },
  ),
  items,
])
