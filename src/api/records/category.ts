import type { Flag, Id, MediaPath, Numeric } from './common'

export interface GoodsCategory {
  id: Id
  name: string
  thumb: MediaPath
  advimg?: MediaPath
  advurl?: string
  children?: GoodsCategory[]
}

export interface CategoryTree {
  /** The number of levels below the first: 0, 1 or 2. */
  level: Numeric
  /** 1: square pictures. */
  style: Numeric
  /** "1": the page has a horizontal row of categories. */
  template_type?: Flag
  title: string
  list: GoodsCategory[]
}
