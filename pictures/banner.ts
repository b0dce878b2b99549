import { headline } from './draw.ts'
import type { Picture } from './family.ts'
import { circle, colours, gradient, mix, rect, words } from './paint.ts'

interface Banner {
  title: string
  line: string
  from: string
  to: string
  /** What stands on the round stage at the right, at y = 0 around x = 0, up to 150 wide. */
  scene: string
}

/** The head of an activity's page; at its lower left, from y = 112 on, the app lays the countdown. */
export const banner = ({ title, line, from, to, scene }: Banner): Picture => ({
    width: 375,
    height: 172,
    svg:
      rect(0, 0, 375, 172, 0, gradient(90, from, to)) +
      [128, 92, 58].map((radius) => circle(284, 88, radius, '#FFFFFF', 'opacity=".13"')).join('') +
      `<ellipse cx="284" cy="152" rx="84" ry="15" fill="${mix(to, '#FFFFFF', 0.62)}"/>` +
    headline(title, 23 + title.length * 16.8, 50, 32, mix(to, colours.wine, 0.6)) +
      words(line, 25, 84, { size: 14, colour: '#FFFFFF', anchor: 'start', spacing: 0.5 }) +
      `<g transform="translate(284 152)">${scene}</g>`,
    pixels: 2.5,
    quality: 80,
})
