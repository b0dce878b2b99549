/*
 * Builds the props of a sale, such as presents, coins and lanterns, and the backdrops and plinths
 * around them, from basic shapes and materials. Each function returns a new object for the caller
 * to place. Boxes, slabs and drums grow upwards from y = 0, while plates and the lantern's body
 * are laid out around their own middle, so the height at which a prop has to be placed depends on
 * its kind. Small offsets in depth keep details in front of the face that they decorate.
 */
import { dice, gloss, matte, metal, satin, type Colour } from './materials'
import { sweep } from './places'
import {
  box,
  disc,
  drum,
  group,
  hoop,
  outline,
  plate,
  prop,
  put,
  rope,
  sheet,
  slab,
  turned,
  type Point,
} from './shapes'
import { sculpted } from './sculpture'

/** Things that stand for a good deal. */

export const gift = (paper: Colour, ribbon: Colour, size = 1) => {
  // The bands reach 0.98 high and 1.1 across, just beyond the lid's 0.96 and 1.08, so they show on
  // its outside instead of sinking into it.
  const band = satin(ribbon)
  return put(
    group(
      box(1, 0.78, 1, satin(paper), 0.04),
      put(box(1.08, 0.22, 1.08, satin(paper), 0.04), { at: [0, 0.74, 0] }),
      put(box(0.17, 0.98, 1.1, band, 0.01), {}),
      put(box(1.1, 0.98, 0.17, band, 0.01), {}),
      ...[-1, 1].map((side) =>
        put(hoop(0.17, 0.055, band), { at: [side * 0.17, 1.07, 0], lean: side * 32, size: [1.25, 0.8, 1.6] }),
      ),
      put(box(0.14, 0.13, 0.16, band, 0.05), { at: [0, 0.96, 0] }),
    ),
    { size },
  )
}

export const coin = (radius = 0.3) => {
  const gold = metal('#ffc94a', 0.3)
  // Makes one stroke of the sign on the face. Width, height and position scale with the radius,
  // but the depth of 0.03 does not. At 0.2 of the radius the stroke lies just before the face,
  // which is at 0.17.
  const bar = (width: number, height: number, x: number, y: number, lean = 0) =>
    put(box(width, height, 0.03, gold, 0.012), { at: [x, y, radius * 0.2], lean })
  // The tipped drum is moved back by half its thickness, so the coin's origin is its centre and
  // turning it doesn't shift it.
  return group(
    put(drum(radius, radius * 0.34, gold, radius * 0.08), { tip: 90, at: [0, 0, -radius * 0.17] }),
    put(hoop(radius * 0.8, radius * 0.05, gold), { at: [0, 0, radius * 0.18] }),
    bar(radius * 0.1, radius * 0.6, 0, -radius * 0.45),
    ...[-1, 1].map((side) => bar(radius * 0.1, radius * 0.5, side * radius * 0.17, -radius * 0.02, side * -38)),
    bar(radius * 0.6, radius * 0.09, 0, -radius * 0.02),
    bar(radius * 0.6, radius * 0.09, 0, -radius * 0.22),
  )
}

export const redPacket = () => {
  const flap = plate(
    outline(
      [
        [-0.5, 0.44],
        [-0.5, 0],
        [0, -0.2],
        [0.5, 0],
        [0.5, 0.44],
      ],
      false,
    ),
    0.05,
    gloss('#f2493a'),
    0.02,
  )
  // The flap's outline runs from -0.2 to 0.44, so at y = 0.97 its top ends at 1.41, just under the
  // packet's 1.42, and its tip at 0.77 is covered by the seal.
  return group(
    slab(1, 1.42, 0.1, 0.09, satin('#e0322a'), 0.03),
    put(flap, { at: [0, 0.97, 0.06] }),
    put(drum(0.17, 0.05, metal('#ffd467', 0.3), 0.015), { at: [0, 0.76, 0.08], tip: 90 }),
  )
}

export const ticket = (colour: Colour) => {
  // The outline dips by 0.08 at x = 0.36 on both long sides. The dashes of the tear line use the
  // same x, so move them together.
  const edge = outline(
    [
      [-0.8, -0.42],
      [0.28, -0.42],
      [0.36, -0.34],
      [0.44, -0.42],
      [0.8, -0.42],
      [0.8, 0.42],
      [0.44, 0.42],
      [0.36, 0.34],
      [0.28, 0.42],
      [-0.8, 0.42],
    ],
    false,
  )
  return group(
    plate(edge, 0.08, satin(colour), 0.025),
    ...[-0.2, -0.07, 0.07, 0.2].map((y) =>
      put(box(0.025, 0.07, 0.02, satin('#ffffff'), 0.006), { at: [0.36, y - 0.035, 0.042] }),
    ),
    put(
      group(
        ...[-1, 1].map((side) => put(hoop(0.085, 0.026, satin('#ffffff')), { at: [side * 0.17, side * 0.15, 0] })),
        put(box(0.045, 0.56, 0.03, satin('#ffffff'), 0.012), { at: [0.16, -0.24, 0], lean: -36 }),
      ),
      { at: [-0.24, 0, 0.045] },
    ),
  )
}

