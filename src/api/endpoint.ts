import { apiErrorCodes, includesCode } from './errorCodes'

/** How the call is sent, by `transport` in `request`. */
export type Method = 'get' | 'post' | 'upload' | 'download' | 'file'

/** A record of the back end whose fields the app has not typed yet. */
export type BackendRecord = Record<string, unknown>

/** A call or a reply without fields of its own. */
export type Nothing = Record<never, never>

export interface EndpointOptions {
  /** Milliseconds for which the cached reply answers further calls; 5000 when missing. */
  cache?: number
  /**
   * A guest's call asks him to log in, and is sent afterwards: for taps that guests can make too. Calls of pages for
   * members don't need it.
   */
  needLogin?: boolean
  /** False: the call goes out before the app has a session. */
  needSession?: boolean
  /**
   * Whether pages may show something else after the call; by default all but GET calls are taken for such a change. Any
   * other call is sent again if it gets lost, even if the mall records it, as a visit.
   */
  changes?: boolean
  /**
   * Pages show what this call changes at once, and don't load again. Replies that are cached or on their way would undo
   * it: the mall is asked again.
   */
  inPlace?: true
  /** Each call replaces what the one before has set: they reach the mall one after another, so that the last one wins. */
  inTurn?: true
  /** The scene, such as "buy", for which the shop may ask for a bound mobile number. */
  bindSence?: string
}

/** One endpoint of the back end. `Request` and `Reply` also type the caller and the demo mall. */
export interface EndpointDef<Request = BackendRecord, Reply = BackendRecord> extends EndpointOptions {
  method: Method
  /** The path under the back end's root. */
  api: string
  /** Never set: it only carries the types. */
  readonly types?: { request: Request; reply: Reply }
}

export type EndpointTable = Record<string, EndpointDef<unknown, unknown>>

const endpoint =
  (method: Method) =>
  <Request = Nothing, Reply = Nothing>(api: string, options: EndpointOptions = {}): EndpointDef<Request, Reply> => ({
    method,
    api,
    ...options,
  })

export const get = endpoint('get')
export const post = endpoint('post')
export const upload = endpoint('upload')

/**
 * The settings of a call that asks the mall again, as no reply in the cache is as young: for what a tap can change. An
 * endpoint that always needs this has it in its table.
 */
export const fresh = { cache: 100 }

interface ReplyHead {
  /** Text for the shopper. */
  message: string
  /** 302 on a reply from the cache. */
  StatusCode?: number
}

export type Success<Reply> = ReplyHead & { error: 0 } & Reply
export type Refusal<Reply> = ReplyHead & { error: number | string } & Partial<Reply>

/** What the back end answers to every call; `succeeded` tells the two forms apart. */
export type ApiResult<Reply = BackendRecord> = Success<Reply> | Refusal<Reply>

export const succeeded = <Reply>(result: ApiResult<Reply>): result is Success<Reply> => Number(result.error) === 0

/** A call of `api`, or an async function around one. */
export interface Answer<Result> {
  then(onReply: (reply: Result) => unknown, onFailure: (failure: unknown) => unknown): unknown
}

/** The reply of a call that succeeded, else undefined. The page frame has told the shopper what went wrong. */
export const successOf = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<Success<Reply> | undefined> => {
  try {
    const reply = await call
    return succeeded(reply) ? reply : undefined
  } catch {
    return undefined
  }
}

/**
 * For changes that the app sends by itself, as when it fetches the reward of an order: if the member's session has just
 * ended, there is nothing to tap again. The second call waits until he has logged in.
 */
export const successAfterLogin = async <Reply>(
  send: () => Answer<ApiResult<Reply>>,
): Promise<Success<Reply> | undefined> => {
  try {
    const reply = await send()
    if (succeeded(reply)) return reply
    return Number(reply.error) === apiErrorCodes.NEED_LOGIN_CODE ? await successOf(send()) : undefined
  } catch {
    return undefined
  }
}

interface ReplyOrReason<Reply> {
  reply?: Success<Reply>
  /** The mall's message for a refusal; empty when trying again, or logging in, may help. */
  reason: string
}

/** For the call that fills a page: the reply, or the reason why the mall refuses it. */
export const replyOrReason = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<ReplyOrReason<Reply>> => {
  try {
    const reply = await call
    if (succeeded(reply)) return { reply, reason: '' }
    const isForGuests = includesCode(apiErrorCodes.NEED_ACCOUNT_CODE, Number(reply.error))
    return { reason: isForGuests ? '' : reply.message }
  } catch {
    return { reason: '' }
  }
}

/** One page of a list. */
export interface ListReply<Item> {
  list: Item[]
  total: number
  page_size: number
}
