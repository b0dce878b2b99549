import type { CoreSettings } from '@/api/records/setting'
import { store } from './instance'

/**
 * A look of the loading indicator. With `go` or `ispull` it is applied at once, else as soon as the indicator is
 * hidden.
 */
type LookRecord = Partial<CoreSettings> & { ispull?: boolean; go?: boolean }

/** The style in which pages show a skeleton screen in place of the indicator. */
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
    /** The look doesn't change while the indicator is visible. If several wait for that, the last one is applied. */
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
