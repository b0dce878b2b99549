import type { Nothing } from '../endpoint'
import type { DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'

/** A team that still takes members. */
export interface OpenTeam {
  id: Id
  avatar: MediaPath
  nickname: string
  count: Numeric
  success_num: Numeric
  end_time: DateTime
  is_join: Flag
  inner_type: Numeric
  /** The level of a team whose price falls with its size. */
  ladder?: Numeric
}

export type ActivityName = 'presell' | 'seckill' | 'groups' | 'groupsRebate' | 'groupsFission'

interface PriceRange {
  min_price: Money
  max_price: Money
}

/** What the activities of every kind tell of a goods; also the activity itself, as a list page loads it. */
export interface ActivityRecord {
  id: Id
  /** Below 0: the activity is over. */
  status?: Numeric
  start_time: DateTime
  end_time: DateTime
  /** Announced before its start. */
  is_preheat?: Flag
  /** The price of goods without options; goods with options have a range. */
  activity_price?: Money
  price?: Money
  price_range?: PriceRange
  activity_stock?: Numeric
  buy_count?: Numeric
  rules?: {
    /** "0": no limit to what one member buys. */
    limit_type?: string
    limit_num?: Numeric
    /** "0": coupons don't count. */
    use_coupon?: Flag
  }
}

export interface SeckillRecord extends ActivityRecord {
  /** Goods without options: the one entry holds their price; else by the ids of the options that take part. */
  goods_info?: { activity_price: Money }[] | Record<string, { activity_price: Money; activity_stock: Numeric }>
}

export interface PresellTerms {
  front_money: Money
  front_money_deduct: Money
  presell_stock: Numeric
}

export interface PresellRecord extends ActivityRecord {
  /** One of `presellType` in `./order`. */
  presell_type: Numeric
  /** Of the goods, or by the ids of the options that take part. */
  goods_info?: PresellTerms | Record<string, PresellTerms>
  price_range?: PriceRange & { min_price_deduct: Money }
  pay_front_start_time?: DateTime
  pay_front_end_time?: DateTime
  pay_final_start_time?: DateTime
  send_type?: Numeric
  send_time?: DateTime
  send_day?: Numeric
  limit_num?: Numeric
  member_goods_count?: Numeric
  presell_stock?: Numeric
}

export interface GroupsRecord extends ActivityRecord {
  goods_info?: SeckillRecord['goods_info']
  /** Group buying: "1" the price falls with the team's size. Free orders: 1 for all, 2 drawn, else in turn. */
  inner_type: Numeric
  every_ladder_min_price?: Record<string, Money>
  has_open?: Numeric
  team?: OpenTeam[]
  /** Free orders: how many were given so far. */
  free_number_count?: Numeric
  more_goods_info?: { goods_id: Id; title: string; thumb: MediaPath }[]
  rules: ActivityRecord['rules'] & {
    /** How many make a team; by level where the price falls with its size. */
    success_num: Numeric | Record<string, Numeric>
    /** "0": nobody buys alone. */
    single_buy?: Flag
    /** Free orders: 1 leads to the rules, and 1 shows the other goods. */
    rules_description_status?: Numeric
    more_goods?: Numeric
  }
}

export interface GroupsRebateRecord extends GroupsRecord {
  /** 1: shows the way to the reward. */
  step?: Numeric
  rules: GroupsRecord['rules'] & {
    /** How many of a full team get the goods; the others get the reward. */
    rand_num?: Numeric
    /** "1" coupons, "2" balance, "3" points, "4" a red packet. */
    rebate_type: string
    /** By goods id; type "1" is a share in percent. */
    rebate_balance?: Record<string, { value: Numeric; type: string }>
    rebate_credit?: Record<string, Numeric>
    rebate_red_package?: { money: Money }
  }
}

export interface Activities {
  presell?: PresellRecord
  seckill?: SeckillRecord
  groups?: GroupsRecord
  groupsRebate?: GroupsRebateRecord
  groupsFission?: GroupsRecord
  /** An activity that is announced and has not begun. */
  preheat_activity?: (SeckillRecord | GroupsRecord | GroupsRebateRecord) & { activity_type: ActivityName }
}

/** The activities of a goods in a list, by name; the shopper's member price and commission are single figures. */
export interface ListedActivities extends Activities {
  member_price?: Money
  commission?: Money
}

export interface FullReduceRecord {
  id: Id
  /** Money off (1) or a discount (2) from an amount on; the same (3, 4) from a number of pieces on. */
  type: Numeric
  status: Numeric
  start_time: DateTime
  end_time: DateTime
  rules: {
    type: Numeric
    /** 1: given once, else each time the threshold is reached. */
    preferential_type: Numeric
    preferential_rules: { condition: Numeric; value: Numeric }[]
  }
}

/** What is granted for an order. */
export interface ShoppingReward {
  coupon_title?: Pick<CouponRecord, 'coupon_sale_type' | 'discount_price' | 'coupon_name' | 'content'>[]
  credit?: Numeric
  balance?: Money
  red_package?: { money: Money }
}

/** The activities of the goods on its own page, by name. */
export interface GoodsActivityMap extends Activities {
  member_price?: { price: Money; min_price: Money; max_price: Money }
  commission?: { max: Money }
  fullReduce?: FullReduceRecord
  full_deduct?: { enough: Money; deduct: Money }[]
  free_dispatch?: {
    full_free_dispatch?: Money
    single_full_unit_num?: Numeric
    single_full_quota_price?: Money
    /** 1: whatever is ordered, to wherever. */
    all_dispatch?: Numeric
  }
  /** Points and balance may pay a part, if they are there. */
  credit?: Nothing
  balance?: Nothing
  shoppingReward?: { reward: ShoppingReward }
  /** Prices of appointment times, by their id. */
  time_list?: Record<string, { min_price: Money }>
}
