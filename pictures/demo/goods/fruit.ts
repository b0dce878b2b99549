/*
 * Models fruit scenes, largely by describing solids as distance functions that are negative
 * inside, combining them, and letting sculpted turn the result into a mesh within a given box.
 * Small helpers supply the repeated parts, and each entry of the exported shelf arranges them into
 * a place, goods and sometimes a view. Where one fruit appears many times it is usually built once
 * and cloned, and three.js clones share geometry and material, so a change to a shared material
 * shows on all copies. The same distance function is often reused for several parts so that they
 * fit together.
 */
import type { Color } from 'three'
import { between, cloth, dice, gloss, matte, printed, satin, wood } from '../materials'
import { leafShade, table } from '../places'
import { ball, box, drum, group, outline, plate, put, rope, turned, type Point } from '../shapes'
import { carved, egg, girth, joined, moved, rod, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * Gives sculpted a cube centred on the origin. The second argument moves only the floor of the
 * box, not its sides. Callers pass a little more than the fruit's radius, because the solid has to
 * fit inside with room to spare.
 */
export const around = (radius: number, from = -radius): { from: Point; to: Point } => ({
  from: [-radius, from, -radius],
  to: [radius, radius, radius],
})

/**
 * The base lies at the origin, so tilting a leaf swings it about its stalk end. With the default
 * length of 0.4 it is widest at 0.16 up, 0.112 to either side.
 */
export const leaf = (colour: string, length = 0.4) =>
  plate(
    outline([
      [0, 0],
      [length * 0.28, length * 0.4],
      [0, length],
      [-length * 0.28, length * 0.4],
    ]),
    0.02,
    satin(colour),
  )

/** Round fruit with a dimple at the stalk. */
const apple = (skin: (x: number, y: number, z: number) => Color, radius = 0.5) =>
  group(
    sculpted(
      carved(
        0.28,
        joined(
          0.1,
          moved(egg(radius, radius * 0.92, radius), [0, 0, 0]),
          moved(egg(radius * 0.72, radius * 0.5, radius * 0.72), [0, -radius * 0.5, 0]),
        ),
        rod([0, radius * 0.98, 0], [0, radius * 1.4, 0], 0.03, 0.16),
      ),
      { ...around(radius * 1.15), cells: 56 },
      gloss('#fff'),
      skin,
    ),
    rope(
      [
        [0, radius * 0.66, 0],
        [0.02, radius * 0.95, 0],
        [0.07, radius * 1.2, 0],
      ],
      0.022,
      matte('#6b4424'),
    ),
  )

/**
 * Object.assign sets the roughness on the very material cloth returned and passes that same object
 * on. The stalk starts at 0.9 of the radius, just under the top at 0.93, so it stays rooted at any
 * size.
 */
const citrus = (colour: string, radius = 0.46) =>
  group(
    sculpted(
      egg(radius, radius * 0.93, radius),
      { ...around(radius * 1.1), cells: 44 },
      Object.assign(cloth(colour, 'leather', 5, 1), { roughness: 0.4 }),
    ),
    put(drum(0.035, 0.05, matte('#5c7a2a'), 0.01), { at: [0, radius * 0.9, 0] }),
  )

/**
 * Two rows of slats on four sides stand on a thin floor. For a height of 0.56 a slat is 0.224 tall
 * and the rows start at 0.05 and 0.341, which leaves a gap of about 0.07 between them.
 */
const crate = (width: number, depth: number, height: number, colour: string) => {
  const board = wood(colour, [0.3, 0.3], 1)
  return group(
    box(width, 0.06, depth, board, 0.01),
    ...[-1, 1].flatMap((side) =>
      [0, 1].flatMap((row) => [
        put(box(width, height * 0.4, 0.05, board, 0.01), { at: [0, 0.05 + row * height * 0.52, (side * depth) / 2] }),
        put(box(0.05, height * 0.4, depth, board, 0.01), { at: [(side * width) / 2, 0.05 + row * height * 0.52, 0] }),
      ]),
    ),
  )
}

/**
 * The profile runs out along the underside, up to the rim and back down the inside to the axis, so
 * the bowl has a real wall. The rim height is 0.72 of the radius, and callers use it to place the
 * heap: a radius of 1.05 puts the rim at about 0.76.
 */
const bowl = (radius: number, colour: string) =>
  turned(
    [
      [0, 0.02],
      [radius * 0.45, 0],
      [radius * 0.5, 0.06],
      [radius * 0.92, radius * 0.5, 0.2],
      [radius, radius * 0.72, 0.02],
      [radius * 0.95, radius * 0.72, 0.02],
      [radius * 0.86, radius * 0.5, 0.2],
      [0, 0.12],
    ],
    gloss(colour),
  )

/**
 * Lays points out as a dome, from the middle outwards, turning 2.4 radians per point so that
 * neighbours do not line up. Heights start from zero at the edge, so callers add the bowl's level
 * themselves. A count of zero gives an empty list.
 */
const heap = (count: number, radius: number, size: number) =>
  Array.from({ length: count }, (_, index): Point => {
    // The square root spreads the points evenly over the disc instead of crowding the middle. The
    // added 0.5 keeps the first off the exact centre and the last inside the edge: with 17 points
    // they run from 0.17 to 0.985.
    const out = Math.sqrt((index + 0.5) / count)
    // The height falls with the square of the distance, from nearly size * 2.2 in the middle. For
    // 17 points of size 0.21 the first is at about 0.45 and the last at 0.014.
    return [Math.cos(index * 2.4) * out * radius, (1 - out * out) * size * 2.2, Math.sin(index * 2.4) * out * radius]
  })

export const fruit = {
  oranges: () => {
    // This local name hides the exported shelf within the method.
    const fruit = citrus('#ff9426', 0.36)
    return {
      place: group(table('#c9955f', '#ffe3b0', 4), leafShade(3)),
      goods: group(
        put(crate(2.1, 1.5, 0.56, '#dcae78'), {}),
        ...[
          [-0.66, 0.3],
          [0, 0.34],
          [0.66, 0.3],
          [-0.36, -0.28],
          [0.36, -0.28],
        ].map(([x, z], index) =>
          put(fruit.clone(), { at: [x * 0.94, 0.5, z * 0.82], turn: index * 60, lean: index * 17 - 30 }),
        ),
        put(fruit.clone(), { at: [0.05, 0.98, 0.02], lean: 14 }),
        put(leaf('#4e9a3a'), { at: [0.05, 1.3, 0.02], lean: -60, tip: -30 }),
        put(leaf('#5fae48', 0.34), { at: [0.05, 1.3, 0.02], lean: 50, tip: -40 }),
      ),
      view: { rise: 24, turn: 12 },
    }
  },
  apples: () => {
    // The skin changes from red to gold between heights 0.16 and 0.46, so only the area round the
    // stalk turns gold. The sines make the border ragged, and their whole-number factors 13 and 29
    // close the pattern without a seam round the fruit. The heights do not scale with the radius,
    // so the smaller apple shows slightly less gold.
    const red = (x: number, y: number, z: number) =>
      between(
        '#c31d2a',
        '#e0a13c',
        y + 0.09 * Math.sin(Math.atan2(z, x) * 13 + y * 5) + 0.05 * Math.sin(Math.atan2(z, x) * 29),
        0.16,
        0.46,
      )
    return {
      place: table('#a8754a', '#e6efd6', 4),
      goods: group(
        put(apple(red), { at: [-0.52, 0.46, 0.15], turn: 30 }),
        put(apple(red), { at: [0.56, 0.46, 0], lean: -16 }),
        put(apple(red, 0.47), { at: [0.04, 0.42, 0.82], lean: 10, turn: 200 }),
        put(leaf('#58a03e'), { at: [-0.46, 1.0, 0.15], lean: -55, tip: -20 }),
      ),
      view: { rise: 22 },
    }
  },
  strawberries: () => {
    const seed = satin('#ffdf9a')
    const green = leaf('#4e9a3a', 0.24)
    // Kept as a distance function because it is needed twice, to model the flesh and to find where
    // the seeds go.
    const flesh = joined(0.2, egg(0.22, 0.17, 0.22), rod([0, 0, 0], [0, -0.27, 0], 0.2, 0.06))
    const berry = group(
      sculpted(flesh, { from: [-0.32, -0.42, -0.32], to: [0.32, 0.28, 0.32], cells: 36 }, gloss('#e3213a')),
      ...Array.from({ length: 44 }, (_, index) => {
        // Seeds wind downwards from 0.12 to about -0.25.
        const [y, angle] = [0.12 - (index / 44) * 0.38, index * 2.4]
        // Asking the flesh itself for its radius at this height and angle keeps the seeds on the
        // surface, even if the shape of the berry is altered.
        const radius = girth(flesh, y, angle)
        return put(ball(0.014, seed), {
          at: [Math.cos(angle) * radius, y, Math.sin(angle) * radius],
          size: [1, 1.5, 1],
        })
      }),
      ...Array.from({ length: 6 }, (_, index) => put(green.clone(), { at: [0, 0.18, 0], turn: index * 60, tip: 78 })),
    )
    // The remainders by 7, 4 and 5 share no factor, so no two of the 17 clones get the same
    // combination of turn, tip and lean.
    return {
      place: table('#e2c39c', '#ffd3d6', 4),
      goods: group(
        bowl(1.05, '#fdfdfb'),
        ...heap(17, 0.66, 0.21).map(([x, y, z], index) =>
          put(berry.clone(), {
            at: [x, 0.7 + y, z],
            turn: (index % 7) * 16 - 48,
            tip: -30 - (index % 4) * 20,
            lean: (index % 5) * 16 - 32,
          }),
        ),
      ),
      view: { rise: 30 },
    }
  },
  avocados: () => {
    // One pear shape underlies the whole fruit, the peel and both flesh layers, which is why they
    // line up.
    const pear = joined(0.35, egg(0.46, 0.46, 0.42), moved(egg(0.25, 0.3, 0.25), [0, 0.5, 0]))
    const whole = sculpted(
      uneven(pear, 0.006, 22),
      { from: [-0.6, -0.6, -0.6], to: [0.6, 0.95, 0.6], cells: 56 },
      cloth('#40592c', 'leather', 6, 3),
    )
    // Math.max with z keeps only the half behind z = 0 and leaves a flat cut face there.
    const peel = sculpted(
      (x, y, z) => Math.max(pear(x, y, z), z),
      { from: [-0.6, -0.6, -0.5], to: [0.6, 0.95, 0.05], cells: 64 },
      satin('#4f6b30'),
    )
    // Adding rim to the distance shrinks the pear inwards, and the depth test keeps a thin sheet
    // round z = 0. The depth must stay below the box's 0.05. Yellow is 0.02 deep against green's
    // 0.012, so it stands in front of the green instead of flickering in the same plane.
    const cut = (rim: number, depth: number, colour: string) =>
      sculpted(
        (x, y, z) => Math.max(pear(x, y, z) + rim, Math.abs(z) - depth),
        { from: [-0.6, -0.6, -0.05], to: [0.6, 0.95, 0.05], cells: 110 },
        satin(colour),
      )
    const [green, yellow] = [cut(0.025, 0.012, '#a9c95c'), cut(0.07, 0.02, '#f2eda6')]
    // The layers are cloned because a three.js object can have only one parent: adding the
    // originals to the second half would take them out of the first.
    const half = (stone: boolean) =>
      group(
        peel.clone(),
        green.clone(),
        yellow.clone(),
        ...(stone ? [put(ball(0.21, gloss('#7a4a2a')), { at: [0, -0.06, 0] })] : []),
      )
    return {
      place: table('#d9b185', '#d5e6c3', 4),
      goods: group(
        put(half(true), { at: [-0.5, 0.5, 0.35], tip: -38, lean: 8 }),
        put(half(false), { at: [0.55, 0.46, 0.4], tip: -50, lean: -14 }),
        put(whole, { at: [0.1, 0.48, -0.5], lean: 12 }),
      ),
      view: { rise: 26 },
    }
  },
  watermelon: () => {
    const slice = (angle: number) => {
      const wedge = printed(
        512,
        512,
        (pen) => {
          // Painted from largest to smallest, each disc leaving a ring of the one before. In any
          // other order a larger disc would cover the smaller ones.
          const rings: [number, string][] = [
            [256, '#2f7a3a'],
            [240, '#cfe8a8'],
            [222, '#f7efe0'],
            [212, '#f2475a'],
          ]
          for (const [radius, colour] of rings) {
            pen.fillStyle = colour
            pen.beginPath()
            pen.arc(256, 256, radius, 0, 7)
            pen.fill()
          }
          pen.fillStyle = '#2a1712'
          // Seeds lie 70, 102, 134 or 166 pixels from the centre, all within the red disc of 212.
          // The added 1.6, about a quarter turn, points their long side along the radius.
          for (let seed = 0; seed < 26; seed++) {
            pen.beginPath()
            pen.ellipse(
              256 + Math.cos(seed * 2.4) * (70 + (seed % 4) * 32),
              256 + Math.sin(seed * 2.4) * (70 + (seed % 4) * 32),
              5,
              9,
              seed * 2.4 + 1.6,
              0,
              7,
            )
            pen.fill()
          }
        },
        0.3,
      )
      const body = plate(
        outline(
          Array.from({ length: 25 }, (_, index) => {
            // Runs from 0 to -pi, tracing the lower half of a circle of radius 1: index 0 is (1,
            // 0), 12 is (0, -1) and 24 is (-1, 0). Joining the ends makes the straight upper edge.
            const a = (-index / 24) * Math.PI
            return [Math.cos(a), Math.sin(a)] as [number, number]
          }),
          false,
        ),
        0.3,
        satin('#2f7a3a'),
        0.02,
      )
      // The texture coordinates are rewritten from the positions, mapping -1..1 to 0..1. The
      // middle of the straight edge then falls on the centre of the print, and the curved edge on
      // its outermost ring.
      const faces = body.geometry.getAttribute('uv')
      const positions = body.geometry.getAttribute('position')
      for (let index = 0; index < faces.count; index++)
        faces.setXY(index, positions.getX(index) / 2 + 0.5, positions.getY(index) / 2 + 0.5)
      // Replaces the plain satin given to plate, so the print covers the slice's rim as well.
      body.material = wedge
      return put(body, { lean: angle })
    }
    return {
      place: table('#e6c59a', '#bfe6d0', 4),
      goods: group(
        put(slice(0), { at: [-0.1, 1.02, 0.35], lean: 3, turn: 8 }),
        put(slice(0), { at: [0.35, 1.02, -0.25], lean: -4, turn: -14 }),
      ),
    }
  },
  blueberries: () => {
    const berry = group(
      sculpted(
        carved(0.04, egg(0.15, 0.14, 0.15), moved(egg(0.06, 0.05, 0.06), [0, 0.15, 0])),
        { ...around(0.18), cells: 26 },
        satin('#46588f'),
      ),
    )
    // Created inside the method, so each call starts with its own dice. A draw of 0.5 gives a tip
    // of 20 and a lean of 0.
    const chance = dice(8)
    return {
      place: table('#f0ddc6', '#cfd6f0', 4),
      goods: group(
        bowl(0.95, '#f5a3a8'),
        ...heap(52, 0.78, 0.16).map(([x, y, z]) =>
          put(berry.clone(), { at: [x, 0.66 + y, z], tip: chance() * 120 - 40, lean: chance() * 120 - 60 }),
        ),
      ),
      view: { rise: 32 },
    }
  },
} satisfies Shelf
