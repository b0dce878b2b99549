import type { Object3D } from 'three'
import { group, put, type Point } from './shapes'
import type { Shot } from './studio'

export interface Words {
  title: string
  line: string
  /** A small mark over the title. */
  mark?: string
  button?: string
  ink: string
  accent: string
  /** What the button's words are written in. */
  onAccent?: string
  serif?: boolean
}

export interface Banner {
  height: number
  words: Words
  scene: () => Shot
}

/** A product taken from its own picture into another one. */
export const from = (shot: () => Shot, at: Point, size = 1, turn = 0) => put(group(shot().goods), { at, size, turn })

/** Puts the products on the right, and leaves room for text on the left. */
export const staged = (
  place: Object3D,
  goods: Object3D[],
  view: Shot['view'] = {},
  light: Shot['light'] = {},
): Shot => ({
  place,
  goods: group(...goods),
  view: { rise: 9, fill: 0.86, room: 0.5, shift: [0.235, 0], lens: 18, ...view },
  light,
})

export const white = '#ffffff'
