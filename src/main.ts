import '@/tessaroLib/styles/index.css'
import { markBrokenPictures } from '@/common/brokenPictures'
import { installGlobals } from '@/common/globals'
import { dropReplies } from '@/common/request/ahead'
import { loadFront } from '@/components/decorate/blocks'
import PageBox from '@/components/decorate/PageBox.vue'
import LoadingBox from '@/components/loading/LoadingBox.vue'
import PageLoading from '@/components/loading/PageLoading.vue'
import PullRefresh from '@/components/loading/PullRefresh.vue'
import ThemeContent from '@/components/loading/ThemeContent.vue'
import { pageRouter } from '@/router'
import { createPhoneApp, installPageHooks } from '@/shell'
import { components } from '@/tessaroLib'
import App from './App.vue'

// The glyphs come last: their places are kept.
void loadFront()
  .catch(() => undefined)
  .then(() => import('virtual:icons.css'))

const app = createPhoneApp(App)
installPageHooks(app)
installGlobals(app)
markBrokenPictures()

const globalComponents = {
  ...components,
  'pull-refresh': PullRefresh,
  'page-box': PageBox,
  LoadingBox,
  'page-loading': PageLoading,
  'theme-content': ThemeContent,
}
for (const [name, component] of Object.entries(globalComponents)) app.component(name, component)

const stopWaiting = pageRouter.afterEach((_to, _from, failure) => {
  if (failure) return
  stopWaiting()
  document.querySelector('#splash')?.remove()
  dropReplies()
})

app.use(pageRouter)
app.mount(document.querySelector('#app')!)

declare module 'vue' {
  interface GlobalComponents {
    PullRefresh: typeof PullRefresh
    PageBox: typeof PageBox
    LoadingBox: typeof LoadingBox
    PageLoading: typeof PageLoading
    ThemeContent: typeof ThemeContent
  }
}
