export type Id = number | string

/** No and yes, as text. `if` takes "0" for true: read a flag by `isOn`. */
export type Flag = '0' | '1'

/** No and yes as a number. */
export type Switch = 0 | 1

/**
 * A number that stands for something, such as a status. `readReply` converts it to a text, however the mall sends it.
 */
export type Code = `${number}`

/**
 * A number, or a text if a number would lose something, such as decimals. Convert it with `Number` before comparing.
 */
export type Numeric = number | string

/** An amount such as "59.90". It is a type of its own so that `readReply` can give it two decimals. */
export type Money = string & {}

/** A time such as "2024-05-01 08:00:00"; "0000-00-00 00:00:00" means never. */
export type DateTime = string

/** The path of a stored file; `media` returns its address. */
export type MediaPath = string

/** A value as JSON text; `readJson` parses it. */
export type JsonText = string

export interface Position {
  lat: Numeric
  lng: Numeric
}

export interface PageRequest {
  /** Counted from 1. */
  page: number
}
