import { showWaiting } from '@/common/task'
import { showToast } from '@/shell'
import { requestAllAreas, type Region } from './areaService'
import { turnWheels } from './wheels'

/** Loads the regions. If that fails, the shopper is told, and the list is empty. */
export const loadProvinces = async (): Promise<Region[]> => {
  try {
    return await showWaiting(requestAllAreas())
  } catch (error) {
    console.error('The regions could not be loaded', error)
    showToast('网络不给力，请稍后再试')
    return []
  }
}

/**
 * Lets the shopper choose a province, a city and an area. There are as many levels as `names`, which holds the present
 * choice, "" where there is none. Resolves to undefined if he cancels.
 */
export const pickRegion = async (names: string[], title = ''): Promise<string[] | undefined> => {
  const provinces = await loadProvinces()
  if (!provinces.length) return undefined
  const wheels = (places: number[]) => {
    const levels = [provinces]
    for (const place of places.slice(0, -1)) levels.push(levels[levels.length - 1][place]?.list ?? [])
    return levels.map((regions) => regions.map(({ name }) => name))
  }

  const selected: number[] = []
  for (const name of names) {
    const offered = wheels([...selected, 0])[selected.length]
    selected.push(Math.max(0, offered.lastIndexOf(name)))
  }
  const chosen = await turnWheels({ columns: wheels, selected, nested: true, title })
  return chosen && wheels(chosen).map((offered, level) => offered[chosen[level]] ?? '')
}
