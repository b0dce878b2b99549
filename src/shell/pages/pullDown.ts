/** Pixels that the content follows the finger, and from which a release refreshes. */
const threshold = 56

interface PullDownOptions {
  /** Whether a pull may begin now. */
  ready(): boolean
  /** The content's new offset in pixels. */
  moved(offset: number): void
  refresh(): void
}

/** Touch handlers that turn a pull at the top of a page into a refresh. */
export const createPullDown = ({ ready, moved, refresh }: PullDownOptions) => {
  let start: number | undefined
  let offset = 0
  return {
    start(event: TouchEvent) {
      start = ready() ? event.touches[0].clientY : undefined
    },
    move(event: TouchEvent) {
      if (start === undefined) return
      const distance = event.touches[0].clientY - start
      if (distance <= 0 && offset === 0) {
        start = undefined
        return
      }
      offset = Math.max(0, Math.min(distance * 0.4, threshold * 1.6))
      moved(offset)
    },
    end() {
      if (start === undefined) return
      start = undefined
      if (offset >= threshold) refresh()
      offset = 0
      moved(0)
    },
  }
}
