import '@/tessaroLib/styles/index.css'
import { dropReplies } from '@/api/request/ahead'
import { markBrokenPictures } from '@/app/brokenPictures'
import { installGlobals } from '@/app/globals'
import { offerRetry, removeSplash } from '@/app/splash'
import { installInterceptors } from '@/interceptors'
import { pageRouter } from '@/router'
import { createPhoneApp, installPageHooks, keepSizeForFields, painted } from '@/shell'
import App from './App.vue'

export const startApp = () => {
  installInterceptors()
  const app = createPhoneApp(App)
  installPageHooks(app)
  installGlobals(app)
  markBrokenPictures()
  keepSizeForFields()

  // What pages are made of comes beside the first one.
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
      // Until now the page may have been about to take them.
      dropReplies()
      // The glyphs come last: their places are kept.
      return import('virtual:icons.css')
    })
  })

  app.use(pageRouter)
  app.mount(document.querySelector('#app')!)
}
