export type Id = number | string

/** No and yes. */
export type Flag = '0' | '1'

/** No and yes where the back end counts. */
export type Switch = 0 | 1

/** A number that stands for something; the road of a call writes it as text, however the mall sends it. */
export type Code = `${number}`

/** A number, or its text where that says more, as of decimals: read it with `Number` before comparing. */
export type Numeric = number | string

/** A decimal text such as "59.90"; a type of its own, by which the road of a call knows amounts. */
export type Money = string & {}

/** "2024-05-01 08:00:00"; "0000-00-00 00:00:00" stands for never. */
export type DateTime = string

/** Path of a stored file, to be shown through `media`. */
export type MediaPath = string

/** The JSON text of a value, to be parsed before use. */
export type JsonText = string

export interface Position {
  lat: Numeric
  lng: Numeric
}

export interface PageRequest {
  /** Counted from 1. */
  page: number
}
