import { localStorage } from '@/shell'

const place = 'searchKeyHistory'

/** What the shopper searched before, oldest first; nothing where the phone keeps something else. */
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
