import { version } from '../../../package.json'
import { facility, isPhone } from './facility'
import { platformName } from './platform'

interface Connection {
  type?: string
}

/** Every navigation waits for it, also one without a network. */
export const networkType = facility(
  async (): Promise<'none' | 'wifi' | 'cellular' | 'unknown'> => {
    if (!navigator.onLine) return 'none'
    const { connection } = navigator as Navigator & { connection?: Connection }
    return connection?.type === 'wifi' || connection?.type === 'cellular' ? connection.type : 'unknown'
  },
  (phone) => phone.networkType,
)

/** Height in pixels of the strip at the bottom of the screen that belongs to the phone. */
export const bottomInset = (): number => {
  const probe = document.createElement('div')
  probe.style.cssText = 'position:fixed;visibility:hidden;height:env(safe-area-inset-bottom)'
  document.body.append(probe)
  const { height } = probe.getBoundingClientRect()
  probe.remove()
  return height
}

/**
 * An iPhone enlarges the page for a field with small text, and leaves it so; with this limit it does not. Who pinches
 * gets his size there all the same; other phones would refuse it.
 */
export const keepSizeForFields = () => {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')
  if (viewport && platformName() === 'ios') viewport.content += ', maximum-scale=1'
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

/** Keeps the signs on the phone's own bars readable over a page's colours; browsers see to it themselves. */
export const colourBars = facility(
  async (_signs: 'light' | 'dark') => {},
  (phone) => phone.colourBars,
)
