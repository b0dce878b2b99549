import { succeeded, type Answer, type ApiResult, type Success } from '@/api'
import type { RequestSettings } from '@/api/request/types'
import { hideToast, showToast, topPage } from '@/shell'

/**
 * What became of a call that changes something in the mall.
 * - done: `result` is the reply or, where that was lost, what the mall shows in its place.
 * - undone: the mall refused it, or it never arrived.
 * - open: the reply was lost, and the mall doesn't tell, or may still be at work on the call.
 */
export type Outcome<Result> = { state: 'done'; result: Result } | { state: 'undone' } | { state: 'open' }

/** The result of what was done; undefined where it was not, or that is open: for whoever only goes on after a success. */
export const resultOf = <Result>(outcome: Outcome<Result>): Result | undefined =>
  outcome.state === 'done' ? outcome.result : undefined

/**
 * Asks the mall whether a call was done: returns true or what shows it, false or undefined as long as nothing does, and
 * throws where the mall doesn't tell.
 */
export type FindDone<Found> = (settings: RequestSettings) => Promise<Found | false | undefined>

/** The settings of such a question: no stored reply, and no toast from the page frame, as the wait has its own. */
export const anew: RequestSettings = { cache: 100, errorToast: false }

/** Milliseconds for which the mall may be at work on a call: what stands between it and the phone may give up sooner. */
export const mallWorkTime = 20_000

/** Milliseconds between two questions; more after each that the mall didn't answer. */
const interval = 2000

/** Milliseconds after which the shopper isn't kept waiting any longer. */
const patience = 30_000

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

const leaveOpen = (): Outcome<never> => {
  showToast('结果尚未确认，请稍后查看', 3000)
  return { state: 'open' }
}

/** Asks until the mall shows that a call was done, or nothing shows it and the mall can't be at work on it any more. */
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

/** The reply to a call, also a refusal; undefined where it was lost. */
export const replyTo = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<ApiResult<Reply> | undefined> => {
  try {
    return await call
  } catch {
    return undefined
  }
}

/**
 * Waits for the reply to a call and, where it is lost, asks the mall by `findDone`; without that the outcome stays open.
 * `workTime` is how long the mall may be at work on it: `mallWorkTime` for what does harm when it is done twice. The page
 * frame tells the shopper of a refusal.
 */
export const awaitOutcome = async <Reply, Found>(
  call: Answer<ApiResult<Reply>>,
  findDone: FindDone<Found> | undefined,
  workTime = interval,
): Promise<Outcome<Success<Reply> | Found>> => {
  const reply = await replyTo(call)
  if (reply) return succeeded(reply) ? { state: 'done', result: reply } : { state: 'undone' }
  if (!findDone) return leaveOpen()
  const lost = Date.now()
  const outcome = await findOutcome(findDone, () => Date.now() < lost + workTime, '网络不给力，正在确认结果')
  if (outcome.state === 'undone') showToast('网络不给力，请稍后再试')
  return outcome
}
