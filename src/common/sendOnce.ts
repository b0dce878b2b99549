import { succeeded, type Answer, type ApiResult, type ListReply, type Success } from '@/api'
import { awaitOutcome, resultOf, type FindDone } from './outcome'

/**
 * Sends a call that changes something, as a deletion or a new nickname. If the reply is lost, `findDone` asks the mall
 * whether it was done:
 *
 *     const isCancelled = async (anew) =>
 *       (await successOrThrow(api.orderApi.orderDetail({ order_id: id }, anew))).status === orderStatus.closed
 *     if (!(await sendOnce(api.orderApi.cancelOrder({ id }), isCancelled))) return
 *
 * Returns the reply, or the result of `findDone`; undefined if the call wasn't done, or nobody knows. A caller who
 * needs the refusal awaits the call itself once more; this throws if the reply was lost. For calls that would add
 * something twice see `addOnce`.
 */
export const sendOnce = async <Reply, Found>(
  call: Answer<ApiResult<Reply>>,
  findDone: FindDone<Found>,
): Promise<Success<Reply> | Found | undefined> => resultOf(await awaitOutcome(call, findDone))

/**
 * For the calls in `findDone`: also throws when the mall refuses one, as that doesn't tell whether something was done.
 */
export const successOrThrow = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<Success<Reply>> => {
  const reply = await call
  if (!succeeded(reply)) throw reply
  return reply
}

/**
 * For calls that set values, in `findDone`: whether the mall's record has them by now. It is asked, not told again, as
 * the shopper may have set other values meanwhile.
 */
export const hasValues = <Values extends object>(record: Partial<Values>, wanted: Values): boolean =>
  (Object.keys(wanted) as (keyof Values)[]).every((name) => String(record[name] ?? '') === String(wanted[name] ?? ''))

/**
 * For `findDone`: whether none of the pages of a list has a row any more:
 * `isRowGone((page) => successOrThrow(api.…({ page }, anew)), (row) => row.id === id)`.
 */
export const isRowGone = async <Row>(
  loadPage: (page: number) => Promise<Partial<ListReply<Row>>>,
  isRow: (row: Row) => boolean,
): Promise<boolean> => {
  for (let page = 1, seen = 0; ; page++) {
    const { list = [], total } = await loadPage(page)
    if (list.some(isRow)) return false
    seen += list.length
    if (!list.length || seen >= Number(total)) return true
  }
}
