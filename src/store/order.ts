import type { Id } from '@/api/records/common'
import type { ExpressCompany } from '@/api/records/refund'
import type { TeamMember } from '@/api/records/team'
import { addModule, store as appStore } from '.'

const state = () => ({
  /** Who brings a return to the shop; empty until the shopper has chosen. */
  refund_checkEx: {} as Partial<ExpressCompany>,
  /** Under which number; nothing until he has typed one. */
  refundNumber: undefined as string | undefined,
  /** The team whose members the shopper looks at, and who leads it. */
  groupsUser: [] as TeamMember[],
  groupLeader: '' as Id,
  /** Ordered goods that the shopper has just commented: the list from which he came is not loaded again. */
  commented: [] as string[],
})
type State = ReturnType<typeof state>

const order = {
  namespaced: true as const,
  state,
  mutations: {
    setRefundCheckEx(state: State, company: State['refund_checkEx']) {
      state.refund_checkEx = company
    },
    setRefundNumber(state: State, number?: string) {
      state.refundNumber = number
    },
    setGroupsUser(state: State, { list, id }: { list: TeamMember[]; id: Id }) {
      state.groupsUser = list
      state.groupLeader = id
    },
    addCommented(state: State, line: Id) {
      state.commented.push(String(line))
    },
  },
}

export const store = addModule(appStore, 'order', order)
