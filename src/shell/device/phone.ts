import { version } from '../../../package.json'
import { facility, isPhone } from './facility'
import { platformName } from './platform'

interface Connection {
  type?: string
}

/** Must answer fast, without asking the network: every navigation waits for it. */
export const networkType = facility(
  async (): Promise<'none' | 'wifi' | 'cellular' | 'unknown'> => {
    if (!navigator.onLine) return 'none'
    const { connection } = navigator as Navigator & { connection?: Connection }
    return connection?.type === 'wifi' || connection?.type === 'cellular' ? connection.type : 'unknown'
  },
  (phone) => phone.networkType,
)

/** Returns the height, in pixels, of the strip at the bottom of the screen that the phone keeps for its gestures. */
export const bottomInset = (): number => {
  const probe = document.createElement('div')
  probe.style.cssText = 'position:fixed;visibility:hidden;height:env(safe-area-inset-bottom)'
  document.body.append(probe)
  const { height } = probe.getBoundingClientRect()
  probe.remove()
  return height
}

/**
 * Stops iPhones from zooming in on fields with small text, which they never zoom out of. Pinching still works there.
 * Other phones would forbid pinching, so they don't get this setting.
 */
export const keepSizeForFields = () => {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')
  if (viewport && platformName() === 'ios') viewport.content += ', maximum-scale=1'
}

/** Safari shows which button is pressed (`:active`) only if the page listens to touches. */
export const showPresses = () => document.addEventListener('touchstart', () => undefined, { passive: true })

export const onResize = (listener: () => void): (() => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** Returns the version of the installed app or, in a browser, of the build. */
export const appVersion = async (): Promise<string> => {
  const { App } = await import('@capacitor/app')
  return App.getInfo().then(
    (app) => app.version,
    () => version,
  )
}

/** Closes the app, on phones that allow it. */
export const quitApp = async () => {
  const { App } = await import('@capacitor/app')
  await App.exitApp().catch(() => undefined)
}

/** Listens to the phone's back button. In a browser the router handles it. */
export const onBackButton = async (listener: () => void) => {
  if (!isPhone()) return
  const { App } = await import('@capacitor/app')
  await App.addListener('backButton', listener)
}

export const call = (number: string) => {
  window.location.href = `tel:${encodeURIComponent(number)}`
}

export const hideKeyboard = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
}

/**
 * Chooses light or dark icons for the phone's status bar, to match the page's colours. Browsers do this by themselves.
 */
export const colourBars = facility(
  async (_signs: 'light' | 'dark') => {},
  (phone) => phone.colourBars,
)
