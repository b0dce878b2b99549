import type { ActivityName } from '@/api/records/activity'
import type { CreditGoodsDetailInfo } from '@/api/records/creditGoods'
import type { GoodsDetail, GoodsDetailInfo } from '@/api/records/goods'
import { getActivityName, hasLevels, SINGLE_BUY_ACTIVE, takesDeposit } from '@/common/activity'
import type { OptionSet } from '@/store/quickPurchase'
import { readTime } from '@/util/time'

/** The fields of a product that the picker needs. */
export type OfferedGoods = Pick<
  GoodsDetail,
  | 'id'
  | 'type'
  | 'thumb'
  | 'stock'
  | 'has_option'
  | 'price'
  | 'min_price'
  | 'max_price'
  | 'original_price'
  | 'ext_field'
  | 'form_data'
  | 'buy_button_status'
  | 'is_activity_goods'
  | 'appointment'
>

/** The product in the picker; an item of the points mall also has `credit_shop`. */
export interface PickedGoods
  extends Omit<GoodsDetailInfo, 'data' | 'perm'>, Partial<Pick<CreditGoodsDetailInfo, 'credit_shop'>> {
  data: Omit<GoodsDetailInfo['data'], 'goods'> & { goods: OfferedGoods }
}

/** What the shopper buys, and on what terms. */
export interface Terms {
  info: PickedGoods
  goods: OfferedGoods
  /** The product's activity. */
  name: ActivityName | ''
  /**
   * The shopper takes part in the activity, and doesn't buy alone at the normal price. False in a pre-sale, which has
   * no other terms.
   */
  isActive: boolean
  /** The price falls with the size of the team. */
  isLadder: boolean
  /** The size of the team, as its place among the sizes, from 1; 0 before a choice. */
  level: number
  /** False for a product with a button of its own in place of buying, which has no price. */
  isOrdinary: boolean
  /** The shop's word for points. */
  credit_text: string
}

/** Whether the options are those of an activity whose products can also be bought alone. */
export const isActivitySet = ({ activeName }: OptionSet) => SINGLE_BUY_ACTIVE.some((name) => name === activeName)

export const termsOf = (info: PickedGoods, set: OptionSet, chosenLevel = 0, credit_text = '积分'): Terms => {
  const { goods } = info.data
  return {
    info,
    goods,
    name: getActivityName(info.activity),
    isActive: isActivitySet(set),
    isLadder: set.activeName === 'groups' && hasLevels(info.activity),
    level: Number(set.ladder) || chosenLevel,
    isOrdinary: !Number(goods.buy_button_status) || Number(goods.is_activity_goods) === 1,
    credit_text,
  }
}

/** Whether a pre-sale takes no more orders. If it takes deposits, they end before the pre-sale does. */
export const isOver = ({ info, name }: Terms) => {
  const presell = name === 'presell' ? info.activity?.presell : undefined
  const end = takesDeposit(presell) ? presell?.pay_front_end_time : presell?.end_time
  const time = readTime(end)
  return Boolean(time) && time! < new Date()
}
