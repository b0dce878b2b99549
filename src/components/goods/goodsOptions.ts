import { api, succeeded } from '@/api'
import type { ActivityName } from '@/api/records/activity'
import type { Id } from '@/api/records/common'
import { goodsType, type GoodsDetailInfo } from '@/api/records/goods'
import { getActivityName, SINGLE_BUY_ACTIVE } from '@/common/activity'
import { isBooked } from '@/common/purchase'
import type { OptionSet } from '@/store/quickPurchase'
import { isOn } from '@/util/isOn'

/**
 * Loads the options of a product: on the terms of the activity `activeName`, without it at the normal price, and with
 * `team_id` as that team can buy them. Resolves to undefined if the mall refuses.
 */
export const loadOptions = async (
  { data: { goods }, activity }: GoodsDetailInfo,
  activeName?: ActivityName,
  team_id?: Id,
): Promise<OptionSet | undefined> => {
  if (!isOn(goods.has_option)) return { options: {}, spec: [], activeName }
  const name = getActivityName(activity)
  const isAlone = !activeName && name && SINGLE_BUY_ACTIVE.includes(name)
  const reply = await api.goodApi.getGoodOptions({
    goods_id: goods.id,
    type: isBooked(goods) ? goodsType.appointment : undefined,
    is_original_buy: isAlone ? '1' : undefined,
    team_id,
    activity_type: activeName === 'groupsRebate' || activeName === 'groupsFission' ? activeName : undefined,
  })
  return succeeded(reply) ? { ...reply, activeName } : undefined
}
