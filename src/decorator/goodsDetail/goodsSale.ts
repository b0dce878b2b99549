/*
 * Builds the rows of the sale block from a product's reply. saleRowsOf collects the rows in
 * display order, takes the promotions from promotionsOf, and at the end removes those that the
 * running activity rules out. pickupOf makes the separate pick-up row from the same part of the
 * reply. Both ask canGo about the product's fields merged with those of intracity, where the
 * latter win, so they judge delivery by the same state.
 */
import type { GoodsActivityMap } from '@/api/records/activity'
import type { PickupRow, Promotion, SaleRow } from '@/api/records/design/goodsSale'
import { goodsType, type GoodsDetail, type GoodsDetailInfo } from '@/api/records/goods'
import { dispatch } from '@/api/records/order'
import { canGo } from '@/common/dispatch'
import { dispatchName, isMultiMerchant } from '@/mall'
import { reductionOf } from '@/mall/promotion'

/**
 * The names serve as keys of free_dispatch, and their order is the order in which the entries
 * appear.
 */
const freeDeliveries = [
  'full_free_dispatch',
  'single_full_unit_num',
  'single_full_quota_price',
  'all_dispatch',
] as const

const promotionsOf = (goods: GoodsDetail, activities: GoodsActivityMap): Promotion[] => {
  const { fullReduce, full_deduct = [], free_dispatch, credit, balance } = activities
  const promotions: Promotion[] = []
  if (fullReduce) {
    const data = reductionOf(fullReduce)
    // The unit of the first rule names the whole promotion: "折" makes it "满折", and anything else,
    // also an empty list of rules, makes it "满减".
    promotions.push({ type: 'fullReduce', name: data.rules[0]?.end === '折' ? '满折' : '满减', data })
  }
  for (const { enough, deduct } of full_deduct) promotions.push({ type: 'full', name: '满减', enough, deduct })
  for (const classify of freeDeliveries) {
    // Missing, 0 and "0.00" all count as not offered. The value itself is passed on unconverted.
    const value = free_dispatch?.[classify] ?? 0
    if (Number(value)) promotions.push({ type: 'freeExpress', name: '包邮', classify, value })
  }
  // In a mall of several merchants neither points nor balance lower a price.
  if (isMultiMerchant()) return promotions
  const { deduction_credit_type, deduction_credit, deduction_balance_type, deduction_balance } = goods
  // Both conditions are needed: the activity must be present and the product must not opt out with
  // the string "0". The same holds for the balance below.
  if (credit && deduction_credit_type !== '0') {
    promotions.push({ type: 'score', deduction_type: deduction_credit_type, deduction_price: deduction_credit })
  }
  if (balance && deduction_balance_type !== '0') {
    promotions.push({ type: 'balance', deduction_type: deduction_balance_type, deduction_price: deduction_balance })
  }
  return promotions
}

type SoldGoods = Pick<GoodsDetailInfo, 'data' | 'activity' | 'goods_coupon' | 'intracity'>

/** Rows about coupons, promotions, services and delivery. The block hides those without entries. */
export const saleRowsOf = ({ data, activity = {}, goods_coupon = [], intracity }: SoldGoods): SaleRow[] => {
  const { goods, dispatch_template: template } = data
  const rows: SaleRow[] = [
    { type: 'coupon', label: '优惠券', name: '可用优惠券', items: goods_coupon },
    { type: 'active', label: '活动', name: '活动', url: 'active', items: promotionsOf(goods, activity) },
    { type: 'biaoqian', label: '服务', name: '服务', items: (goods.label ?? []).filter(({ name }) => name) },
  ]
  const regions = template?.not_dispatch
  // Regions made of blanks alone add no row, though the text that is shown is not trimmed.
  if (goods.type === goodsType.physical && regions?.trim()) {
    // The same list of regions can mean opposite things: with delivery_type "0" they are excluded,
    // otherwise they are the only ones served.
    const label = template?.delivery_type === '0' ? '不配送' : '只配送'
    rows.push({ type: 'bupeisong', label, name: '不配送区域', content: { value: regions } })
  }
  if (canGo(dispatch.intracity, { ...goods, ...intracity })) {
    // Just the value 2 turns the choice off. A missing area becomes the string "undefined" and
    // leaves it on.
    const chooseAdr = String(intracity.dispatch_area?.delivery_area) !== '2'
    const name = '查看商家位置'
    const label = dispatchName(dispatch.intracity)
    rows.push({ type: 'samecity', label, name, url: 'samecity', chooseAdr, content: { value: chooseAdr ? name : '' } })
  }
  // Pre-sales and seckill drop both coupons and promotions. This comes last, so the delivery rows
  // pushed above remain.
  if (activity.presell || activity.seckill) return rows.filter(({ type }) => type !== 'coupon' && type !== 'active')
  // One group activity with use_coupon "0" is enough to remove the coupon row; an absent activity
  // doesn't refuse.
  const refusesCoupons = [activity.groups, activity.groupsRebate].some((group) => group?.rules.use_coupon === '0')
  return rows.filter(({ type }) => type !== 'coupon' || !refusesCoupons)
}

/** The row about the places where the product is picked up or, unless it is physical, redeemed. */
export const pickupOf = ({ data: { goods }, intracity }: SoldGoods): PickupRow => {
  const count = Number(goods.dispatch_verify_point_count)
  // A missing count becomes NaN and ends here like 0, so the text below is built from a real
  // number, such as "3个" for 3.
  if (!count || !canGo(dispatch.pickUp, { ...goods, ...intracity })) return { is_verify: false }
  return {
    is_verify: true,
    title: goods.type === goodsType.physical ? '自提点' : '核销点',
    dispatch_verify_point_count: `${count}个`,
    verify_point_title: '',
    verify_point_distance: '',
  }
}
