import type { Id } from '@/api/records/common'
import type { ExpressCompany } from '@/api/records/refund'
import type { TeamMember } from '@/api/records/team'
import { addModule, store as appStore } from '.'

const state = () => ({
  /** The express company for a return; empty until the shopper has chosen one. */
  refund_checkEx: {} as Partial<ExpressCompany>,
  /** The tracking number of the return; undefined until the shopper has typed one. */
  refundNumber: undefined as string | undefined,
  /** The team whose members are on screen, and the id of its leader. */
  groupsUser: [] as TeamMember[],
  groupLeader: '' as Id,
  /** Order lines that the shopper has just commented on: their list marks them without loading again. */
  commented: [] as string[],
  /** When the shopper last changed an order, by its id. */
  changed: {} as Partial<Record<string, number>>,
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
    /** Called when the mall has changed an order for the shopper: pages that show its former state load it again. */
    noteChange(state: State, orders: Id | Id[]) {
      for (const id of [orders].flat()) state.changed[String(id)] = Date.now()
    },
  },
}

export const store = addModule(appStore, 'order', order)

/** Whether the order has changed since it was asked for. Its page or row then has the class "outdated" and is inert. */
export const isOutdated = (order: Id, asked: number) => (store.state.order.changed[String(order)] ?? 0) > asked
