import { expect, it } from 'vitest'
import { requestAllAreas } from '@/components/picker/areaService'
import { readDropShip } from './dropShip'

const address = '浙江省杭州市西湖区文三路478号'

it.each([
  [
    `小满/13800000001/张三/${address}/13900002266/多余`,
    { record: { buyer_name: '张三', buyer_mobile: '13900002266', address_code: '330106' } },
  ],
  [
    `小满/\u202d13800000001\u202c/张三/${address} 紫荆花／13900002266\n`,
    { record: { seller_mobile: '13800000001', buyer_mobile: '13900002266', address_detail: '文三路478号 紫荆花' } },
  ],
  [
    '小满/13800000001/张三/北京 北京市，朝阳区，建国路88号/13900002266',
    { record: { address_code: '110105', address_detail: '建国路88号' } },
  ],
  [`小满/13800000001/张三/${address}`, { fault: 'parts' }],
  [`小满/13800000001 /张三/${address}/13900002266`, { fault: 'mobile' }],
  [`小满/13800000001/张三/${address}/12900002266`, { fault: 'mobile' }],
  ['小满/13800000001/张三/月球/13900002266', { fault: 'address' }],
])('reads sender and receiver from %s', async (pasted, expected) => {
  expect(readDropShip(pasted, await requestAllAreas())).toMatchObject(expected)
})
