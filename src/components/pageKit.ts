import type { App } from 'vue'
import { components } from '@/tessaroLib'
import PageBox from './decorate/PageBox.vue'
import LoadingBox from './loading/LoadingBox.vue'
import PageLoading from './loading/PageLoading.vue'
import PullRefresh from './loading/PullRefresh.vue'
import ThemeContent from './loading/ThemeContent.vue'

const pageKit = {
  ...components,
  'pull-refresh': PullRefresh,
  'page-box': PageBox,
  LoadingBox,
  'page-loading': PageLoading,
  'theme-content': ThemeContent,
}

/** Registers what every page uses without importing it. */
export const installPageKit = (app: App) => {
  for (const [name, component] of Object.entries(pageKit)) app.component(name, component)
}

declare module 'vue' {
  interface GlobalComponents {
    PullRefresh: typeof PullRefresh
    PageBox: typeof PageBox
    LoadingBox: typeof LoadingBox
    PageLoading: typeof PageLoading
    ThemeContent: typeof ThemeContent
  }
}
