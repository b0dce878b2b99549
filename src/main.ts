import '@/tessaroLib/styles/index.css'
import { dropReplies } from '@/api/request/ahead'
import { markBrokenPictures } from '@/app/brokenPictures'
import { installGlobals } from '@/app/globals'
import { offerRetry, removeSplash } from '@/app/splash'
import { installInterceptors } from '@/interceptors'
import { pageRouter } from '@/router'
import { createPhoneApp, installPageHooks, keepSizeForFields, painted, showPresses, supportInert } from '@/shell'
import { pause } from '@/util/tasks'
import App from './App.vue'

const loadIcons = (): Promise<unknown> =>
  import('virtual:icons.css').catch(async () => {
    await pause(3000)
    return loadIcons()
  })

export const startApp = () => {
  supportInert()
  installInterceptors()
  const app = createPhoneApp(App)
  installPageHooks(app)
  installGlobals(app)
  markBrokenPictures()
  keepSizeForFields()
  showPresses()

  // The components that pages use without an import are fetched beside the first page, which waits for them.
  const kit = import('@/components/pageKit')
  kit.catch(offerRetry)
  const stopWaiting = pageRouter.beforeResolve(async () => {
    const { installPageKit } = await kit
    installPageKit(app)
    stopWaiting()
  })

  const stopSplash = pageRouter.afterEach((_to, _from, failure) => {
    if (failure) return
    stopSplash()
    removeSplash()
    void painted().then(() => {
      // Replies that `start.ts` requested and the first page didn't use would be out of date for any later page.
      dropReplies()
      // Icons can come last: the styles reserve their space.
      return loadIcons()
    })
  })

  app.use(pageRouter)
  app.mount(document.querySelector('#app')!)
}
