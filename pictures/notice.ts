import type { Picture } from './family.ts'
import { circle, gradient, rect } from './paint.ts'

/** The pale ground of a notice on the goods page, on which dark and red words read well; it may be stretched. */
export const notice = (from: string, to: string): Picture => ({
  width: 375,
  height: 48,
  svg:
    rect(0, 0, 375, 48, 0, gradient(0, from, to)) +
    circle(338, 4, 34, '#FFFFFF', 'opacity=".5"') +
    circle(290, 52, 24, '#FFFFFF', 'opacity=".45"') +
    circle(18, 50, 30, '#FFFFFF', 'opacity=".3"'),
  pixels: 2,
})
