import type { ApiResult, EndpointDef } from '@/api/endpoint'
import { apiErrorCodes } from '@/api/errorCodes'
import { localStorage } from '@/shell'
import { config } from '@/static/settings'
import { requestHooks } from './hooks'
import { reqCacher, type Call } from './reqCacher'
import type { CallData, Reply, RequestInfo, RequestSettings } from './types'

const defaultCache = 5000
const methods = ['get', 'post', 'upload', 'download', 'file']

const travel = (call: Call, refusal?: Reply): Promise<Reply> => {
  const { endpoint, requestInfo } = call
  const isGet = endpoint.method === 'get'
  return new Promise((resolve, reject) => {
    const stored = isGet && requestInfo.settings.cache > 1000 ? reqCacher.getCache(call) : undefined
    const answer = refusal ?? stored
    if (answer) {
      requestHooks.afterRequest({ result: answer, requestInfo, next: () => resolve(answer) })
      return
    }
    const asked = requestHooks.memberSession()
    reqCacher.isRequesting(call).then(
      (reply) => {
        const session = requestHooks.memberSession()
        // Refused to the guest that he was when he asked, or in a session that has ended since.
        if (reply.error === apiErrorCodes.NEED_LOGIN_CODE && session && session !== asked) {
          reqCacher.clearRequesting(call)
          resolve(travel(call))
          return
        }
        const next = () => {
          resolve(reply)
          reqCacher.clearRequesting(call)
        }
        requestHooks.afterRequest({ result: reply, requestInfo, next })
        // Before any caller hears of it, so that a repetition from there is answered from the cache.
        if (isGet) reqCacher.setCache(call, reply)
      },
      (failure) => {
        const next = () => {
          reject(failure)
          reqCacher.clearRequesting(call)
        }
        requestHooks.afterRequest({ result: failure, requestInfo, next })
      },
    )
  })
}

/**
 * The call of one endpoint. `then` gives back the promise of the reply itself, whatever the handler returns, and a
 * handler that throws neither rejects the call nor reaches the page.
 */
export class ApiPromise<Result> {
  readonly setting: EndpointDef<unknown, unknown> & { data: CallData }
  private readonly outcome: Promise<Result>

  constructor(
    moduleName: string,
    apiName: string,
    endpoint: EndpointDef<unknown, unknown>,
    data: CallData,
    settings: RequestSettings,
  ) {
    this.setting = { ...endpoint, data: typeof data === 'string' ? data : { ...data } }
    const cache = settings.cache ?? (endpoint.cache || defaultCache)
    const requestInfo: RequestInfo = { moduleName, apiName, data: endpoint, settings: { ...settings, cache } }
    const call: Call = { endpoint, data: this.setting.data, requestInfo }
    this.outcome = (
      methods.includes(endpoint.method)
        ? new Promise<Reply | undefined>((next) =>
            requestHooks.beforeRequest({ next, moduleName, requestParams: endpoint, data }),
          ).then((refusal) => travel(call, refusal))
        : Promise.reject(new Error('请求方式有误'))
    ) as Promise<Result>
    // A caller may look at the outcome later or not at all; the response hook has recorded a failure already.
    this.outcome.catch(() => {})
  }

  then(
    onReply?: ((reply: Result) => unknown) | null,
    onFailure?: ((failure: unknown) => unknown) | null,
  ): Promise<Result> {
    if (onReply) {
      const handle = (reply: Result) => {
        try {
          onReply(reply)
        } catch (error) {
          console.error(`The reply handler of ${this.setting.api} failed`, error)
        }
      }
      const stored = this.setting.needCache && this.storedReply()
      if (stored) handle(stored)
      this.outcome.then(handle, () => {})
    }
    if (onFailure) this.outcome.catch(onFailure)
    return this.outcome
  }

  /** As any promise: what the handler gives stands for the reply. */
  catch<Recovered>(onFailure: (failure: unknown) => Recovered | PromiseLike<Recovered>): Promise<Result | Recovered> {
    return this.outcome.catch(onFailure)
  }

  finally(onSettled: () => void): Promise<Result> {
    this.outcome.finally(onSettled).catch(() => {})
    return this.outcome
  }

  private storedReply(): Result | undefined {
    try {
      return JSON.parse(localStorage.getItem(`${this.setting.api}&shop_id=${config.shop_id}`) ?? '') as Result
    } catch {
      return undefined
    }
  }
}

export type ReplyOf<Definition> = Definition extends EndpointDef<unknown, infer Reply> ? ApiResult<Reply> : never
