import { createRequire } from 'node:module'
import { blur, cast, circle, colours, gradient, line, lit, path, rect, words } from './paint.ts'

/** Things of the shop, each drawn 100 wide around its middle and put in place with `place`. */

interface ObjectSet {
  width: number
  icons: Record<string, { body: string; width?: number; height?: number }>
  aliases?: Record<string, { parent: string }>
}
const objects = createRequire(import.meta.url)('@iconify-json/fluent-emoji/icons.json') as ObjectSet

/** An everyday object of the set by its name, such as `wrapped-gift`, in the same soft light. */
export const object = (name: string) => {
  const icon = objects.icons[name] ?? objects.icons[objects.aliases?.[name]?.parent ?? '']
  if (!icon) throw new Error(`There is no object ${name}`)
  const body = icon.body.replace(/id="([^"]+)"/g, `id="${name}-$1"`).replace(/url\(#([^)]+)\)/g, `url(#${name}-$1)`)
  return `<g transform="scale(${100 / (icon.width ?? objects.width)}) translate(-${(icon.width ?? objects.width) / 2} -${(icon.height ?? objects.width) / 2})">${body}</g>`
}

/** A coin with a sign; its rim has a thickness to the lower right. */
export const coin = (sign = '¥') =>
  circle(2, 3, 48, gradient(45, '#F08A12', '#D96A00')) +
  `<g filter="${lit({ depth: 3, light: 0.8, shade: 0.25, tint: '#C65A00' })}">${circle(-1, -1, 47, gradient(60, '#FFE27A', '#FFC02E', '#FFAA14'))}</g>` +
  circle(-1, -1, 36, gradient(60, '#FFB21F', '#FFCF4A')) +
  words(sign, -1, 0.5, { size: 46, bold: true, colour: '#F08300' }) +
  words(sign, -1, -1.5, { size: 46, bold: true, colour: '#FFF6D8' })

/** A ticket with bitten edges, its stub to the left. */
export const coupon = (sign = '¥', from: string = colours.coral, to: string = colours.red) => {
  const shape = 'M-42-30H-22a6 6 0 0 0 12 0H42a8 8 0 0 1 8 8V22a8 8 0 0 1-8 8H-10a6 6 0 0 0-12 0H-42a8 8 0 0 1-8-8V-22a8 8 0 0 1 8-8Z'
  return (
    `<g filter="${lit({ depth: 3, light: 0.45 })}">${path(shape, gradient(35, from, to))}</g>` +
    line('M-16-18V18', '#fff', 2, 'stroke-dasharray="1 5" opacity=".85"') +
    words(sign, 18, -3, { size: 32, bold: true, colour: '#fff' }) +
    rect(4, 15, 28, 4, 2, '#fff', 'opacity=".55"') +
    rect(-40, -8, 13, 4, 2, '#fff', 'opacity=".7"') +
    rect(-40, 2, 9, 4, 2, '#fff', 'opacity=".45"')
  )
}

/** A star of four points. */
export const sparkle = (colour: string = colours.gold) =>
  path('M0-50C6-14 14-6 50 0 14 6 6 14 0 50-6 14-14 6-50 0-14-6-6-14 0-50Z', colour)

export const cloud = (colour = '#fff') =>
  path('M-30 22a20 20 0 0 1-2-40A27 27 0 0 1 18-18 21 21 0 0 1 30 22Z', colour)

/** A sheet of paper with some lines of writing. */
export const sheet = (lines = 3, accent: string = colours.coral) =>
  `<g filter="${lit({ depth: 3, light: 0.9, shade: 0.16, tint: '#6A5A90' })}">${rect(-36, -48, 72, 96, 10, gradient(60, '#FFFFFF', '#E9EBF5'))}</g>` +
  rect(-24, -34, 24, 7, 3.5, accent) +
  Array.from({ length: lines }, (_, index) => rect(-24, -18 + index * 14, index === lines - 1 ? 30 : 48, 6, 3, '#D3D7E6')).join('')

export type Mood = 'happy' | 'curious' | 'asleep' | 'sorry' | 'delighted'
export type Pose = 'rest' | 'wave' | 'cheer' | 'carry'

