import { api, succeeded } from '@/api'
import type { RequestSettings } from '@/api/request/types'

/** For `sendOnce`: whether the mall knows the number with its new password. Its page leads to the login in any case. */
export const logsIn =
  (mobile: string, password: string) =>
  async (anew: RequestSettings): Promise<boolean> =>
    succeeded(await api.loginApi.getLogin({ mobile, password, type: 'wap' }, anew))
