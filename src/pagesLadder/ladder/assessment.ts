import type { Assessment, MemberAssessment } from '@/api/records/ladder'
import { shortMoney } from '@/util'

/** The assessment counts either the money spent or the number of orders. */
export const unitOf = ({ assessment_type }: Assessment) => (String(assessment_type) === '1' ? '元' : '单')

/** How much is missing to the next step; "0" on the last one. */
export const differenceOf = ({ now, rule }: MemberAssessment) => {
  const next = (rule || []).find(({ min }) => Number(min) > Number(now.number))
  return next ? shortMoney(Number(next.min) - Number(now.number)) : '0'
}

export const isAtLastStep = ({ now, rule }: MemberAssessment) =>
  Number(rule?.[rule.length - 1]?.step) === Number(now.step)
