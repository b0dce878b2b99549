import { get, type Nothing } from './endpoint'
import type { Assessment, LadderCommission, MemberAssessment } from './records/ladder'

export const ladderApi = {
  getLadderData: get<Nothing, { data: LadderCommission }>('/apps/commissionAssessment/index'),
  getLadderList: get<Nothing, { data: { member_assessment?: MemberAssessment; assessment?: Assessment } }>(
    '/apps/commissionAssessment/index/get',
  ),
}
