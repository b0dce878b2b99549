import { endLogin } from '@/api/request/session'
import { newGuestSession } from '@/interceptors/getSessionId'
import { showToast } from '@/shell'

/** Logs the member out: the app restarts at the home page, with a guest's session. */
export const logOut = async () => {
  const session = await newGuestSession()
  if (session) endLogin(session)
  else showToast('退出失败，请稍后再试')
}
