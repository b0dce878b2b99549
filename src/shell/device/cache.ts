/** Bytes that the web view keeps for the app and can do without. */
export const cacheSize = async (): Promise<number> => (await navigator.storage?.estimate())?.usage ?? 0

export const clearCache = async () => {
  for (const name of (await globalThis.caches?.keys()) ?? []) await caches.delete(name)
}
