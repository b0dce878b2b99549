/*
 * Builds toy scenes for a shelf, each entry being a function that returns a place, the goods and a
 * view, so no shape exists until its entry is called. Simple toys are stacked from boxes, drums
 * and balls, while the soft ones come from fields merged by joined and meshed by sculpted within
 * given bounds. Parts are first posed inside a group, then the group as a whole is lifted or
 * turned. Entries share no state, and satisfies checks them against Shelf while keeping their
 * exact keys.
 */
import { cloth, gloss, matte, satin, wood } from '../materials'
import { rug, stage, sweep, table } from '../places'
import { ball, box, drum, group, hoop, outline, plate, put, slab, turned, type Point } from '../shapes'
import { egg, joined, moved, rod, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

export const playthings = {
  teddy: () => {
    const fur = cloth('#ffffff', 'fluff', 4, 5)
    // Ears, arms and legs are made in mirrored pairs, with side multiplying only x. All of them
    // merge into one field, so the body is a single mesh and anything added here must stay inside
    // the sculpting bounds below.
    const body = joined(
      0.1,
      egg(0.5, 0.55, 0.42),
      moved(egg(0.46, 0.42, 0.4), [0, 0.86, 0.02]),
      ...[-1, 1].flatMap((side) => [
        moved(egg(0.17, 0.17, 0.1), [side * 0.34, 1.22, 0]),
        rod([side * 0.42, 0.28, 0.08], [side * 0.66, -0.1, 0.26], 0.16, 0.17),
        rod([side * 0.28, -0.4, 0.16], [side * 0.42, -0.42, 0.62], 0.2, 0.22),
      ]),
    )
    // The colour callback tests the foot soles first, then the belly, and falls back to brown; its
    // limits are in the body's own coordinates. The legs end at y -0.42 with radius 0.22, so the
    // lowest point is about -0.64, which the outer lift of 0.64 brings to the floor. The bow is
    // one plate drawn from x 0 outwards and placed twice, half a turn apart.
    return {
      place: rug('#f7e6d4', '#bfdfe3'),
      goods: put(
        group(
          sculpted(body, { from: [-0.95, -0.7, -0.6], to: [0.95, 1.5, 0.95], cells: 110 }, fur, (x, y, z) =>
            z > 0.78 && y < -0.2
              ? '#f5dcbb'
              : Math.abs(x) < 0.3 && y > -0.25 && y < 0.3 && z > 0.3
                ? '#e9bd8c'
                : '#c98a55',
          ),
          put(
            sculpted(
              egg(0.2, 0.16, 0.13),
              { from: [-0.25, -0.2, -0.2], to: [0.25, 0.2, 0.2], cells: 36 },
              fur.clone(),
              () => '#f5dcbb',
            ),
            { at: [0, 0.76, 0.38] },
          ),
          put(ball(0.065, gloss('#3a211a')), { at: [0, 0.83, 0.5], size: [1.25, 0.85, 0.8] }),
          ...[-1, 1].map((side) => put(ball(0.05, gloss('#2a1a16')), { at: [side * 0.17, 0.98, 0.37] })),
          ...[0, 180].map((turn) =>
            put(
              plate(
                outline(
                  [
                    [0, 0],
                    [0.28, -0.15],
                    [0.32, 0],
                    [0.28, 0.15],
                  ],
                  false,
                ),
                0.1,
                satin('#e8434f'),
                0.04,
              ),
              { at: [0, 0.46, 0.42], turn },
            ),
          ),
          put(ball(0.07, satin('#e8434f')), { at: [0, 0.46, 0.44] }),
        ),
        { at: [0, 0.64, 0], turn: -12 },
      ),
      view: { rise: 8 },
    }
  },
  blocks: () => {
    // The names follow the order of the list, so moving a colour in it repaints the blocks.
    const [red, yellow, blue, green, orange] = ['#ee5a4f', '#ffc94a', '#4a9fe0', '#5fbf7f', '#ff9f55'].map(satin)
    // Boxes and drums stand on their given y, so heights add up by hand: cubes to 0.62, plank to
    // 0.86, drums to 1.42, roof at 1.43. A ball is placed by its centre, hence y equal to its
    // radius 0.2.
    return {
      place: rug('#f3ece0', '#ffe0a8'),
      goods: group(
        put(box(0.62, 0.62, 0.62, blue), { at: [-0.72, 0, 0.1], turn: 8 }),
        put(box(0.62, 0.62, 0.62, yellow), { at: [0.02, 0, 0], turn: -6 }),
        put(box(0.62, 0.62, 0.62, red), { at: [0.76, 0, 0.1], turn: 10 }),
        put(box(1.5, 0.24, 0.55, green), { at: [0, 0.62, 0.04], turn: 2 }),
        put(drum(0.24, 0.56, orange), { at: [-0.48, 0.86, 0.04] }),
        put(drum(0.24, 0.56, red), { at: [0.5, 0.86, 0.04] }),
        put(
          plate(
            outline(
              [
                [-0.78, 0],
                [0.78, 0],
                [0, 0.62],
              ],
              false,
            ),
            0.5,
            yellow,
            0.03,
          ),
          { at: [0.01, 1.43, 0.04] },
        ),
        put(ball(0.2, blue), { at: [1.15, 0.2, 0.85] }),
      ),
      view: { rise: 14, turn: -14 },
    }
  },
  // Each ring shrinks by 0.055 and sits 0.27 higher, from radius 0.46 at height 0.31 to radius
  // 0.24 at 1.39. The tip of 90 lays the hoops flat around the post.
  rings: () => ({
    place: stage('#f9c7b9', '#fde6dd', 1.3),
    goods: group(
      put(drum(0.72, 0.16, wood('#e3bd8f', [0.3, 0.3], 1), 0.06), {}),
      put(drum(0.1, 1.6, wood('#e3bd8f', [0.3, 0.3], 1), 0.04), {}),
      ...['#ef5b5b', '#ff9f4a', '#ffd24a', '#62c07f', '#4fa3e0'].map((colour, index) =>
        put(hoop(0.46 - index * 0.055, 0.155, gloss(colour)), { at: [0, 0.31 + index * 0.27, 0], tip: 90 }),
      ),
      put(ball(0.2, gloss('#9b7fe0')), { at: [0, 1.76, 0] }),
    ),
    view: { rise: 14 },
  }),
  cube: () => {
    const colours = ['#ffffff', '#ffd23a', '#e8433a', '#ff8f2a', '#2f9e5c', '#2f6fd0'].map(gloss)
    // Each entry holds a face's direction, tip and turn. The four upright faces must come first,
    // because the placement below tells them from top and bottom by index < 4.
    const sides: [Point, number, number][] = [
      [[0, 0, 1], 0, 0],
      [[0, 0, -1], 0, 180],
      [[1, 0, 0], 0, 90],
      [[-1, 0, 0], 0, -90],
      [[0, 1, 0], -90, 0],
      [[0, -1, 0], 90, 0],
    ]
    // Indexes into colours, so values must stay within 0 to 5. The lookup wraps at 27, the length
    // of this list: x 2, y 1, z 2 on side 3 gives 52, which wraps to 25 and picks colour 1.
    const mixed = [2, 5, 0, 1, 0, 4, 3, 2, 5, 4, 1, 3, 0, 5, 2, 4, 1, 0, 3, 5, 4, 1, 2, 0, 5, 1, 3]
    // A slab stands on its lower edge, so upright tiles drop by 0.215, half their height, to be
    // centred; on the tipped tiles that shift moves to z. Small cubes are 0.5 wide but 0.51 apart,
    // which leaves a thin gap between them.
    return {
      place: table('#d8ad80', '#c9e3ea'),
      goods: put(
        group(
          ...[0, 1, 2].flatMap((x) =>
            [0, 1, 2].flatMap((y) =>
              [0, 1, 2].map((z) =>
                put(
                  group(
                    put(box(0.5, 0.5, 0.5, satin('#23252b'), 0.05), { at: [0, -0.25, 0] }),
                    ...sides.map(([[a, b, c], tip, turn], index) =>
                      put(
                        slab(0.43, 0.43, 0.02, 0.06, colours[mixed[(x * 9 + y * 3 + z * 5 + index * 7) % 27]], 0.008),
                        index < 4 ? { at: [a * 0.25, -0.215, c * 0.25], turn } : { at: [0, b * 0.25, b * 0.215], tip },
                      ),
                    ),
                  ),
                  { at: [(x - 1) * 0.51, 0.25 + y * 0.51, (z - 1) * 0.51] },
                ),
              ),
            ),
          ),
        ),
        { turn: 34 },
      ),
      view: { rise: 24 },
    }
  },
  train: () => {
    const wheel = group(drum(0.17, 0.1, satin('#ef5b5b'), 0.03), put(drum(0.06, 0.11, satin('#fff1d6'), 0.02), {}))
    // Length is half the distance between the axles. The height 0.17 equals the wheel radius, so
    // the wheels touch the floor, and the sign of tip makes each one extend outwards with its hub
    // showing. Every placement takes a clone because an object can have only one parent.
    const wheels = (length: number) =>
      [-1, 1].flatMap((side) =>
        [-1, 1].map((end) =>
          put(wheel.clone(), { at: [end * length, 0.17, side * 0.3 + (side > 0 ? 0 : 0.0)], tip: side * 90 }),
        ),
      )
    const timber = satin('#f0cfa0')
    // The engine's base starts at x 0.2 and the wagon ends at -0.025. The coupling spans -0.1 to
    // 0.24 and so reaches into both; moving either vehicle means adjusting it.
    return {
      place: rug('#dfeccf', '#bfe3f0'),
      goods: put(
        group(
          put(
            group(
              put(box(1.1, 0.12, 0.56, timber), { at: [0, 0.16, 0] }),
              put(drum(0.25, 0.75, satin('#4fa3e0'), 0.04), { at: [0.55, 0.53, 0], lean: 90 }),
              put(box(0.42, 0.66, 0.54, satin('#ffc94a'), 0.04), { at: [-0.33, 0.26, 0] }),
              put(box(0.54, 0.09, 0.64, satin('#ef5b5b'), 0.04), { at: [-0.33, 0.9, 0] }),
              put(
                turned(
                  [
                    [0, 0],
                    [0.07, 0],
                    [0.13, 0.26],
                    [0, 0.26],
                  ],
                  satin('#62c07f'),
                ),
                { at: [0.34, 0.74, 0] },
              ),
              put(box(0.2, 0.22, 0.56, satin('#bfe3f5'), 0.02), { at: [-0.33, 0.56, 0] }),
              ...wheels(0.36),
            ),
            { at: [0.75, 0, 0] },
          ),
          put(
            group(
              put(box(0.85, 0.3, 0.56, satin('#62c07f'), 0.04), { at: [0, 0.16, 0] }),
              ...wheels(0.27),
              put(ball(0.18, satin('#ff9f4a')), { at: [-0.18, 0.56, 0.02] }),
              put(box(0.28, 0.28, 0.28, satin('#9b7fe0'), 0.03), { at: [0.2, 0.44, 0], turn: 20 }),
            ),
            { at: [-0.45, 0, 0] },
          ),
          put(box(0.34, 0.04, 0.06, satin('#5a4030'), 0.01), { at: [0.07, 0.2, 0] }),
        ),
        { turn: 26 },
      ),
      view: { rise: 18, fill: 0.8 },
    }
  },
  // The duck faces +x, with head, tail and wings in one field. The beak is sculpted apart, around
  // its own origin, because it has another material, and is then moved to the head. The body
  // reaches down to about -0.42, so a lift of 0.4 sets it just into the floor.
  duck: () => ({
    place: sweep(matte('#7fcbe8')),
    goods: put(
      group(
        sculpted(
          joined(
            0.14,
            egg(0.66, 0.42, 0.5),
            moved(egg(0.36, 0.35, 0.34), [0.4, 0.62, 0]),
            rod([-0.5, 0.08, 0], [-0.8, 0.34, 0], 0.16, 0.05),
            ...[-1, 1].map((side) => moved(egg(0.32, 0.18, 0.1), [-0.1, 0.08, side * 0.47])),
          ),
          { from: [-0.95, -0.5, -0.65], to: [0.9, 1.05, 0.65], cells: 100 },
          gloss('#ffd02e'),
        ),
        put(
          sculpted(
            joined(0.05, egg(0.2, 0.05, 0.15), moved(egg(0.15, 0.045, 0.12), [-0.02, -0.08, 0])),
            { from: [-0.25, -0.2, -0.2], to: [0.25, 0.1, 0.2], cells: 40 },
            gloss('#ff7a2a'),
          ),
          { at: [0.78, 0.58, 0] },
        ),
        ...[-1, 1].map((side) => put(ball(0.055, gloss('#1f1a1a')), { at: [0.62, 0.74, side * 0.23] })),
      ),
      { at: [0, 0.4, 0], turn: -34 },
    ),
    view: { rise: 12 },
  }),
} satisfies Shelf
