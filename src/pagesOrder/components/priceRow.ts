import type { Money } from '@/api/records/common'
import { goodsType, type GoodsType } from '@/api/records/goods'
import { dispatch, type DiscountAmounts } from '@/api/records/order'
import { balanceName, creditName, dispatchName } from '@/mall'
import { store } from '@/store'
import { fixedMoney, shortMoney } from '@/util'

export interface PriceRow {
  title: string
  price: string
  /** A short explanation after the title. */
  desc?: string
}

/** A reduction with the back end's own text; shown even if it is "0.00". */
export const reduction = (title: string, amount?: Money, desc?: string): PriceRow[] =>
  amount ? [{ title, price: `-￥${amount}`, desc }] : []

/** A reduction that is only shown if it is more than 0. */
const counted = (title: string, amount?: Money): PriceRow[] =>
  Number(amount) > 0 ? reduction(title, fixedMoney(amount)) : []

export const teamReductions = (amounts: DiscountAmounts): PriceRow[] => [
  ...counted('拼团优惠', amounts.groups),
  ...counted('拼团优惠', amounts.groupsRebate),
  ...counted('拼团优惠', amounts.groupsFission),
  ...counted('团长优惠', amounts.groups_leader),
]

export const seckillReduction = ({ seckill }: DiscountAmounts): PriceRow[] =>
  Number(seckill) > 0 ? reduction('秒杀优惠', seckill) : []

/** In a mall of several merchants: the merchants' own reductions. */
export const merchantReductions = ({ coupon, full_deduct, full_reduce }: DiscountAmounts): PriceRow[] => [
  ...reduction('店铺优惠券', coupon),
  ...reduction('店铺满减', full_deduct),
  ...reduction('满减/折', full_reduce),
]

/** In a mall of several merchants: the mall's reductions, and the parts paid with points, balance and gift cards. */
export const mallReductions = (amounts: DiscountAmounts): PriceRow[] => [
  ...reduction('会员优惠', amounts.platform_member_price),
  ...reduction('平台优惠券', amounts.platform_coupon),
  ...reduction('平台满减', amounts.platform_full_deduct),
  ...reduction(`${creditName()}抵扣`, amounts.platform_credit),
  ...reduction(`${balanceName()}抵扣`, amounts.platform_balance),
  ...reduction(store.state.setting.giftSetting.card_title, amounts.gift_card),
  ...seckillReduction(amounts),
]

/** The freight; no row for virtual goods and pick-ups, which have none. */
export const freight = (
  { dispatch_price, dispatch_type }: { dispatch_price: Money; dispatch_type: string },
  type?: GoodsType,
): PriceRow[] => {
  if (type !== goodsType.physical || dispatch_type === dispatch.pickUp) return []
  const desc = dispatch_type === dispatch.intracity ? `（${dispatchName(dispatch.intracity)}）` : undefined
  return [{ title: '运费', price: `￥${shortMoney(dispatch_price)}`, desc }]
}
