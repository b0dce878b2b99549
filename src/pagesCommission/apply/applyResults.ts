import { applicationStatus, becomeCondition, type CommissionApplication } from '@/api/records/commission'
import { isOn } from '@/util/isOn'
import type { Welcome } from '../components/welcome'

export interface ApplyResult {
  /** File name in `static/images/commission`, without its ending. */
  picture: string
  title: string
  line?: string
  /** What the main button does; without it the button leads to the mall. */
  goOn?: 'enter' | 'applyAgain'
}

const line = '赶紧去商城逛一逛吧'

const results: Record<'audited' | 'joined' | 'waiting' | 'refused', ApplyResult> = {
  audited: { picture: 'audit-success', title: '恭喜您已经通过审核', line, goOn: 'enter' },
  joined: { picture: 'audit-no', title: '恭喜您已经成为分销商', line, goOn: 'enter' },
  waiting: { picture: 'audit-await', title: '请耐心等待审核' },
  refused: { picture: 'audit-refuse', title: '抱歉，审核未通过', goOn: 'applyAgain' },
}

export const welcomeResult = ({ is_audit }: Welcome): ApplyResult => (isOn(is_audit) ? results.audited : results.joined)

/** The result of an application. Returns undefined if the shopper still has to apply or meet a condition. */
export const resultOf = ({ status, show_reject, become_condition, is_audit }: CommissionApplication) => {
  // Strictly: the number 0 means that there is no application.
  if (status === applicationStatus.waiting) return results.waiting
  if (isOn(show_reject)) return results.refused
  // Malls may leave out a 0.
  const needsNothing = Number(become_condition ?? 0) === becomeCondition.nothing
  return !status && needsNothing && isOn(is_audit) ? results.waiting : undefined
}
