/*
 * Builds pictures as strings of SVG, where a fragment joined later is painted over the earlier
 * ones. Shapes, gradients and light filters come from the paint helpers, and bigger drawings such
 * as the red packet and the stamp take in smaller ones through `place`. Most drawings keep to
 * their own coordinates around 0, 0, while `button`, `headline` and `ribbon` take a position and
 * sizes from the caller. The emoji set and the two shop fronts are made once, when the module
 * loads.
 */
import { createRequire } from 'node:module'
import { cast, circle, clip, colours, glow, gradient, line, lit, mix, path, place, rect, words } from './paint.ts'

/** Things of a shop. Each is drawn 100 wide around 0, 0, and put in its place by `place`. */

interface ObjectSet {
  /**
   * The set's width stands in for an icon's missing width and for its missing height alike, so
   * such icons are taken as square.
   */
  width: number
  icons: Record<string, { body: string; width?: number; height?: number }>
  aliases?: Record<string, { parent: string }>
}
/**
 * An ES module has no `require` of its own, so one is made here to read the JSON. It runs at
 * import, so a missing package stops the whole module from loading. The cast is not checked at run
 * time.
 */
const objects = createRequire(import.meta.url)('@iconify-json/fluent-emoji/icons.json') as ObjectSet

/** An object of the emoji set by its name, such as `wrapped-gift`, in the same soft light as our own things. */
export const object = (name: string) => {
  // The name itself wins over an alias, and an alias is followed one step only. A name that leads
  // to no icon throws below, so a typing error stops the drawing instead of leaving a gap.
  const icon = objects.icons[name] ?? objects.icons[objects.aliases?.[name]?.parent ?? '']
  if (!icon) throw new Error(`There is no object ${name}`)
  // Ids are shared by a whole SVG document, so two icons that both define `a` would take each
  // other's gradients. With the name in front, `a` in `wrapped-gift` becomes `wrapped-gift-a`; the
  // id and its `url(#a)` must change in the same way or the fill is lost.
  const body = icon.body.replace(/id="([^"]+)"/g, `id="${name}-$1"`).replace(/url\(#([^)]+)\)/g, `url(#${name}-$1)`)
  // Transforms apply from right to left: the icon's middle is first moved to 0, 0 and then scaled.
  // An icon 32 wide moves by -16 and grows by 3.125 to 100. The scale follows the width alone, so
  // a taller icon ends up more than 100 high.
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
  // The two small arcs of radius 6 bite into the top and bottom edges from x -22 to -10. Their
  // middle is x -16, where the dotted tear line is drawn, so the bites and that line must move
  // together.
  const shape =
    'M-42-30H-22a6 6 0 0 0 12 0H42a8 8 0 0 1 8 8V22a8 8 0 0 1-8 8H-10a6 6 0 0 0-12 0H-42a8 8 0 0 1-8-8V-22a8 8 0 0 1 8-8Z'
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

/** A flash. */
export const bolt = (colour: string = colours.gold) => path('M8-50L-30 8H-4L-12 50 30-12H4L16-50Z', colour)

/**
 * Three arcs run over the top, and closing the path draws the flat base at y 22.
 */
export const cloud = (colour = '#fff') => path('M-30 22a20 20 0 0 1-2-40A27 27 0 0 1 18-18 21 21 0 0 1 30 22Z', colour)

/** Three leaves at the edge of a scene. */
export const sprig = (from = '#9ADFB4', to = '#4CBF83') =>
  path('M0 50C-4 20-2-10 4-50 22-22 20 20 0 50Z', gradient(90, from, to)) +
  path('M-2 50C-18 36-38 20-44-12-14-8 2 16-2 50Z', gradient(90, '#B9EBCB', to)) +
  path('M2 50C12 34 26 22 44 8 42 34 24 50 2 50Z', gradient(90, from, '#38AD73'))

/** A pin on the map. */
export const pin = (from = '#6FC1FF', to = '#2F86F6') =>
  `<g filter="${lit({ depth: 3, tint: '#123A8C' })}">${path('M0 50C-14 30-36 12-36-14a36 36 0 0 1 72 0C36 12 14 30 0 50Z', gradient(60, from, to))}</g>` +
  circle(0, -14, 14, '#fff')

/**
 * The bare outline, from its tip at y 42 to lobes that reach 48 to each side, can be used without
 * the fill and light that `heart` gives it.
 */
