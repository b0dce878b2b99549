import { localStorage, sessionStorage } from '@/shell/storage'
import { config } from '@/static/settings'
import { takeReply } from './ahead'
import { isTakenOver } from './session'
import type { TransportFailure } from './types'

const client_type = '40'

const timeout = 60000

const shopHeaders = () => {
  const subShop = localStorage.getItem('sub_shop_id')
  return {
    'session-id': localStorage.getItem('session-id') ?? '',
    'client-type': client_type,
    'shop-id': String(config.shop_id ?? ''),
    ...(subShop ? { 'sub-shop-id': subShop } : {}),
  }
}

/** The last inviter sent; it goes on being sent after the stored one is gone. */
let inviter = ''
const callHeaders = () => {
  inviter = sessionStorage.getItem('inviter-id') || inviter
  return { ...shopHeaders(), ...(inviter ? { 'inviter-id': inviter } : {}) }
}

/** One field of a form body; what lists and records hold is named `goods[0][goods_id]`. */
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

/** The page frame shows the message of a failure to the shopper. */
const send = async (url: string, request: RequestInit): Promise<unknown> => {
  // The app is about to begin anew: whoever waits here goes with it.
  if (isTakenOver()) return new Promise(() => {})
  const controller = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  // On a phone the call goes through a bridge that knows no abort.
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      controller.abort()
      reject(new Error('No answer in time'))
    }, timeout)
  })
  let status = 0
  try {
    const answer = await Promise.race([fetch(url, { ...request, signal: controller.signal }), late])
    status = answer.status
    const reply: unknown = answer.ok && (await answer.json())
    // Whatever stands between the phone and the mall may answer in its place.
    if (reply && typeof reply === 'object') return reply
  } catch (error) {
    console.log('A call got no answer', url.split('?')[0], error instanceof Error ? error.message : error)
  } finally {
    clearTimeout(timer)
  }
  throw { message: '网络不给力，请稍后再试', status } satisfies TransportFailure
}

/** A call may name another session than the stored one, or none. */
const headersFor = (session?: string) => ({
  ...callHeaders(),
  ...(session === undefined ? {} : { 'session-id': session }),
})

export const httpGet = (url: string, session?: string) => takeReply(url) ?? send(url, { headers: headersFor(session) })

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
