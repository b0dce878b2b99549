import { api } from '@/api'
import type { RequestSettings } from '@/api/request/types'
import { told } from '@/common/sendOnce'

/** For `sendOnce`: the member has the number, though nobody heard of it. */
export const hasMobile =
  (mobile: string) =>
  async (anew: RequestSettings): Promise<boolean> =>
    (await told(api.memberApi.getUserInfo({}, anew))).data.mobile === mobile
