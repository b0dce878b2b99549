import { shallowReactive } from 'vue'
import { api, fresh } from '@/api'
import type { Id } from '@/api/records/common'
import type { RedPacket } from '@/api/records/redPacket'
import { store } from '@/store'

/** What earned a red packet, by the back end's `scene`. */
const activityTypes: Partial<Record<number, string>> = {
  10: 'groupReward',
  11: 'shoppingReward',
  12: 'consumeReward',
  14: 'performanceAward',
}

/** Turns a red packet into props of `Redpacket`. */
export const redpacketOf = ({ id, scene, money, expire_time, extend }: RedPacket) => ({
  activityType: activityTypes[Number(scene)] ?? '',
  activityData: { id, money, expire_time, blessing: extend?.blessing ?? '' },
})

export type RedpacketPopupData = ReturnType<typeof redpacketOf>['activityData']

/**
 * The member's red packets that wait to be opened: how many, and the first of them. Pages bind these props to
 * `Redpacket`.
 */
export const pendingRedpackets = shallowReactive({
  redpackNum: 0,
  activityType: '',
  activityData: undefined as RedpacketPopupData | undefined,
})

let loaded: RedPacket[] = []
/** The packets that the member has opened since the app started: a late list may still have them. */
const opened = new Set<string>()

const show = () => {
  const pending = loaded.filter(({ id }) => !opened.has(String(id)))
  pendingRedpackets.redpackNum = pending.length
  if (pending.length) Object.assign(pendingRedpackets, redpacketOf(pending[0]))
}

export const markOpened = (id: Id) => {
  opened.add(String(id))
  show()
}

/** Loads them again. A guest has none; if the call fails, nothing changes. */
export const loadPendingRedpackets = async () => {
  const { login } = store.state
  // A cached reply could offer a packet that was just opened.
  const reply = login.isLogin
    ? await api.memberApi.getNoRedpacket({ page: 1, pageSize: 20 }, fresh).catch(() => undefined)
    : { list: [] }
  if (!reply) return
  loaded = (login.isLogin && reply.list) || []
  show()
}
