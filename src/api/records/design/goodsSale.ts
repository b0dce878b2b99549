import type { ActivityName, FullReduceRecord, GoodsActivityMap } from '@/api/records/activity'
import type { Money, Numeric } from '@/api/records/common'
import type { OfferedCoupon } from '@/api/records/coupon'
import type { GoodsDetail } from '@/api/records/goods'
import type { Chosen, SoldByAgreement } from './goodsDetail'

/** A threshold of a full reduction, with the words and signs around its two figures: 满 ￥100 减 ￥10, 满 2 打 8 折. */
interface ReductionRule {
  condition: Numeric
  value: Numeric
  middle: '减' | '打'
  startUnit: '￥' | ''
  endUnit: '￥' | ''
  end: '折' | ''
}

type FreeDelivery = keyof NonNullable<GoodsActivityMap['free_dispatch']>

export interface Reduction extends Omit<FullReduceRecord, 'rules'> {
  /** 1: given once, else each time the threshold is reached. */
  preferential_type: Numeric
  rules: ReductionRule[]
}

export type Promotion =
  | { type: 'fullReduce'; name: '满减' | '满折'; data: Reduction }
  | { type: 'full'; name: '满减'; enough: Money; deduct: Money }
  | { type: 'freeExpress'; name: '包邮'; classify: FreeDelivery; value: Numeric }
  /** Points or balance pay a part: "1" without a limit, "2" up to the price. */
  | { type: 'score' | 'balance'; deduction_type: '1' | '2'; deduction_price: Numeric }

interface Row {
  label: string
  name: string
}

/** The content of a row, and of the sheet that it opens. */
export type SaleRow = Row &
  (
    | { type: 'coupon'; items: OfferedCoupon[] }
    | { type: 'active'; url: 'active'; items: Promotion[] }
    /** Services. */
    | { type: 'biaoqian'; items: GoodsDetail['label'] }
    /** The regions that the product isn't sent to, or the only ones that it is sent to. */
    | { type: 'bupeisong'; content: { value: string } }
    /** Delivery by a rider within the city. */
    | { type: 'samecity'; url: 'samecity'; content: { value: string }; chooseAdr: boolean }
  )

export type SaleRowKind = SaleRow['type']

type ActivityData = NonNullable<GoodsActivityMap[ActivityName]>

/** The row with the points where the product is picked up or verified. */
export interface PickupRow {
  is_verify: boolean
  title?: '自提点' | '核销点'
  /** "3个" */
  dispatch_verify_point_count?: string
  /** The nearest point, once the shopper has looked for one. */
  verify_point_title?: string
  verify_point_distance?: Numeric
}

declare module './types' {
  interface DecorateKinds {
    /** Coupons, promotions, services and delivery, and the open teams of the product. */
    detail_sale: {
      params: SoldByAgreement & {
        /** The look of a service: "0" a filled tag, "1" a dot, else a tick. */
        label_style?: string
        activityName?: ActivityName | ''
        activityData?: ActivityData
        /** The goods are in an activity, or in one that is announced. */
        isBargain?: boolean
        goods?: GoodsDetail
      }
      style: Chosen<
        | 'titlecolor'
        | 'textcolor'
        | 'couponBackground'
        | 'servercolor'
        | 'serverTextColor'
        | 'activeTagColor'
        | 'numcolor'
      >
      data?: SaleRow[]
      verifyData?: PickupRow
    }
  }
}
