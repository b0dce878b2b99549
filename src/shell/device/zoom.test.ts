import { expect, it } from 'vitest'
import { fitting, readingScale, scaleAt, settle } from './zoom'

const screen = { width: 400, height: 800 }
const photo = { width: 4000, height: 3000 }
const screenshot = { width: 400, height: 4000 }

it('does not move the point between the fingers while the scale changes', () => {
  expect(scaleAt(fitting, { x: 100, y: -50 }, 3)).toEqual({ scale: 3, x: -200, y: 100 })
  expect(scaleAt({ scale: 2, x: 20, y: 0 }, { x: 20, y: 0 }, 4)).toEqual({ scale: 4, x: 20, y: 0 })
})

it.each([
  ['pinched smaller than the screen', { scale: 0.6, x: 30, y: 30 }, photo, fitting],
  ['moved past its left edge', { scale: 2, x: 900, y: 0 }, photo, { scale: 2, x: 200, y: 0 }],
  ['moved up though it is lower than the screen', { scale: 2, x: 0, y: -90 }, photo, { scale: 2, x: 0, y: 0 }],
  ['moved within its edges', { scale: 5, x: 0, y: 1500 }, screenshot, { scale: 5, x: 0, y: 1500 }],
])('a picture %s comes to rest', (_, view, picture, rest) => {
  const settled = settle(view, picture, screen)
  expect({ ...settled, y: settled.y + 0 }).toEqual(rest)
})

it('a double tap widens a long picture to the whole screen', () => {
  expect(readingScale(photo, screen)).toBe(2.5)
  expect(readingScale(screenshot, screen)).toBe(5)
})
