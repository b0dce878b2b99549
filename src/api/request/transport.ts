import type { Method } from '@/api/endpoint'
import { download, localStorage } from '@/shell'
import { getUrl } from '@/util/link'
import { requestHooks } from './hooks'
import { httpGet, httpPost, httpUpload } from './http'
import type { CallData } from './types'

type Operation = (api: string, data: CallData, needSession?: boolean) => Promise<unknown>

interface FileCall {
  /** Field name and local path; the first entry is sent. */
  fileData: Record<string, string>
  formData: Record<string, unknown>
}

const fields = (data: CallData) => (typeof data === 'string' ? {} : data)

/** How a call is sent, by the method of its endpoint. */
export const transport: Record<Method, Operation> = {
  async get(api, data, needSession = true) {
    if (needSession) await requestHooks.getSessionId()
    return httpGet(getUrl(api, fields(data)))
  },
  async post(api, data, needSession = true) {
    if (needSession) await requestHooks.getSessionId()
    return httpPost(getUrl(api), fields(data))
  },
  upload: (api, path) => httpUpload(getUrl(api), { field: 'file', path: String(path) }, { type: 10 }),
  download: (api, data) => download(getUrl(api, fields(data))),
  file(api, data) {
    const { fileData = {}, formData = {} } = fields(data) as Partial<FileCall>
    const [[field, path]] = Object.entries(fileData)
    const session = { 'session-id': localStorage.getItem('session-id') ?? '' }
    return httpUpload(getUrl(api), { field, path }, formData, session)
  },
}
