import { createHash } from 'node:crypto'

/** Gradients, filters and clips by their id. The id is a hash of the content, so equal definitions exist once. */
const definitions = new Map<string, string>()

/** Adds a definition, written with an empty id, and returns the reference by which shapes use it. */
export const define = (markup: string) => {
  const id = `d${createHash('sha1').update(markup).digest('hex').slice(0, 8)}`
  definitions.set(id, markup.replace('id=""', `id="${id}"`))
  return `url(#${id})`
}

const collect = (svg: string, found = new Map<string, string>()) => {
  for (const [, id] of svg.matchAll(/url\(#(d[0-9a-f]{8})\)/g)) {
    const markup = definitions.get(id)
    if (!markup || found.has(id)) continue
    found.set(id, markup)
    collect(markup, found)
  }
  return found
}

/** An SVG file of a drawing, with the definitions that it uses. */
export const vectorFile = (width: number, height: number, svg: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${[...collect(svg).values()].join('')}</defs>${svg}</svg>`
