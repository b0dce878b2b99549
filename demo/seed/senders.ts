import type { DropShipRecord } from '@/api/records/dropShip'

/** The senders in whose names members let orders go out. */
export const senders = (): (DropShipRecord & { member_id: number })[] => [
  { id: 1, member_id: 1, type: 1, seller_name: '小满的店', seller_mobile: '13800000001' },
  { id: 2, member_id: 1, type: 1, seller_name: '西湖边的礼品铺', seller_mobile: '13900002266' },
  {
    id: 3,
    member_id: 1,
    type: 0,
    seller_name: '小满的店',
    seller_mobile: '13800000001',
    buyer_name: '王阿姨',
    buyer_mobile: '13700003344',
    address_province: '浙江省',
    address_city: '杭州市',
    address_area: '拱墅区',
    address_detail: '莫干山路1418号3幢602室',
    address_code: '330105',
    drop_ship_string: '小满的店/13800000001/王阿姨/浙江省杭州市拱墅区莫干山路1418号3幢602室/13700003344',
  },
]
