import type { ActivityName } from '@/api/records/activity'
import type { CreditGoodsDetailInfo } from '@/api/records/creditGoods'
import type { GoodsDetail, GoodsDetailInfo } from '@/api/records/goods'
import { getActivityName, hasLevels, SINGLE_BUY_ACTIVE, takesDeposit } from '@/common/activity'
import type { OptionSet } from '@/store/quickPurchase'
import { readTime } from '@/util/time'

/** What the picker has to know of goods. */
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

/** The goods in the picker; an item of the points mall brings the terms of its exchange. */
export interface PickedGoods
  extends Omit<GoodsDetailInfo, 'data' | 'perm'>, Partial<Pick<CreditGoodsDetailInfo, 'credit_shop'>> {
  data: Omit<GoodsDetailInfo['data'], 'goods'> & { goods: OfferedGoods }
}

/** On what terms the shopper buys. */
export interface Terms {
  info: PickedGoods
  goods: OfferedGoods
  /** The activity of the goods. */
  name: ActivityName | ''
  /** The shopper takes part in it, and doesn't buy alone at the normal price. A pre-sale has no other terms. */
  isActive: boolean
  /** The price falls with the size of the team; its level counts from 1, and is 0 before a choice. */
  isLadder: boolean
  level: number
  /** False: sold through a button of its own, without a price. */
  isOrdinary: boolean
  /** The shop's word for points. */
  credit_text: string
}

/** Whether these are the terms of an activity under which the goods can also be bought alone. */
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

/** Whether a pre-sale takes no more orders: its deposits end before it does. */
export const isOver = ({ info, name }: Terms) => {
  const presell = name === 'presell' ? info.activity?.presell : undefined
  const end = takesDeposit(presell) ? presell?.pay_front_end_time : presell?.end_time
  const time = readTime(end)
  return Boolean(time) && time! < new Date()
}
