import type { Answer, ApiResult, Success } from '@/api'
import type { Id } from '@/api/records/common'
import { sessionStorage, showToast } from '@/shell'
import type { RequestSettings, TransportFailure } from './request/types'
import { anew, findOut, outcomeOfCall, told } from './sendOnce'
import { readJson } from './util'

/** How the mall shows what a call adds. */
export interface Trace<Seen, Before, Done> {
  look(settings: RequestSettings): Promise<Seen>
  /** What of it has to be known later to tell what is new. */
  remember(seen: Seen): Before
  findNew(seen: Seen, before: Before): Done
  /** What was added is not used yet when the call has ended: whoever uses it calls `forgetAttempt`. */
  isKept?: true
}

/** A new row in a list that begins with the newest: `isMine` tells it from others that may come meanwhile. */
export const newRow = <Row>(
  list: (settings: RequestSettings) => Answer<ApiResult<{ list?: Row[] }>>,
  idOf: (row: Row) => Id,
  isMine: (row: Row) => boolean = () => true,
): Trace<Row[], Id[], Row | undefined> => ({
  look: async (settings) => (await told(list(settings))).list ?? [],
  remember: (rows) => rows.map(idOf),
  findNew: (rows, before) => rows.find((row) => isMine(row) && !before.includes(idOf(row))),
})

/** Something that is counted, and of which there is more. */
export const more = (count: (settings: RequestSettings) => Promise<number>): Trace<number, number, boolean> => ({
  look: count,
  remember: (counted) => counted,
  findNew: (counted, before) => counted > before,
})

interface Attempt<Before> {
  before: Before
  time: number
}

/** Milliseconds for which the mall may be at work on a call that nobody waits for any more, after a reload. */
const working = 10_000

/** Milliseconds after which the same wish is a new one. */
const memory = 30 * 60_000

/** The attempts whose calls this run still waits for. */
const underWay = new Set<string>()

const keyOf = (name: string) => `attempt ${name}`

export const forgetAttempt = (name: string) => sessionStorage.removeItem(keyOf(name))

const recall = <Before>(name: string): Attempt<Before> | undefined => {
  const attempt = readJson<Attempt<Before> | null>(sessionStorage.getItem(keyOf(name)) ?? '')
  return attempt && Date.now() < attempt.time + memory ? attempt : undefined
}

/**
 * What became of an attempt that was made before, maybe by a page that has gone or was loaded anew, and whose outcome
 * nobody has used: false where there is none or nothing came of it, nothing while the mall doesn't tell.
 */
export const earlierOutcome = async <Seen, Before, Done>(
  name: string,
  trace: Trace<Seen, Before, Done>,
): Promise<Done | false | undefined> => {
  const attempt = recall<Before>(name)
  if (!attempt) return false
  const done = await findOut(
    async (settings) => trace.findNew(await trace.look(settings), attempt.before),
    () => underWay.has(name) || Date.now() < attempt.time + working,
    '正在确认上次提交的结果',
  )
  if (done === false || (done && !trace.isKept)) forgetAttempt(name)
  return done
}

/**
 * Sends what adds something, and would add it twice: `addOnce('withdrawal of 20', newRow(…), () => api.…)`. The name
 * tells one wish from another. As long as the mall doesn't tell what became of it, the attempt outlives its page and a
 * reload, and the next one of that name asks first. Gives the success, or what was found in its place; nothing after a
 * refusal, where nothing was added, and while that is open.
 */
export const addOnce = async <Seen, Before, Done, Reply>(
  name: string,
  trace: Trace<Seen, Before, Done>,
  send: () => Answer<ApiResult<Reply>>,
): Promise<Success<Reply> | Done | undefined> => {
  const earlier = await earlierOutcome(name, trace)
  if (earlier !== false) return earlier
  const seen = await trace.look(anew).catch((failure: Error | TransportFailure) => {
    if (failure instanceof Error) throw failure
    showToast(failure.message || '网络不给力，请稍后再试')
  })
  if (seen === undefined) return undefined
  const before = trace.remember(seen)
  const attempt: Attempt<Before> = { before, time: Date.now() }
  sessionStorage.setItem(keyOf(name), JSON.stringify(attempt))
  underWay.add(name)
  try {
    const outcome = await outcomeOfCall(send(), async (settings) => trace.findNew(await trace.look(settings), before))
    if (outcome === false || (outcome && !trace.isKept)) forgetAttempt(name)
    return outcome || undefined
  } finally {
    underWay.delete(name)
  }
}
