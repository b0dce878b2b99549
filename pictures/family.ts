import { existsSync, readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { themePresets, type ThemePreset } from '../src/store/themePresets.ts'

export interface Picture {
  /** The size at which the picture shows on a phone 375 points wide. */
  width: number
  height: number
  /** The drawing, in these points; the frames of an animation. */
  svg: string | string[]
  /** Pixels a point: 3 unless the picture is too soft to need them. */
  pixels?: number
  quality?: number
  /** Grain hides the steps of a palette, and costs bytes: 1 unless the picture looks as smooth with less. */
  grain?: number
  /** Milliseconds that each frame of an animation stands. */
  delay?: number
  /** The colour on which the picture shows, for the contact sheet. */
  on?: string
}

/** The pictures of a family by the name under which the app asks for them; the ending of the name tells the format. */
export type Pictures = Record<string, Picture>

/** A picture in each of the seven themes: the default one under the plain name, the others with their key before the ending. */
export const themed = (name: string, draw: (theme: ThemePreset) => Picture): Pictures =>
  Object.fromEntries(
    Object.values(themePresets).map((theme) => [
      theme.id === 'default' ? name : name.replace('.', `_${theme.id}.`),
      draw(theme),
    ]),
  )

interface Family {
  name: string
  results: string
  pictures: Pictures
}

/** Where families lie, and where their pictures go. */
const shelves = [
  { sources: 'families/', results: '../src/static/images/' },
  { sources: 'demo/families/', results: '../demo/pictures/' },
]

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url))

export const resultPath = (family: Family, name: string) => path(family.results + name)

/** The families of these names, or all. */
export const families = async (names: string[]): Promise<Family[]> => {
  const found = shelves.flatMap(({ sources, results }) =>
    (existsSync(path(sources)) ? readdirSync(path(sources)) : [])
      .filter((file) => file.endsWith('.ts'))
      .map((file) => ({ name: file.replace('.ts', ''), file: path(sources + file), results })),
  )
  const unknown = names.filter((name) => !found.some((family) => family.name === name))
  if (unknown.length)
    throw new Error(`There is no family ${unknown.join()}: choose from ${found.map(({ name }) => name).join()}`)
  const chosen = found.filter(({ name }) => !names.length || names.includes(name))
  return Promise.all(
    chosen.map(async ({ file, ...family }) => ({ ...family, ...((await import(file)) as { pictures: Pictures }) })),
  )
}
