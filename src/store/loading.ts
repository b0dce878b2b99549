import type { CoreSettings } from '@/api/records/setting'
import { store } from './instance'

/** A loading look to apply: at once on a pull-down refresh or with `go`, else once the indicator is off. */
type LookRecord = Partial<CoreSettings> & { ispull?: boolean; go?: boolean }

/** The style with which a page's skeleton screen stands for the indicator. */
const skeletonStyle = -1

const state = () => ({
  /** -99: no look applied yet. */
  style: -99,
  styleRules: {} as { color?: string },
  isShowLoading: false,
  imgUrl: '',
  isConfig: false,
})
type State = ReturnType<typeof state>

let waiting: ReturnType<typeof setInterval> | undefined

const apply = ({ mobile_loading: look }: LookRecord) => {
  store.commit('loading/setStyle', Number(look?.type) === 0 ? skeletonStyle : Number(look?.style))
  store.commit('loading/setStyleRules', { color: look?.color ?? '' })
  store.commit('loading/setImgUrl', look?.imgUrl ?? '')
  store.commit('loading/setIsConfig')
}

export const loading = {
  namespaced: true as const,
  state,
  mutations: {
    setLoadState(state: State, flag = true) {
      state.isShowLoading = flag
    },
    setStyle(state: State, style = skeletonStyle) {
      state.style = style
    },
    setStyleRules(state: State, rules: { color?: string } = {}) {
      state.styleRules = rules
    },
    setImgUrl(state: State, url = '') {
      state.imgUrl = url
    },
    setIsConfig(state: State) {
      state.isConfig = true
    },
    /** The look never changes while the indicator shows; the latest record that waits wins. */
    setOtherData(state: State, record: LookRecord = {}) {
      if (record.ispull || record.go) return apply(record)
      clearInterval(waiting)
      waiting = setInterval(() => {
        if (state.isShowLoading) return
        clearInterval(waiting)
        apply(record)
      }, 50)
    },
  },
  getters: {
    isSkeleton: (state: State) => state.isShowLoading && state.style === skeletonStyle,
    hasSkeletons: (state: State) => state.style === skeletonStyle,
  },
}
