import { fresh, succeeded, type Answer, type ApiResult, type Success } from '@/api'
import type { RequestSettings } from '@/api/request/types'
import { hideToast, showToast, topPage } from '@/shell'
import { pause } from '@/util/tasks'

/**
 * What became of a call that changes something in the mall.
 * - done: `result` is the reply or, if the reply was lost, what `findDone` found in the mall.
 * - undone: the mall refused the call, or never got it.
 * - open: the reply was lost, and the mall can't be asked, or may still be working on the call.
 */
export type Outcome<Result> = { state: 'done'; result: Result } | { state: 'undone' } | { state: 'open' }

/** The result if the call was done, else undefined: for callers that treat "undone" and "open" alike. */
export const resultOf = <Result>(outcome: Outcome<Result>): Result | undefined =>
  outcome.state === 'done' ? outcome.result : undefined

/**
 * Asks the mall whether a call was done. Returns true, or what the call has made; false or undefined if it wasn't done,
 * or not yet; throws if the mall doesn't answer the question.
 */
export type FindDone<Found> = (settings: RequestSettings) => Promise<Found | false | undefined>

/** The settings of the calls in `findDone`: no cached reply, and no toasts for refusals, as the wait shows its own. */
export const anew: RequestSettings = { ...fresh, errorToast: false }

/**
 * Milliseconds that the mall may need for a call, even after a proxy or the phone has given up waiting for the reply.
 */
export const mallWorkTime = 20_000

/** Milliseconds between two calls of `findDone`; more after each one that failed. */
const interval = 2000

/** The longest time in milliseconds that the shopper is kept waiting for an outcome. */
const patience = 30_000

const leaveOpen = (text = '结果尚未确认，请稍后查看'): Outcome<never> => {
  showToast(text, 3000)
  return { state: 'open' }
}

/**
 * Repeats `findDone` until it finds that the call was done, or `isUnderWay` returns false: then the mall has finished,
 * and the call was not done.
 */
export const findOutcome = async <Found>(
  findDone: FindDone<Found>,
  isUnderWay: () => boolean,
  waitingText: string,
): Promise<Outcome<Found>> => {
  const page = topPage()
  const end = Date.now() + patience
  let wait = interval
  for (;;) {
    if (topPage() === page) showToast(waitingText, wait * 2)
    try {
      const found = await findDone(anew)
      if (found || !isUnderWay()) {
        hideToast()
        return found ? { state: 'done', result: found } : { state: 'undone' }
      }
    } catch (failure) {
      if (failure instanceof Error) throw failure
      wait *= 1.5
    }
    if (Date.now() >= end) return leaveOpen()
    await pause(wait)
  }
}

/** The reply to a call, which may be a refusal; undefined if it was lost. */
export const replyTo = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<ApiResult<Reply> | undefined> => {
  try {
    return await call
  } catch {
    return undefined
  }
}

/**
 * Waits for the reply to a call. If it is lost, `findDone` asks the mall; without `findDone` the outcome is "open".
 * `workTime` is how long the mall may still be working on the call: `mallWorkTime` if doing it twice would do harm. The
 * page frame shows a refusal to the shopper.
 */
export const awaitOutcome = async <Reply, Found>(
  call: Answer<ApiResult<Reply>>,
  findDone: FindDone<Found> | undefined,
  workTime = interval,
): Promise<Outcome<Success<Reply> | Found>> => {
  const reply = await replyTo(call)
  if (reply) return succeeded(reply) ? { state: 'done', result: reply } : { state: 'undone' }
  // When he tries again, he is asked whether he wants it once more.
  if (!findDone) return leaveOpen('网络不给力，可能未成功，请重试')
  const lost = Date.now()
  const outcome = await findOutcome(findDone, () => Date.now() < lost + workTime, '网络不给力，正在确认结果')
  if (outcome.state === 'undone') showToast('网络不给力，请稍后再试')
  return outcome
}
