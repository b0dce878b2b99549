import type { FullReduceRecord } from '@/api/records/activity'
import type { Numeric } from '@/api/records/common'
import type { Promotion, Reduction } from '@/api/records/design/goodsSale'
import { balanceName, creditName, isMultiMerchant } from '@/mall'

/** A piece of a text; figures are shown in colour. */
export type TextPart = string | { figure: string }

const figure = (...parts: Numeric[]): TextPart => ({ figure: parts.join('') })

/** Adds the words and signs around the figures to the rules of a full reduction. */
export const reductionOf = ({ rules, ...activity }: FullReduceRecord): Reduction => {
  const type = Number(rules.type)
  const isDiscount = type === 2 || type === 4
  const words = {
    middle: isDiscount ? '打' : '减',
    startUnit: type <= 2 ? '￥' : '',
    endUnit: isDiscount ? '' : '￥',
    end: isDiscount ? '折' : '',
  } as const
  return {
    ...activity,
    type: rules.type,
    preferential_type: rules.preferential_type,
    rules: rules.preferential_rules.map((rule) => ({ ...words, ...rule })),
  }
}

/** "满￥100减￥10；满￥200减￥30"; `granter` comes before each rule. */
export const reductionText = ({ type, preferential_type, rules }: Reduction, granter = ''): TextPart[] => {
  const every = granter + (Number(preferential_type) === 1 ? '满' : '每满')
  const pieces = Number(type) > 2 ? '件' : ''
  return rules.flatMap(({ startUnit, condition, middle, endUnit, value, end }, index) => [
    (index ? '；' : '') + every,
    figure(startUnit, condition),
    pieces + middle,
    figure(endUnit, value),
    end,
  ])
}

/** The word for who grants an offer: in a mall of several merchants always one of them. */
const seller = (otherwise: string) => (isMultiMerchant() ? '商户' : otherwise)

const payment = (
  name: string,
  { deduction_type, deduction_price }: Extract<Promotion, { deduction_type: unknown }>,
) => [`支持${name}抵扣`, ...(deduction_type === '2' ? [figure(deduction_price), '元'] : [])]

/** What a promotion of a product offers. */
export const promotionText = (promotion: Promotion): TextPart[] => {
  switch (promotion.type) {
    case 'fullReduce':
      return reductionText(promotion.data, seller(''))
    case 'full':
      return [`${seller('全场')}满`, figure('￥', promotion.enough), '立减', figure('￥', promotion.deduct)]
    case 'freeExpress': {
      const { classify, value } = promotion
      if (classify === 'all_dispatch') return ['该商品支持全国包邮']
      if (classify === 'single_full_unit_num') return ['单商品满', figure(value, '件'), '包邮']
      return [`${classify === 'full_free_dispatch' ? seller('全场') : '单商品'}满`, figure('￥', value), '包邮']
    }
    case 'score':
      return payment(creditName(), promotion)
    case 'balance':
      return payment(balanceName(), promotion)
  }
}

/** The name of the kind of promotion, in the shop's words. */
export const promotionName = (promotion: Promotion) => {
  if ('name' in promotion) return promotion.name
  return promotion.type === 'score' ? creditName() : balanceName()
}
