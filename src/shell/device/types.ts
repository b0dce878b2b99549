import type { Component } from 'vue'

export type Permission = 'location' | 'camera' | 'photoLibrary' | 'notifications'

/** The shopper does not let the app do what he asked it for. */
export class NotPermitted extends Error {}

export type PaymentProvider = 'wechat' | 'alipay'
/** Unsupported: no service of that name is connected. */
export type PaymentResult = 'paid' | 'cancelled' | 'failed' | 'unsupported'

export interface Shared {
  title: string
  imageUrl: string
  desc?: string
  link: string
}

export interface PushMessage {
  payload?: string | { page?: string; title?: string; content?: string }
  title?: string
  content?: string
  /** Set when the phone's notification service of iOS delivered the message. */
  aps?: unknown
  /** "receive": handed to the running app. */
  type?: string
}

export type TellOfPush = (event: 'tap' | 'receive', message: PushMessage) => void

export interface PushService {
  /** Gives the id under which the back end reaches this phone. */
  subscribe(): Promise<string>
  /** Tells of taps on its notices, and of messages for the running app. */
  listen(tell: TellOfPush): Promise<void>
}

/** What other makers do for an app, each with a kit of their own and a merchant's keys. */
export interface Connections {
  /** Opens the maker's app with the payment order as the back end prepared it, and tells how that ended. */
  pay?: Partial<Record<PaymentProvider, (order: unknown) => Promise<PaymentResult>>>
  /** Asks the shopper in the WeChat app; gives the code for the back end, or nothing when he refuses. */
  authorise?: () => Promise<string>
  /** Sends a card to a chat; rejects when the shopper goes back. */
  shareToWeChat?: (shared: Shared) => Promise<void>
  /** Opens a conversation of the enterprise chat; without an id the address alone tells the corporation. */
  enterpriseChat?: (conversation: { url: string; corporationId: string }) => Promise<void>
  /** A push service for phones without Google's. */
  push?: PushService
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
