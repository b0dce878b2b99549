import type { Answer, ApiResult, Success } from '@/api'
import type { Id } from '@/api/records/common'
import type { RequestSettings, TransportFailure } from '@/api/request/types'
import { showDialog, showToast, topPage } from '@/shell'
import { findAttempt, forgetAttempt, keepAttempt } from './attempts'
import { anew, awaitOutcome, findOutcome, mallWorkTime, resultOf, type Outcome } from './outcome'
import { successOrThrow } from './sendOnce'

/** By what the mall shows that a call has added something: it is loaded before the call, and again if the reply is lost. */
export interface Trace<Loaded, Before, Found> {
  load(settings: RequestSettings): Promise<Loaded>
  /** What is kept of the first load, to tell later what is new. */
  remember(loaded: Loaded): Before
  /** What this call has added, and no other. */
  findNew(loaded: Loaded, before: Before): Found | undefined | Promise<Found | undefined>
  /** The attempt outlives a success, as what was added is only used later: whoever uses it calls `forgetAttempt`. */
  keepsAttempt?: true
  /**
   * Whether the shopper who comes again comes for what was added, as for an order that he has yet to pay. Otherwise he is
   * asked whether he wants another.
   */
  isUnfinished?(found: Found): boolean
}

/** A new row in a list that begins with the newest; `isWanted` tells it from others that may come meanwhile. */
export const newRow = <Row>(
  loadList: (settings: RequestSettings) => Answer<ApiResult<{ list: Row[] }>>,
  idOf: (row: Row) => Id,
  isWanted: (row: Row) => boolean = () => true,
): Trace<Row[], Id[], Row> => ({
  load: async (settings) => (await successOrThrow(loadList(settings))).list,
  remember: (rows) => rows.map(idOf),
  findNew: (rows, before) => rows.find((row) => isWanted(row) && !before.includes(idOf(row))),
})

/** A number that has risen by what was added. */
export const higherCount = (
  loadCount: (settings: RequestSettings) => Promise<number>,
  added = 1,
): Trace<number, number, number> => ({
  load: loadCount,
  remember: (count) => count,
  findNew: (count, before) => (count >= before + added ? count : undefined),
})

/** Asks whether the shopper wants the same once more, though it was done before, or that is open. */
export const wantsAnother = (earlier: 'done' | 'open') =>
  showDialog({
    content: earlier === 'done' ? '上次的操作已经成功，要再来一次吗？' : '上次的操作可能已经成功，要再来一次吗？',
    confirmText: '再来一次',
    cancelText: earlier === 'done' ? '查看结果' : '取消',
  })

/** The times of the attempts for whose replies this run of the app still waits. */
const underWay = new Set<number>()

/** Whether an attempt with this outcome can be forgotten. */
const isOver = ({ state }: Outcome<unknown>, keepsAttempt = false) =>
  state === 'undone' || (state === 'done' && !keepsAttempt)

/**
 * What became of an earlier attempt, maybe of a page or an app that was closed. Undone also where there was none, and
 * where the shopper hears that it was done and wants another: then it may be sent.
 */
export const earlierOutcome = async <Loaded, Before, Found>(
  name: string,
  trace: Trace<Loaded, Before, Found>,
): Promise<Outcome<Found>> => {
  const attempt = findAttempt<Before>(name)
  if (!attempt) return { state: 'undone' }
  const { time, facts: before } = attempt
  const page = topPage()
  let outcome: Outcome<Found>
  if (before === undefined) {
    // Only the shopper can tell, who may have seen it elsewhere.
    outcome = { state: (await wantsAnother('open')) ? 'undone' : 'open' }
  } else {
    outcome = await findOutcome(
      async (settings) => trace.findNew(await trace.load(settings), before),
      () => underWay.has(time) || Date.now() < time + mallWorkTime,
      '正在确认上次提交的结果',
    )
    if (outcome.state === 'done' && !trace.isUnfinished?.(outcome.result)) {
      // The shopper has left the page, and is asked when he comes again.
      if (topPage() !== page) return { state: 'open' }
      if (await wantsAnother('done')) outcome = { state: 'undone' }
    }
  }
  if (isOver(outcome, trace.keepsAttempt)) forgetAttempt(name)
  return outcome
}

/**
 * Sends what adds something, and would add it twice: `addOnce('withdrawal of 20', newRow(…), () => api.…)`. The name
 * tells one wish from another. Until its outcome is known, the attempt outlives its page and the app, and the next one of
 * that name asks for it first. Returns the reply or what was found in its place; undefined where nothing was added, or
 * that is open.
 */
export const addOnce = async <Loaded, Before, Found, Reply>(
  name: string,
  trace: Trace<Loaded, Before, Found>,
  send: () => Answer<ApiResult<Reply>>,
): Promise<Success<Reply> | Found | undefined> => {
  let before: Before | undefined
  do {
    const earlier = await earlierOutcome(name, trace)
    if (earlier.state !== 'undone') return resultOf(earlier)
    try {
      before = trace.remember(await trace.load(anew))
    } catch (failure) {
      if (failure instanceof Error) throw failure
      if ((failure as Partial<TransportFailure>).status === 0) return void showToast('网络不给力，请稍后再试')
      // A list that is out of order keeps nobody from buying, though it will not tell what came of it.
      before = undefined
    }
    // Meanwhile a page that was left before its list came may have sent the same.
  } while (findAttempt(name))
  const known = before
  const findDone =
    known === undefined
      ? undefined
      : async (settings: RequestSettings) => trace.findNew(await trace.load(settings), known)
  const time = keepAttempt(name, known)
  underWay.add(time)
  try {
    const outcome = await awaitOutcome(send(), findDone, mallWorkTime)
    // By now the shopper may have sent another one.
    if (isOver(outcome, trace.keepsAttempt) && findAttempt(name)?.time === time) forgetAttempt(name)
    return resultOf(outcome)
  } finally {
    underWay.delete(time)
  }
}
