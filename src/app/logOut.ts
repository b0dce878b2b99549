import { endLogin } from '@/api/request/session'
import { newSession } from '@/interceptors/getSessionId'
import { showToast } from '@/shell'

/** Leaves the member's session for a guest's, and starts again at the home page. */
export const logOut = async () => {
  const session = await newSession()
  if (session) endLogin(session)
  else showToast('退出失败，请稍后再试')
}
