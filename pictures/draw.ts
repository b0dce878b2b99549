import { createRequire } from 'node:module'
import { blur, cast, circle, clip, colours, gradient, line, lit, path, place, rect, words } from './paint.ts'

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

/** Three leaves at the edge of a scene. */
export const sprig = (from = '#9ADFB4', to = '#4CBF83') =>
  path('M0 50C-4 20-2-10 4-50 22-22 20 20 0 50Z', gradient(90, from, to)) +
  path('M-2 50C-18 36-38 20-44-12-14-8 2 16-2 50Z', gradient(90, '#B9EBCB', to)) +
  path('M2 50C12 34 26 22 44 8 42 34 24 50 2 50Z', gradient(90, from, '#38AD73'))

/** A pin on the map. */
export const pin = (from = '#6FC1FF', to = '#2F86F6') =>
  `<g filter="${lit({ depth: 3, tint: '#123A8C' })}">${path('M0 50C-14 30-36 12-36-14a36 36 0 0 1 72 0C36 12 14 30 0 50Z', gradient(60, from, to))}</g>` +
  circle(0, -14, 14, '#fff')

export const heart = (from = '#FF9EB5', to = '#FB496F') =>
  `<g filter="${lit({ depth: 4 })}">${path('M0 42C-30 20-48 4-48-16-48-34-34-44-22-44-12-44-4-38 0-30 4-38 12-44 22-44 34-44 48-34 48-16 48 4 30 20 0 42Z', gradient(60, from, to))}</g>`

/** A small shop behind a striped awning. */
export const shop = (stripe: string = colours.coral) => {
  const stripes = [-45, -27, -9, 9, 27].map((x, index) => {
    const colour = index % 2 ? gradient(90, '#FFFFFF', '#F1E8EA') : gradient(90, stripe, colours.red)
    return path(`M${x}-34h18l${x * 0.1 + 1} 26a9.400 9 0 0 1-${18 + 1.8} 0Z`, colour)
  })
  return (
    `<g filter="${lit({ depth: 3, light: 0.8, shade: 0.16, tint: '#6A5A90' })}">${rect(-40, -22, 80, 66, 5, gradient(60, '#FFFFFF', '#E6E8F3'))}</g>` +
    rect(-30, 2, 32, 26, 4, gradient(60, '#BFE3FF', '#7DBBFA')) +
    path('M-26 24L-8 4h6l-18 20Z', '#fff', 'opacity=".5"') +
    rect(10, 2, 20, 42, 4, gradient(60, '#FFC98A', '#F59B4A')) + circle(14, 24, 1.8, '#fff') +
    `<g filter="${cast({ y: 2, soft: 2, opacity: 0.25 })}">${stripes.join('')}</g>`
  )
}

/** A red packet with its seal. */
export const redPacket = (sign = '¥') =>
  `<g filter="${lit({ depth: 3, light: 0.5 })}">${rect(-36, -48, 72, 96, 9, gradient(70, '#FF7054', '#EE2B1F'))}</g>` +
  clip('<rect x="-36" y="-48" width="72" height="96" rx="9"/>', `<g filter="${cast({ y: 3, soft: 3, opacity: 0.45 })}">${path('M-40-60H40V-14Q0 14-40-14Z', gradient(80, '#FF8A6B', '#FB4733'))}</g>`) +
  place(coin(sign), 0, 0, 30)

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

/** The quiet ground of the empty states, 160 wide and 140 high: a soft hill, a little green, and things before it. */
export const stage = (things: string, width = 84) =>
  path('M8 104C0 70 24 62 38 44 54 22 88 12 114 26 138 40 160 66 152 98 148 116 126 118 80 118S14 122 8 104Z', gradient(90, '#FFE3D8', '#FFEFE8', '#FFF7F3')) +
  place(cloud(), 34, 34, 26) +
  place(sparkle('#FFC9A8'), 132, 26, 11) +
  place(sparkle('#FFD9C4'), 143, 42, 6) +
  place(sprig(), 17, 104, 24) +
  `<ellipse cx="80" cy="119" rx="${width / 2}" ry="5" fill="${colours.wine}" opacity=".22" filter="${blur(2.5)}"/>` +
  things

/** A pill to press, with its words. */
export const button = (text: string, x: number, y: number, width: number, height: number, from: string = colours.coral, to: string = colours.red, ink = '#fff') =>
  `<g filter="${cast({ y: height / 10, soft: height / 8, colour: to, opacity: 0.35 })}">${rect(x, y, width, height, height / 2, gradient(0, from, to))}</g>` +
  words(text, x + width / 2, y + height / 2, { size: height * 0.4, bold: true, colour: ink })
