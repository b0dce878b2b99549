import { api, succeeded } from '@/api'
import type { RequestSettings } from '@/common/request/types'

/** For `sendOnce`: the member has the number, though nobody heard of it. */
export const hasMobile =
  (mobile: string) =>
  async (anew: RequestSettings): Promise<boolean> => {
    const reply = await api.memberApi.getUserInfo({}, anew)
    return succeeded(reply) && reply.data.mobile === mobile
  }
