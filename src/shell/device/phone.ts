import { version } from '../../../package.json'

interface Connection {
  type?: string
}

/** Read from the web view itself: every navigation waits for it, also one without a network. */
export const networkType = async (): Promise<'none' | 'wifi' | 'cellular' | 'unknown'> => {
  if (!navigator.onLine) return 'none'
  const { connection } = navigator as Navigator & { connection?: Connection }
  return connection?.type === 'wifi' || connection?.type === 'cellular' ? connection.type : 'unknown'
}

export const platformName = (): 'ios' | 'android' => {
  const { userAgent, maxTouchPoints } = navigator
  // A tablet of Apple gives itself out for a Mac.
  return /iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1) ? 'ios' : 'android'
}

export const deviceModel = (): string => {
  const [apple, android] = /iPhone|iPad|Android[^;]*; ([^;)]+?)(?: Build|[;)])/.exec(navigator.userAgent) ?? []
  return android ?? apple ?? ''
}

/** Height in pixels of the strip at the bottom of the screen that belongs to the phone. */
export const bottomInset = (): number => {
  const probe = document.createElement('div')
  probe.style.cssText = 'position:fixed;visibility:hidden;height:env(safe-area-inset-bottom)'
  document.body.append(probe)
  const { height } = probe.getBoundingClientRect()
  probe.remove()
  return height
}

export const onResize = (listener: () => void): (() => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** The version of the installed app; in a browser that of the build. */
export const appVersion = async (): Promise<string> => {
  const { App } = await import('@capacitor/app')
  return App.getInfo().then(
    (app) => app.version,
    () => version,
  )
}

/** Only some phones let an app close itself. */
export const quitApp = async () => {
  const { App } = await import('@capacitor/app')
  await App.exitApp().catch(() => undefined)
}

/** The phone's own back button; in a browser it is the browser's. */
export const onBackButton = async (listener: () => void) => {
  const { App } = await import('@capacitor/app')
  await App.addListener('backButton', listener)
}

export const call = (number: string) => {
  window.location.href = `tel:${encodeURIComponent(number)}`
}

export const hideKeyboard = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
}
