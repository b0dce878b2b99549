/*
 * Four kitchen still lifes, where calling an entry builds the scene and returns its place, its
 * goods and a camera view. Forms with hollows, ribs or rings are written as functions of x, y, z
 * that sculpted turns into a solid inside the given box, while simpler parts come straight from
 * the shape helpers. Parts are modelled around their own origin and then set down with put, so the
 * heights passed there must agree with the sizes used in the model.
 */
import { cloth, gloss, matte, printed, satin, wood } from '../materials'
import { ground, leafShade, table, wall } from '../places'
import { box, drum, group, put, rope, turned } from '../shapes'
import { brick, carved, egg, moved, rod, sculpted } from '../sculpture'
import type { Shelf } from '../studio'
import { around, leaf } from './fruit'

export const larder = {
  // The hollows and the eggs walk the same six x and z positions, so a change to one list must be
  // made in the other. JavaScript's remainder keeps the sign of its left side, which decides the
  // shade: at x 0.74, z 0.36 it is 9.92 % 3 = 0.92, the darker egg, while at x -0.74, z -0.36 it
  // is -0.92, the lighter one.
  eggs: () => ({
    place: group(ground(cloth('#e8d6b8', 'linen', 10, 1)), wall(matte('#fbeccf'), 4)),
    goods: group(
      sculpted(
        carved(
          0.05,
          moved(brick(2.4, 0.34, 1.6, 0.08), [0, 0.17, 0]),
          ...[-0.74, 0, 0.74].flatMap((x) => [-0.36, 0.36].map((z) => moved(egg(0.35, 0.3, 0.35), [x, 0.36, z]))),
        ),
        { from: [-1.3, -0.1, -0.9], to: [1.3, 0.45, 0.9], cells: 110 },
        cloth('#a9b7a4', 'fluff', 3, 1),
      ),
      ...[-0.74, 0, 0.74].flatMap((x) =>
        [-0.36, 0.36].map((z) =>
          put(
            turned(
              [
                [0, -0.38],
                [0.3, -0.3, 0.3],
                [0.32, 0.1, 0.3],
                [0.18, 0.44, 0.2],
                [0, 0.48],
              ],
              satin((x * 10 + z * 7) % 3 > 0 ? '#dca77e' : '#e8bd98'),
              0.25,
            ),
            { at: [x, 0.44, z], lean: x * 6 },
          ),
        ),
      ),
    ),
    view: { rise: 28, turn: -16 },
  }),
  tomatoes: () => {
    // The cosine adds five shallow ribs. Its factor must stay a whole number, or the ribs would
    // break where atan2 jumps from π to -π. Five leaves at 72 degree steps close the circle.
    const tomato = (radius: number) =>
      group(
        sculpted(
          carved(
            0.12,
            (x, y, z) => egg(radius, radius * 0.8, radius)(x, y, z) + 0.012 * Math.cos(Math.atan2(z, x) * 5),
            moved(egg(0.09, 0.06, 0.09), [0, radius * 0.82, 0]),
          ),
          { ...around(radius * 1.1), cells: 44 },
          gloss('#e8321f'),
        ),
        ...Array.from({ length: 5 }, (_, index) =>
          put(leaf('#3f8a34', 0.28), { at: [0, radius * 0.76, 0], turn: index * 72, tip: 82 }),
        ),
        put(drum(0.025, 0.2, matte('#4e8a3a'), 0.01), { at: [0, radius * 0.72, 0], lean: 14 }),
      )
    // A tomato is centred on its origin, so its height here is about 0.8 of its radius: 0.5 gives
    // 0.4 and 0.46 gives 0.37.
    return {
      place: group(ground(cloth('#f3ead9', 'linen', 10, 1)), wall(matte('#cfe3c6'), 4), leafShade(5)),
      goods: group(
        put(tomato(0.5), { at: [-0.55, 0.4, 0] }),
        put(tomato(0.46), { at: [0.5, 0.37, -0.15], lean: -12 }),
        put(tomato(0.42), { at: [0.08, 0.33, 0.72], lean: 16, turn: 40 }),
      ),
      view: { rise: 26 },
    }
  },
  salmon: () => {
    const flesh = printed(
      512,
      256,
      (pen) => {
        pen.fillStyle = '#ff8a5c'
        // The base coat has to go on first, since it covers the whole canvas.
        pen.fillRect(0, 0, 512, 256)
        for (let line = 0; line < 13; line++) {
          pen.strokeStyle = 'rgba(255,225,205,.85)'
          // Widths cycle through 4, 6 and 8 so the stripes look uneven.
          pen.lineWidth = 4 + (line % 3) * 2
          pen.beginPath()
          pen.moveTo(line * 48 - 60, 0)
          pen.quadraticCurveTo(line * 48 + 40, 120, line * 48 - 40, 256)
          pen.stroke()
        }
      },
      0.28,
    )
    // The grey slab is a little smaller than the flesh and starts 0.02 lower, so it shows only
    // near the base.
    const steak = group(
      put(box(1.7, 0.42, 0.85, flesh, 0.14), {}),
      put(box(1.66, 0.1, 0.8, satin('#8f9aa3'), 0.05), { at: [0, -0.02, 0] }),
    )
    // The second steak is a clone with its own position and squeezed depth. Slices climb 0.05 a
    // step, their own thickness, and the pale disc is 0.004 thicker than the yellow one so that it
    // stands clear of it.
    return {
      place: group(ground(matte('#3f4a52')), wall(matte('#5a6770'), 4)),
      goods: group(
        put(box(2.5, 0.12, 1.6, wood('#c9915c', [0.5, 0.5], 1), 0.05), {}),
        put(steak, { at: [-0.1, 0.13, -0.2], turn: 12 }),
        put(steak.clone(), { at: [0.15, 0.13, 0.42], turn: -6, size: [0.9, 0.9, 0.5] }),
        ...[0, 1, 2].map((index) =>
          put(group(drum(0.27, 0.05, satin('#ffd83a'), 0.02), put(drum(0.22, 0.054, satin('#fff3a8'), 0.01), {})), {
            at: [0.95 - index * 0.06, 0.18 + index * 0.05, -0.3 + index * 0.2],
            tip: 18,
            lean: -8,
          }),
        ),
        put(leaf('#5aa046', 0.5), { at: [-1, 0.16, 0.5], tip: -86, turn: 60 }),
        put(leaf('#3f8a34', 0.42), { at: [-0.98, 0.17, 0.5], tip: -80, turn: 10 }),
      ),
      view: { rise: 34 },
    }
  },
  carrots: () => {
    // The crown sits at the origin with the root running down to -1.5, so a carrot turns about its
    // crown. The stalks fan out by index - 3: the middle one ends at height 0.95, the outermost at
    // 0.71 and 0.48 to the side.
    const carrot = group(
      sculpted(
        (x, y, z) => rod([0, 0, 0], [0, -1.5, 0], 0.23, 0.05)(x, y, z) + 0.006 * Math.sin(y * 34 + Math.sin(x * 9)),
        { from: [-0.3, -1.65, -0.3], to: [0.3, 0.3, 0.3], cells: 90 },
        satin('#ff7f2a'),
      ),
      ...Array.from({ length: 7 }, (_, index) =>
        rope(
          [
            [0, 0.16, 0],
            [(index - 3) * 0.05, 0.5, (index % 3) * 0.06 - 0.06],
            [(index - 3) * 0.16, 0.95 - Math.abs(index - 3) * 0.08, (index % 2) * 0.1],
          ],
          0.035,
          satin(index % 2 ? '#5da83f' : '#468f34'),
        ),
      ),
    )
    // A tip of -90 lays the root flat, and 0.24 just clears its thickest radius of 0.23.
    return {
      place: table('#b98a5c', '#dfe8c8', 4),
      goods: group(
        ...[-0.62, 0, 0.62].map((x, index) =>
          put(carrot.clone(), { at: [x, 0.24, 0.2 + (index % 2) * 0.2], tip: -90, turn: 12 - index * 9 }),
        ),
      ),
      view: { rise: 52 },
    }
  },
} satisfies Shelf
