import type { DecorateComponent } from '@/api/records/design/types'
import { goodsType } from '@/api/records/goods'
import { presellFacts } from './presellFacts'

type DetailInfo = DecorateComponent<'detail_info'>

/** False for products without a price, which have a custom button instead. In an activity they always have a price. */
export const isPriced = ({ buy_button_status, activity = {} }: DetailInfo['params']) => {
  const { presell, seckill, groups, groupsRebate, groupsFission, preheat_activity } = activity
  const isInActivity = presell || seckill || groups || groupsRebate || groupsFission || preheat_activity
  return !Number(buy_button_status) || Boolean(isInActivity)
}

export interface Fact {
  text: string
  color?: string
}

/** Freight, sales and stock, unless the shop hides them. */
export const detailFacts = ({ params, style }: DetailInfo): Fact[] => {
  const { type, expressFee, showsales = true, sales, showstock = true, stock, activityName } = params
  const facts: (Fact | false)[] = [
    (type === goodsType.physical || expressFee === '包邮') && {
      text: `运费：${expressFee}`,
      color: style.expresscolor,
    },
    showsales && { text: `销量：${sales || 0}`, color: style.sellcolor },
    showstock &&
      type !== goodsType.appointment && {
        text: `库存：${(activityName === 'presell' ? presellFacts(params).stock : stock) || 0}`,
        color: style.stockcolor,
      },
  ]
  return facts.filter((fact) => fact !== false)
}
