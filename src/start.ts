import { keepReply } from '@/api/request/ahead'
import { httpGet, httpPost } from '@/api/request/http'
import { beginRun } from '@/api/request/session'
import { offerRetry } from '@/app/splash'
import { homePage } from '@/routes/route'
import { localStorage, sessionStorage } from '@/shell/storage'
import { config } from '@/static/settings'

const sessionUrl = `${config.base_url}/member/index/get-session-id`
const settingsUrl = `${config.base_url}/index/get-set`
const homeUrl = `${config.base_url}/apps/diypage/page/get`

const newSession = async () => {
  const reply = httpPost(sessionUrl, { cache: 100 })
  keepReply(sessionUrl, reply)
  const answer = (await reply.catch(() => undefined)) as { data?: { 'session-id'?: string } } | undefined
  return answer?.data?.['session-id']
}

const loadDesign = (session: string) => {
  const [lat, lng] = [localStorage.getItem('lat'), localStorage.getItem('lng')]
  const url = `${homeUrl}?type=10&${lat && lng ? `lat=${lat}&lng=${lng}&` : ''}`
  keepReply(url, httpGet(url, session))
}

/**
 * Fetches ahead what the app needs last: the home page with its design, or the list in which it finds any other page.
 */
const loadFirstPage = async () => {
  const known = localStorage.getItem('session-id') || newSession()
  if (!['/', homePage].includes(location.pathname)) return import('./router/screens')
  const session = await known
  if (session && !location.search) loadDesign(session)
  return import('./home')
}

beginRun()

// The router reads scroll positions here. Without this entry it throws, and the browser then parses the whole app
// twice.
const scrollKey = 'vue-router:scroll'
if (!sessionStorage.getItem(scrollKey)) sessionStorage.setItem(scrollKey, '{}')

// Every first page waits for the settings: requested here, they come while the app itself is still being loaded.
keepReply(settingsUrl, httpGet(settingsUrl))
import('./main').then(({ startApp }) => startApp(), offerRetry)
loadFirstPage().catch(() => undefined)
