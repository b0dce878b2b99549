import { succeeded, type Answer, type ApiResult, type Success } from '@/api'
import { apiErrorCodes, includesCode } from '@/api/errorCodes'
import { hideToast, showToast, topPage } from '@/shell'
import type { RequestSettings } from './request/types'

/** For a question about how things stand now; its lost line is told here, not by the page frame. */
const anew: RequestSettings = { cache: 100, errorToast: false }

const generalRefusals = Object.values(apiErrorCodes).flat()

/** The mall no longer has what it was asked for; a login that is missing says nothing about it. */
export const isGone = (reply: ApiResult<unknown>) =>
  !succeeded(reply) && !includesCode(generalRefusals, Number(reply.error))

/** Milliseconds between two questions. */
const interval = 2000

const pause = () => new Promise((resolve) => setTimeout(resolve, interval))

/** Asks until the mall answers, and once more after a no: it may still have been at work. */
const findOut = async <Done>(findDone: (settings: RequestSettings) => Promise<Done>): Promise<Done | undefined> => {
  const page = topPage()
  let isDenied = false
  for (;;) {
    if (topPage() === page) showToast('网络不给力，正在确认结果', interval * 2)
    try {
      const done = await findDone(anew)
      if (done) return done
      if (isDenied) return undefined
      isDenied = true
    } catch (failure) {
      if (failure instanceof Error) throw failure
    }
    await pause()
  }
}

/**
 * Sends what must not happen twice. What a call asks for may be done although its answer was lost; then `findDone` asks
 * the mall, and gives anything but nothing if so: `if (!(await sendOnce(api.orderApi.cancelOrder({ id }), async (anew) =>
 * (await api.orderApi.orderDetail({ order_id: id }, anew)).status === '-1'))) return`. Gives the success, or what
 * `findDone` found; nothing after a refusal, which the page frame tells, and where nothing was done. Until the mall
 * answers, it goes on asking, and the task that awaits it stays busy.
 */
export const sendOnce = async <Reply, Done>(
  call: Answer<ApiResult<Reply>>,
  findDone: (settings: RequestSettings) => Promise<Done>,
): Promise<Success<Reply> | Done | undefined> => {
  const reply = await new Promise<ApiResult<Reply> | undefined>((resolve) => {
    call.then(resolve, () => resolve(undefined))
  })
  if (reply) return succeeded(reply) ? reply : undefined
  const done = await findOut(findDone)
  if (done) hideToast()
  else showToast('网络不给力，请稍后再试')
  return done
}