export const heartShape =
  'M0 42C-30 20-48 4-48-16-48-34-34-44-22-44-12-44-4-38 0-30 4-38 12-44 22-44 34-44 48-34 48-16 48 4 30 20 0 42Z'

export const heart = (from = '#FF9EB5', to = '#FB496F') =>
  `<g filter="${lit({ depth: 4 })}">${path(heartShape, gradient(60, from, to))}</g>`

/**
 * Both fronts use the coordinates of `shop`, whose wall runs from -40 to 40 and down to 44. The
 * door is 42 high from y 2, so it ends exactly at the foot of the wall. Within this module the
 * name hides the browser's global `window`.
 */
const window =
  rect(-30, 2, 32, 26, 4, gradient(60, '#BFE3FF', '#7DBBFA')) +
  path('M-26 24L-8 4h6l-18 20Z', '#fff', 'opacity=".5"') +
  rect(10, 2, 20, 42, 4, gradient(60, '#FFC98A', '#F59B4A')) +
  circle(14, 24, 1.8, '#fff')
/**
 * The shutter covers the whole front and also ends at 44. Its top at -4 disappears behind the
 * scallops of the awning.
 */
const shutter =
  rect(-30, -4, 60, 48, 4, gradient(90, '#B9BDD3', '#D9DCEA')) +
  line('M-28 8H28M-28 16H28M-28 24H28M-28 32H28', '#A9AEC8', 1.6) +
  rect(-7, 36, 14, 4, 2, '#8E94B4')

/** A small shop behind a striped awning; closed, its shutter is down. */
export const shop = ({ stripe = colours.coral, closed = false } = {}) => {
  // Five stripes, each 18 wide at the top, run from -45 to 45. An odd number with colour on the
  // even places puts colour at both ends.
  const stripes = [-45, -27, -9, 9, 27].map((x, index) => {
    const colour = index % 2 ? gradient(90, '#FFFFFF', '#F1E8EA') : gradient(90, stripe, colours.red)
    // The slant grows with x, so the awning flares while its stripes still meet: the one at -45
    // ends below at -30.5, just where the one at -27 begins. Each is 19.8 wide there, and a change
    // to the 18, the 0.1 or the 1.8 alone opens gaps or overlaps.
    return path(`M${x}-34h18l${x * 0.1 + 1} 26a9.4 9 0 0 1-${18 + 1.8} 0Z`, colour)
  })
  // The awning comes last, so that its shadow falls on the wall and on the window or shutter.
  return (
    `<g filter="${lit({ depth: 3, light: 0.8, shade: 0.16, tint: '#6A5A90' })}">${rect(-40, -22, 80, 66, 5, gradient(60, '#FFFFFF', '#E6E8F3'))}</g>` +
    (closed ? shutter : window) +
    `<g filter="${cast({ y: 2, soft: 2, opacity: 0.25 })}">${stripes.join('')}</g>`
  )
}

/** A parcel that stands open and empty. */
export const openBox = () => {
  // The outline is close to the colour of its face; its round joins soften the corners and cover
  // the seams between neighbouring faces.
  const edge = (colour: string) => `stroke="${colour}" stroke-width="3" stroke-linejoin="round"`
  // Painted from back to front: the dark inside, the two rear flaps, the two outer walls, then the
  // front flaps that fold down over those walls. Another order would hide the opening or put the
  // flaps behind the box.
  return (
    path('M-40-8L0-24 40-8 0 8Z', gradient(90, '#8A5530', '#B77A49'), edge('#A66C3F')) +
    path('M-40-8L0-24-13-38-51-20Z', '#E9B27C', edge('#E9B27C')) +
    path('M0-24L40-8 51-20 13-38Z', '#DDA26B', edge('#DDA26B')) +
    path('M-40-6L0 10V45L-40 29Z', gradient(60, '#F3C391', '#E0A36A'), edge('#E8B07A')) +
    path('M0 10L40-6V29L0 45Z', gradient(60, '#D99A62', '#BF7D47'), edge('#CB8A54')) +
    path('M-40-8L0 8-13 22-52 5Z', gradient(45, '#FFDDB5', '#F2C08C'), edge('#F8CD9E')) +
    path('M0 8L40-8 52 5 13 22Z', gradient(45, '#F2BF8C', '#DFA56F'), edge('#E8B27D'))
  )
}

