/** Texts kept under names. A full or forbidden storage never fails: the text then lives until the app is closed. */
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
        // The older text must not come back at the next start.
        removeItem(name)
        memory.set(name, text)
      }
    },
    removeItem,
    /** Forgets all other names, and gives what was kept under them. */
    keepOnly(names: string[]) {
      const all = [...memory.keys(), ...(attempt((storage) => Object.keys(storage)) ?? [])]
      const others = all.filter((name) => !names.includes(name))
      const texts = others.map((name) => [name, getItem(name) ?? ''] as const)
      others.forEach(removeItem)
      return texts
    },
  }
}

/** Outlives the app. */
export const localStorage = createStorage(() => globalThis.localStorage)

/** Lives for one run. */
export const sessionStorage = createStorage(() => globalThis.sessionStorage)
