import { readdirSync } from 'node:fs'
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
  pictures: Pictures
}

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url))

export const resultPath = (name: string) => path(`../src/static/images/${name}`)

/** The families of these names, or all. */
export const families = async (names: string[]): Promise<Family[]> => {
  const found = readdirSync(path('families')).map((file) => file.replace('.ts', ''))
  const unknown = names.filter((name) => !found.includes(name))
  if (unknown.length) throw new Error(`There is no family ${unknown.join()}: choose from ${found.join()}`)
  return Promise.all(
    (names.length ? names : found).map(async (name) => ({
      name,
      ...((await import(path(`families/${name}.ts`))) as { pictures: Pictures }),
    })),
  )
}
