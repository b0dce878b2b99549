import { router } from '@/router'
import { dismissLayer, onBackButton, pagePaths, quitApp, topPage } from '@/shell'

const goBack = () => {
  if (dismissLayer()) return
  if (topPage()?.route.meta.quitsApp && pagePaths().length === 1) void quitApp()
  else void router.back()
}

/** The phone's back button closes an open layer first, then the page, and with the last page the app. */
export const installBackButton = () =>
  onBackButton(goBack).catch((error) => console.log('The back button could not be connected', error))
