import type { AddressRecord } from '@/api/records/address'

export interface Address extends AddressRecord {
  id: number
  member_id: number
}

export const addresses = (): Address[] => [
  {
    id: 1,
    member_id: 1,
    name: '林小满',
    mobile: '13800000001',
    province: '浙江省',
    city: '杭州市',
    area: '西湖区',
    address: '文三路398号东信大厦6幢1203室',
    address_code: '330106',
    is_default: 1,
  },
  {
    id: 2,
    member_id: 1,
    name: '林建国',
    mobile: '13900002266',
    province: '江苏省',
    city: '苏州市',
    area: '姑苏区',
    address: '平江路丁香巷18号',
    address_code: '320508',
    is_default: 0,
  },
  {
    id: 3,
    member_id: 2,
    name: '周越',
    mobile: '13800000002',
    province: '四川省',
    city: '成都市',
    area: '武侯区',
    address: '科华北路99号2单元802',
    address_code: '510107',
    is_default: 1,
  },
]
