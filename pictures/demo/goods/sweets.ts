/*
 * Models five sweets, each in a function that returns a place, a group of goods and a view. Smooth
 * bodies come from turned profiles, while irregular ones come from sculpted, which is given a
 * function of x, y and z, a box to work in and a number of cells. In these functions a value below
 * zero means inside, so Math.max keeps only what its shapes have in common. Costly shapes that
 * recur within a scene are built once and cloned.
 */
import { cloth, dice, gloss, matte, satin } from '../materials'
import { ground, stage, table, wall } from '../places'
import { ball, box, drum, group, put, turned, type Point } from '../shapes'
import { egg, loop, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * The profile climbs the outside to the rim and comes back along the inside to the axis, which
 * gives the plate its thickness. Only widths scale with radius; the inner floor stays at 0.05, and
 * food has to be placed above that.
 */
const plateOf = (radius: number, colour: string) =>
  turned(
    [
      [0, 0],
      [radius * 0.6, 0],
      [radius, 0.14, 0.05],
      [radius * 0.97, 0.16, 0.01],
      [radius * 0.62, 0.05, 0.06],
      [0, 0.05],
    ],
    gloss(colour),
  )

const biscuit = () => {
  const chance = dice(4)
  const dough = sculpted(
    uneven((x, y, z) => egg(0.5, 0.13, 0.5)(x, y, z), 0.004, 15),
    { from: [-0.6, -0.2, -0.6], to: [0.6, 0.2, 0.6], cells: 56 },
    matte('#d99a55'),
  )
  // Steps of 2.4 radians with a square-root radius spread the chips evenly instead of crowding the
  // middle. The last one, index 12, sits 0.4 out, inside the dough's 0.5. Height drops by 0.004 a
  // step to follow the dough as it curves down.
  const chips = Array.from({ length: 13 }, (_, index) =>
    put(ball(0.062, satin('#4a2614')), {
      at: [
        Math.cos(index * 2.4) * Math.sqrt(index) * 0.115,
        0.11 - index * 0.004,
        Math.sin(index * 2.4) * Math.sqrt(index) * 0.115,
      ],
      size: [1, 0.6, 1],
      turn: chance() * 90,
    }),
  )
  return group(dough, ...chips)
}

export const sweets = {
  doughnuts: () => {
    // Swapping y and z lays the ring flat, and scaling y by 1.15 squashes its half-height from 0.3
    // to about 0.26.
    const dough = sculpted(
      (x, y, z) => loop(0.55, 0.3)(x, z, y * 1.15),
      { from: [-1, -0.4, -1], to: [1, 0.4, 1], cells: 60 },
      matte('#d9964a'),
    )
    // The list of sprinkles must not be empty, since index % 0 is NaN and would pick no material.
    // Repeating a colour raises its share: two whites among four make 23 of the 46 crumbs white.
    const ring = (icing: string, seed: number, sprinkles: string[]) => {
      const chance = dice(seed)
      const glaze = sculpted(
        (x, y, z) => {
          // The seed shifts the wave so that each ring drips in other places. The factors 5 and 8
          // must stay whole numbers, or the edge would jump where atan2 wraps round.
          const angle = Math.atan2(z, x) + seed
          // Keeps the part of a slightly thicker ring, 0.325 against 0.3, that lies above a wavy
          // line. That line stays between -0.065 and 0.105, well over the box's floor of -0.2.
          return Math.max(
            loop(0.55, 0.325)(x, z, y * 1.15),
            0.02 + 0.05 * Math.sin(angle * 5) + 0.035 * Math.sin(angle * 8 + 1) - y,
          )
        },
        { from: [-1, -0.2, -1], to: [1, 0.4, 1], cells: 90 },
        gloss(icing),
      )
      const sugar = sprinkles.map(satin)
      const crumbs = Array.from({ length: 46 }, (_, index) => {
        // Here a runs around the ring and c around its tube, measured from the top. When chance()
        // gives 0.5, c is 0 and the crumb sits on the crest at radius 0.55 and height 0.277, just
        // sunk into the icing.
        const [a, c] = [chance() * 6.3, (chance() - 0.5) * 2.1]
        const radius = 0.55 + Math.sin(c) * 0.335
        return put(box(0.03, 0.03, 0.13, sugar[index % sugar.length], 0.015), {
          at: [Math.cos(a) * radius, (Math.cos(c) * 0.33) / 1.15 - 0.01, Math.sin(a) * radius],
          turn: chance() * 360,
        })
      })
      return put(group(dough.clone(), glaze, ...crumbs), { at: [0, 0.27, 0] })
    }
    return {
      place: table('#d9a873', '#ffd9cf', 4),
      goods: group(
        group(put(ring('#f58fb0', 1, ['#fff', '#ffd34d', '#7fd3f0', '#fff']), { at: [-0.75, 0.27, 0.25] })),
        group(put(ring('#5a2f1c', 2, ['#fff', '#f7a8c0', '#ffe08a']), { at: [0.85, 0.27, 0.35] })),
        group(put(ring('#fff3df', 3, ['#f58fb0', '#8cd9b0', '#ffc53d']), { at: [0.02, 0.76, -0.25], tip: 8 })),
      ),
      view: { rise: 30, turn: -8 },
    }
  },
  chocolate: () => {
    // Squares of 0.31 on a pitch of 0.36 leave grooves of 0.05. With 4 columns and 3 rows, index 5
    // is column 1, row 1, placed at x -0.18, z 0. Starting at 0.1 sinks each square 0.02 into the
    // slab.
    const bar = (colour: string, columns: number, rows: number) =>
      group(
        box(columns * 0.36, 0.12, rows * 0.36, gloss(colour), 0.03),
        ...Array.from({ length: columns * rows }, (_, index) =>
          put(box(0.31, 0.09, 0.31, gloss(colour), 0.05), {
            at: [
              ((index % columns) - (columns - 1) / 2) * 0.36,
              0.1,
              (Math.floor(index / columns) - (rows - 1) / 2) * 0.36,
            ],
          }),
        ),
      )
    return {
      place: stage('#e2b48e', '#f3d9c0', 1.5),
      goods: group(
        put(bar('#4a2415', 4, 3), { at: [-0.1, 0, 0.35], turn: 14 }),
        put(bar('#7d4626', 3, 3), { at: [0.35, 0.2, -0.2], turn: -24, lean: -3 }),
        put(bar('#f2dcb4', 2, 2), { at: [-0.35, 0.42, -0.05], turn: 32, lean: 4 }),
      ),
      view: { rise: 32 },
    }
  },
  macarons: () => {
    const macaron = (colour: string) => {
      // The points are written from the top down and reversed to run upwards. The cast settles the
      // mix of pairs and triples for the type checker only; the third numbers are still there at
      // run time.
      const shell = turned(
        [
          [0, 0.2],
          [0.22, 0.17, 0.1],
          [0.34, 0.05, 0.08],
          [0.33, 0],
        ].reverse() as [number, number][],
        satin(colour),
        0.08,
      )
      const foot = sculpted(
        uneven((x, y, z) => Math.max(Math.hypot(x, z) - 0.355, Math.abs(y) - 0.03), 0.012, 34),
        { from: [-0.42, -0.06, -0.42], to: [0.42, 0.06, 0.42], cells: 50 },
        matte(colour),
      )
      // The second shell is turned over by lean 180. With the feet ending at 0.26 and starting
      // again at 0.30, a strip of the filling stays visible between them.
      return group(
        put(group(shell, foot), { at: [0, 0.33, 0] }),
        put(group(shell.clone(), foot.clone()), { at: [0, 0.23, 0], lean: 180 }),
        put(drum(0.31, 0.09, satin('#fff7ec'), 0.03), { at: [0, 0.235, 0] }),
      )
    }
    const colours = ['#f79bb4', '#a9d98f', '#c3a6e6', '#ffd27a', '#8fd0e8', '#f5b08a']
    // Three below, two over the gaps, one on top. This list and the list of leans need one entry
    // per colour, because all are read by the same index.
    const poses: Point[] = [
      [-0.76, 0, 0.2],
      [0, 0, 0.35],
      [0.76, 0, 0.2],
      [-0.38, 0.43, 0.22],
      [0.4, 0.43, 0.24],
      [0.02, 0.86, 0.2],
    ]
    return {
      place: stage('#f9d5dc', '#fff1f2', 1.35),
      goods: group(
        ...colours.map((colour, index) => put(macaron(colour), { at: poses[index], lean: [0, 0, 0, -3, 4, 2][index] })),
      ),
      view: { rise: 12 },
    }
  },
  cake: () => {
    const wedge = (from: number, to: number, radius: number, colour: string, bump = 0) =>
      sculpted(
        (x, y, z) => {
          // Keeps points where z is within 0.42 of x on either side, a slice of about 46 degrees
          // with its point at x 0. The 0.92 is roughly 1 / sqrt(1 + 0.42 * 0.42), which turns the
          // value into a true distance.
          const slice = Math.max(z - x * 0.42, -z - x * 0.42) * 0.92
          return (
            Math.max(Math.hypot(x, z) - radius, slice, from - y, y - to) +
            (bump ? bump * Math.sin(x * 40) * Math.sin(y * 44) * Math.sin(z * 42) : 0)
          )
        },
        { from: [-0.1, from - 0.05, -0.9], to: [radius + 0.1, to + 0.05, 0.9], cells: 84 },
        bump ? matte(colour) : satin(colour),
      )
    // Each layer starts at the height where the last one ends, so a change to one moves all above
    // it, and the berries and swirl too. The cream is 0.01 to 0.02 wider than the sponge and
    // stands out at the back.
    return {
      place: group(ground(cloth('#fbe3e3', 'linen', 10, 1)), wall(matte('#f5b9bd'), 4)),
      goods: group(
        plateOf(1.25, '#ffffff'),
        put(
          group(
            wedge(0, 0.26, 1.7, '#f5cf8a', 0.008),
            wedge(0.26, 0.38, 1.71, '#fffaf0'),
            wedge(0.38, 0.62, 1.7, '#f5cf8a', 0.008),
            wedge(0.62, 0.76, 1.72, '#fffaf0'),
            ...[0.7, 1.3].map((x) => put(ball(0.17, gloss('#e3213a')), { at: [x, 0.92, 0], size: [1, 1.2, 1] })),
            put(
              turned(
                [
                  [0.17, 0],
                  [0.19, 0.08, 0.06],
                  [0.1, 0.16, 0.04],
                  [0, 0.26],
                ],
                satin('#fffaf0'),
              ),
              { at: [1, 0.76, 0.0] },
            ),
          ),
          { at: [-0.75, 0.07, 0.35], turn: 24 },
        ),
      ),
      view: { rise: 26, turn: -32 },
    }
  },
  cookies: () => {
    // One biscuit is modelled and then cloned five times. In the stack, turns of 70 degrees keep
    // the same chip pattern from lining up.
    const one = biscuit()
    return {
      place: group(ground(cloth('#e9f0ea', 'linen', 10, 1)), wall(matte('#bcd8cc'), 4)),
      goods: group(
        plateOf(1.25, '#fffdf8'),
        ...Array.from({ length: 4 }, (_, index) =>
          put(one.clone(), {
            at: [-0.3 + (index % 2) * 0.05, 0.2 + index * 0.21, -0.12 + (index % 2) * 0.05],
            turn: index * 70,
          }),
        ),
        put(one.clone(), { at: [0.55, 0.52, 0.15], tip: 62, turn: 40 }),
      ),
      view: { rise: 22 },
    }
  },
} satisfies Shelf
