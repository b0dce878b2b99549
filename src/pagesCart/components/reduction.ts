import type { CartGroup } from '@/api/records/cart'

const isMoneyOff = ({ activity_type }: CartGroup) => [1, 3].includes(Number(activity_type))

export const reductionTag = (group: CartGroup) => (isMoneyOff(group) ? '满减' : '满折')

/** Each rule as "满100元减10元"; once one is reached, only that one, as "已享满100元减10元". */
export const reductionTexts = (group: CartGroup): string[] => {
  const { activity_type, preferential_type, activity_value, activity_rules = [] } = group
  const every = Number(preferential_type) === 1 ? '满' : '每满'
  const unit = [1, 2].includes(Number(activity_type)) ? '元' : '件'
  const text = ({ condition, value }: (typeof activity_rules)[number]) =>
    `${every}${condition}${unit}${isMoneyOff(group) ? `减${value}元` : `打${value}折`}`
  return activity_value ? [`已享${text(activity_value)}`] : activity_rules.map(text)
}
