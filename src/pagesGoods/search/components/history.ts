import { localStorage } from '@/shell'

const place = 'searchKeyHistory'

/** The shopper's earlier searches, oldest first. Returns an empty list if what is stored can't be read. */
export const readHistory = (): string[] => {
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(place) ?? '[]')
    return Array.isArray(kept) ? kept.filter((entry) => typeof entry === 'string') : []
  } catch {
    return []
  }
}

export const writeHistory = (history: string[]) => {
  if (history.length) localStorage.setItem(place, JSON.stringify(history))
  else localStorage.removeItem(place)
}
