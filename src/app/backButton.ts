import { router } from '@/router'
import { dismissLayer, onBackButton, pagePaths, quitApp, topPage } from '@/shell'

const goBack = () => {
  if (dismissLayer()) return
  if (topPage()?.route.meta.quitsApp && pagePaths().length === 1) void quitApp()
  else void router.back()
}

/** The phone's back button closes what lies over the page, then the page, and at last the app. */
export const installBackButton = () =>
  onBackButton(goBack).catch((error) => console.log('The back button keeps its own way', error))
