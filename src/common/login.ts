import { isForLogin } from '@/routes/route'
import { topPage } from '@/shell'

/** Whether the login, or an agreement that belongs to it, is on screen. */
export const isLoggingIn = () => isForLogin(topPage()?.route.path ?? '')
