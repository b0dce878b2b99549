import type { ShoppingReward } from '@/api/records/activity'
import { store } from '@/store'

/** What an order with the goods brings, in one line. */
export const rewardText = ({ coupon_title = [], credit, balance, red_package }: ShoppingReward = {}) => {
  const { credit_text, balance_text } = store.state.setting.systemSetting
  const coupons = coupon_title.map(({ coupon_name }) => coupon_name).join('、')
  const amounts = [
    Number(credit) && `${credit}${credit_text || '积分'}`,
    Number(balance) && `${balance}${balance_text || '余额'}`,
    Number(red_package?.money) && `￥${red_package?.money}红包`,
  ]
  return [coupons, ...amounts.filter(Boolean)].join('，')
}
