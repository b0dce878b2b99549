import { api, fresh, succeeded, type ApiResult, type ListReply, type Success } from '@/api'
import type { ActivityName, ActivityRecord } from '@/api/records/activity'
import type { GoodsRecord } from '@/api/records/goods'
import { hasNoGoods, isOver } from '@/common/activity'
import type { Query } from '@/shell'

/** All products of one activity, or single ones that merchants put into activities of their own. */
export type Wanted = { activity_id: string } | { id: string[] }

export const wantedIn = (sale: ActivityName, { type, id, goodsID, activityId }: Partial<Query>): Wanted | undefined => {
  if (sale === 'presell') return { activity_id: activityId ?? '' }
  if (type === 'goods' && goodsID) return { id: goodsID.split(',') }
  const isNamed = type === 'activity' || sale === 'groupsRebate' || sale === 'groupsFission'
  return isNamed && id ? { activity_id: id } : undefined
}

type Page = ListReply<GoodsRecord> & { activity?: ActivityRecord }

const nothing: Success<Page> = { error: 0, message: '', list: [], total: 0, page_size: 0 }

/** Loads one page of an activity's products. The activity is loaded anew only with the first page. */
export const loadSale = async (page: number, sale: ActivityName, wanted?: Wanted): Promise<ApiResult<Page>> => {
  if (!wanted) return nothing
  const activity_id = 'activity_id' in wanted && wanted.activity_id
  const isPresell = sale === 'presell'
  const activity_type = isPresell ? sale : undefined
  // Not from the cache, as prices change the second an activity begins.
  const [reply, found] = await Promise.all([
    activity_id
      ? api.goodApi.getActivity({ activity_id, activity_type }, page === 1 ? fresh : { cache: 3_600_000 })
      : undefined,
    api.goodApi.goodList({ ...wanted, page, get_activity: 1, activity_type: sale }, fresh),
  ])
  const goods = hasNoGoods(found.error) ? nothing : found
  if (!reply) return goods
  // A pre-sale shows its products even if the activity is refused.
  if (!succeeded(reply)) return isPresell ? goods : nothing
  // A pre-sale is always announced.
  const activity: ActivityRecord = isPresell ? { ...reply, is_preheat: '1' } : reply
  return { ...(isOver(activity) ? nothing : goods), activity }
}
