import type { App, ComponentPublicInstance } from 'vue'

export type Query = Record<string, string>

/** What `onShareToChat` returns: how the page looks as a shared card, and its path. */
export interface ChatShare {
  title: string
  imageUrl: string
  desc?: string
  path: string
}

declare module '@vue/runtime-core' {
  interface ComponentCustomOptions {
    onLoad?(query: Query): void
    /** `wasAway`: the shopper comes back to the app, not from another page. */
    onShow?(wasAway?: boolean): void
    onHide?(): void
    onUnload?(): void
    onPageScroll?(event: { scrollTop: number }): void
    onReachBottom?(): void
    onShareToChat?(): ChatShare | Promise<ChatShare>
  }
}

const pageHooks = ['onLoad', 'onShow', 'onHide', 'onUnload', 'onPageScroll', 'onReachBottom', 'onShareToChat'] as const
type PageHook = (typeof pageHooks)[number]

type Hook = (this: ComponentPublicInstance, argument?: unknown) => unknown

const hooksOf = (screen: ComponentPublicInstance | undefined, hook: PageHook) =>
  (screen?.$options[hook] ?? []) as unknown as Hook[]

export const hasHook = (screen: ComponentPublicInstance | undefined, hook: PageHook) => hooksOf(screen, hook).length > 0

/** Calls a hook: first those of the mixins, then the page's own. Returns the result of the last one. */
export const callHook = (screen: ComponentPublicInstance | undefined, hook: PageHook, argument?: unknown): unknown => {
  let result: unknown
  for (const run of hooksOf(screen, hook)) {
    try {
      result = run.call(screen!, argument)
    } catch (error) {
      // One failing hook must neither skip the next nor break the page stack.
      console.error(`${hook} failed`, error)
    }
  }
  return result
}

/** Makes Vue keep the hooks of mixins and of the page itself, instead of only the page's own. */
export const installPageHooks = (app: App) => {
  for (const hook of pageHooks) {
    app.config.optionMergeStrategies[hook] = (earlier: unknown, own: unknown) => [earlier, own].flat().filter(Boolean)
  }
}
