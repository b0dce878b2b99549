import type { EndpointDef } from '@/api/endpoint'
import type { CallData, Reply, RequestInfo, TransportFailure } from './types'

export interface BeforeRequest {
  /** Lets the call go on, or ends it as if the mall had refused it. */
  next: (refusal?: Reply) => void
  moduleName: string
  requestParams: EndpointDef<unknown, unknown>
  data: CallData
}

export interface AfterRequest {
  next: () => void
  /** Sends the call again in place of `next`; missing for calls that change something. */
  repeat?: () => void
  /** The call was sent once more, after a login that the mall had asked for. */
  isRepeated?: boolean
  result: Reply | TransportFailure
  requestInfo: RequestInfo
}

/**
 * What the app does before and after each call. `src/interceptors` sets these, as this folder can't import the store.
 */
export const requestHooks = {
  beforeRequest: ({ next }: BeforeRequest): unknown => next(),
  afterRequest: ({ next }: AfterRequest): unknown => next(),
  getSessionId: (): Promise<string> | undefined => undefined,
  /** The session in which a member is logged in; empty for a guest. */
  memberSession: () => '',
}
