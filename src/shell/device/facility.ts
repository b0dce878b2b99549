type Phone = typeof import('./plugins')

declare global {
  interface Window {
    androidBridge?: unknown
    webkit?: { messageHandlers?: { bridge?: unknown } }
  }
}

/**
 * Whether the app runs on a phone instead of in a browser: only there the bridge to the plugins exists, from the start.
 */
export const isPhone = (): boolean => Boolean(window.androidBridge ?? window.webkit?.messageHandlers?.bridge)

/** Loads the phone's plugins, all with the first use of one. */
export const phone = () => import('./plugins')

/**
 * Returns a function that calls `browser` in a browser and the plugin on a phone. In a browser nothing is loaded first,
 * as many calls are only allowed during the shopper's tap.
 */
export const facility =
  <Given extends unknown[], Result>(
    browser: (...given: Given) => Promise<Result>,
    onPhone: (plugins: Phone) => (...given: Given) => Promise<Result>,
  ) =>
  async (...given: Given): Promise<Result> =>
    isPhone() ? onPhone(await phone())(...given) : browser(...given)
