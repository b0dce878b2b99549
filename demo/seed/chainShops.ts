import type { ChainShopRecord } from '@/api/records/chainShop'

export interface ChainShop extends ChainShopRecord {
  id: number
  group_id: number
}

const stores: [name: string, area: string, address: string, lat: number, lng: number][] = [
  ['西湖文三路店', '西湖区', '文三路478号华星时代广场1楼', 30.2766, 120.1262],
  ['武林广场旗舰店', '拱墅区', '武林广场21号负一层B112', 30.2741, 120.1634],
  ['滨江星光店', '滨江区', '江南大道228号星光国际广场2楼', 30.2084, 120.2119],
  ['未来科技城店', '余杭区', '文一西路988号欧美金融城B座1楼', 30.2837, 120.0086],
  ['下沙龙湖店', '钱塘区', '金沙大道560号龙湖天街3楼', 30.3087, 120.3371],
]

export const chainShops = (): ChainShop[] =>
  stores.map(([name, area, address, lat, lng], index) => ({
    id: index + 1,
    group_id: (index % 2) + 1,
    logo: 'logos/11.png',
    name,
    labels: index % 2 ? [{ name: '24小时取货' }] : [{ name: '可停车' }, { name: '支持自提' }],
    business_time: index === 1 ? '10:00-22:00' : '09:00-21:30',
    province: '浙江省',
    city: '杭州市',
    area,
    address,
    lat,
    lng,
    telephone: `0571-8800020${index}`,
    distance: 0,
    proof_show: '0',
    proof: [],
    verify_point: { id: (index % 3) + 1 },
  }))
