import { openSheet } from '@/shell'

interface Wheels {
  /** What the wheels offer while these places are chosen. */
  columns(chosen: number[]): string[][]
  selected: number[]
  /** A turned wheel puts those to its right back to their start. */
  nested?: boolean
  title?: string
}

/** Shows one to five wheels; gives the chosen place on each, or nothing when the shopper cancels. */
export const turnWheels = (wheels: Wheels): Promise<number[] | undefined> =>
  openSheet(() => import('./WheelSheet.vue'), wheels, undefined)

/** Gives the chosen option, or nothing when the shopper cancels. */
export const pickOption = async (options: string[], current = '', title = ''): Promise<string | undefined> => {
  const selected = [Math.max(0, options.indexOf(current))]
  const chosen = await turnWheels({ columns: () => [options], selected, title })
  return chosen && options[chosen[0]]
}
