import type { PageTarget } from '@/shell'
import type { routes } from '.'

export type PagePath = (typeof routes)[number]['path']

type PageAddress = PagePath | `${PagePath}?${string}`

/**
 * Lets the compiler check literal paths: one that begins with "/" has to be a page of the app. Other texts may be any.
 */
type Address<Text extends string> = string extends Text
  ? Text
  : Text extends PageAddress
    ? Text
    : Text extends `/${string}`
      ? PageAddress
      : Text

export type Target<Text extends string = string> =
  | Address<Text>
  | (Omit<PageTarget, 'path'> & { path: Address<Text>; type?: string })

/**
 * A path of a page, a phone number, a mini-program link or a web link. A record with `type` only opens the customer
 * service.
 */
export type Link<Text extends string = string> =
  | Target<Text>
  | { type: string; path?: undefined; query?: undefined }
  | null
  | undefined
