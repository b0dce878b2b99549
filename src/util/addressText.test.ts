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
  ['吉林市船营区解放中路1号', { province: '吉林省', city: '吉林市', area: '船营区', details: '解放中路1号' }],
  ['河北省承德县人民路1号', { city: '承德市', area: '承德县', details: '人民路1号' }],
  ['杭州市文三路478号', { province: '浙江省', city: '杭州市', area: '', code: '330100' }],
  ['天津市市辖区和平区南京路1号', { city: '天津市', area: '和平区', details: '南京路1号' }],
  ['新疆伊犁伊宁市解放路1号', { city: '伊犁哈萨克自治州', area: '伊宁市' }],
  ['贵州省黔东南州凯里市韶山路1号', { city: '黔东南苗族侗族自治州', area: '凯里市' }],
  // There is one in 北京 and one in 长春.
  ['朝阳区人民路1号', { code: '', province: '' }],
  // In no list, though 大连, 自贡 and 攀枝花 have areas of these names.
  ['台湾省台北市中山区民生东路1号', { code: '' }],
  ['台北市大安区忠孝东路1号', { code: '' }],
  ['香港特别行政区中西区皇后大道1号', { code: '' }],
  ['海淀区中关村大街1号', { city: '北京市', area: '海淀区', details: '中关村大街1号' }],
  // There is one in 南昌, too.
  ['文三路478号, 西湖区, 杭州市, 浙江省', { code: '' }],
  ['月球背面1号', { code: '', details: '月球背面1号' }],
])('reads %s', async (text, expected) => {
  expect(readAddressText(text, await requestAllAreas())).toMatchObject(expected)
})

const street = '浙江省杭州市西湖区文三路478号'

it.each([
  ['林小满', '13800000001', `林小满收 13800000001 ${street}`],
  ['林小满', '13800000001', `${street}，林小满（收），+86 138-0000-0001`],
  ['林小满', '13800000001', `${street}林小满13800000001`],
  ['林小满', '13800000001', `【收件人】林小满【电话】13800000001【地址】${street}`],
  ['林小满', '13800000001', `林小满+13800000001+${street}`],
  ['林小满', '13800000001', `林小满-１３８００００００01-${street} 310000`],
  ['林小满', '13800000001', `所在地区：浙江省杭州市西湖区\n详细地址：${street}\n收货人：林小满\n手机：13800000001`],
  ['林小满', '13800000001', `林小满 0571-88001234 13800000001/13900002266 ${street}`],
  ['林小满', '0571-88001234转801', `收件人 林小满 电话 （0571）88001234转801 地址 ${street}`],
  ['林小满[1234]', '13800000001-1234', `林小满[1234] 13800000001-1234 ${street}`],
  ['Lily', '13800000001', `姓名：Lily\n电话：\u202d138 0000 0001\u202c\n地址：${street}`],
  ['Lily Wang', '13800000001', `${street} Lily Wang 13800000001`],
  ['阿依古丽·买买提', '13800000001', `${street} 阿依古丽·买买提 13800000001`],
  ['李', '13800000001', `李 13800000001 ${street}`],
  ['', '13800000001', `13800000001 ${street}`],
])('finds "%s" and "%s" in %s', async (name, mobile, text) => {
  const person = { name, mobile, details: '文三路478号', code: '330106' }
  expect(readAddressText(text, await requestAllAreas())).toMatchObject(person)
})

it('takes no place for a name', async () => {
  const text = `帮我寄到 ${street} 紫荆花 菜鸟驿站代收 林小满 13800000001`
  const person = { name: '林小满', details: '文三路478号 紫荆花 菜鸟驿站代收 帮我寄到' }
  expect(readAddressText(text, await requestAllAreas())).toMatchObject(person)
})
