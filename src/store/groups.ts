import type { Id, MediaPath, Money } from '@/api/records/common'
import { addModule, store as appStore } from '.'

/** The content of the poster that invites friends into a team. */
export interface TeamPoster {
  team_id: Id
  title: string
  thumb: MediaPath
  groups_price: Money
  original_price: Money
  invite_url: string
}

const state = () => ({
  /** The poster data of the team that the shopper opened last. */
  groupPosterData: {} as Partial<TeamPoster>,
})
type State = ReturnType<typeof state>

/** `groupsRebate` and `groupsFission` are further modules of this form. */
export const groups = {
  namespaced: true as const,
  state,
  mutations: {
    setGroupsPoster(state: State, poster: TeamPoster) {
      state.groupPosterData = { ...poster }
    },
  },
}

export const store = addModule(appStore, 'groups', groups)
