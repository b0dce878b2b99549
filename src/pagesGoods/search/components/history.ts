import { localStorage } from '@/shell'
import { readJson } from '@/util/objects'

const place = 'searchKeyHistory'

/** The shopper's earlier searches, oldest first. Returns an empty list if what is stored can't be read. */
export const readHistory = (): string[] => {
  const kept = readJson(localStorage.getItem(place) ?? '')
  return Array.isArray(kept) ? kept.filter((entry) => typeof entry === 'string') : []
}

export const writeHistory = (history: string[]) => {
  if (history.length) localStorage.setItem(place, JSON.stringify(history))
  else localStorage.removeItem(place)
}
