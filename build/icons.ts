import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Plugin } from 'vite'

interface IconSet {
  icons: Record<string, { body: string }>
}

const { icons } = createRequire(import.meta.url)('@iconify-json/ri/icons.json') as IconSet

const inline = (svg: string) =>
  svg.replace(/"/g, "'").replace(/%/g, '%25').replace(/#/g, '%23').replace(/</g, '%3C').replace(/>/g, '%3E')

/** A class for each glyph of the table. Only these glyphs are part of the build. */
const iconStyles = (table: Record<string, string>) => {
  const classes = new Map<string, string[]>()
  for (const [name, glyph] of Object.entries(table)) {
    if (!icons[glyph]) throw new Error(`The glyph ${glyph} of ${name} does not exist`)
    classes.set(glyph, [...(classes.get(glyph) ?? []), `.${name}`])
  }
  const styles = [...classes].map(([glyph, names]) => {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${icons[glyph].body}</svg>`
    return `${names.join()}{--icon:url("data:image/svg+xml,${inline(svg)}")}`
  })
  return styles.join('\n')
}

/** Serves the icon classes as the style sheet `virtual:icons.css`. */
export const iconPlugin = (table: string): Plugin => ({
  name: 'icons',
  resolveId: (id) => (id === 'virtual:icons.css' ? '\0icons.css' : undefined),
  load(id) {
    if (id !== '\0icons.css') return
    this.addWatchFile(table)
    return iconStyles(JSON.parse(readFileSync(table, 'utf8')) as Record<string, string>)
  },
})
