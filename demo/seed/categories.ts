import type { GoodsCategory } from '@/api/records/category'
import type { Goods } from './goods'

export interface Category extends GoodsCategory {
  id: number
  /** The ids of the products in the category and in those below it. */
  goods: number[]
  children: Category[]
}

/** The categories below each department, each with the products that belong to it, by the names of their pictures. */
const shelves: Record<string, Record<string, string>> = {
  鞋包: {
    鞋靴: 'sneakers slippers rain-boots',
    女包: 'handbag tote bucket-bag clutch',
    箱包皮具: 'suitcase backpack wallet',
  },
  服饰: { 上装: 't-shirt sweaters', 裙装裤装: 'dress jeans', 配饰: 'cap umbrella sunglasses socks scarf beanie' },
  数码: {
    手机平板: 'phone power-bank',
    影音: 'headphones earbuds speaker camera',
    电脑办公: 'laptop keyboard mouse',
    智能穿戴: 'watch',
  },
  美妆: { 彩妆: 'lipstick powder nail-polish foundation brushes', 护肤: 'serum sunscreen cream mask', 香水: 'perfume' },
  个护: {
    洗护: 'shampoo bath-bombs hand-wash soap',
    电器: 'hair-dryer toothbrush razor',
    毛巾纸品: 'towels tissues comb',
  },
  家居: { 家具灯饰: 'armchair lamp clock', 装饰: 'plant candle vase cushions', 餐厨: 'mugs teapot pan' },
  生鲜: {
    水果: 'strawberries oranges avocados watermelon apples blueberries',
    蔬菜蛋品: 'tomatoes eggs carrots',
    海鲜: 'salmon',
  },
  零食: { 糕点: 'doughnuts macarons cake cookies mooncakes', 糖巧坚果: 'chocolate nuts honey candy', 膨化: 'crisps' },
  饮料: { 茶咖: 'milk-tea coffee tea', 果汁汽水: 'soda juice coconut water', 乳品: 'milk yogurt', 酒水: 'wine' },
  运动: {
    球类: 'basketball football tennis badminton',
    健身: 'yoga-mat dumbbells boxing',
    户外: 'tent bottle skateboard',
  },
  玩具文具: { 益智玩具: 'train blocks rings cube', 玩偶: 'teddy duck', 文具: 'globe notebooks pencils palette' },
  母婴宠物: {
    宝宝用品: 'baby-bottle bodysuit powder nappies rattle pacifier',
    宠物: 'cat-food pet-bowl scratcher leash',
  },
}

const category = (id: number, name: string, goods: Goods[], children: Category[] = []): Category => ({
  id,
  name,
  thumb: goods[0].thumb,
  goods: goods.map((item) => item.id),
  children,
})

/** The campaign whose picture stands above the categories of a department. */
const campaigns: Record<string, string> = {
  鞋包: 'travel',
  服饰: 'shopping-season',
  数码: 'electronics-night',
  美妆: 'beauty-week',
  个护: 'clean-home',
  家居: 'easy-home',
  生鲜: 'fresh-fruit',
  零食: 'mid-autumn',
  饮料: 'coffee-time',
  运动: 'move-more',
  玩具文具: 'back-to-school',
  母婴宠物: 'baby-season',
}

/** The last part of the name of a product's picture: "lamp" for "goods/home-lamp.jpg". */
const shownOn = ({ thumb }: Goods) => thumb.replace(/^goods\/[a-z]+-|\.jpg$/g, '')

/** The departments, with their categories below them. */
export const categories = (goods: Goods[]): Category[] =>
  Object.entries(shelves).map(([department, parts], index) => {
    const own = goods.filter((item) => item.department === department)
    const id = (index + 1) * 100
    const children = Object.entries(parts).flatMap(([name, pictures], place) => {
      const part = own.filter((item) => pictures.split(' ').includes(shownOn(item)))
      return part.length ? [category(id + place + 1, name, part)] : []
    })
    const advurl = `/pagesGoods/goodList/index?category_id=${id}`
    return { ...category(id, department, own, children), advimg: `banners/${campaigns[department]}.jpg`, advurl }
  })

const floors: Record<string, string[]> = {
  食品: ['生鲜', '零食', '饮料'],
  穿搭: ['鞋包', '服饰'],
  个人护理: ['美妆', '个护'],
  家与生活: ['家居', '数码', '运动', '玩具文具', '母婴宠物'],
}

/** Adds a level above the departments: the floors of a large store. */
export const onFloors = (departments: Category[]): Category[] =>
  Object.entries(floors).map(([name, names], index) => {
    const children = departments.filter((department) => names.includes(department.name))
    const [{ thumb, advimg, advurl }] = children
    return { id: index + 1, name, thumb, advimg, advurl, goods: children.flatMap(({ goods }) => goods), children }
  })
