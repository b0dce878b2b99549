import { cloud, sparkle, sprig } from './draw.ts'
import type { Picture } from './family.ts'
import { blur, circle, clip, colours, glow, gradient, mix, path, place, rect, words } from './paint.ts'

/** Puts a thing on the ground of a stage. `foot` is the distance from the thing's middle to its lower end. */
export const stand = (thing: string, x: number, size: number, { turn = 0, foot = 47, mirror = false } = {}) => {
  const flat = `<ellipse cx="${x}" cy="0" rx="${size * 0.48}" ry="${size * 0.06}" fill="${colours.wine}" opacity=".22" filter="${blur(2.2)}"/>`
  const thingPlaced = place(thing, 0, (-size * foot) / 100, size, turn)
  return `${flat}<g transform="translate(${x} 0)${mirror ? ' scale(-1 1)' : ''}">${thingPlaced}</g>`
}

/** The quiet ground of the empty states, 160 wide: a soft hill and a little green. Things stand on it at y = 0. */
export const stage = (things: string, height = 140) =>
  `<g transform="translate(0 ${height - 20})">` +
  `<g transform="scale(1 ${(height - 24) / 116})">` +
  path(
    'M8-14C0-48 24-56 38-74 54-96 88-106 114-92 138-78 160-52 152-20 148-2 126 0 80 0S14 4 8-14Z',
    gradient(90, '#FFE3D8', '#FFEFE8', '#FFF8F5'),
  ) +
  '</g>' +
  place(cloud('#FFF7F3'), 116, -height * 0.54, 30) +
  place(sparkle('#FFC9A8'), 22, -height * 0.6, 11) +
  place(sparkle('#FFD9C4'), 33, -height * 0.7, 6) +
  place(sprig(), 14, -12, 24) +
  things +
  '</g>'

/**
 * The white panel of a pop-up, 300 wide. A thing stands in the lit sky at its top; everything below y = 165 is free.
 */
export const panel = (height: number, colour: string, hero: string) =>
  clip(
    `<rect x="8" y="48" width="284" height="${height - 76}" rx="20"/>`,
    rect(8, 48, 284, 160, 0, gradient(90, mix(colour, '#FFFFFF', 0.6), mix(colour, '#FFFFFF', 0.84))) +
      circle(70, 84, 76, glow(0.5, 0.5, 0.5, '#FFFFFF .6', '#FFFFFF 0')) +
      path(`M8 166C70 136 130 154 180 144S270 126 292 138V${height - 8}H8Z`, '#FFFFFF'),
  ) +
  `<ellipse cx="150" cy="153" rx="48" ry="5" fill="${mix(colour, '#40000C', 0.5)}" opacity=".25" filter="${blur(3)}"/>` +
  hero

/** The picture of a page that has only one thing to say: things on the quiet ground. */
export const scene = (things: string, width = 160): Picture => ({
  width,
  height: width * 0.875,
  svg: `<g transform="scale(${width / 160})">${stage(things)}</g>`,
  on: '#fff',
})

/** The top of a white pop-up, 300 wide. The app continues it with a white sheet between x = 8 and 292. */
export const popupHead = (colour: string, hero: string, title = ''): Picture => ({
  width: 300,
  height: title ? 208 : 170,
  svg: panel(400, colour, hero) + (title && words(title, 150, 184, { size: 22, bold: true })),
  pixels: 2.5,
  quality: 85,
  on: '#6b6d72',
})

/** A thing for lists and rows, 48 wide, on a soft disc that suits every theme. */
export const onDisc = (thing: string, from = '#FFF0E6', to = '#FFDCCB'): Picture => ({
  width: 48,
  height: 48,
  svg: circle(24, 24, 24, gradient(90, from, to)) + thing,
  quality: 70,
  on: '#fff',
})
