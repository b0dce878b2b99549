import { sessionStorage } from '@/shell'

const reloadName = 'reloaded-for-file'

/** Only once for each failure: a file that the browser can't read stays lost. */
const reload = (message: string) => {
  const earlier = sessionStorage.getItem(reloadName) ?? ''
  if (earlier.includes(message)) return
  sessionStorage.setItem(reloadName, `${earlier}\n${message}`)
  location.reload()
}

/**
 * Most browsers never import a file again that they once failed to fetch, such as that of a sheet. So the app reloads if
 * an import fails again although the file can be fetched by now.
 */
export const reloadForLostFiles = () => {
  const fetched = new Set<string>()
  window.addEventListener('vite:preloadError', async ({ payload: { message } }) => {
    if (fetched.has(message)) return reload(message)
    // Safari doesn't name the file.
    const address = /https?:\S+/.exec(message)?.[0] ?? location.origin
    const reply = await fetch(address).catch(() => undefined)
    if (reply?.ok) fetched.add(message)
  })
}
