import { fileURLToPath } from 'node:url'
import { loadEnv } from 'vite'

/**
 * The settings that a build for a shop needs. A phone also needs the address of the shop's web build, as it has none of
 * its own.
 */
const mall = ['VITE_PUBLIC_URL', 'VITE_ATTACHMENT_URL', 'VITE_SHOP_ID']
const needed: Record<string, string[]> = { production: mall, phone: ['VITE_BASE_URL', ...mall, 'VITE_WAP_URL'] }

const settingsFor = (mode: string): Record<string, string> => {
  if (!(mode in needed)) return { VITE_SHOP_ID: process.env.SHOP ?? '1' }
  const settings = loadEnv('production', fileURLToPath(new URL('..', import.meta.url)), 'VITE_')
  if (mode === 'production' && !settings.VITE_BASE_URL) return settings
  const missing = needed[mode].filter((name) => !settings[name])
  if (missing.length) {
    // Prints only the message, without a stack trace.
    Error.stackTraceLimit = 0
    throw new Error(
      `The app needs to know its mall: set ${missing.join(', ')} in .env.production or in the environment`,
    )
  }
  // A phone has the app's pictures with it, so they show without a network.
  if (mode === 'phone') delete settings.VITE_WAP_DIST_URL
  return settings
}

/**
 * Puts the settings that count for this mode into the environment, from which Vite reads them. Only builds for a shop
 * use the shop's settings; everything else, tests and the development server included, runs beside the demo mall.
 */
export const readSettings = (mode: string) => {
  const settings: Record<string, string> = { VITE_APP_NAME: 'Tessaro商城', ...settingsFor(mode) }
  for (const name of Object.keys(process.env)) if (name.startsWith('VITE_')) delete process.env[name]
  Object.assign(process.env, settings)
  return settings
}
