import { readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { themePresets, type ThemePreset } from '../src/store/themePresets.ts'

export interface Picture {
  /** The width at which the picture is shown on a phone 375 points wide. */
  width: number
  height: number
  /** The drawing in points, or the frames of an animation. */
  svg: string | string[]
  /** Pixels per point: 3 if missing. Soft pictures need fewer. */
  pixels?: number
  quality?: number
  /**
   * How much grain hides the steps between the colours of a palette: 1 if missing. It costs bytes, so pictures that
   * look smooth without it have less.
   */
  grain?: number
  /** How long each frame of an animation is shown, in milliseconds. */
  delay?: number
  /** The background on which the contact sheet shows the picture. */
  on?: string
}

/** The pictures of a family, by the names by which the app requests them. The extension decides the format. */
export type Pictures = Record<string, Picture>

/**
 * A picture in each of the seven themes. The default theme has the plain name; the others have their key before the
 * extension.
 */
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

/** The families with these names; all if there are none. */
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
