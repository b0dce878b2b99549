import type { Component } from 'vue'
import type { PaymentProvider, PaymentResult } from './services'
import type { Shared } from './share'

/** What the makers of WeChat and Alipay do for an app, each with a kit of their own and a merchant's keys. */
export interface Connections {
  /** Opens the maker's app with the payment order as the back end prepared it, and tells how that ended. */
  pay?: Partial<Record<PaymentProvider, (order: unknown) => Promise<PaymentResult>>>
  /** Asks the shopper in the WeChat app; gives the code for the back end, or nothing when he refuses. */
  authorise?: () => Promise<string>
  /** Sends a card to a chat; rejects when the shopper goes back. */
  shareToWeChat?: (shared: Shared) => Promise<void>
  /** A customer service that brings its own chat. */
  chat?: ChatPlugin
}

export interface ChatPlugin {
  component: Component
  init(options: {
    /** The shop's own. */
    sign: string
    token: string
    uid: string
    title: string
    isRMB: string
    /** What the shopper looks at. */
    data: Record<string, string>
    viewUrl(url: string): void
    success(): void
    fail(error: unknown): void
    leave(): void
  }): void
}

/**
 * Where a deployment connects its kits: `own` names what it has, and what is absent says "暂不支持". A build without the
 * address of a back end serves the demo mall, whose sheets stand in for them; no other build contains these.
 */
const own: Connections = {}

export const connections = async (): Promise<Connections> =>
  import.meta.env.VITE_BASE_URL ? own : (await import('./demoMall')).standIns
