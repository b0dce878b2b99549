import { define } from './definitions.ts'
import { headline, sparkle } from './draw.ts'
import type { Picture } from './family.ts'
import { circle, colours, gradient, mix, path, place, rect, words } from './paint.ts'
import { onDisc } from './stage.ts'

/** Parts that the pages and blocks of all activities share. */

const white = '#FFFFFF'

interface Banner {
  title: string
  line: string
  from: string
  to: string
  /** The things on the round stage at the right, up to 150 wide, which stand on y = 0 around x = 0. */
  scene: string
}

/** The top of an activity's page. The app puts the countdown at its lower left, from y = 108 on. */
export const banner = ({ title, line, from, to, scene }: Banner): Picture => ({
  width: 375,
  height: 172,
  svg:
    rect(0, 0, 375, 172, 0, gradient(90, from, to)) +
    [128, 92, 58].map((radius) => circle(296, 88, radius, white, 'opacity=".13"')).join('') +
    `<ellipse cx="296" cy="150" rx="74" ry="13" fill="${mix(to, white, 0.62)}"/>` +
    headline(title, 23 + title.length * 16.8, 50, 32, mix(to, colours.wine, 0.6)) +
    words(line, 25, 84, { size: 14, colour: white, anchor: 'start', spacing: 0.5 }) +
    `<g transform="translate(296 150) scale(.88)">${scene}</g>`,
  pixels: 2.25,
  quality: 100,
})

/** The background of an activity's block: strong under its title, fading towards the products. */
export const fading = (from: string, to: string): Picture => ({
  width: 351,
  height: 220,
  svg:
    rect(0, 0, 351, 220, 0, gradient(0, from, to)) + rect(0, 0, 351, 220, 0, gradient(90, '#FFFFFF 0', '#FFFFFF .9')),
  pixels: 1,
})

/**
 * The pale background of a notice on a product's page. Dark and red text is readable on it, and it may be stretched.
 */
export const notice = (from: string, to: string): Picture => ({
  width: 375,
  height: 48,
  svg:
    rect(0, 0, 375, 48, 0, gradient(0, from, to)) +
    circle(338, 4, 34, white, 'opacity=".5"') +
    circle(290, 52, 24, white, 'opacity=".45"') +
    circle(18, 50, 30, white, 'opacity=".3"'),
  pixels: 2,
})

/** The strong background at the top of a page, which fades out behind the cards. */
export const pageGround = (from: string, to: string, more = ''): Picture => ({
  width: 375,
  height: 480,
  svg:
    rect(0, 0, 375, 480, 0, gradient(90, from, `${to} 1 .72`, `${to} 0`)) +
    circle(336, 24, 120, white, 'opacity=".08"') +
    circle(20, 150, 80, white, 'opacity=".06"') +
    more,
  pixels: 1.6,
  on: '#f5f6f8',
})

/** The top of a white card. Its heading stands in the middle, up to 140 wide. */
export const cardHeading = (from: string): Picture => ({
  width: 351,
  height: 48,
  svg:
    path('M12 0H339a12 12 0 0 1 12 12V48H0V12A12 12 0 0 1 12 0Z', gradient(90, from, white)) +
    [-1, 1]
      .map((side) => {
        const x = (away: number) => 175.5 + side * away
        return rect(x(111) - 19, 23, 38, 2, 1, '#FFB59C') + place(sparkle(colours.coral), x(82), 24, 12)
      })
      .join(''),
  on: '#F65A40',
})

/** Draws a thing in violet grey with nothing but its light and shade, for steps that are still to come. */
const pale = (thing: string) =>
  `<g filter="${define('<filter id="" color-interpolation-filters="sRGB"><feColorMatrix values=".13 .26 .05 0 .52 .13 .26 .05 0 .51 .1 .2 .04 0 .64 0 0 0 1 0"/></filter>')}">${thing}</g>`

/** A step of an activity's course. */
export const step = (thing: string, isAhead = false) =>
  isAhead ? onDisc(pale(thing), '#F6F5FA', '#E9E7F1') : onDisc(thing)
