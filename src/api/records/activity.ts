import type { Nothing } from '../endpoint'
import type { DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'

/** A team that others can still join. */
export interface OpenTeam {
  id: Id
  avatar: MediaPath
  nickname: string
  count: Numeric
  success_num: Numeric
  end_time: DateTime
  is_join: Flag
  inner_type: Numeric
  /** The level of the team, if larger teams pay less. */
  ladder?: Numeric
}

export type ActivityName = 'presell' | 'seckill' | 'groups' | 'groupsRebate' | 'groupsFission'

interface PriceRange {
  min_price: Money
  max_price: Money
}

/** The fields of a product's activity, whatever its kind; also the activity itself, as list pages load it. */
export interface ActivityRecord {
  id: Id
  /** Below 0: the activity is over. */
  status?: Numeric
  start_time: DateTime
  end_time: DateTime
  /** Whether the activity is announced before its start. */
  is_preheat?: Flag
  /** The price of a product without options; with options it has a range. */
  activity_price?: Money
  price?: Money
  price_range?: PriceRange
  activity_stock?: Numeric
  buy_count?: Numeric
  rules?: {
    /** "0": no limit to what one member buys. */
    limit_type?: string
    limit_num?: Numeric
    /** "0": coupons can't be used. */
    use_coupon?: Flag
  }
}

export interface SeckillRecord extends ActivityRecord {
  /** A list with one entry for a product without options; else a record by the ids of the options in the activity. */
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
  /** The terms of the product, or a record by the ids of the options in the activity. */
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
  /** Ordinary groups: "1" larger teams pay less. Free orders: 1 for all members, 2 by lot, else in turn. */
  inner_type: Numeric
  every_ladder_min_price?: Record<string, Money>
  has_open?: Numeric
  team?: OpenTeam[]
  /** For free orders: how many were given so far. */
  free_number_count?: Numeric
  more_goods_info?: { goods_id: Id; title: string; thumb: MediaPath }[]
  rules: ActivityRecord['rules'] & {
    /** The size of a team, or a record by level if larger teams pay less. */
    success_num: Numeric | Record<string, Numeric>
    /** "0": the product can't be bought without a team. */
    single_buy?: Flag
    /** For free orders: 1 shows a link to the rules, and 1 shows the other products. */
    rules_description_status?: Numeric
    more_goods?: Numeric
  }
}

export interface GroupsRebateRecord extends GroupsRecord {
  /** 1: shows a link to the reward. */
  step?: Numeric
  rules: GroupsRecord['rules'] & {
    /** How many members of a complete team get the product; the others get the reward. */
    rand_num?: Numeric
    /** "1" coupons, "2" balance, "3" points, "4" a red packet. */
    rebate_type: string
    /** The rewards by the id of the product; with type "1" the reward is in percent of the price. */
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

/** The activities of a product in a list, by name. Here member price and commission are single amounts. */
export interface ListedActivities extends Activities {
  member_price?: Money
  commission?: Money
}

export interface FullReduceRecord {
  id: Id
  /** 1 an amount off, 2 a percentage off, both from a total on; 3 and 4 the same from a number of pieces on. */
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

/** The rewards for an order. */
export interface ShoppingReward {
  coupon_title?: Pick<CouponRecord, 'coupon_sale_type' | 'discount_price' | 'coupon_name' | 'content'>[]
  credit?: Numeric
  balance?: Money
  red_package?: { money: Money }
}

/** The activities of a product on its own page, by name. */
export interface GoodsActivityMap extends Activities {
  member_price?: { price: Money; min_price: Money; max_price: Money }
  commission?: { max: Money }
  fullReduce?: FullReduceRecord
  full_deduct?: { enough: Money; deduct: Money }[]
  free_dispatch?: {
    full_free_dispatch?: Money
    single_full_unit_num?: Numeric
    single_full_quota_price?: Money
    /** 1: free delivery for every order, to every place. */
    all_dispatch?: Numeric
  }
  /** Present if points or balance may pay a part. */
  credit?: Nothing
  balance?: Nothing
  shoppingReward?: { reward: ShoppingReward }
  /** The prices of bookable times, by their id. */
  time_list?: Record<string, { min_price: Money }>
}