/** A phone with a greeting on its screen. */
export const phone = (colour: string = colours.red) =>
  `<g filter="${lit({ depth: 3, light: 0.5, tint: '#1A1A40' })}">${rect(-27, -48, 54, 96, 11, gradient(60, '#6C7296', '#3B3F5C'))}</g>` +
  rect(-22, -42, 44, 84, 7, gradient(70, '#FFFFFF', mix(colour, '#FFFFFF', 0.72))) +
  rect(-7, -39, 14, 3.5, 1.75, '#3B3F5C') +
  circle(0, -10, 11, gradient(60, mix(colour, '#FFFFFF', 0.35), colour)) +
  line('M-5-10l4 4 7-7', '#fff', 3) +
  rect(-13, 10, 26, 5, 2.5, mix(colour, '#FFFFFF', 0.45)) +
  rect(-13, 22, 26, 9, 4.5, colour)

/** A padlock. */
export const padlock = () =>
  line('M-18-6V-22a18 18 0 0 1 36 0V-6', gradient(60, '#E3E6F3', '#A5ABC6'), 9) +
  `<g filter="${lit({ depth: 4, light: 0.7, tint: '#B85A00' })}">${rect(-34, -10, 68, 56, 14, gradient(60, '#FFE07A', '#FFB52A'))}</g>` +
  circle(0, 12, 7, '#A85A0A') +
  rect(-3, 12, 6, 18, 3, '#A85A0A')

/** A round mark that all went well. */
export const tick = (from = '#7CE0A3', to = '#22B45E') =>
  `<g filter="${lit({ depth: 4, light: 0.6, tint: '#0B5A30' })}">${circle(0, 0, 46, gradient(60, from, to))}</g>` +
  line('M-20 2L-6 16 22-13', '#fff', 11)

/** A round mark that something was turned down. */
export const cross = () =>
  `<g filter="${lit({ depth: 4, light: 0.6 })}">${circle(0, 0, 46, gradient(60, '#FF9A80', '#F23A27'))}</g>` +
  line('M-15-15L15 15M15-15L-15 15', '#fff', 11)

/** A new moon. */
export const moon = () => path('M14-46A48 48 0 1 0 46 22 40 40 0 0 1 14-46Z', gradient(60, '#FFE9A3', '#FFC54A'))

/** Twelve rays of light around 0, 0 that grow faint towards their ends. */
export const rays = (radius: number, tint: string, strength = 0.7) => {
  const wedge = (index: number) => {
    // Turn 0 points straight up and grows clockwise, because y runs downwards in SVG. Rounding to
    // a tenth keeps the path short.
    const edge = (turn: number) =>
      [Math.sin(turn), -Math.cos(turn)].map((part) => Math.round(part * radius * 10) / 10).join(' ')
    // Rays stand 30 degrees apart and reach 0.13 radians to each side, so a ray and the gap after
    // it are about equally wide. With radius 100, ray 3 points right and becomes `M0 0L99.2 -13
    // 99.2 13Z`.
    const middle = (index * Math.PI) / 6
    return `M0 0L${edge(middle - 0.13)} ${edge(middle + 0.13)}Z`
  }
  // The wedges are joined into one path that serves as the clip for a single glowing circle, so
  // all rays share one fade from the centre. A strength of 0.7 gives opacities of about 0.7, 0.385
  // and 0.
  return clip(
    `<path d="${Array.from({ length: 12 }, (_, index) => wedge(index)).join('')}"/>`,
    circle(0, 0, radius, glow(0.5, 0.5, 0.5, `${tint} ${strength}`, `${tint} ${strength * 0.55} .5`, `${tint} 0`)),
  )
}

/** Paper that rains after a success, in a field 100 wide times its spread. */
export const confetti = (spread = 1) => {
  // Each scrap holds x, y, turn in degrees and colour. The list is fixed, so the same spread gives
  // the same picture every time.
  const scraps: [number, number, number, string][] = [
    [-46, -8, 30, colours.gold],
    [-34, -34, 70, colours.sky],
    [-14, -42, 15, colours.coral],
    [18, -42, 120, colours.mint],
    [38, -30, 40, colours.gold],
    [48, -4, 80, colours.coral],
    [-50, 24, 100, colours.mint],
    [50, 26, 10, colours.violet],
  ]
  // The spread moves the scraps apart without making them larger: at 2, the first lies at -92, -16
  // and is still 4 by 8. Each is drawn around its own middle, so the turn does not shift it.
  return scraps
    .map(
      ([x, y, turn, colour]) =>
        `<rect x="-2" y="-4" width="4" height="8" rx="1.5" fill="${colour}" transform="translate(${x * spread} ${y * spread}) rotate(${turn})"/>`,
    )
    .join('')
}

