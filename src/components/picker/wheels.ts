import { openSheet } from '@/shell'

interface Wheels {
  /** Returns the items of each wheel, which may depend on the chosen indexes. */
  columns(chosen: number[]): string[][]
  selected: number[]
  /** Turning a wheel resets those to its right. */
  nested?: boolean
  title?: string
}

/** Shows one to five wheels. Resolves to the chosen index of each, or to undefined if the shopper cancels. */
export const turnWheels = (wheels: Wheels): Promise<number[] | undefined> =>
  openSheet(() => import('./WheelSheet.vue'), wheels, undefined)

/** Lets the shopper choose one of the options. Resolves to undefined if he cancels. */
export const pickOption = async (options: string[], current = '', title = ''): Promise<string | undefined> => {
  const selected = [Math.max(0, options.indexOf(current))]
  const chosen = await turnWheels({ columns: () => [options], selected, title })
  return chosen && options[chosen[0]]
}
