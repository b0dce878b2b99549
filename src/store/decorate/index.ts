import {
  advsState,
  customPageState,
  decorateState,
  goodDetailPageState,
  indexPageState,
  merchantPageState,
  pageState,
} from './states'

/** Only the page objects and modules of `src/decorator` write here; components read. */
const updateState = (state: object, change: object) => {
  if (change && typeof change === 'object' && !Array.isArray(change)) Object.assign(state, change)
}

const published = <State extends object>(state: () => State) => ({
  namespaced: true as const,
  state,
  mutations: { updateState },
})

export const decorate = {
  namespaced: true as const,
  state: decorateState,
  mutations: { updateState },
  modules: {
    goodDetailPage: published(goodDetailPageState),
    indexPage: published(indexPageState),
    othersPage: published(pageState),
    vipcenterPage: published(pageState),
    commissionPage: published(pageState),
    customPage: published(customPageState),
    advsModule: published(advsState),
    merchantPage: published(merchantPageState),
  },
}
