import type { MerchantContact, MerchantRecord } from '@/api/records/merchant'
import { vary } from '../vary'

export interface Merchant extends MerchantRecord {
  id: number
  departments: string[]
  industry_id: number
  group_id: number
  lat: number
  lng: number
  contact: MerchantContact
}

export const industries = [
  { id: 1, name: '穿搭' },
  { id: 2, name: '数码家居' },
  { id: 3, name: '美妆个护' },
  { id: 4, name: '食品生鲜' },
  { id: 5, name: '亲子运动' },
]

const shops: [name: string, industry: number, departments: string[], description: string][] = [
  ['Tessaro自营旗舰店', 2, ['家居'], '平台自营，次日送达，售后无忧'],
  ['山雀鞋包铺', 1, ['鞋包'], '通勤与周末，一双好鞋一只好包'],
  ['棉语衣舍', 1, ['服饰'], '只做穿得久的基本款'],
  ['回声数码', 2, ['数码'], '把好声音和好手感带回家'],
  ['SEVYA美妆', 3, ['美妆', '个护'], '温和有效，敏感肌也安心'],
  ['晨露果园', 4, ['生鲜'], '产地直采，坏果包赔'],
  ['馋嘴小院', 4, ['零食', '饮料'], '现烤现发，新鲜到家'],
  ['奔跑吧少年', 5, ['运动'], '专业运动装备'],
  ['小象亲子馆', 5, ['玩具文具', '母婴宠物'], '陪孩子和毛孩子长大'],
  ['老城皮匠', 1, ['鞋包'], '一针一线，三代手艺'],
  ['晴天衣橱', 1, ['服饰'], '每周三上新'],
  ['极光影音', 2, ['数码'], '发烧友开的小店'],
  ['月见草美妆', 3, ['美妆'], '成分透明，无香精'],
  ['净一个护', 3, ['个护'], '全家都能用'],
  ['归家家居', 2, ['家居'], '小户型也有好生活'],
  ['田野上的菜', 4, ['生鲜'], '当日采，次日达'],
  ['甜度刚好', 4, ['零食'], '减糖不减味'],
  ['山泉茶铺', 4, ['饮料'], '明前茶，限量发售'],
  ['大步走户外', 5, ['运动'], '租买都可以'],
  ['纸上时光', 5, ['玩具文具'], '手账人的补给站'],
  ['毛茸茸宠物屋', 5, ['母婴宠物'], '兽医推荐的口粮'],
]

/** The name of the merchant who has closed his shop. */
const closed = '老城皮匠'

/** A merchant's shop. Missing fields are those of a shop that has just opened. */
export const newMerchant = (shop: Pick<Merchant, 'id' | 'name' | 'industry_id'> & Partial<Merchant>): Merchant => ({
  departments: [],
  description: '',
  group_id: 1,
  logo: '',
  background_image: '',
  wap_url: '',
  template_style: 1,
  is_self_shop: 0,
  verify_status: 10,
  sub_shop_status: 1,
  goods_num: 0,
  sales_count: 0,
  view_count: 0,
  lat: 30.27,
  lng: 120.13,
  contact: { mobile: '', qq: '', wechat: '', qrcode: '' },
  ...shop,
})

export const merchants = (): Merchant[] =>
  shops.map(([name, industry_id, departments, description], index) =>
    newMerchant({
      id: index + 1,
      name,
      departments,
      description,
      industry_id,
      group_id: (index % 2) + 1,
      logo: `logos/${String((index % 9) + 1).padStart(2, '0')}.png`,
      // Every third shop has the second look, with its head centred.
      template_style: index % 3 === 2 ? 2 : 1,
      is_self_shop: index === 0 ? 1 : 0,
      sub_shop_tag: index % 3 === 1 ? { id: 1, name: '金牌商家' } : undefined,
      verify_status: index % 2 ? 20 : 10,
      sub_shop_status: name === closed ? 0 : 1,
      sales_count: vary(index, 300, 9000),
      view_count: vary(index + 50, 3000, 90_000),
      lat: 30.27 + index * 0.012,
      lng: 120.13 + index * 0.009,
      contact: {
        mobile: `0571-880001${String(index).padStart(2, '0')}`,
        qq: `80000${index}`,
        wechat: `shop-${index + 1}`,
        qrcode: '',
      },
    }),
  )

/**
 * The merchant of a product. Where a department has two, the first one sells most of it; what has none is sold by the
 * mall itself.
 */
export const merchantOf = (department: string, goodsId: number) => {
  const sellers = shops.flatMap(([, , departments], index) => (departments.includes(department) ? index + 1 : []))
  return sellers[vary(goodsId, 0, 2) ? 0 : 1] ?? sellers[0] ?? 1
}
