/** Returns how many bytes the browser has stored for the app. */
export const cacheSize = async (): Promise<number> => (await navigator.storage?.estimate())?.usage ?? 0

export const clearCache = async () => {
  for (const name of (await globalThis.caches?.keys()) ?? []) await caches.delete(name)
}
