import { localStorage, sessionStorage } from '@/shell/storage'
import { config } from '@/static/settings'
import { takeReply } from './ahead'
import { chosenStore } from './chosenStore'
import { isTakenOver } from './session'
import type { TransportFailure } from './types'

const client_type = '40'

const timeout = 60000

const shopHeaders = () => {
  const subShop = chosenStore()
  return {
    'session-id': localStorage.getItem('session-id') ?? '',
    'client-type': client_type,
    'shop-id': String(config.shop_id ?? ''),
    ...(subShop ? { 'sub-shop-id': subShop } : {}),
  }
}

/** The last inviter sent: his id goes on being sent after its stored entry was deleted. */
let inviter = ''
const callHeaders = () => {
  inviter = sessionStorage.getItem('inviter-id') || inviter
  return { ...shopHeaders(), ...(inviter ? { 'inviter-id': inviter } : {}) }
}

/** Appends one field to a form body; the fields of lists and records get names like `goods[0][goods_id]`. */
const writeField = (form: URLSearchParams, name: string, value: unknown) => {
  if (value === undefined) return
  if (value && typeof value === 'object') {
    for (const [key, entry] of Object.entries(value)) writeField(form, `${name}[${key}]`, entry)
  } else {
    // Booleans would go out as the texts "true" and "false", which the back end both takes for set.
    form.append(name, typeof value === 'boolean' ? String(Number(value)) : String(value ?? ''))
  }
}

const formBody = (data: Record<string, unknown>) => {
  const form = new URLSearchParams()
  for (const [name, value] of Object.entries(data)) writeField(form, name, value)
  return form
}

/** After a step back from another site, the browser answers even with replies that have no lifetime. */
const isBack = performance
  .getEntriesByType('navigation')
  .some((start) => 'type' in start && start.type === 'back_forward')

/** Set once the mall has given a reply a lifetime, in which the browser may answer with it. */
const keepsReplies = 'keeps_replies'

const hasLifetime = ({ headers }: Response) => {
  const rule = headers.get('cache-control') ?? ''
  const isDated = headers.has('expires') || headers.has('last-modified')
  return !/no-store|no-cache|max-age=0\b/.test(rule) && (isDated || rule.includes('max-age'))
}

/** Rejects with a `TransportFailure`, whose message the page frame shows to the shopper. */
const send = async (url: string, request: RequestInit): Promise<unknown> => {
  // The app is about to reload for another member; until then its calls get no answer.
  if (isTakenOver()) return new Promise(() => {})
  const controller = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  // On a phone, requests go through a native bridge that can't abort them.
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      controller.abort()
      reject(new Error('No answer in time'))
    }, timeout)
  })
  let status = 0
  try {
    const answer = await Promise.race([fetch(url, { ...request, signal: controller.signal }), late])
    const text = await answer.text()
    // Not before, as the line may also break in the middle of the reply: then the mall hasn't answered.
    status = answer.status
    if (hasLifetime(answer)) localStorage.setItem(keepsReplies, '1')
    const reply: unknown = answer.ok && JSON.parse(text)
    // A proxy or the login page of a public network may have answered in place of the mall.
    if (reply && typeof reply === 'object') return reply
  } catch (error) {
    console.log('A call got no answer', url.split('?')[0], error instanceof Error ? error.message : error)
  } finally {
    clearTimeout(timer)
  }
  throw { message: '网络不给力，请稍后再试', status } satisfies TransportFailure
}

/** Addresses of the calls under way for which the browser lets an equal call wait, even if they hang. */
const awaited = new Set<string>()

/**
 * With `no-store`, the browser asks a mall on another host for permission before each call, not once for each address.
 * So it is only set where an old reply, or one that hangs, could answer the call.
 */
const get = async (url: string, headers: HeadersInit) => {
  if (isBack || localStorage.getItem(keepsReplies) || awaited.has(url)) return send(url, { headers, cache: 'no-store' })
  awaited.add(url)
  return send(url, { headers }).finally(() => awaited.delete(url))
}

/** `session` takes the place of the stored one; an empty text sends none. */
const headersFor = (session?: string) => ({
  ...callHeaders(),
  ...(session === undefined ? {} : { 'session-id': session }),
})

export const httpGet = (url: string, session?: string) => takeReply(url) ?? get(url, headersFor(session))

export const httpPost = (url: string, data: Record<string, unknown>, session?: string) =>
  takeReply(url) ?? send(url, { method: 'POST', body: formBody(data), headers: headersFor(session) })

/** Sends one local file; `fields` go along in the form. */
export const httpUpload = async (
  url: string,
  file: { field: string; path: string },
  fields: Record<string, unknown>,
  headers: Record<string, string> = shopHeaders(),
) => {
  const content = await fetch(file.path).then(
    (answer) => answer.blob(),
    () => Promise.reject<Blob>({ message: '文件无法读取', status: 0 } satisfies TransportFailure),
  )
  const data = new FormData()
  for (const [name, value] of Object.entries(fields)) data.append(name, String(value))
  data.append(file.field, content, file.path.split(/[#/]/).pop())
  return send(url, { method: 'POST', body: data, headers })
}
