import type { Id, MediaPath, Money } from '@/api/records/common'
import { addModule, store as appStore } from '.'

interface CreditPoster {
  id: Id
  thumb: MediaPath
  title: string
  /** Points and money in words. */
  price: string
  original_price: Money
  poster_url: string
}

const state = () => ({
  /** The poster data of the item of the points mall that the shopper opened last. */
  creditPosterData: {} as Partial<CreditPoster>,
})
type State = ReturnType<typeof state>

const creditShop = {
  namespaced: true as const,
  state,
  mutations: {
    setPosterData(state: State, poster: CreditPoster) {
      state.creditPosterData = { ...poster }
    },
  },
}

export const store = addModule(appStore, 'creditShop', creditShop)
