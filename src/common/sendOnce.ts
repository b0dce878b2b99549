import { succeeded, type Answer, type ApiResult, type ListReply, type Success } from '@/api'
import type { RequestSettings } from '@/api/request/types'
import { hideToast, showToast, topPage } from '@/shell'

/** For a question about how things stand now; what it meets is told here, not by the page frame. */
export const anew: RequestSettings = { cache: 100, errorToast: false }

/**
 * For questions about an outcome: what the mall answers. A refusal ends the question as a lost line does, since neither
 * tells how things stand.
 */
export const told = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<Success<Reply>> => {
  const reply = await call
  if (!succeeded(reply)) throw reply
  return reply
}

/** Whether a list, on all its pages, no longer has the row: `isGone((page) => told(api.…({ page }, anew)), isIt)`. */
export const isGone = async <Row>(
  pageOf: (page: number) => Promise<Partial<ListReply<Row>>>,
  isIt: (row: Row) => boolean,
): Promise<boolean> => {
  for (let page = 1, seen = 0; ; page++) {
    const { list = [], total } = await pageOf(page)
    if (list.some(isIt)) return false
    seen += list.length
    if (!list.length || seen >= Number(total)) return true
  }
}

/** Milliseconds between two questions; more after each that told nothing. */
const interval = 2000

/** Milliseconds for which the mall may be at work on a call: what stands between it and the phone may give up sooner. */
export const working = 20_000

/** Milliseconds after which the shopper isn't kept waiting any longer. */
const patience = 30_000

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

const tellOpen = () => void showToast('结果尚未确认，请稍后查看', 3000)

/**
 * Asks what became of a call: gives what `findDone` found, false where nothing was done, and nothing where the mall
 * doesn't tell. A no counts only once the mall can't be at work on the call any more.
 */
export const findOut = async <Done>(
  findDone: (settings: RequestSettings) => Promise<Done>,
  isUnderWay: () => boolean,
  waiting: string,
): Promise<Done | false | undefined> => {
  const page = topPage()
  const end = Date.now() + patience
  let wait = interval
  for (;;) {
    if (topPage() === page) showToast(waiting, wait * 2)
    try {
      const done = await findDone(anew)
      if (done) {
        hideToast()
        return done
      }
      if (!isUnderWay()) {
        hideToast()
        return false
      }
    } catch (failure) {
      if (failure instanceof Error) throw failure
      wait *= 1.5
    }
    if (Date.now() >= end) return tellOpen()
    await pause(wait)
  }
}

/**
 * The same of a call that goes out now: its success as well, and false after a refusal, which the page frame tells. What
 * does harm when it is done twice waits for as long as the mall may be `working`. Without a question the outcome of a lost
 * call stays open.
 */
export const outcomeOfCall = async <Reply, Done>(
  call: Answer<ApiResult<Reply>>,
  findDone: ((settings: RequestSettings) => Promise<Done>) | undefined,
  wait = interval,
): Promise<Success<Reply> | Done | false | undefined> => {
  const reply = await new Promise<ApiResult<Reply> | undefined>((resolve) => {
    call.then(resolve, () => resolve(undefined))
  })
  if (reply) return succeeded(reply) && reply
  if (!findDone) return tellOpen()
  const lost = Date.now()
  const done = await findOut(findDone, () => Date.now() < lost + wait, '网络不给力，正在确认结果')
  if (done === false) showToast('网络不给力，请稍后再试')
  return done
}

/**
 * Sends what can be done only once. What a call asks for may be done although its answer was lost; then `findDone` asks
 * the mall, and gives anything but nothing if so: `if (!(await sendOnce(api.orderApi.cancelOrder({ id }), async (anew) =>
 * (await told(api.orderApi.orderDetail({ order_id: id }, anew))).status === '-1'))) return`. Gives the success, or what
 * `findDone` found; nothing after a refusal, where nothing was done, and where the mall doesn't tell. What could be done
 * twice goes by `addOnce`.
 */
export const sendOnce = async <Reply, Done>(
  call: Answer<ApiResult<Reply>>,
  findDone: (settings: RequestSettings) => Promise<Done>,
): Promise<Success<Reply> | Done | undefined> => (await outcomeOfCall(call, findDone)) || undefined
