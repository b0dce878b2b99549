import { shallowReactive, type InjectionKey } from 'vue'

/** Provided by a page: whether it is the one on screen. */
export const pageOnScreen: InjectionKey<() => boolean> = Symbol('pageOnScreen')

/** The element in which the layers of all pages lie. */
export const layerPlace = 'page-layers'

interface Cover {
  /** Closes it as the back button does; false when it can't be closed now. */
  dismiss(): boolean
  /** False while another page hides it with its own. */
  isOnScreen?(): boolean
  /** What is drawn of it. */
  element?(): Element | undefined
  /**
   * What has a higher one lies above it, whichever opened first: 1 and 2 come over the home page by themselves, 3 are the
   * phone's own questions and sheets.
   */
  rank?: number
}

/** The heights that belong to each rank. */
const heights = 100

/** What lies over the pages, the highest first: among equals the newest. */
const covers = shallowReactive<(Cover & { height: number })[]>([])

/** How many things have been laid over the pages so far. */
export const laid = shallowReactive({ count: 0 })

/** What lies over all else on screen: the rest takes neither taps nor the focus. */
export const topmost = () => covers.find(({ isOnScreen }) => isOnScreen?.() ?? true)

/** Lays something over the pages: its style gives what stands in it the height at which it takes taps, too. */
export const cover = ({ rank = 0, ...cover }: Cover) => {
  const below = covers.filter(({ height }) => height < (rank + 1) * heights)
  const added = { ...cover, height: Math.max(rank * heights, below[0]?.height ?? 0) + 1 }
  covers.splice(covers.length - below.length, 0, added)
  laid.count++
  return {
    style: { '--layer': `calc(var(--layer-sheet) + ${added.height})` },
    isCovered: () => covers.includes(added) && topmost() !== added,
    uncover() {
      const index = covers.indexOf(added)
      if (index >= 0) covers.splice(index, 1)
    },
  }
}

export const isCovered = () => covers.length > 0

/** Closes the topmost thing over the page on screen; false when there is none. */
export const dismissTopmost = (): boolean => covers.some(({ dismiss }) => dismiss())
