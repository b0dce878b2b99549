import type { App } from 'vue'
import PageBox from '@/components/decorate/PageBox.vue'
import LoadingBox from '@/components/loading/LoadingBox.vue'
import PageLoading from '@/components/loading/PageLoading.vue'
import PullRefresh from '@/components/loading/PullRefresh.vue'
import ThemeContent from '@/components/loading/ThemeContent.vue'
import { components } from '@/tessaroLib'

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
