import type { ChainShopRecord } from '@/api/records/chainShop'

interface ChainShop extends ChainShopRecord {
  id: number
  group_id: number
}

/** The stores of the chain. The first member is in 西湖区; the last store is in another city. */
const stores: [name: string, area: string, address: string, lat: number, lng: number, hours?: string][] = [
  ['西湖文三路店', '西湖区', '文三路478号华星时代广场1楼', 30.2766, 120.1262],
  ['武林广场旗舰店', '拱墅区', '武林广场21号负一层B112', 30.2741, 120.1634],
  ['滨江星光店', '滨江区', '江南大道228号星光国际广场2楼', 30.2084, 120.2119],
  ['未来科技城店', '余杭区', '文一西路988号欧美金融城B座1楼', 30.2837, 120.0086],
  ['下沙龙湖店', '钱塘区', '金沙大道560号龙湖天街3楼', 30.3087, 120.3371],
  ['黄龙体育中心店', '西湖区', '黄龙路5号恒励宾馆旁', 30.2691, 120.1337, '00:00-24:00'],
  ['湖滨银泰店', '上城区', '延安路258号B1层', 30.2519, 120.1622, '10:00-22:00'],
  ['城西银泰店', '拱墅区', '丰潭路380号负一层', 30.3012, 120.1078, '10:00-22:00'],
  ['萧山万象汇店', '萧山区', '金城路927号2楼', 30.1839, 120.2668],
  ['良渚文化村店', '余杭区', '良渚街道好运街66号', 30.3748, 120.0397, '08:00-20:00'],
  ['临安钱王店', '临安区', '钱王大街856号', 30.2336, 119.7248, '08:30-20:30'],
  ['富阳东方茂店', '富阳区', '江滨西大道10号3楼', 30.0489, 119.9518],
  ['千岛湖骑龙巷店', '淳安县', '千岛湖镇新安大街1号', 29.6084, 119.0421, '09:00-18:00'],
]

export const chainShops = (): ChainShop[] =>
  stores.map(([name, area, address, lat, lng, hours = '09:00-21:30'], index) => ({
    id: index + 1,
    group_id: (index % 2) + 1,
    logo: 'logos/11.png',
    name,
    labels: index % 2 ? [{ name: '24小时取货' }] : [{ name: '可停车' }, { name: '支持自提' }],
    business_time: index === 1 ? '10:00-22:00' : hours,
    province: '浙江省',
    city: '杭州市',
    area,
    address,
    lat,
    lng,
    telephone: `0571-880002${String(index).padStart(2, '0')}`,
    distance: 0,
    proof_show: index === 1 ? '1' : '0',
    proof: index === 1 ? ['cubes/fresh-daily.jpg', 'cubes/comfy-home.jpg'] : [],
    verify_point: { id: (index % 3) + 1 },
  }))
