import type { Answer, ApiResult, Success } from '@/api'
import type { Id } from '@/api/records/common'
import type { RequestSettings, TransportFailure } from '@/api/request/types'
import { showDialog, showToast, topPage } from '@/shell'
import { findAttempt, forgetAttempt, keepAttempt } from './attempts'
import { anew, awaitOutcome, findOutcome, mallWorkTime, resultOf, type Outcome } from './outcome'
import { successOrThrow } from './sendOnce'

/**
 * How to find out whether a call has added something. `load` is called before the call, and again if the reply is lost;
 * the difference shows what was added.
 */
export interface Trace<Loaded, Before, Found> {
  load(settings: RequestSettings): Promise<Loaded>
  /** Milliseconds that the first load may be old, for a caller who has just sent the same call ahead. */
  mayBeOld?: number
  /** What to store of the first load, for `findNew`. */
  remember(loaded: Loaded): Before
  /** Returns what this call has added, or undefined. */
  findNew(loaded: Loaded, before: Before): Found | undefined | Promise<Found | undefined>
  /** The attempt stays stored after a success. The caller has to call `forgetAttempt` once it has used the result. */
  keepsAttempt?: true
  /**
   * Whether the shopper has yet to finish what was added, as an order that is unpaid. If he tries again he then gets
   * the same one; otherwise he is asked whether he wants another.
   */
  isUnfinished?(found: Found): boolean
}

/** Looks for a new row on the first page of a list. `isWanted` tells it from rows that others may add meanwhile. */
export const newRow = <Row>(
  loadList: (settings: RequestSettings) => Answer<ApiResult<{ list: Row[] }>>,
  idOf: (row: Row) => Id,
  isWanted: (row: Row) => boolean = () => true,
): Trace<Row[], Id[], Row> => ({
  load: async (settings) => (await successOrThrow(loadList(settings))).list,
  remember: (rows) => rows.map(idOf),
  findNew: (rows, before) => rows.find((row) => isWanted(row) && !before.includes(idOf(row))),
})

/** Looks for a number that has grown by `added`. */
export const higherCount = (
  loadCount: (settings: RequestSettings) => Promise<number>,
  added = 1,
): Trace<number, number, number> => ({
  load: loadCount,
  remember: (count) => count,
  findNew: (count, before) => (count >= before + added ? count : undefined),
})

/** For what the mall doesn't list: after a lost reply, the shopper is asked before the same is sent again. */
export const untraced: Trace<undefined, undefined, undefined> = {
  load: async () => undefined,
  remember: () => undefined,
  findNew: () => undefined,
}

/**
 * Asks whether the shopper wants the same once more, although it was done before ("done") or may have been ("open").
 */
export const wantsAnother = (earlier: 'done' | 'open') =>
  showDialog({
    content: earlier === 'done' ? '上次的操作已经成功，要再来一次吗？' : '上次的操作可能已经成功，要再来一次吗？',
    confirmText: '再来一次',
    cancelText: earlier === 'done' ? '查看结果' : '取消',
  })

/** The attempts whose replies this run of the app still waits for, by their times. */
const underWay = new Set<number>()

/** Whether an attempt with this outcome can be forgotten. */
const isSettled = ({ state }: Outcome<unknown>, keepsAttempt = false) =>
  state === 'undone' || (state === 'done' && !keepsAttempt)

/**
 * Finds out what became of an earlier attempt of this name, even if the page or the app was closed since. "undone"
 * means that the call may be sent: there was no attempt, it failed, or it succeeded and the shopper wants another.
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
    // Nothing was loaded before that attempt, so there is nothing to compare with: the shopper has to decide.
    outcome = { state: (await wantsAnother('open')) ? 'undone' : 'open' }
  } else {
    outcome = await findOutcome(
      async (settings) => trace.findNew(await trace.load(settings), before),
      () => underWay.has(time) || Date.now() < time + mallWorkTime,
      '正在确认上次提交的结果',
    )
    if (outcome.state === 'done' && !trace.isUnfinished?.(outcome.result)) {
      // The shopper has left the page: he is asked when he tries again.
      if (topPage() !== page) return { state: 'open' }
      if (await wantsAnother('done')) outcome = { state: 'undone' }
    }
  }
  if (isSettled(outcome, trace.keepsAttempt)) forgetAttempt(name)
  return outcome
}

/**
 * Sends a call that adds something and would add it twice if it were repeated: `addOnce('withdrawal of 20', newRow(…),
 * () => api.…)`. Equal names mean that the shopper wants the same thing. Until the outcome is known, the attempt stays
 * stored, even if the page or the app is closed, and the next call with that name first finds out what became of it.
 * Returns the reply, or what `trace` found if the reply was lost; undefined if nothing was added, or nobody knows.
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
      before = trace.remember(await trace.load({ ...anew, cache: trace.mayBeOld ?? anew.cache }))
    } catch (failure) {
      if (failure instanceof Error) throw failure
      if ((failure as Partial<TransportFailure>).status === 0) return void showToast('网络不给力，请稍后再试')
      // The mall answered, but its list fails. That must not stop the purchase; the list just can't tell the outcome
      // later.
      before = undefined
    }
    // While the list was loading, a page that the shopper had left before may have sent the same.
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
    // By now a newer attempt may be stored under this name.
    if (isSettled(outcome, trace.keepsAttempt) && findAttempt(name)?.time === time) forgetAttempt(name)
    return resultOf(outcome)
  } finally {
    underWay.delete(time)
  }
}