/** The wheel of the lucky draw, on its foot. */
export const wheel = () => {
  // One slice is drawn pointing up, 45 degrees wide and 35 long, and turned into each of the eight
  // places.
  const slices = Array.from({ length: 8 }, (_, index) => {
    // Odd slices are cream, 0 and 4 coral, 2 and 6 gold, so a cream slice always parts two
    // coloured ones.
    const colour = index % 2 ? '#FFF6E5' : index % 4 ? colours.gold : colours.coral
    return `<path d="M0 0L-13.4-32.3A35 35 0 0 1 13.4-32.3Z" fill="${colour}" transform="rotate(${index * 45})"/>`
  })
  // The lamps sit at 39.5, halfway between the slices' edge at 35 and the disc's edge at 44.
  const lamps = Array.from(
    { length: 12 },
    (_, index) => `<circle cy="-39.5" r="2" fill="#FFF3C4" transform="rotate(${index * 30})"/>`,
  )
  // The foot goes first, since the disc, moved up by 6, reaches down to 38 and covers its top at
  // 30. The pointer and hub go last, above slices and lamps; the hub also hides the base of the
  // pointer.
  return (
    path(
      'M-14 30H14L24 48H-24Z',
      gradient(90, '#D8371F', '#F2583C'),
      'stroke="#E2452B" stroke-width="4" stroke-linejoin="round"',
    ) +
    `<g transform="translate(0 -6)"><g filter="${lit({ depth: 3 })}">${circle(0, 0, 44, gradient(60, '#FF8E70', '#EE3A28'))}</g>` +
    slices.join('') +
    lamps.join('') +
    `<g filter="${cast({ y: 2, soft: 2, opacity: 0.35 })}">${path('M-7-8L0-24 7-8Z', colours.red)}${circle(0, 0, 11, gradient(60, '#FF8E70', '#EE3A28'))}</g>${circle(0, 0, 5, '#fff')}</g>`
  )
}

/**
 * Each pair holds the start and end of a gradient. `medal` spreads the pairs into `gradient`, so
 * their order decides where the lighter side lies.
 */
export interface Metal {
  /**
   * The second colour also fills the petals alone, so it should suit the edge of the disc.
   */
  rim: [string, string]
  face: [string, string]
  ribbon: [string, string]
}

/** A medal, 100 wide, on two ribbons; the number of its level lies on its face, around 0, -10. */
export const medal = ({ rim, face, ribbon }: Metal) => {
  // Sixteen circles lie on a ring of 36, with positions rounded to a tenth: petal 2 lands at 25.5,
  // 25.5. With radius 8 they reach 44, so 6 shows beyond the disc of 38 as a scalloped edge.
  const petals = Array.from({ length: 16 }, (_, index) => {
    const angle = (index * Math.PI) / 8
    return circle(Math.round(Math.sin(angle) * 360) / 10, Math.round(Math.cos(angle) * 360) / 10, 8, rim[1])
  })
  // The ribbons come first so that the disc hides their upper ends. The disc's group is moved up
  // by 10, which puts the centre of the face at 0, -10.
  return (
    path('M-26 14L-34 50-17 43-6 54 4 20Z', gradient(60, ...ribbon)) +
    path('M26 14L34 50 17 43 6 54-4 20Z', gradient(60, ...ribbon)) +
    `<g transform="translate(0 -10)">` +
    `<g filter="${lit({ depth: 3, light: 0.7, shade: 0.22, tint: '#C65A00' })}">${petals.join('')}${circle(0, 0, 38, gradient(60, ...rim))}</g>` +
    circle(0, 0, 29, gradient(60, ...face)) +
    '</g>'
  )
}

/**
 * `satisfies` checks every entry as a `Metal` but keeps the exact keys, so a metal that is not
 * listed fails to compile.
 */
