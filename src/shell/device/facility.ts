type Phone = typeof import('./plugins')

declare global {
  interface Window {
    androidBridge?: unknown
    webkit?: { messageHandlers?: { bridge?: unknown } }
  }
}

/** The bridge to the phone stands before the app's first line runs; a browser has none. */
export const isPhone = (): boolean => Boolean(window.androidBridge ?? window.webkit?.messageHandlers?.bridge)

/** The phone's plugins, which come with the first use of one. */
export const phone = () => import('./plugins')

/** A facility in its two forms. The browser's begins within the shopper's tap, as browsers ask for it. */
export const facility =
  <Given extends unknown[], Result>(
    browser: (...given: Given) => Promise<Result>,
    onPhone: (plugins: Phone) => (...given: Given) => Promise<Result>,
  ) =>
  async (...given: Given): Promise<Result> =>
    isPhone() ? onPhone(await phone())(...given) : browser(...given)
