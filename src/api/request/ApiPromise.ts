import type { ApiResult, EndpointDef } from '@/api/endpoint'
import { apiErrorCodes } from '@/api/errorCodes'
import { chosenStore } from './chosenStore'
import { requestHooks } from './hooks'
import { isLook, reqCacher, type Call } from './reqCacher'
import type { CallData, Reply, RequestInfo, RequestSettings } from './types'
import { moment } from './unasked'

const defaultCache = 5000
const methods = ['get', 'post', 'upload', 'download', 'file']

/**
 * Answers the call with the given refusal, a cached reply, or the mall's own reply. A look that the mall refuses without
 * a login is repeated after it, but only once: the mall may refuse it to members too.
 */
const answerCall = (call: Call, refusal?: Reply, isRepeated = false): Promise<Reply> => {
  const { requestInfo } = call
  return new Promise((resolve, reject) => {
    const answer = refusal ?? reqCacher.getCache(call)
    if (answer) {
      requestHooks.afterRequest({ result: answer, requestInfo, next: () => resolve(answer) })
      return
    }
    const asked = requestHooks.memberSession()
    reqCacher.isRequesting(call).then(
      (reply) => {
        const session = requestHooks.memberSession()
        // The shopper has logged in since the call was sent: it is sent again in his new session.
        if (reply.error === apiErrorCodes.NEED_LOGIN_CODE && session && session !== asked) {
          resolve(answerCall(call))
          return
        }
        const repeat = isLook(call) && !isRepeated ? () => resolve(answerCall(call, undefined, true)) : undefined
        requestHooks.afterRequest({ result: reply, requestInfo, next: () => resolve(reply), repeat, isRepeated })
        // Cached before any caller gets it, so that the cache answers a caller who repeats the call at once.
        reqCacher.setCache(call, reply)
      },
      (failure) => requestHooks.afterRequest({ result: failure, requestInfo, next: () => reject(failure) }),
    )
  })
}

/**
 * The call of one endpoint. Other than a promise's, `then` always returns the promise of the reply, whatever the
 * handler returns. A handler that throws doesn't reject it; the error is logged.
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
    const requestInfo: RequestInfo = {
      moduleName,
      apiName,
      data: endpoint,
      settings: { ...settings, cache },
      store: chosenStore(),
      ...moment(),
    }
    const call: Call = { endpoint, data: this.setting.data, requestInfo }
    this.outcome = (
      methods.includes(endpoint.method)
        ? new Promise<Reply | undefined>((next) =>
            requestHooks.beforeRequest({ next, moduleName, requestParams: endpoint, data }),
          ).then((refusal) => answerCall(call, refusal))
        : Promise.reject(new Error('请求方式有误'))
    ) as Promise<Result>
    // A caller may never handle a failure, which `afterRequest` has recorded: no error for an unhandled rejection.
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
      this.outcome.then(handle, () => {})
    }
    if (onFailure) this.outcome.catch(onFailure)
    return this.outcome
  }

  /** As with any promise, the handler's result takes the place of the reply. */
  catch<Recovered>(onFailure: (failure: unknown) => Recovered | PromiseLike<Recovered>): Promise<Result | Recovered> {
    return this.outcome.catch(onFailure)
  }

  finally(onSettled: () => void): Promise<Result> {
    this.outcome.finally(onSettled).catch(() => {})
    return this.outcome
  }
}

export type ReplyOf<Definition> = Definition extends EndpointDef<unknown, infer Reply> ? ApiResult<Reply> : never