export const metals = {
  gold: { rim: ['#FFE27A', '#FFB52A'], face: ['#FFC03A', '#FFDC7A'], ribbon: ['#FF8E70', '#EE3A28'] },
  pale: { rim: ['#FFF3E4', '#FBD9BE'], face: ['#FBDDC6', '#FFEEDF'], ribbon: ['#FFD9CB', '#FBBDA9'] },
} satisfies Record<string, Metal>

/** A crown in a metal; its front is free for a number. */
export const crown = (from = '#FFE27A', to = '#FFAA1F', tint = '#B86200') => {
  // Only the middle pearl has x 0, which counts as false and picks the higher place at -31. Each
  // pearl sits just above a tip, so tips and pearls must move together.
  const pearls = [-39, 0, 39].map((x) => circle(x, x ? -17 : -31, 6.4, to))
  // The outline takes the gradient's end colour and rounds the tips, adding 2.7 on each side.
  const points = path(
    'M-30 26L-39-15-17-1 0-28 17-1 39-15 30 26Z',
    gradient(70, from, to),
    `stroke="${to}" stroke-width="5.4" stroke-linejoin="round"`,
  )
  // Points and pearls share one filter, so they are lit as a single body.
  return `<g filter="${lit({ depth: 3.6, light: 0.7, shade: 0.25, tint })}">${points}${pearls.join('')}</g>`
}

/** Three steps upwards with a flag on the top. */
export const steps = () => {
  // Heights are measured up from a common ground at y 48: a step 28 high starts at y 20.
  const step = (x: number, height: number, from: string, to: string) =>
    `<g filter="${lit({ depth: 3 })}">${rect(x, 48 - height, 32, height, 6, gradient(70, from, to))}</g>`
  // Each step begins where the one before ends, 32 further right. The flagpole stands at y -18,
  // the top of the 66 high step, so a new height there means moving pole and flag too.
  return (
    step(-48, 28, '#FFE29A', '#FFC247') +
    step(-16, 48, '#FFC98F', '#FF9A4D') +
    step(16, 66, '#FFA78E', '#FF5F45') +
    line('M30-18V-50', '#B98B6B', 3) +
    path('M31-50C38-56 44-44 52-49V-34C44-29 38-41 31-35Z', gradient(0, '#FF7A5C', '#FF3C29'))
  )
}

/** A cloud that has lost its waves. */
export const offline = () =>
  `<g filter="${lit({ depth: 4, light: 0.9, shade: 0.2, tint: '#5B5A9A' })}">${path('M-28 34a23 23 0 0 1-3-46A31 31 0 0 1 26-16 25 25 0 0 1 28 34Z', gradient(70, '#F4F5FC', '#CDD3EA'))}</g>` +
  line('M-17 0a25 25 0 0 1 34 0M-9.5 9a14 14 0 0 1 19 0', '#fff', 5.5) +
  circle(0, 18, 3.8, '#fff') +
  `<g filter="${cast({ y: 2, soft: 2, opacity: 0.3 })}">${circle(32, 26, 14, gradient(60, '#FF8E70', '#F23A27'))}</g>` +
  line('M27 21l10 10M37 21l-10 10', '#fff', 3.6)

/** A red packet with its seal. */
export const redPacket = (sign = '¥') =>
  `<g filter="${lit({ depth: 3, light: 0.5 })}">${rect(-36, -48, 72, 96, 9, gradient(70, '#FF7054', '#EE2B1F'))}</g>` +
  clip(
    '<rect x="-36" y="-48" width="72" height="96" rx="9"/>',
    `<g filter="${cast({ y: 3, soft: 3, opacity: 0.45 })}">${path('M-40-60H40V-14Q0 14-40-14Z', gradient(80, '#FF8A6B', '#FB4733'))}</g>`,
  ) +
  place(coin(sign), 0, 0, 30)

/** A sheet of paper with some lines of writing. */
export const sheet = (lines = 3, accent: string = colours.coral) =>
  `<g filter="${lit({ depth: 3, light: 0.9, shade: 0.16, tint: '#6A5A90' })}">${rect(-36, -48, 72, 96, 10, gradient(60, '#FFFFFF', '#E9EBF5'))}</g>` +
  rect(-24, -34, 24, 7, 3.5, accent) +
  Array.from({ length: lines }, (_, index) =>
    rect(-24, -18 + index * 14, index === lines - 1 ? 30 : 48, 6, 3, '#D3D7E6'),
  ).join('')

