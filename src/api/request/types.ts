import type { ApiResult, EndpointDef } from '@/api/endpoint'

/** What a caller may say about one call. */
export interface RequestSettings {
  /** Milliseconds for which a stored reply may answer this call. */
  cache?: number
  /** False, or a function that gives false: the page frame shows no toast for a refusal. */
  errorToast?: false | (() => unknown)
}

/** Travels with one call through the road. */
export interface RequestInfo {
  moduleName: string
  apiName: string
  data: EndpointDef<unknown, unknown>
  settings: RequestSettings & { cache: number }
}

/** A call that got no answer. It never carries the request, whose fields may hold passwords and codes. */
export interface TransportFailure {
  message: string
  /** HTTP status, 0 when nothing came back. */
  status: number
}

/** The call data: fields for the back end, or the local path of the file to upload. */
export type CallData = Record<string, unknown> | string

export type Reply = ApiResult<Record<string, unknown>>
