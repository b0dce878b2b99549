import type { GoodsOptionsInfo } from '@/api/records/goods'

/** The key of an option: the ids of its values, in the order of numbers. */
export const optionKey = (ids: string[]) => [...ids].sort((one, other) => Number(one) - Number(other)).join()

/** The values that would make the choice a sold-out option, by the stocks under the options' keys. */
export const disabledValues = (
  specs: GoodsOptionsInfo['spec'],
  stocks: Record<string, number>,
  chosen: string[],
): string[] => {
  if (chosen.length < specs.length - 1) return []
  // A last value would complete the choice, or stand in place of a chosen one.
  const rests = chosen.length < specs.length ? [chosen] : chosen.map((left) => chosen.filter((id) => id !== left))
  const soldOut = Object.keys(stocks).flatMap((key) => (stocks[key] > 0 ? [] : [key.split(',')]))
  return rests.flatMap((rest) =>
    soldOut
      .filter((ids) => rest.every((id) => ids.includes(id)))
      .map((ids) => ids.filter((id) => !rest.includes(id)).join()),
  )
}