/** Three breaths of sleep. */
export const snore = () =>
  [
    [-28, 26, 34],
    [4, -2, 44],
    [36, -34, 54],
  ]
    .map(([x, y, size]) => words('z', x, y, { size, bold: true, colour: '#FF9478' }))
    .join('')

/** A round bubble that answers. */
export const chat = (colour: string = colours.red) =>
  `<g filter="${lit({ depth: 3 })}">${path('M0-42C28-42 46-26 46-4S28 34 0 34c-6 0-11-.6-16-2L-32 43c-3 1.5-5-1-4-4l4-16C-41 16-46 7-46-4-46-26-28-42 0-42Z', gradient(60, mix(colour, '#FFD0B0', 0.5), colour))}</g>` +
  circle(-16, -7, 5.5, '#fff') +
  circle(16, -7, 5.5, '#fff') +
  line('M-10 8q10 10 20 0', '#fff', 5)

/** A pill to press, with its words. */
export const button = (
  text: string,
  x: number,
  y: number,
  width: number,
  height: number,
  from: string = colours.coral,
  to: string = colours.red,
  ink = '#fff',
) =>
  `<g filter="${cast({ y: height / 10, soft: height / 8, colour: to, opacity: 0.35 })}">${rect(x, y, width, height, height / 2, gradient(0, from, to))}</g>` +
  words(text, x + width / 2, y + height / 2, { size: height * 0.4, bold: true, colour: ink })

/** A headline for a poster or banner: heavy letters from white to cream, lifted off their ground by a soft shadow. */
export const headline = (
  text: string,
  x: number,
  y: number,
  size: number,
  shadow: string = colours.wine,
  from = '#FFFFFF',
  to = '#FFF3D9',
) =>
  `<g filter="${cast({ y: size / 14, soft: size / 12, colour: shadow, opacity: 0.55 })}">` +
  words(text, x, y, { size, bold: true, colour: gradient(90, from, to), spacing: size / 20 }) +
  '</g>'

/** A ribbon with folded ends that carries a line of words. */
export const ribbon = (
  text: string,
  x: number,
  y: number,
  width: number,
  height: number,
  from = '#FFD76A',
  to = '#FFA51F',
  ink = colours.wine,
) => {
  // Here x and y are the middle of the band, unlike `button`, where they are its upper left
  // corner.
  const [left, right, fold] = [x - width / 2, x + width / 2, height * 0.3]
  // `side` is -1 on the left and 1 on the right and mirrors both shapes. For height 20 and a right
  // edge at 100, the tail runs from 92 to 112 with a notch back to 106, and sits 6 lower than the
  // band. The second, darker triangle fills that drop between 92 and 100 as the fold.
  const end = (edge: number, side: number) =>
    path(
      `M${edge - side * height * 0.4} ${y - height / 2 + fold}h${side * height}l${-side * height * 0.3} ${height / 2} ${side * height * 0.3} ${height / 2}h${-side * height}Z`,
      mix(to, '#7A2A00', 0.14),
    ) + path(`M${edge} ${y + height / 2 - 3}v3h${-side * height * 0.4}v${fold}Z`, mix(to, '#7A2A00', 0.5))
  // The tails go first, so the band covers their inner ends and casts its shadow on them. They add
  // 0.6 of the height on each side: 200 by 20 becomes 224 wide in all.
  return (
    end(left, -1) +
    end(right, 1) +
    `<g filter="${cast({ y: 1.5, soft: 1.5, opacity: 0.3 })}">${rect(left, y - height / 2, width, height, 4, gradient(90, from, to))}</g>` +
    words(text, x, y, { size: height * 0.56, bold: true, colour: ink })
  )
}

/** A round seal over a thing that is done with: on any ground, its white heart keeps the words clear. */
export const stamp = (text: string, colour: string = colours.red) =>
  `<g transform="rotate(-14)">${circle(0, 0, 49, '#FFFFFF', 'opacity=".94"')}` +
  circle(0, 0, 45, 'none', `stroke="${colour}" stroke-width="3.4"`) +
  circle(0, 0, 37.5, 'none', `stroke="${colour}" stroke-width="1.4" stroke-dasharray=".1 4.6" stroke-linecap="round"`) +
  place(sparkle(colour), 0, -25, 11) +
  words(text, 0, 1, { size: 24, bold: true, colour }) +
  line('M-14 24H14', colour, 2.4) +
  '</g>'
