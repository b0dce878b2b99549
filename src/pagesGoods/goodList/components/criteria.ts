import type { GoodsQuery } from '@/api/records/goods'

/** What the shopper looks for, and in which order. */
export type Criteria = Required<Pick<GoodsQuery, 'title' | 'category_id' | 'by'>> & { sort: '' | 'sales' | 'price' }
