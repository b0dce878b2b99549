/** The places that the map service knows. It returns the one nearest to the shopper. */
const cities: [province: string, city: string, district: string, adcode: string, lat: number, lng: number][] = [
  ['浙江省', '杭州市', '西湖区', '330106', 30.27, 120.13],
  ['上海市', '上海市', '黄浦区', '310101', 31.23, 121.48],
  ['北京市', '北京市', '东城区', '110101', 39.93, 116.42],
  ['广东省', '广州市', '天河区', '440106', 23.12, 113.36],
  ['广东省', '深圳市', '南山区', '440305', 22.53, 113.93],
  ['四川省', '成都市', '武侯区', '510107', 30.64, 104.04],
  ['湖北省', '武汉市', '江汉区', '420103', 30.6, 114.27],
  ['陕西省', '西安市', '雁塔区', '610113', 34.21, 108.94],
]

export const places = cities.map(([province, city, district, adcode, lat, lng]) => ({
  addressComponent: { province, city, district, adcode },
  lat,
  lng,
}))
