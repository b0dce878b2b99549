import type { GoodsQuery } from '@/api/records/goods'

/** What the shopper searches for, and how the results are sorted. */
export type Criteria = Required<Pick<GoodsQuery, 'title' | 'category_id' | 'by'>> & { sort: '' | 'sales' | 'price' }
