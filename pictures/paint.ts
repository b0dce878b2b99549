import { define } from './definitions.ts'

/** The palette. README.md says what each colour is for. */
export const colours = {
  red: '#FF3C29',
  coral: '#FF7A5C',
  deepRed: '#D81E1E',
  wine: '#8A1420',
  blush: '#FFE4DC',
  gold: '#FFC53D',
  amber: '#FF9A1F',
  cream: '#FFF3D6',
  ink: '#3A2A33',
  text: '#1F2329',
  hint: '#959BA5',
  mist: '#EEF0F5',
  steel: '#C9CEDB',
  paper: '#FFFFFF',
  sky: '#6FB4FF',
  mint: '#4CCB8B',
  violet: '#A58BFF',
}

const channels = (colour: string) => [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16))

/** A colour between two others: `part` 0 is the first, 1 the second. */
export const mix = (from: string, to: string, part: number) => {
  const goal = channels(to)
  const mixed = channels(from).map((channel, index) => Math.round(channel + (goal[index] - channel) * part))
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`
}

type Stops = [string, string, ...string[]]

const stopMarks = (stops: Stops) =>
  stops
    .map((stop, index) => {
      const [colour, opacity = '1', at = String(index / (stops.length - 1))] = stop.split(' ')
      return `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`
    })
    .join('')

/**
 * A linear gradient. Each stop is written as `colour`, `colour opacity` or `colour opacity place`; 90 degrees run
 * downwards.
 */
export const gradient = (degrees: number, ...stops: Stops) => {
  const angle = (degrees * Math.PI) / 180
  const [x, y] = [Math.cos(angle) / 2, Math.sin(angle) / 2].map((part) => Math.round(part * 1000) / 1000)
  return define(
    `<linearGradient id="" x1="${0.5 - x}" y1="${0.5 - y}" x2="${0.5 + x}" y2="${0.5 + y}">${stopMarks(stops)}</linearGradient>`,
  )
}

/** A radial gradient from a lit spot outwards. */
export const glow = (x: number, y: number, radius: number, ...stops: Stops) =>
  define(`<radialGradient id="" cx="${x}" cy="${y}" r="${radius}">${stopMarks(stops)}</radialGradient>`)

/**
 * The light on all things: it comes from the upper left, brightens that edge and leaves the lower right in soft shade.
 */
export const lit = ({ depth = 5, light = 0.6, shade = 0.3, tint = colours.wine } = {}) =>
  define(`<filter id="" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">
    <feGaussianBlur in="SourceAlpha" stdDeviation="${depth}" result="soft"/>
    <feOffset in="soft" dx="${-depth}" dy="${-depth * 1.2}" result="up"/><feComposite in="SourceAlpha" in2="up" operator="out" result="dark"/>
    <feFlood flood-color="${tint}" flood-opacity="${shade}"/><feComposite in2="dark" operator="in" result="shade"/>
    <feOffset in="soft" dx="${depth * 0.7}" dy="${depth * 0.8}" result="down"/><feComposite in="SourceAlpha" in2="down" operator="out" result="bright"/>
    <feFlood flood-color="#fff" flood-opacity="${light}"/><feComposite in2="bright" operator="in" result="light"/>
    <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge></filter>`)

/** The shadow that a thing casts on its background. */
export const cast = ({ x = 0, y = 4, soft = 6, colour = colours.wine, opacity = 0.2 } = {}) =>
  define(`<filter id="" x="-40%" y="-40%" width="180%" height="200%" color-interpolation-filters="sRGB">
    <feDropShadow dx="${x}" dy="${y}" stdDeviation="${soft}" flood-color="${colour}" flood-opacity="${opacity}"/></filter>`)

export const blur = (amount: number) =>
  define(
    `<filter id="" x="-100%" y="-100%" width="300%" height="300%"><feGaussianBlur stdDeviation="${amount}"/></filter>`,
  )

/** Keeps a drawing inside a shape. */
export const clip = (shape: string, drawing: string) =>
  `<g clip-path="${define(`<clipPath id="">${shape}</clipPath>`)}">${drawing}</g>`

interface Type {
  size: number
  colour?: string
  bold?: boolean
  /** Which end of the text is at x: its start, middle or end. */
  anchor?: 'start' | 'middle' | 'end'
  spacing?: number
  /** An outline around the letters, for text on a busy background. */
  rim?: string
  rimWidth?: number
}

/** A line of text. y is the middle of the Chinese characters, so that text is centred in a button. */
export const words = (text: string, x: number, y: number, type: Type) => {
  const { size, colour = colours.text, bold = false, anchor = 'middle', spacing = 0, rim, rimWidth = size / 8 } = type
  const edge = rim ? ` stroke="${rim}" stroke-width="${rimWidth}" stroke-linejoin="round" paint-order="stroke"` : ''
  const middle = anchor === 'middle' ? x + spacing / 2 : x
  return `<text x="${middle}" y="${y + size * 0.37}" font-family="Noto Sans CJK SC" font-size="${size}" font-weight="${bold ? 700 : 400}" letter-spacing="${spacing}" text-anchor="${anchor}" fill="${colour}"${edge}>${text}</text>`
}

export const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`

export const path = (shape: string, fill: string, more = '') => `<path d="${shape}" fill="${fill}" ${more}/>`

/** A round-ended line. */
export const line = (shape: string, colour: string, width: number, more = '') =>
  `<path d="${shape}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`

/** Puts a thing of draw.ts in its place. */
export const place = (thing: string, x: number, y: number, size = 100, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100})">${thing}</g>`
