import type { DecorateKinds } from '@/api/records/design/types'
import { industries } from '../../merchants'
import { block, customPage, heading } from '../page'

type Merchants = DecorateKinds['merchgroup']

export const merchantGroup = (
  key: string,
  params: Merchants['params'],
  style: Merchants['style'] = {},
  ids: number[] = [],
) =>
  block('merchgroup', key, {
    params: {
      maxnum: 4,
      showtype: 'good',
      showgoodsnum: '1',
      logostyle: 'round',
      showenterbtn: '1',
      enterbtntype: 0,
      enterbtntext: '进店',
      enterbtnicon: 'icon-m-right',
      styletype: 'common',
      ...params,
    },
    style: {
      margintop: 16,
      marginleft: 24,
      marginbottom: 0,
      betweenmargin: 16,
      borderradiustop: 16,
      borderradiusbottom: 16,
      background: '#ffffff',
      enterbtnborderradius: 48,
      ...style,
    },
    data: ids.map((id) => ({ id })),
  })

export const merchants = customPage(25, '店铺街', [
  merchantGroup('industries', { merchdata: '1', industries }),
  heading('chosen', '编辑推荐'),
  merchantGroup(
    'chosen',
    { merchdata: '0', styletype: 'price', pricetype: 'in', enterbtntype: 1, logostyle: 'square' },
    { inpricecolor: '#ffffff', inpricebgcolor: '#000000', inpricebgopacity: 0.5 },
    [2, 5],
  ),
  heading('all', '全部店铺'),
  merchantGroup('all', { merchdata: '3', showtype: 'list', enterbtntype: 2, maxnum: 5 }),
  block('blank', 'end', { style: { height: 32 } }),
])
