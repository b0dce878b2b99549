import { get, type ListReply } from './endpoint'
import type { Id, PageRequest } from './records/common'
import type { AwardActivityDetail, AwardActivityItem } from './records/performanceAward'

export const performanceAwardApi = {
  getPerActList: get<PageRequest, ListReply<AwardActivityItem>>('/apps/performanceAward/index/list'),
  getPerActEndList: get<PageRequest, ListReply<AwardActivityItem>>('/apps/performanceAward/index/end-list'),
  getPerActData: get<{ id: Id }, { data: AwardActivityDetail }>('/apps/performanceAward/index/detail'),
}
