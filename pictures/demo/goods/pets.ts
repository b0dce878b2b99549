/*
 * Four scenes of pet goods, mixing sculpted fields, turned bowls and small pieces scattered by
 * formula. The bone and the paw are defined once at the top as plain data and a field, with no
 * material, so the scenes decide how to finish them. Scattered pieces take position, colour and
 * tilt from their index instead of random numbers, so a scene comes out the same on each build.
 */
import { cloth, gloss, matte, metal, satin } from '../materials'
import { pouch } from '../packages'
import { rug, sweep, table } from '../places'
import { ball, box, drum, group, hoop, put, rope, turned } from '../shapes'
import { brick, carved, egg, joined, moved, rod, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * A field, not a finished solid: the bowl scene makes a cream treat of it, the collar a small
 * metal tag. It reaches about 0.55 by 0.26 by 0.12 from the centre, so both sampling boxes of 0.6,
 * 0.3 and 0.2 hold it.
 */
const bone = joined(
  0.06,
  rod([-0.32, 0, 0], [0.32, 0, 0], 0.11),
  ...[-1, 1].flatMap((side) => [-1, 1].map((up) => moved(egg(0.15, 0.15, 0.12), [side * 0.4, up * 0.11, 0]))),
)

/**
 * The pad and four toes as sideways offset, height offset and ball size. The type keeps them as
 * triples, so that unpacking gives three numbers.
 */
const paw: [number, number, number][] = [
  [0, -0.05, 0.13],
  [-0.15, 0.1, 0.062],
  [-0.055, 0.17, 0.066],
  [0.055, 0.17, 0.066],
  [0.15, 0.1, 0.062],
]

export const pets = {
  // The paw follows the bowl's slanting wall, which narrows from 0.82 to 0.68 over 0.42 of height,
  // or about 0.33 per unit. Hence y * 0.34: a toe with y 0.17 sits at height 0.37 and depth 0.697,
  // right on the wall. The 0.2 scale flattens the balls into pads.
  petBowl: () => ({
    place: table('#d3a677', '#f4d9c2'),
    goods: group(
      turned(
        [
          [0, 0],
          [0.82, 0, 0.05],
          [0.68, 0.42, 0.05],
          [0.6, 0.42, 0.04],
          [0.5, 0.12, 0.1],
          [0, 0.1],
        ],
        gloss('#ff8a6b'),
      ),
      ...paw.map(([x, y, size]) =>
        put(ball(size, satin('#ffffff')), { at: [x, 0.2 + y, 0.755 - y * 0.34], size: [1, 1, 0.2], tip: -18 }),
      ),
      ...Array.from({ length: 58 }, (_, index) => {
        // The square root spreads the pieces evenly by area; using the plain fraction would crowd
        // them in the middle.
        const out = Math.sqrt(index / 58)
        // The height term heaps the food up: the first piece lies at 0.5 in the centre, the last
        // at about 0.3 near the rim.
        return put(drum(0.075, 0.06, matte(['#b9773f', '#a5622f', '#c98a4f'][index % 3]), 0.025), {
          at: [Math.cos(index * 2.4) * out * 0.52, 0.3 + (1 - out * out) * 0.2, Math.sin(index * 2.4) * out * 0.52],
          lean: index * 31,
          tip: index * 17,
        })
      }),
      put(sculpted(bone, { from: [-0.6, -0.3, -0.2], to: [0.6, 0.3, 0.2], cells: 60 }, satin('#fff0d6')), {
        at: [1.05, 0.13, 0.7],
        tip: -90,
        turn: 30,
      }),
    ),
    view: { rise: 24 },
  }),
  // The loose pieces spiral outward with the square root of their index, and the first seven,
  // nearest the centre, are raised by 0.09 to form a second layer.
  catFood: () => ({
    place: table('#e2bf96', '#cfe0c8'),
    goods: group(
      put(
        pouch(
          1.4,
          2.0,
          {
            brand: '喵小鲜',
            name: '冻干猫粮',
            line: '鲜鸡肉85% · 1.5kg',
            ground: '#ffb84a',
            ink: '#5a2f14',
            accent: '#ffffff',
            // Positions are fractions of the width and height handed in, so the cat's head scales
            // with the print. Canvas y grows downward, so the ears have smaller y values than the
            // head.
            ornament: (pen, width, height) => {
              pen.fillStyle = '#5a2f14'
              pen.beginPath()
              // An end angle of 7 is a little over 2π, enough for a full circle.
              pen.arc(width / 2, height * 0.92, width * 0.2, 0, 7)
              pen.fill()
              for (const side of [-1, 1]) {
                // Starting a new path for each ear keeps the earlier shapes from being filled
                // again; fill closes the triangle by itself.
                pen.beginPath()
                pen.moveTo(width / 2 + side * width * 0.19, height * 0.9)
                pen.lineTo(width / 2 + side * width * 0.17, height * 0.745)
                pen.lineTo(width / 2 + side * width * 0.05, height * 0.81)
                pen.fill()
              }
              // The eyes must come after the head, in a lighter colour, or the head would cover
              // them.
              pen.fillStyle = '#ffd98a'
              for (const side of [-1, 1]) {
                pen.beginPath()
                pen.arc(width / 2 + side * width * 0.075, height * 0.895, width * 0.026, 0, 7)
                pen.fill()
              }
            },
          },
          0.4,
        ),
        { at: [-0.2, 0, -0.2], turn: 6 },
      ),
      ...Array.from({ length: 22 }, (_, index) =>
        put(box(0.14, 0.12, 0.13, matte(['#d98f52', '#e8ac74', '#c77b42'][index % 3]), 0.04), {
          at: [
            0.85 + Math.cos(index * 2.4) * Math.sqrt(index) * 0.1,
            0.01 + (index < 7 ? 0.09 : 0),
            0.75 + Math.sin(index * 2.4) * Math.sqrt(index) * 0.09,
          ],
          turn: index * 47,
        }),
      ),
    ),
  }),
  // The post runs from 0.12 to 1.62, so it starts inside the base and ends inside the bed, whose
  // underside is at 1.57. The carved egg reaches just below the bed's middle and leaves a hollow
  // about 0.19 deep. The string ends at 1.2, within the top of the ball.
  scratcher: () => ({
    place: rug('#f3e6da', '#dbe4ee'),
    goods: group(
      put(drum(0.85, 0.14, cloth('#f0e0cc', 'fluff', 4, 3), 0.06), {}),
      put(drum(0.15, 1.5, cloth('#d9b27c', 'knit', 6, 5), 0.02), { at: [0, 0.12, 0] }),
      put(
        sculpted(
          carved(0.04, brick(1.1, 0.34, 1.0, 0.16), moved(egg(0.45, 0.26, 0.4), [0, 0.24, 0])),
          { from: [-0.65, -0.25, -0.6], to: [0.65, 0.25, 0.6], cells: 70 },
          cloth('#9fc3b4', 'fluff', 4, 3),
        ),
        { at: [0, 1.74, 0] },
      ),
      rope(
        [
          [0.42, 1.6, 0.4],
          [0.44, 1.2, 0.44],
        ],
        0.012,
        satin('#8a6a4a'),
      ),
      put(ball(0.13, cloth('#ff8f7a', 'fluff', 6, 4)), { at: [0.44, 1.08, 0.44] }),
    ),
    view: { rise: 16 },
  }),
  // The collar is the overlap of a thin ring and a flat band, rounded by the final 0.015: at x
  // 0.77, y 0, z 0 the sum is 0.05 - 0.035 - 0.015 = 0, the outer surface. Studs at 0.775
  // therefore sit half sunk. Nine steps of 0.7 radians come to 6.3, almost exactly a full turn, so
  // a different number of studs needs a different step.
  leash: () => ({
    place: sweep(matte('#ffd9a0')),
    goods: group(
      put(
        sculpted(
          (x, y, z) => Math.max(Math.abs(Math.hypot(x, z) - 0.72) - 0.035, Math.abs(y) - 0.1) - 0.015,
          { from: [-0.85, -0.2, -0.85], to: [0.85, 0.2, 0.85], cells: 120 },
          cloth('#e0573f', 'leather', 4, 1),
        ),
        { at: [0, 0.13, 0] },
      ),
      ...Array.from({ length: 9 }, (_, index) =>
        put(ball(0.045, metal('#f0c679')), {
          at: [Math.sin(index * 0.7) * 0.775, 0.13, Math.cos(index * 0.7) * 0.775],
        }),
      ),
      put(box(0.3, 0.28, 0.07, metal('#f0c679'), 0.04), { at: [0.32, -0.01, 0.73], turn: 24 }),
      put(hoop(0.08, 0.018, metal('#f0c679')), { at: [-0.12, 0.05, 0.87], tip: 70 }),
      put(sculpted(bone, { from: [-0.6, -0.3, -0.2], to: [0.6, 0.3, 0.2], cells: 50 }, metal('#f0c679')), {
        at: [-0.12, 0.05, 1.06],
        size: 0.42,
        tip: -84,
        turn: 10,
      }),
    ),
    view: { rise: 36 },
  }),
} satisfies Shelf
