import { getActivityDetailPage } from '@/common/decorator/designs/activityDetail'
import type { DesignedPage } from '@/common/decorator/types'

/** The detail page of goods: as the app draws it for goods in an activity, with a cart. */
export const goodsDetail: DesignedPage = {
  ...getActivityDetailPage('seckill').page,
  id: 11,
  type: '11',
  common: { title: '商品详情', background_color: '#f5f6f8' },
}
