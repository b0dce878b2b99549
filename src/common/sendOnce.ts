import { succeeded, type Answer, type ApiResult, type ListReply, type Success } from '@/api'
import { awaitOutcome, resultOf, type FindDone } from './outcome'

/**
 * Sends what can be done only once, as a deletion. When the reply is lost, `findDone` asks the mall whether it was done:
 * `if (!(await sendOnce(api.orderApi.cancelOrder({ id }), async (anew) =>
 * (await successOrThrow(api.orderApi.orderDetail({ order_id: id }, anew))).status === '-1'))) return`. Returns the reply or
 * what `findDone` found; undefined where it was not done, or the mall doesn't tell. Where a refusal matters, await the call
 * once more: it throws if the reply was lost. What could be done twice goes by `addOnce`.
 */
export const sendOnce = async <Reply, Found>(
  call: Answer<ApiResult<Reply>>,
  findDone: FindDone<Found>,
): Promise<Success<Reply> | Found | undefined> => resultOf(await awaitOutcome(call, findDone))

/** For `findDone`: a refused question tells as little as a lost one whether something was done, so both throw. */
export const successOrThrow = async <Reply>(call: Answer<ApiResult<Reply>>): Promise<Success<Reply>> => {
  const reply = await call
  if (!succeeded(reply)) throw reply
  return reply
}

/**
 * For `findDone`: whether a list, on all its pages, no longer has a row:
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
