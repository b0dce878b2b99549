import { keepReply } from '@/common/request/ahead'
import { httpGet, httpPost } from '@/common/request/http'
import { localStorage } from '@/shell/storage'
import { config } from '@/static/settings'

const sessionUrl = `${config.base_url}/member/index/get-session-id`
const settingsUrl = `${config.base_url}/index/get-set`
const homeUrl = `${config.base_url}/apps/diypage/page/get`

const newSession = async () => {
  const reply = httpPost(sessionUrl, { cache: 100 })
  keepReply(sessionUrl, reply)
  const { data } = (await reply) as { data?: { 'session-id'?: string } }
  return data?.['session-id']
}

const loadHome = async () => {
  const session = localStorage.getItem('session-id') || (await newSession())
  if (!session || !['/', '/pages/index/index'].includes(location.pathname) || location.search) return
  const [lat, lng] = [localStorage.getItem('lat') ?? '', localStorage.getItem('lng') ?? '']
  const url = `${homeUrl}?type=10&lat=${lat}&lng=${lng}&`
  keepReply(url, httpGet(url, session))
}

// Every first page waits for these: they travel beside the app, not after it.
keepReply(settingsUrl, httpGet(settingsUrl))
loadHome().catch(() => undefined)
void import('./main')
