import type { GoodsCategory } from '@/api/records/category'
import type { Goods } from './goods'

export interface Category extends GoodsCategory {
  id: number
  /** The goods of the category and of those below it. */
  goods: number[]
  children: Category[]
}

const category = (id: number, name: string, goods: Goods[], children: Category[] = []): Category => ({
  id,
  name,
  thumb: goods[0].thumb,
  goods: goods.map((item) => item.id),
  children,
})

/** Each department with its best sellers and its new goods below it. */
export const categories = (goods: Goods[]): Category[] =>
  [...new Set(goods.map(({ department }) => department))].map((department, index) => {
    const own = goods.filter((item) => item.department === department)
    const id = (index + 1) * 100
    const parts = { 全部: own, 热卖: own.filter(({ is_hot }) => is_hot), 新品: own.filter(({ is_new }) => is_new) }
    const children = Object.entries(parts).filter(([, part]) => part.length)
    return category(
      id,
      department,
      own,
      children.map(([name, part], place) => category(id + place + 1, name, part)),
    )
  })
