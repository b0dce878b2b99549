import type {
  GroupsRebateRecord,
  GroupsRecord,
  ListedActivities,
  PresellRecord,
  SeckillRecord,
} from '@/api/records/activity'
import type { Id, Numeric } from '@/api/records/common'
import type { BuyButton, GoodsType, PluginAccount } from '@/api/records/goods'

/** A goods on a card of a designed page. */
export interface DecorateGoodsItem {
  /** The goods to open; of a points-mall item its own id. */
  gid: Id
  id?: Id
  title: string
  sub_title: string
  /** Address of the picture. */
  thumb?: string
  price?: number
  /** Struck through. */
  productprice?: number
  sales: Numeric
  stock: Numeric
  has_option?: Numeric
  type?: GoodsType
  commission?: Numeric | null
  plugin_account?: PluginAccount
  buy_button_type?: Numeric
  buy_button_status?: Numeric
  buy_button_settings?: BuyButton
  activities?: ListedActivities
  /** The activity under which the card sells the goods. */
  presellData?: PresellRecord | null
  seckillData?: SeckillRecord | null
  groupsData?: GroupsRecord | null
  groupsRebateData?: GroupsRebateRecord | null
  groupsFissionData?: GroupsRecord | null

  /** An item of the points mall, which costs points and money. */
  credit_good?: true
  goods_id?: Id
  credit_shop_credit?: Numeric
  credit_shop_price?: Numeric
  /** "0" goods, "1" a coupon. */
  act_type?: '0' | '1'
  coupon_sale_type?: string
  shop_coupon_balance?: Numeric
  shop_coupon_credit?: Numeric
}

declare module '../types' {
  interface DecorateKinds {
    goods: {
      params: object
      style: object
      data: DecorateGoodsItem[]
    }
  }
}
