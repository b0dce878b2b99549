import { api, succeeded } from '@/api'
import type { RequestSettings } from '@/api/request/types'

/**
 * For `sendOnce`, after a call that saves a password: whether the mall accepts a login with it. The session may be logged
 * in by this; the pages that use it lead to the login page all the same.
 */
export const canLogIn =
  (mobile: string, password: string) =>
  async (anew: RequestSettings): Promise<boolean> =>
    succeeded(await api.loginApi.getLogin({ mobile, password, type: 'wap' }, anew))
