import { expect, it } from 'vitest'
import { requestAllAreas } from '@/components/picker/areaService'
import { readAddressText } from './addressText'

const hangzhou = { province: '浙江省', city: '杭州市', area: '西湖区', code: '330106' }
const beijing = { province: '北京市', city: '北京市', area: '朝阳区', code: '110105' }

it.each([
  ['浙江省杭州市西湖区文三路478号', { ...hangzhou, details: '文三路478号' }],
  ['浙江杭州西湖区文三路478号 3楼', { ...hangzhou, details: '文三路478号 3楼' }],
  [
    '林小满 138-0000-0001 浙江省 杭州市 西湖区 文三路478号',
    { ...hangzhou, name: '林小满', mobile: '13800000001', details: '文三路478号' },
  ],
  [
    '收货人：林小满\n手机号码：13800000001\n所在地区：浙江省杭州市西湖区\n详细地址：文三路478号',
    { ...hangzhou, name: '林小满', mobile: '13800000001', details: '文三路478号' },
  ],
  ['浙江省杭州市西湖区文三路478号，林小满，13800000001', { ...hangzhou, name: '林小满', mobile: '13800000001' }],
  ['北京市朝阳区建国路88号', { ...beijing, details: '建国路88号' }],
  ['北京市北京市朝阳区建国路88号', beijing],
  ['上海市黄浦区北京东路1号', { province: '上海市', area: '黄浦区', details: '北京东路1号' }],
  ['吉林省长春市朝阳区人民大街1号', { province: '吉林省', city: '长春市', area: '朝阳区' }],
  ['河北省承德县人民路1号', { city: '承德市', area: '承德县', details: '人民路1号' }],
  ['杭州市文三路478号', { province: '浙江省', city: '杭州市', area: '', code: '330100' }],
  // There is one in 北京 and one in 长春.
  ['朝阳区人民路1号', { code: '', province: '' }],
  // In no list, though 大连, 自贡 and 攀枝花 have areas of these names.
  ['台湾省台北市中山区民生东路1号', { code: '' }],
  ['台北市大安区忠孝东路1号', { code: '' }],
  ['香港特别行政区中西区皇后大道1号', { code: '' }],
  ['海淀区中关村大街1号', { city: '北京市', area: '海淀区', details: '中关村大街1号' }],
  ['月球背面1号', { code: '', details: '月球背面1号' }],
])('reads %s', async (text, expected) => {
  expect(readAddressText(text, await requestAllAreas())).toMatchObject(expected)
})
