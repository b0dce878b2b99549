import type { Answer, ApiResult, Success } from '@/api'
import type { Id } from '@/api/records/common'
import type { RequestSettings, TransportFailure } from '@/api/request/types'
import { showDialog, showToast, topPage } from '@/shell'
import { attemptOf, forgetAttempt, keepAttempt } from './attempts'
import { anew, findOut, outcomeOfCall, told, working } from './sendOnce'

/** How the mall shows what a call adds. */
export interface Trace<Seen, Before, Done> {
  look(settings: RequestSettings): Promise<Seen>
  /** What of it has to be known later to tell what is new. */
  remember(seen: Seen): Before
  /** What this call has added, and no other. */
  findNew(seen: Seen, before: Before): Done | Promise<Done>
  /** What was added is not used yet when the call has ended: whoever uses it calls `forgetAttempt`. */
  isKept?: true
  /** The shopper who comes again comes for what was added, as for an order to pay; else he may want another. */
  isAwaited?(done: NonNullable<Done>): boolean
}

/** A new row in a list that begins with the newest: `isMine` tells it from others that may come meanwhile. */
export const newRow = <Row>(
  list: (settings: RequestSettings) => Answer<ApiResult<{ list: Row[] }>>,
  idOf: (row: Row) => Id,
  isMine: (row: Row) => boolean = () => true,
): Trace<Row[], Id[], Row | undefined> => ({
  look: async (settings) => (await told(list(settings))).list,
  remember: (rows) => rows.map(idOf),
  findNew: (rows, before) => rows.find((row) => isMine(row) && !before.includes(idOf(row))),
})

/** Something that is counted, and of which there is so much more. */
export const more = (
  count: (settings: RequestSettings) => Promise<number>,
  added = 1,
): Trace<number, number, boolean> => ({
  look: count,
  remember: (counted) => counted,
  findNew: (counted, before) => counted >= before + added,
})

/** The times of the attempts whose calls this run still waits for. */
const underWay = new Set<number>()

/** Whether the shopper wants the same once more, though it has gone through, or may have. */
export const wantsMore = (isDone = true) =>
  showDialog({
    content: isDone ? '上次的操作已经成功，要再来一次吗？' : '上次的操作可能已经成功，要再来一次吗？',
    confirmText: '再来一次',
    cancelText: isDone ? '查看结果' : '取消',
  })

/**
 * What became of an attempt that was made before, maybe by a page or an app that has gone, and whose outcome nobody has
 * used. False where there is none, nothing came of it, or the shopper, who hears that it went through, wants the same once
 * more; nothing while the mall doesn't tell.
 */
export const earlierOutcome = async <Seen, Before, Done>(
  name: string,
  trace: Trace<Seen, Before, Done>,
): Promise<Done | false | undefined> => {
  const attempt = attemptOf<Before>(name)
  if (!attempt) return false
  const { time, facts: before } = attempt
  const page = topPage()
  let done: Done | false | undefined
  if (before === undefined) {
    // Only the shopper can tell, who may have seen it elsewhere.
    if (await wantsMore(false)) done = false
  } else {
    done = await findOut(
      async (settings) => trace.findNew(await trace.look(settings), before),
      () => underWay.has(time) || Date.now() < time + working,
      '正在确认上次提交的结果',
    )
    if (done && !trace.isAwaited?.(done)) {
      // He will hear of it when he comes again.
      if (topPage() !== page) return undefined
      if (await wantsMore()) done = false
    }
  }
  if (done === false || (done && !trace.isKept)) forgetAttempt(name)
  return done
}

/**
 * Sends what adds something, and would add it twice: `addOnce('withdrawal of 20', newRow(…), () => api.…)`. The name
 * tells one wish from another. As long as the mall doesn't tell what became of it, the attempt outlives its page and the
 * app, and the next one of that name asks first. Gives the success, or what was found in its place; nothing after a
 * refusal, where nothing was added, and while that is open.
 */
export const addOnce = async <Seen, Before, Done, Reply>(
  name: string,
  trace: Trace<Seen, Before, Done>,
  send: () => Answer<ApiResult<Reply>>,
): Promise<Success<Reply> | Done | undefined> => {
  let before: Before | undefined
  do {
    const earlier = await earlierOutcome(name, trace)
    if (earlier !== false) return earlier
    try {
      before = trace.remember(await trace.look(anew))
    } catch (failure) {
      if (failure instanceof Error) throw failure
      if ((failure as Partial<TransportFailure>).status === 0) return void showToast('网络不给力，请稍后再试')
      // A list that is out of order keeps nobody from buying, though it will not tell what came of it.
      before = undefined
    }
    // Meanwhile a page that was left before its list came may have sent the same.
  } while (attemptOf(name))
  const known = before
  const findDone =
    known === undefined
      ? undefined
      : async (settings: RequestSettings) => trace.findNew(await trace.look(settings), known)
  const time = keepAttempt(name, known)
  underWay.add(time)
  try {
    const outcome = await outcomeOfCall(send(), findDone, working)
    const isOver = outcome === false || (outcome && !trace.isKept)
    // By now the shopper may have sent another one.
    if (isOver && attemptOf(name)?.time === time) forgetAttempt(name)
    return outcome || undefined
  } finally {
    underWay.delete(time)
  }
}
