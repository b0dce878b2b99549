import type { Id, MediaPath, Money } from '@/api/records/common'
import { addModule, store as appStore } from '.'

/** What invites friends into a team. */
export interface TeamPoster {
  team_id: Id
  title: string
  thumb: MediaPath
  groups_price: Money
  original_price: Money
  invite_url: string
}

const state = () => ({
  /** Of the team that the shopper looked at last. */
  groupPosterData: {} as Partial<TeamPoster>,
})
type State = ReturnType<typeof state>

/** Each kind of team has a module of its own. */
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
