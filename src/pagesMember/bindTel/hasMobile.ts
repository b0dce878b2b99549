import { api } from '@/api'
import type { RequestSettings } from '@/api/request/types'
import { successOrThrow } from '@/common/sendOnce'

/** For `sendOnce`: the member has the number, though nobody heard of it. */
export const hasMobile =
  (mobile: string) =>
  async (anew: RequestSettings): Promise<boolean> =>
    (await successOrThrow(api.memberApi.getUserInfo({}, anew))).data.mobile === mobile
