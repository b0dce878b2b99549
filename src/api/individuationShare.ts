import { get, type Nothing } from './endpoint'
import type { ShareSetting } from './records/share'

export const individuationShareApi = {
  getShare: get<Nothing, { data: ShareSetting }>('/apps/individuationShare/share/index'),
}
