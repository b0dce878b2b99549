/** Wraps a browser storage. If it is full or forbidden, texts are kept in memory instead, until the app is closed. */
const createStorage = (open: () => Storage) => {
  const memory = new Map<string, string>()
  const attempt = <Result>(work: (storage: Storage) => Result) => {
    try {
      return work(open())
    } catch {
      return undefined
    }
  }
  const removeItem = (name: string) => {
    memory.delete(name)
    attempt((storage) => storage.removeItem(name))
  }
  const getItem = (name: string): string | null =>
    memory.get(name) ?? attempt((storage) => storage.getItem(name)) ?? null
  return {
    getItem,
    setItem(name: string, text: string) {
      try {
        open().setItem(name, text)
        memory.delete(name)
      } catch {
        // Otherwise the old text would be back after the next start.
        removeItem(name)
        memory.set(name, text)
      }
    },
    removeItem,
    /** Removes all items but those named. Returns the removed ones as pairs of name and text. */
    keepOnly(names: string[]) {
      const all = [...memory.keys(), ...(attempt((storage) => Object.keys(storage)) ?? [])]
      const others = all.filter((name) => !names.includes(name))
      const texts = others.map((name) => [name, getItem(name) ?? ''] as const)
      others.forEach(removeItem)
      return texts
    },
  }
}

/** Keeps texts after the app is closed. */
export const localStorage = createStorage(() => globalThis.localStorage)

/** Keeps texts until the app is closed. */
export const sessionStorage = createStorage(() => globalThis.sessionStorage)
