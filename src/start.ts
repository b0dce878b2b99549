import { keepReply } from '@/api/request/ahead'
import { httpGet, httpPost } from '@/api/request/http'
import { beginRun } from '@/api/request/session'
import { offerRetry } from '@/app/splash'
import { keepInviter } from '@/common/inviter'
import { homePage } from '@/routes/route'
import { localStorage, sessionStorage } from '@/shell/storage'
import { config } from '@/static/settings'

const sessionUrl = `${config.base_url}/member/index/get-session-id`
const settingsUrl = `${config.base_url}/index/get-set`
const designUrl = `${config.base_url}/apps/diypage/page/get`
const goodsUrl = `${config.base_url}/goods/detail/get-detail`
const goodsPage = '/pagesGoods/detail/index'

const newSession = async () => {
  const reply = httpPost(sessionUrl, { cache: 100 })
  keepReply(sessionUrl, reply)
  const answer = (await reply.catch(() => undefined)) as { data?: { 'session-id'?: string } } | undefined
  // If the app is ready by now, it has stored the session, and asks for its first page itself.
  return localStorage.getItem('session-id') ? undefined : answer?.data?.['session-id']
}

const loadAhead = (url: string, session: string) => keepReply(url, httpGet(url, session))

const loadDesign = (session: string, type: 10 | 11) => {
  const [lat, lng] = [localStorage.getItem('lat'), localStorage.getItem('lng')]
  loadAhead(`${designUrl}?type=${type}&${lat && lng ? `lat=${lat}&lng=${lng}&` : ''}`, session)
}

/** Parts of links from live rooms and scanned codes, with which the app asks for a product in other ways. */
const others = ['liverId', 'custom_params', 'i_id', 'iid', 'scene']

/** For a link to a product, as members share them. */
const loadGoods = (session: string) => {
  const query = new URLSearchParams(location.search)
  const id = Number(query.get('goods_id'))
  if (!id || others.some((name) => query.has(name))) return
  keepInviter({ inviter_id: query.get('inviter_id') })
  loadAhead(`${goodsUrl}?id=${id}&`, session)
  loadDesign(session, 11)
}

/**
 * Fetches ahead what the app needs last: the home page with its design, or the list in which it finds any other page. A
 * product is fetched ahead too.
 */
const loadFirstPage = async () => {
  const known = localStorage.getItem('session-id') || newSession()
  const isHome = ['/', homePage].includes(location.pathname)
  const screens = isHome ? undefined : import('./router/screens')
  const session = await known
  if (session && location.pathname === goodsPage) loadGoods(session)
  if (session && isHome && !location.search) loadDesign(session, 10)
  return screens ?? import('./home')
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
