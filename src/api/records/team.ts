import type { ActivityName, GroupsRebateRecord } from './activity'
import type { DateTime, Flag, Id, MediaPath, Money, Numeric } from './common'
import type { CouponRecord } from './coupon'
import type { GoodsRecord } from './goods'

/** The team of a paid order, as the page after the payment shows it. */
export interface TeamResult {
  /** "0" until the team is complete. */
  success: Flag
  plugin: ActivityName
  team_id: Id
}

/** One team, as its page loads it. */
export interface TeamReply {
  team_detail: {
    id: Id
    /** "0" still open, "1" complete, "2" failed. */
    success: '0' | '1' | '2'
    end_time: DateTime
    count: Numeric
    success_num: Numeric
    is_ladder: Numeric
    ladder?: Numeric
    leader_id: Id
    is_leader?: Numeric
    is_join?: Numeric
    order_id?: Id
    invite_url: string
    /** For teams with free orders: 2 once these were given; and the most that a member can get back. */
    free_status?: Numeric
    max_free_value?: Money
  }
  activity: {
    activity_id: Id
    /** The activity: 0 running, below 0 over. */
    status: Numeric
    rules?: Partial<GroupsRebateRecord['rules']>
    is_fission_leader?: Numeric
  }
  crew_list: TeamMember[]
  goods: GoodsRecord & { activity_price: Money; activity_stock: Numeric; price_range?: { min_price: Money } }
  /** For a team with a reward; 1 shows the link to it. */
  settings?: { step: Numeric }
}

export interface TeamMember {
  member_id: Id
  avatar: MediaPath
  nickname: string
  create_time: DateTime
  /** Free orders: 1 not given yet, 2 given. */
  free_status?: Numeric
  free_value?: Money
  free_send_time?: DateTime
}

/** One of the member's free-order teams. */
export interface FissionTeam {
  team_id: Id
  activity_title: string
  goods_thumb: MediaPath
  goods_title: string
  crew_list: { avatar: MediaPath }[]
  is_fission: Numeric
  is_fission_leader: Numeric
}

/** The reward of a member of a rebate team who didn't get the product. */
export interface RebateRecord {
  id: Id
  /** 1 coupons, 2 balance, 3 points, 4 a red packet. */
  type: Numeric
  create_time: DateTime
  /** The amount, the number of points, or the red packet. */
  rebate_data?: Numeric | { money: Money; blessing: string }
  coupon_data?: Pick<CouponRecord, 'enough' | 'coupon_sale_type' | 'discount_price'>[]
  red_package?: {
    id: Id
    /** 0 not opened yet, 1 opened, else expired. */
    status: Numeric
    expire_time: DateTime
    update_time: DateTime
  }
}
