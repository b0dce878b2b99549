/*
 * Gives `seckill` and `groups` blocks one common shape, so that code written for one kind's params
 * and cards fits the other.
 */
import type { ActivityRecord } from '@/api/records/activity'
import type { DecorateGoodsItem } from './goods'

interface ActivityGoods {
  params: {
    /** The activity whose goods the block shows. */
    activeInfo?: ActivityRecord
    activityData?: Partial<ActivityRecord>
  }
  style: object
  data: DecorateGoodsItem[]
}

declare module '../types' {
  interface DecorateKinds {
    seckill: ActivityGoods
    groups: ActivityGoods
  }
}
