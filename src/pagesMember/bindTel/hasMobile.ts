import { api } from '@/api'
import type { RequestSettings } from '@/api/request/types'
import { successOrThrow } from '@/common/sendOnce'

/** For `sendOnce`: whether the member has this number by now. */
export const hasMobile =
  (mobile: string) =>
  async (anew: RequestSettings): Promise<boolean> =>
    (await successOrThrow(api.memberApi.getUserInfo({}, anew))).data.mobile === mobile
