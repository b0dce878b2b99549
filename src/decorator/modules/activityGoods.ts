import { api, succeeded } from '@/api'
import type { ActivityName } from '@/api/records/activity'
import type { Id } from '@/api/records/common'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import type { GoodsQuery } from '@/api/records/goods'
import { hasNoGoods } from '@/common/activity'
import { isMultiMerchant } from '@/mall'
import { ModuleMixin } from '../base/ModuleMixin'
import { activityItem } from '../goodsItem'

const settings = { cache: 10000, errorToast: false } as const

/** Activities for which a mall of several merchants may pick products from all merchants' activities. */
const chosenOneByOne: ActivityName[] = ['groups', 'seckill']

/** Loads the products for the blocks of one kind of activity. */
class ActivityGoodsModule extends ModuleMixin<ActivityName> {
  constructor(private readonly name: ActivityName) {
    super()
  }

  override async beforeCreate(block: DecorateComponent<ActivityName>, page: PageKey) {
    // The page of a merchant's shop fills this block itself.
    if (block._comIndex_ === `${this.name}_merchant`) return
    const { params, data } = block
    const isChosen = String(params.activityGoodsType) === '0'
    const isOfAll = isChosen && chosenOneByOne.includes(this.name) && isMultiMerchant()
    const isPresell = this.name === 'presell'
    const activity = isOfAll ? undefined : (params.activityData?.id ?? (isPresell ? '' : undefined))
    // For a pre-sale the design already says when it ends.
    if (activity && !isPresell) this.getActivity(block, page, activity).catch(() => undefined)
    const id = data.flatMap((goods) => goods.id ?? [])
    const query = { id, get_activity: 1, activity_type: this.name, activity_id: activity } as const
    await this.fillBlock(block, page, await this.getGoods(isOfAll ? 'getActivityGoods' : 'goodList', query))
  }

  private async getGoods(endpoint: 'goodList' | 'getActivityGoods', query: GoodsQuery) {
    const reply = await api.goodApi[endpoint](query, settings).catch(() => undefined)
    if (reply && succeeded(reply)) return reply.list.map((goods) => activityItem(this.name, goods))
    return hasNoGoods(reply?.error) ? [] : undefined
  }

  /** Loads the activity, whose start and end the block's countdown needs. */
  private async getActivity(block: DecorateComponent<ActivityName>, page: PageKey, activity_id: Id) {
    const activeInfo = await api.goodApi.getActivity({ activity_id }, settings)
    if (succeeded(activeInfo)) await this.updateBlock(block, page, { params: { activeInfo } })
  }
}

export const groups = new ActivityGoodsModule('groups')
export const groupsRebate = new ActivityGoodsModule('groupsRebate')
export const groupsFission = new ActivityGoodsModule('groupsFission')
export const seckill = new ActivityGoodsModule('seckill')
export const presell = new ActivityGoodsModule('presell')
