import { shallowReactive, type InjectionKey } from 'vue'

/** Every page provides this function. It returns whether the page is the one on screen. */
export const pageOnScreen: InjectionKey<() => boolean> = Symbol('pageOnScreen')

/** Id of the element that contains the layers of all pages. */
export const layerPlace = 'page-layers'

/** Anything that lies over the pages, such as a dialog, a sheet or a pop-up. */
interface Cover {
  /** Closes the layer when the shopper goes back. Returns false if it can't be closed now. */
  dismiss(): boolean
  /** False while the layer's page is hidden by another page. */
  isOnScreen?(): boolean
  /** The layer's element. */
  element?(): Element | undefined
  /**
   * Layers of a higher rank lie above those of a lower one, whichever opened first. 0 is the default, 1 and 2 are for the
   * login and for pop-ups that open over the home page by themselves, and 3 is for the shell's own questions and sheets.
   */
  rank?: number
}

/** Number of heights that belong to each rank. */
const heights = 100

/** The open layers, the highest first. */
const covers = shallowReactive<(Cover & { height: number })[]>([])

/** How many layers have been opened so far. */
export const openedLayers = shallowReactive({ count: 0 })

/** Returns the topmost layer on screen. Everything below it takes neither taps nor the focus. */
export const topmost = () => covers.find(({ isOnScreen }) => isOnScreen?.() ?? true)

/**
 * Registers a layer. Its element needs the returned `style`, which sets the `z-index` through the variable `--layer`.
 */
export const cover = ({ rank = 0, ...cover }: Cover) => {
  const below = covers.filter(({ height }) => height < (rank + 1) * heights)
  const added = { ...cover, height: Math.max(rank * heights, below[0]?.height ?? 0) + 1 }
  covers.splice(covers.length - below.length, 0, added)
  openedLayers.count++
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

/** Closes the topmost layer of the page on screen. Returns false if there is none. */
export const dismissTopmost = (): boolean => covers.some(({ dismiss }) => dismiss())
