import { api, fresh, successAfterLogin, successOf } from '@/api'
import type { Id } from '@/api/records/common'
import type { RewardRecord } from '@/api/records/reward'
import { redpacketOf, type RedpacketPopupData } from '@/components/redpacket/pendingRedpackets'
import { store } from '@/store'
import { readReward, redPacketReward, type RewardPopupData } from './reward'

export type RewardKind = 'consumeReward' | 'shoppingReward'

/** When a reward is earned. For a shopping reward, `send_type` says when. */
export type RewardMoment = 'payment' | 'receipt'

export interface EarnedReward {
  activityType: RewardKind
  activityData: RewardPopupData
  /** Shown after the reward. */
  redpacket?: RedpacketPopupData
}

interface Source {
  title: string
  scene: 11 | 12
  ask(order_id: Id, moment: RewardMoment): Promise<Partial<RewardRecord> | undefined>
}

const sources: Record<RewardKind, Source> = {
  consumeReward: {
    title: '消费奖励',
    scene: 12,
    ask: (order_id) =>
      successAfterLogin(() => api.memberApi.getConsumeRewardActivity({ order_id }, { ...fresh, errorToast: false })),
  },
  shoppingReward: {
    title: '购物奖励',
    scene: 11,
    async ask(order_id, moment) {
      const reward = await store.dispatch('member/sendShoppingReward', order_id)
      return reward.send_type === (moment === 'payment' ? '0' : '1') ? reward : undefined
    },
  },
}

const earned = async (activityType: RewardKind, order_id: Id, moment: RewardMoment): Promise<EarnedReward[]> => {
  if (!store.state.setting.pluginsPerms[activityType]) return []
  const { title, scene, ask } = sources[activityType]
  const reward = await ask(order_id, moment)
  if (!reward) return []
  const activityData = readReward(reward, { credit: title, balance: title, red_package: title })
  if (!reward.reward_array?.includes(redPacketReward) || !reward.log_id) return [{ activityType, activityData }]
  const packets = await successOf(api.memberApi.getNoRedpacket({ scene_id: reward.log_id, scene }, fresh))
  const [first] = packets?.list ?? []
  return [{ activityType, activityData, redpacket: first && redpacketOf(first).activityData }]
}

/** The rewards that an order earns at this moment. */
export const earnedRewards = async (order_id: Id, moment: RewardMoment): Promise<EarnedReward[]> =>
  (await Promise.all([earned('consumeReward', order_id, moment), earned('shoppingReward', order_id, moment)])).flat()
