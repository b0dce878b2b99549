/** How a picture is shown: `scale` 1 fits the screen, and `x` and `y` are its distance from the middle. */
export interface View {
  scale: number
  x: number
  y: number
}

export interface Point {
  x: number
  y: number
}

interface Size {
  width: number
  height: number
}

export const fitting: View = { scale: 1, x: 0, y: 0 }

const largest = 5
const tapZoom = 2.5
const tapTime = 260
const tapSlack = 10

/** Returns the size at which the whole picture fits the screen. */
const fit = (picture: Size, screen: Size): Size => {
  const scale = Math.min(screen.width / picture.width, screen.height / picture.height)
  return { width: picture.width * scale, height: picture.height * scale }
}

const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value))

/** Moves the picture back so that it covers the screen or, where it is smaller, stands in the middle. */
export const settle = ({ scale, x, y }: View, picture: Size, screen: Size): View => {
  if (scale <= 1) return fitting
  const { width, height } = fit(picture, screen)
  return {
    scale,
    x: within(x, Math.max(0, (width * scale - screen.width) / 2)),
    y: within(y, Math.max(0, (height * scale - screen.height) / 2)),
  }
}

/** Changes the scale without moving the point `focus`, whose coordinates start in the middle of the screen. */
export const scaleAt = (view: View, focus: Point, wanted: number): View => {
  const scale = Math.min(largest, wanted)
  const hold = (at: number, moved: number) => at - ((at - moved) * scale) / view.scale
  return { scale, x: hold(focus.x, view.x), y: hold(focus.y, view.y) }
}

/** The scale after a double tap. A long picture then fills the width of the screen. */
export const readingScale = (picture: Size, screen: Size) =>
  Math.max(tapZoom, screen.width / fit(picture, screen).width)

interface Handlers {
  view(): View
  /** Fingers have moved or scaled the picture. */
  moved(view: View): void
  /** The last finger has left the screen. */
  released(): void
  tap(): void
  doubleTap(focus: Point): void
}

const middle = (points: Point[]): Point => ({
  x: points.reduce((sum, point) => sum + point.x, 0) / points.length,
  y: points.reduce((sum, point) => sum + point.y, 0) / points.length,
})
const spread = ([first, second]: Point[]) => Math.hypot(first.x - second.x, first.y - second.y)

/** Returns pointer handlers for a picture. One finger moves an enlarged picture, two fingers scale it. */
export const createGestures = (handlers: Handlers) => {
  const fingers = new Map<number, Point>()
  let start = { x: 0, y: 0, time: 0 }
  let tapping: ReturnType<typeof setTimeout> | undefined

  const place = (event: PointerEvent): Point => {
    const { left, top, width, height } = (event.currentTarget as Element).getBoundingClientRect()
    return { x: event.clientX - left - width / 2, y: event.clientY - top - height / 2 }
  }

  const tapped = (at: Point) => {
    if (tapping === undefined) {
      tapping = setTimeout(() => {
        tapping = undefined
        handlers.tap()
      }, tapTime)
      return
    }
    clearTimeout(tapping)
    tapping = undefined
    handlers.doubleTap(at)
  }

  return {
    down(event: PointerEvent) {
      const at = place(event)
      fingers.set(event.pointerId, at)
      start = { ...at, time: fingers.size === 1 ? event.timeStamp : 0 }
    },
    move(event: PointerEvent) {
      if (!fingers.has(event.pointerId)) return
      const before = [...fingers.values()]
      fingers.set(event.pointerId, place(event))
      const after = [...fingers.values()]
      const [from, to] = [middle(before), middle(after)]
      const view = handlers.view()
      if (after.length === 1 && view.scale === 1) return
      const moved = { ...view, x: view.x + to.x - from.x, y: view.y + to.y - from.y }
      handlers.moved(after.length < 2 ? moved : scaleAt(moved, to, (view.scale * spread(after)) / spread(before)))
    },
    up(event: PointerEvent) {
      if (!fingers.delete(event.pointerId) || fingers.size) return
      handlers.released()
      const at = place(event)
      const still = Math.hypot(at.x - start.x, at.y - start.y) < tapSlack
      if (event.type === 'pointerup' && still && event.timeStamp - start.time < tapTime) tapped(at)
    },
  }
}
