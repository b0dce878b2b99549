import type { ShoppingReward } from '@/api/records/activity'
import { balanceName, creditName } from '@/mall'

/** One line that lists the rewards for ordering the product. */
export const rewardText = ({ coupon_title = [], credit, balance, red_package }: ShoppingReward = {}) => {
  const coupons = coupon_title.map(({ coupon_name }) => coupon_name).join('、')
  const amounts = [
    Number(credit) && `${credit}${creditName()}`,
    Number(balance) && `${balance}${balanceName()}`,
    Number(red_package?.money) && `￥${red_package?.money}红包`,
  ]
  return [coupons, ...amounts].filter(Boolean).join('，')
}
