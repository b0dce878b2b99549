import { fileURLToPath } from 'node:url'
import { loadEnv } from 'vite'

/** What a mall of one's own can't do without; a phone has no address from which the shop's could follow. */
const mall = ['VITE_PUBLIC_URL', 'VITE_ATTACHMENT_URL', 'VITE_SHOP_ID']
const needed: Record<string, string[]> = { production: mall, phone: ['VITE_BASE_URL', ...mall, 'VITE_WAP_URL'] }

const settingsFor = (mode: string): Record<string, string> => {
  if (!(mode in needed)) return { VITE_SHOP_ID: process.env.SHOP ?? '1' }
  const settings = loadEnv('production', fileURLToPath(new URL('..', import.meta.url)), 'VITE_')
  if (mode === 'production' && !settings.VITE_BASE_URL) return settings
  const missing = needed[mode].filter((name) => !settings[name])
  if (missing.length) {
    // A trace would bury the sentence.
    Error.stackTraceLimit = 0
    throw new Error(
      `The app needs to know its mall: set ${missing.join(', ')} in .env.production or in the environment`,
    )
  }
  // A phone carries the app's pictures: they show without a network too.
  if (mode === 'phone') delete settings.VITE_WAP_DIST_URL
  return settings
}

/**
 * Leaves in the environment, from which the app is built, the settings that count. Only a build for a deployment has those
 * of one: all else, tests and the development server among them, runs beside the demo mall.
 */
export const readSettings = (mode: string) => {
  const settings: Record<string, string> = { VITE_APP_NAME: 'Tessaro商城', ...settingsFor(mode) }
  for (const name of Object.keys(process.env)) if (name.startsWith('VITE_')) delete process.env[name]
  Object.assign(process.env, settings)
  return settings
}