/**
 * The outline is centred, from -0.9 to 0.9, so whoever places the bolt has to lift it by at least
 * 0.9 to clear the floor.
 */
export const bolt = (colour: Colour = '#ffd23a') =>
  plate(
    outline(
      [
        [0.1, 0.9],
        [-0.42, -0.08],
        [-0.06, -0.08],
        [-0.18, -0.9],
        [0.44, 0.16],
        [0.06, 0.16],
        [0.32, 0.9],
      ],
      false,
    ),
    0.26,
    gloss(colour),
    0.07,
  )

export const crown = () => {
  const gold = metal('#ffc94a', 0.26)
  const points = Array.from({ length: 5 }, (_, index) => (index * 2 * Math.PI) / 5)
  return group(
    sheet(
      (across, up) => {
        const angle = across * 2 * Math.PI
        // The five peaks fall on the angles in points: at 0 the cosine is 1 and the height 0.8, at
        // 36 degrees it is 0 and the height 0.34. Math.abs is needed, as a negative number to the
        // power of 1.4 is NaN, and it also makes both ends of the sheet meet at the same height.
        // The blue stones add 0.63, about 36 degrees, to sit in the dips.
        const peak = 0.34 + 0.46 * Math.abs(Math.cos(angle * 2.5)) ** 1.4
        return [Math.sin(angle) * (0.6 + up * 0.12), up * peak, Math.cos(angle) * (0.6 + up * 0.12)]
      },
      gold,
      120,
    ),
    put(hoop(0.61, 0.06, gold), { tip: 90, at: [0, 0.04, 0] }),
    ...points.map((angle) =>
      put(
        turned(
          [
            [0, -0.08],
            [0.08, 0],
            [0, 0.08],
          ],
          gloss('#ff5f4a'),
          0.06,
        ),
        { at: [Math.sin(angle) * 0.73, 0.86, Math.cos(angle) * 0.73] },
      ),
    ),
    ...points.map((angle) =>
      put(
        turned(
          [
            [0, -0.07],
            [0.07, 0],
            [0, 0.07],
          ],
          gloss('#5fc0e8'),
          0.05,
        ),
        { at: [Math.sin(angle + 0.63) * 0.64, 0.18, Math.cos(angle + 0.63) * 0.64] },
      ),
    ),
  )
}

/**
 * The surface is an ellipsoid with 14 shallow ribs from the cosine. The ribs add little more than
 * 0.01, so it stays within the given box; a larger body needs a larger box.
 */
export const lantern = () =>
  group(
    sculpted(
      (x, y, z) => (Math.hypot(x / 0.62, y / 0.5, z / 0.62) - 1) * 0.5 + 0.012 * Math.cos(Math.atan2(z, x) * 14),
      { from: [-0.75, -0.6, -0.75], to: [0.75, 0.6, 0.75], cells: 80 },
      Object.assign(satin('#e8392c'), { emissive: satin('#ff5a2a').color, emissiveIntensity: 0.25 }),
    ),
    ...[0.46, -0.54].map((y) => put(drum(0.26, 0.09, metal('#ffcf6a'), 0.02), { at: [0, y, 0] })),
    rope(
      [
        [0, 0.5, 0],
        [0, 1.6, 0],
      ],
      0.014,
      satin('#ffcf6a'),
    ),
    ...[-0.08, -0.03, 0.03, 0.08].map((x) =>
      rope(
        [
          [x * 0.4, -0.55, 0],
          [x, -1.05, 0],
        ],
        0.014,
        satin('#ffb53a'),
      ),
    ),
  )

/** An arch behind the goods, as shop windows have it. */
export const arch = (width: number, height: number, colour: Colour) =>
  put(slab(width, height + width / 2, 0.24, width / 2.02, matte(colour), 0.04), { at: [0, -width / 2, 0] })

/**
 * Banners and cards share this depth and bend, so a change here moves the backdrop behind all
 * their arches.
 */
export const bowlOfLight = (paper: Colour) => sweep(matte(paper), { depth: 4.2, bend: 2.2 })

/** Paper snips in the air, away from the words at the left. */
export const confetti = (colours: Colour[], count = 26, width = 9) => {
  // One snip is made for each colour and then cloned, as an object can have only one parent in a
  // scene. The list of colours must not be empty, or there is nothing to clone.
  const snips = colours.map((colour) => box(0.13, 0.02, 0.08, satin(colour), 0.008))
  const chance = dice(count + Math.round(width))
  // With the default width of 9, x runs from -1.2 to 3.3. Every snip takes five numbers in turn,
  // three here and two for its angles, so one more draw would rearrange all later snips.
  const fall = (): Point => [-1.2 + chance() * width * 0.5, 0.6 + chance() * 3, -1.6 + chance() * 1.6]
  return prop(
    group(
      ...Array.from({ length: count }, (_, index) =>
        put(snips[index % snips.length].clone(), { at: fall(), turn: chance() * 360, lean: chance() * 360 }),
      ),
    ),
  )
}

/**
 * The top lies at y = height, which is the y to give to whatever stands on it.
 */
export const plinth = (radius: number, height: number, colour: Colour, at: Point) =>
  put(disc(radius, height, matte(colour), 0.04), { at })
