import type { PageTarget } from '@/shell'
import type { routes } from '.'

export type PagePath = (typeof routes)[number]['path']

type PageAddress = PagePath | `${PagePath}?${string}`

/** Any text that the app only knows when it runs; one that is written down and begins like a page's must be a page's. */
export type Address<Text extends string> = string extends Text
  ? Text
  : Text extends PageAddress
    ? Text
    : Text extends `/${string}`
      ? PageAddress
      : Text

export type Target<Text extends string = string> =
  | Address<Text>
  | (Omit<PageTarget, 'path'> & { path: Address<Text>; type?: string })

/** A page path, a phone number, a mini-program link or any web link; a record may ask for the customer service. */
export type Link<Text extends string = string> =
  | Target<Text>
  | { type: string; path?: undefined; query?: undefined }
  | null
  | undefined
