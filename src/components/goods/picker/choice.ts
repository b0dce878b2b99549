import type { GoodsOptionsInfo } from '@/api/records/goods'

/** The key under which the mall lists an option: the ids of its values, in ascending order. */
export const optionKey = (ids: string[]) => [...ids].sort((one, other) => Number(one) - Number(other)).join()

/**
 * The ids of the values that can't be chosen, because the option they would complete is sold out. `stocks` holds the
 * stock of each option, by its key.
 */
export const disabledValues = (
  specs: GoodsOptionsInfo['spec'],
  stocks: Record<string, number>,
  chosen: string[],
): string[] => {
  if (chosen.length < specs.length - 1) return []
  // A tap completes a choice that lacks one value, or replaces one value of a complete choice.
  const rests = chosen.length < specs.length ? [chosen] : chosen.map((left) => chosen.filter((id) => id !== left))
  const soldOut = Object.keys(stocks).flatMap((key) => (stocks[key] > 0 ? [] : [key.split(',')]))
  return rests.flatMap((rest) =>
    soldOut
      .filter((ids) => rest.every((id) => ids.includes(id)))
      .map((ids) => ids.filter((id) => !rest.includes(id)).join()),
  )
}