const eyes: Record<Mood, string> = {
  happy: circle(-15, 6, 4.6, colours.ink) + circle(15, 6, 4.6, colours.ink) + circle(-13.4, 4.4, 1.6, '#fff') + circle(16.6, 4.4, 1.6, '#fff'),
  curious: circle(-13, 4, 5, colours.ink) + circle(17, 4, 5, colours.ink) + circle(-10.8, 2.4, 1.8, '#fff') + circle(19.2, 2.4, 1.8, '#fff'),
  asleep: line('M-20 6q5 4 10 0M10 6q5 4 10 0', colours.ink, 3),
  sorry: circle(-15, 7, 4.4, colours.ink) + circle(15, 7, 4.4, colours.ink) + line('M-21-3l8-4M21-3l-8-4', colours.ink, 2.6),
  delighted: line('M-20 7q5-7 10 0M10 7q5-7 10 0', colours.ink, 3.4),
}
const mouths: Record<Mood, string> = {
  happy: line('M-6 14q6 6 12 0', colours.ink, 3),
  curious: circle(2, 16, 3.2, colours.ink),
  asleep: line('M-3 15q3 3 6 0', colours.ink, 3),
  sorry: line('M-5 18q5-5 10 0', colours.ink, 3),
  delighted: path('M-8 13H8a8 9 0 0 1-16 0Z', colours.ink) + path('M-4.500 19.500a5 4 0 0 1 9 0a8 8 0 0 1-9 0Z', colours.coral),
}
const arms: Record<Pose, string> = {
  rest: 'M-35 16q-10 6-9 16M35 16q10 6 9 16',
  wave: 'M-35 16q-10 6-9 16M35 14q12-4 13-18',
  cheer: 'M-35 12q-12-5-14-19M35 12q12-5 14-19',
  carry: 'M-35 18q-9 10 4 14M35 18q9 10-4 14',
}

/** Our shopping bag, who keeps the shopper company where there is nothing to see. */
export const bag = (mood: Mood = 'happy', pose: Pose = 'rest') => {
  const body = 'M-31-24H31a7 7 0 0 1 7 6.400L42 36a10 10 0 0 1-10 11H-32a10 10 0 0 1-10-11L-38-17.600A7 7 0 0 1-31-24Z'
  return (
    line('M-17-18V-28a17 17 0 0 1 34 0V-18', '#D9331F', 5.500) +
    line(arms[pose], gradient(90, '#FF7557', '#F04A33'), 8) +
    `<g filter="${lit({ depth: 4, light: 0.55, shade: 0.3 })}">${path(body, gradient(60, '#FF9A7A', '#FF6A4C', '#FB4630'))}</g>` +
    circle(-17, -14, 3, '#B92413') + circle(17, -14, 3, '#B92413') +
    line('M-17-14V-28a17 17 0 0 1 34 0V-14', gradient(90, '#FFC3AE', '#FF8468'), 5) +
    `<ellipse cx="-25" cy="15" rx="6" ry="3.800" fill="#FF2F1B" opacity=".45"/><ellipse cx="25" cy="15" rx="6" ry="3.800" fill="#FF2F1B" opacity=".45"/>` +
    eyes[mood] + mouths[mood]
  )
}

/** The quiet stage of the empty states, 150 wide and 120 high: a soft hill, a contact shadow, and things before it. */
export const stage = (things: string, shadowWidth = 80) =>
  path('M10 88C4 58 26 50 38 36 52 18 84 8 108 22 128 34 146 56 140 82 136 98 118 100 75 100S14 104 10 88Z', gradient(90, '#FFE9E1', '#FFF3EE 1', '#FFF8F5 .4')) +
  `<ellipse cx="75" cy="101" rx="${shadowWidth / 2}" ry="5" fill="${colours.wine}" opacity=".2" filter="${blur(2.5)}"/>` +
  things

/** A pill to press, with its words. */
export const button = (text: string, x: number, y: number, width: number, height: number, from: string = colours.coral, to: string = colours.red, ink = '#fff') =>
  `<g filter="${cast({ y: height / 10, soft: height / 8, colour: to, opacity: 0.35 })}">${rect(x, y, width, height, height / 2, gradient(0, from, to))}</g>` +
  words(text, x + width / 2, y + height / 2, { size: height * 0.4, bold: true, colour: ink })
