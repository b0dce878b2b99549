import type { Component } from 'vue'

export type Permission = 'location' | 'camera' | 'photoLibrary' | 'notifications'

export type PictureSource = 'camera' | 'album'

/** The shopper has not given the app the permission that an action needs. */
export class NotPermitted extends Error {}

export type PaymentProvider = 'wechat' | 'alipay'
/** "unsupported": no kit is connected for the provider. */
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
  /** Present if the message came through Apple's push service. */
  aps?: unknown
  /** "receive": the message arrived while the app was open. */
  type?: string
}

export type TellOfPush = (event: 'tap' | 'receive', message: PushMessage) => void

interface PushService {
  /** Returns the id under which the back end reaches this phone. */
  subscribe(): Promise<string>
  /** Reports taps on notifications, and messages that arrive while the app is open. */
  listen(tell: TellOfPush): Promise<void>
}

/** Services of other makers. Each needs the maker's kit and the merchant's keys. */
export interface Connections {
  /**
   * Opens the payment app with the order that the back end has prepared, and returns the result. It has to answer also if
   * the shopper comes back by himself, which a kit may not report: the page can't be used until then.
   */
  pay?: Partial<Record<PaymentProvider, (order: unknown) => Promise<PaymentResult>>>
  /**
   * Asks for permission in the WeChat app. Returns the code for the back end, or an empty text if the shopper refuses.
   */
  authorise?: () => Promise<string>
  /** Sends a card to a WeChat chat. Rejects if the shopper cancels. */
  shareToWeChat?: (shared: Shared) => Promise<void>
  /** Opens a conversation in the enterprise chat. The id is empty if the link names none. */
  enterpriseChat?: (conversation: { url: string; corporationId: string }) => Promise<void>
  /** A push service for phones without Google's. */
  push?: PushService
  /** A customer service plug-in with a chat of its own. */
  chat?: ChatPlugin
}

export interface ChatPlugin {
  component: Component
  init(options: {
    /** Identifies the shop. */
    sign: string
    token: string
    uid: string
    title: string
    isRMB: string
    /** The product or order that the shopper is looking at. */
    data: Record<string, string>
    viewUrl(url: string): void
    success(): void
    fail(error: unknown): void
    leave(): void
  }): void
}
