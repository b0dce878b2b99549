import type { Assessment, MemberAssessment } from '@/api/records/ladder'
import { shortMoney } from '@/util'

/** What the period counts: the money of orders, or the orders. */
export const unitOf = ({ assessment_type }: Assessment) => (String(assessment_type) === '1' ? '元' : '单')

/** What is still missing to the next step; 0 above the last one. */
export const differenceOf = ({ now, rule }: MemberAssessment) => {
  const next = (rule || []).find(({ min }) => Number(min) > Number(now.number))
  return next ? shortMoney(Number(next.min) - Number(now.number)) : '0'
}

export const isAtLastStep = ({ now, rule }: MemberAssessment) =>
  Number(rule?.[rule.length - 1]?.step) === Number(now.step)
