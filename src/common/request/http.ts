import axios, { isAxiosError, type AxiosRequestConfig } from 'axios'
import { localStorage, sessionStorage } from '@/shell'
import { config } from '@/static/settings'
import type { TransportFailure } from './types'

export const client_type = '40'

const timeout = 60000

export const sessionHeaders = () => ({
  'session-id': localStorage.getItem('session-id') ?? '',
  'client-type': client_type,
})

const shopHeaders = () => {
  const subShop = localStorage.getItem('sub_shop_id')
  return {
    ...sessionHeaders(),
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

/** Booleans would go out as the texts "true" and "false", which the back end both takes for set. */
const formValue = (value: unknown): unknown => {
  if (typeof value === 'boolean') return Number(value)
  if (Array.isArray(value)) return value.map(formValue)
  if (value && typeof value === 'object')
    return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, formValue(entry)]))
  return value
}

const formType = 'application/x-www-form-urlencoded;charset=UTF-8'

const client = axios.create({
  timeout,
  formSerializer: { indexes: true },
  headers: { 'content-type': formType },
})

/** The page frame shows the message to the shopper. */
const failureOf = (error: unknown): TransportFailure => ({
  message: '网络不给力，请稍后再试',
  status: isAxiosError(error) ? (error.response?.status ?? 0) : 0,
})

const send = async (request: AxiosRequestConfig): Promise<unknown> => {
  try {
    return (await client.request<unknown>(request)).data
  } catch (error) {
    const failure = failureOf(error)
    const reason = error instanceof Error ? error.message : error
    console.log('A call got no answer', request.url?.split('?')[0], reason)
    throw failure
  }
}

export const httpGet = (url: string) => send({ method: 'get', url, headers: callHeaders() })

export const httpPost = (url: string, data: Record<string, unknown>) =>
  send({ method: 'post', url, data: formValue(data), headers: callHeaders() })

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
  return send({ method: 'post', url, data, headers: { ...headers, 'content-type': 'multipart/form-data' } })
}
