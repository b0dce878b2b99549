import type { ApiResult, EndpointDef } from '@/api/endpoint'

/** What a caller may set for one call. */
export interface RequestSettings {
  /** Milliseconds for which a stored reply may answer this call. */
  cache?: number
  /** False, or a function that returns false: the page frame shows no toast for a refusal, or for a call that got lost. */
  errorToast?: false | ((isLost: boolean) => unknown)
}

/** Describes one call to the hooks before and after it. */
export interface RequestInfo {
  moduleName: string
  apiName: string
  data: EndpointDef<unknown, unknown>
  settings: RequestSettings & { cache: number }
  /** The store of the chain that was chosen when the call was made. */
  store: string
  /** The app made the call by itself: if it gets lost, the shopper isn't told. */
  isUnasked: boolean
  /** A refusal may open the login. */
  asksForLogin: boolean
}

/** What a call without an answer rejects with. It never contains the request, which may hold passwords and codes. */
export interface TransportFailure {
  message: string
  /** HTTP status, 0 when nothing came back. */
  status: number
}

/** The call data: fields for the back end, or the local path of the file to upload. */
export type CallData = Record<string, unknown> | string

export type Reply = ApiResult<Record<string, unknown>>
