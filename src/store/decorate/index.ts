import type { DiymenuData } from '@/common/decorator/kinds/diymenu'
import type { DecorateComponent, PageInfo, PageType } from '@/common/decorator/types'
import { localStorage } from '@/shell/storage'
import { customPageState, goodDetailPageState, indexPageState, merchantPageState, pageState } from './pageStates'

/** The engine's objects publish their members here; screens only read them. */
const updateState = (state: object, change: object) => {
  if (change && typeof change === 'object' && !Array.isArray(change)) Object.assign(state, change)
}

const published = <State extends object>(state: () => State) => ({
  namespaced: true as const,
  state,
  mutations: { updateState },
})

export const decorateState = () => ({
  /** The bottom menu loaded last, and the page paths that it links to. */
  diymenu: null as DiymenuData | null,
  tabbarPages: {} as Record<string, string>,
  curPageType: 10 as PageType,
  pagePath: '',
  /** With a `previewId` the page is a preview, whose blocks do nothing. */
  pageQuery: {} as Record<string, unknown>,
  pageInfo: {} as PageInfo,
  /** A block's floating layer is open. */
  maskStatus: false,
  /** The set-up before the first designed page has run. */
  loaded: false,
  /** The custom-form field changed last. */
  formData: {} as { val?: unknown },
})
export type DecorateState = ReturnType<typeof decorateState>

export const advsState = () => ({
  lastCloseTime: Number(localStorage.getItem('advsCloseTime') ?? 0),
  fromLastClose: 0,
  /** Null until the run has decided whether the advert shows. */
  show: null as boolean | null,
  info: {} as Partial<DecorateComponent<'advs'>>,
  /** Seconds until the advert closes itself. */
  leftTime: 1,
})

const state = () => ({
  ...decorateState(),
  /** Address that the customer-service web page shows. */
  customerWebUrl: '',
})

export const decorate = {
  namespaced: true as const,
  state,
  mutations: {
    updateState,
    setCustomerWebUrl(state: { customerWebUrl: string }, url: string) {
      state.customerWebUrl = url
    },
  },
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
