import type { GoodsGroup } from '@/api/records/design/goods'
import { block } from './page'

interface Choice {
  params?: Partial<GoodsGroup['params']>
  style?: Partial<GoodsGroup['style']>
  /** The products to show. For new, hot and recommended products, only their number counts. */
  goods?: number[]
}

/** A list of products that the operator has chosen one by one. */
export const chosenGoods = (...ids: number[]) => ids.map((id) => ({ gid: id, id }))

/** A block with products, as the back office creates it: two in a row, with price, sales and a button to buy. */
export const goodsGroup = (key: string, { params, style, goods = [1] }: Choice = {}) =>
  block('goods', key, {
    params: {
      goodstype: '0',
      goodsdata: '0',
      goodssort: '0',
      goodsnum: '6',
      goodsscroll: '0',
      showprice: '1',
      showproductprice: '1',
      showsales: '1',
      salestext: '销量',
      commisionstyle: '-1',
      saleout: '0',
      showicon: '0',
      componentbg: '0',
      ...params,
    },
    style: {
      liststyle: 'block two',
      margintop: 16,
      marginleft: 24,
      marginbottom: 0,
      topradius: 16,
      bottomradius: 16,
      background: '#ffffff',
      titlecolor: '#1f2329',
      pricecolor: '#ff3c29',
      productpricecolor: '#6b717b',
      salescolor: '#6b717b',
      buystyle: 'buybtn-2',
      buybtncolor: '#ff3c29',
      ...style,
    },
    data: chosenGoods(...goods),
  })
