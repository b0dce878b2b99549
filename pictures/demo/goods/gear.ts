/*
 * Builds small display scenes of sports goods. Each entry of the exported object is a function
 * without arguments that puts together a fresh setting, the goods and a camera view when called,
 * so loading the module builds no scene. Goods mix ready shapes with sculpted ones, which are
 * given as a function of x, y and z whose surface lies where the value is zero. `satisfies` checks
 * the object against Shelf but keeps the exact entry names in its type.
 */
import { cloth, gloss, matte, metal, satin, wood, type Colour } from '../materials'
import { ground, lawn, leafShade, sweep, table, wall } from '../places'
import { box, drum, group, hoop, outline, plate, put, rope, slab, turned } from '../shapes'
import { egg, joined, moved, rod, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

export const gear = {
  // The roll lies along z and its centre sits at 0.43, just over its 0.42 radius, so it rests on
  // the ground. The straps must follow the same axis: 1.08 is the 62 degree turn in radians, and
  // sine and cosine place them 0.5 either way along the turned roll. Change one angle and the
  // other has to change too.
  yogaMat: () => ({
    place: group(table('#dcb892', '#e9ddf2', 3.4), leafShade(5)),
    goods: group(
      put(
        sculpted(
          (x, y, z) => {
            const angle = Math.atan2(y, x)
            const radius = Math.hypot(x, y)
            // Taking off a share of 0.085 that grows with the angle turns rings into a spiral,
            // which moves out one layer per full turn. At angle 0, radius 0.2125 is 2.5 layers out
            // and gives 0, the middle of a layer; radius 0.174 gives about 0.45, which counts as
            // the gap between layers.
            const winding = Math.abs((((radius - (angle / (2 * Math.PI)) * 0.085) / 0.085) % 1) - 0.5)
            // Only the end faces get the groove: in a gap they sit at 0.92 and not at 0.95, while
            // the side stays smooth. The factor 0.8 leaves the zero surface where it is.
            return Math.max(radius - 0.42, Math.abs(z) - 0.95 + (winding > 0.42 ? 0.03 : 0)) * 0.8
          },
          { from: [-0.5, -0.5, -1.05], to: [0.5, 0.5, 1.05], cells: 130 },
          matte('#9b7fd1'),
        ),
        { at: [0, 0.43, 0], turn: 62 },
      ),
      ...[-0.5, 0.5].map((z) =>
        put(hoop(0.435, 0.028, cloth('#4f3d78', 'linen', 4)), {
          at: [Math.sin(1.08) * z, 0.43, Math.cos(1.08) * z],
          turn: 62,
        }),
      ),
      put(box(0.62, 0.42, 0.34, matte('#ffc27a'), 0.05), { at: [0.95, 0, 0.75], turn: -20 }),
    ),
    view: { rise: 22 },
  }),
  dumbbells: () => {
    // A drum grows from its base, and leaning it 90 degrees lays it towards negative x. Hence the
    // offset of half the length: the 1.0 bar starts at 0.5 to end up centred, and the 0.42 weights
    // start at 0.21.
    const bell = (colour: Colour) =>
      group(
        ...[-1, 1].map((side) =>
          put(
            group(
              put(drum(0.4, 0.42, matte(colour), 0.1), { lean: 90, at: [0.21, 0, 0] }),
              put(drum(0.2, 0.02, metal('#d9dde2'), 0.005), {
                lean: 90,
                at: [side * 0.215 + (side > 0 ? 0.01 : 0), 0, 0],
              }),
            ),
            { at: [side * 0.62, 0, 0] },
          ),
        ),
        put(drum(0.11, 1.0, metal('#cfd4da', 0.3), 0.02), { lean: 90, at: [0.5, 0, 0] }),
      )
    // The height of 0.4 equals the radius of the weights, so both dumbbells touch the floor.
    return {
      place: sweep(matte('#ffb3a1')),
      goods: group(
        put(bell('#3a4a78'), { at: [0, 0.4, -0.3], turn: 24 }),
        put(bell('#3a4a78'), { at: [0.15, 0.4, 0.75], turn: -18 }),
      ),
      view: { rise: 24 },
    }
  },
  // The turned profile stops open at height 1.54; the cap starts at 1.52 and is wider than the
  // neck, which hides the opening. The bolt sits at z 0.42, just outside the body at that height.
  bottle: () => ({
    place: group(ground(matte('#f7b58a')), wall(matte('#fbd9be'), 3), leafShade(1)),
    goods: group(
      turned(
        [
          [0, 0],
          [0.4, 0, 0.06],
          [0.42, 1.25, 0.16],
          [0.3, 1.48, 0.06],
          [0.3, 1.54],
        ],
        satin('#2f7f8f'),
      ),
      put(drum(0.42, 0.16, satin('#245f6c'), 0.04), { at: [0, 0, 0] }),
      put(drum(0.33, 0.3, satin('#f4efe6'), 0.05), { at: [0, 1.52, 0] }),
      put(hoop(0.2, 0.04, satin('#f4efe6')), { at: [0, 1.86, 0] }),
      put(
        plate(
          outline(
            [
              [0, 0],
              [0.1, 0.22],
              [0.04, 0.2],
              [0.12, 0.46],
              [-0.06, 0.2],
              [0, 0.22],
              [-0.1, 0],
            ],
            false,
          ),
          0.012,
          satin('#ffffff'),
          0.002,
        ),
        { at: [0, 0.5, 0.42] },
      ),
    ),
    view: { rise: 8 },
  }),
  skateboard: () => {
    const deck = slab(0.78, 2.7, 0.09, 0.38, wood('#e2b27c', [0.4, 0.4], 1), 0.03)
    // Both axles sit 0.6 from an end of the 2.7 long deck. Wheels are shifted by 0.08, half their
    // length, because leaning swings them back over x.
    const wheels = [0.6, 2.1].flatMap((y) => [
      put(box(0.5, 0.08, 0.16, metal('#c9ced6', 0.3), 0.02), { at: [0, y, -0.19] }),
      ...[-0.3, 0.3].map((x) =>
        put(group(drum(0.16, 0.16, gloss('#ff6f61'), 0.04), put(drum(0.07, 0.17, satin('#fff'), 0.01), {})), {
          at: [x + 0.08, y + 0.04, -0.25],
          lean: 90,
        }),
      ),
    ])
    // Three bands of 0.2 from 1.05 to 1.65 are centred on the deck. At z -0.046 they lie just past
    // half its 0.09 thickness, on the side of the wheels.
    const stripes = ['#ff6f61', '#ffd166', '#2f9fa8'].map((colour, index) =>
      put(box(0.775, 0.2, 0.01, satin(colour), 0.002), { at: [0, 1.05 + index * 0.2, -0.046] }),
    )
    return {
      place: group(ground(matte('#d4d7dc')), wall(matte('#f6cf57'), 2.4)),
      goods: put(group(deck, ...stripes, ...wheels), { at: [-0.1, 0.02, 0], lean: -24, turn: 168, tip: -8 }),
      view: { rise: 6 },
    }
  },
  // The largest of the plane terms wins, so the tent is what lies inside all of them: half width 1
  // at the ground, ridge at 0.82 / 0.62, about 1.32. The end slope of 0.32 to 0.72 is about 24
  // degrees, which is why door and flaps tip by -24. The ropes run along the edges where side and
  // end meet, so new slopes mean new rope points.
  tent: () => ({
    place: lawn('#ffd9b0'),
    goods: group(
      sculpted(
        uneven(
          (x, y, z) => Math.max(Math.abs(x) * 0.82 + y * 0.62 - 0.82, Math.abs(z) * 0.72 + y * 0.32 - 0.85, -y) * 0.9,
          0.004,
          9,
        ),
        { from: [-1.2, -0.05, -1.4], to: [1.2, 1.45, 1.4], cells: 90 },
        cloth('#ff8a4c', 'linen', 6, 0.8),
      ),
      put(
        plate(
          outline(
            [
              [-0.46, 0],
              [0.46, 0],
              [0, 1.12],
            ],
            false,
          ),
          0.02,
          matte('#4a3a44'),
          0.005,
        ),
        { at: [0, 0.02, 1.19], tip: -24 },
      ),
      ...[-1, 1].map((side) =>
        put(
          plate(
            outline(
              [
                [0, 1.14],
                [side * 0.5, 0],
                [side * 0.24, 0],
              ],
              false,
            ),
            0.03,
            cloth('#ffe0b8'),
            0.01,
          ),
          { at: [0, 0.02, 1.2], tip: -24 },
        ),
      ),
      ...[-1, 1].map((side) =>
        rope(
          [
            [side * 1.02, 0.02, 1.18],
            [0, 1.36, 0.6],
          ],
          0.03,
          satin('#fff1df'),
        ),
      ),
    ),
    view: { turn: 28, rise: 14 },
  }),
  boxing: () => {
    const leather = Object.assign(cloth('#e0303a', 'leather', 3, 0.5), { clearcoat: 0.6 })
    const fist = joined(
      0.2,
      moved(egg(0.44, 0.5, 0.38), [0, 1.0, 0]),
      moved(egg(0.42, 0.3, 0.34), [0, 1.18, 0.14]),
      rod([0, 0.45, 0], [0, 0.8, 0], 0.32, 0.34),
    )
    // The thumb is joined in a second step with 0.035, much less than the 0.2 used within the
    // fist, so that it stays a distinct shape.
    const glove = group(
      sculpted(
        joined(0.035, fist, rod([0.34, 0.72, 0.24], [0.3, 1.06, 0.4], 0.15, 0.16)),
        { from: [-0.6, 0, -0.6], to: [0.7, 1.65, 0.7], cells: 90 },
        leather,
      ),
      put(drum(0.34, 0.44, leather, 0.06), {}),
      put(drum(0.352, 0.22, satin('#ffffff'), 0.03), { at: [0, 0.1, 0] }),
    )
    // The second glove is a clone mirrored by a size of -1 on x. That brings its thumb to the
    // inner side as well, and turn and lean change sign to match.
    return {
      place: sweep(matte('#8fb8d8')),
      goods: group(
        put(glove, { at: [-0.6, 0, 0], turn: -8, lean: 5 }),
        put(glove.clone(), { at: [0.6, 0, -0.1], turn: 8, lean: -5, size: [-1, 1, 1] }),
      ),
      view: { rise: 10 },
    }
  },
} satisfies Shelf
