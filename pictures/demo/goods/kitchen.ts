/*
 * Builds the kitchen scenes: cups, a frying pan with an egg, and a tea set. Each entry is a
 * function that makes its setting, goods and camera view anew on every call. Round ware comes from
 * profiles of radius and height turned about the y axis, while handles, spout and egg are separate
 * shapes pushed into it so that no seam shows.
 */
import { gloss, marble, satin, tiles, wood } from '../materials'
import { ground, leafShade, table, wall } from '../places'
import { ball, box, drum, group, hoop, put, rope, turned, type Point } from '../shapes'
import { egg, joined, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * The same colour as the body has to be passed in, since the handle makes its own gloss material.
 */
const handle = (radius: number, thickness: number, colour: string, at: Point) =>
  put(hoop(radius, thickness, gloss(colour)), { at, size: [0.85, 1.1, 1] })

export const kitchen = {
  mugs: () => {
    // The handle's centre is at x 0.5, outside the 0.42 wall; squeezed to 0.85, its ring of radius
    // 0.2 reaches back to 0.33, so it meets the cup.
    const mug = (colour: string) =>
      group(
        turned(
          [
            [0, 0],
            [0.4, 0, 0.08],
            [0.42, 0.86, 0.02],
            [0.38, 0.86, 0.02],
            [0.36, 0.1, 0.06],
            [0, 0.08],
          ],
          gloss(colour),
        ),
        handle(0.2, 0.05, colour, [0.5, 0.44, 0]),
      )
    return {
      place: group(table('#e2bb8c', '#cfe0d8'), leafShade(2)),
      goods: group(
        put(mug('#f07a5c'), { at: [-0.5, 0, 0.25], turn: 24 }),
        put(mug('#fff6e6'), { at: [0.52, 0, 0.05], turn: -16 }),
        put(mug('#5f9ea0'), { at: [0.02, 0.0, -0.75], turn: 60 }),
      ),
      view: { rise: 22 },
    }
  },
  // The dark cooking surface is a very flat cone laid at 0.06, just above the pan's own floor. The
  // egg white is only 0.05 high to either side of its centre, and the yolk is flattened to 0.6 and
  // set slightly off centre so that it rises out of the white.
  pan: () => ({
    place: group(ground(marble('#f6f4f0', '#a9a39a')), wall(tiles('#e6f0ea', '#c3d2ca', [9, 9]), 3.2)),
    goods: group(
      turned(
        [
          [0, 0],
          [0.78, 0, 0.12],
          [0.96, 0.3, 0.03],
          [0.92, 0.3],
          [0.74, 0.06, 0.1],
          [0, 0.05],
        ],
        satin('#f3d9b8'),
      ),
      put(
        turned(
          [
            [0.74, 0],
            [0, 0.01],
          ],
          satin('#57504b'),
        ),
        { at: [0, 0.06, 0] },
      ),
      put(box(0.22, 0.09, 1.35, wood('#b98454', [0.3, 0.3], 1), 0.045), { at: [1.36, 0.2, 0.635], turn: 65 }),
      put(
        group(
          sculpted(
            uneven(egg(0.42, 0.05, 0.38), 0.01, 8),
            { from: [-0.5, -0.1, -0.5], to: [0.5, 0.1, 0.5], cells: 50 },
            satin('#fffdf6'),
          ),
          put(ball(0.15, gloss('#ffb01f')), { at: [0.03, 0.04, 0], size: [1, 0.6, 1] }),
        ),
        { at: [-0.1, 0.11, 0.05] },
      ),
    ),
    view: { rise: 34, fill: 0.72 },
  }),
  // The lid's profile starts at radius 0.36 and is set at 0.4, below the body's top at 0.48, so
  // its open edge is sunk into the pot. The spout likewise begins at x 0.5, inside the 0.62 body.
  // The foot reaches down to -0.5, a little below the body at -0.48, and the outer lift of 0.5
  // brings it to the table.
  teapot: () => ({
    place: group(table('#9c6b45', '#dcd9c5'), leafShade(4)),
    goods: put(
      group(
        sculpted(
          joined(0.1, egg(0.62, 0.48, 0.62)),
          { from: [-0.7, -0.6, -0.7], to: [0.7, 0.6, 0.7], cells: 50 },
          satin('#a5583c'),
        ),
        put(
          rope(
            [
              [0.5, -0.05, 0],
              [0.78, 0.08, 0],
              [0.92, 0.36, 0],
            ],
            0.075,
            satin('#a5583c'),
          ),
          {},
        ),
        put(hoop(0.27, 0.05, satin('#a5583c')), { at: [-0.72, 0.04, 0], size: [0.85, 1.1, 1] }),
        put(
          turned(
            [
              [0.36, 0],
              [0.34, 0.06, 0.04],
              [0.08, 0.13, 0.05],
              [0.06, 0.18],
              [0.1, 0.26, 0.05],
              [0, 0.3],
            ],
            satin('#a5583c'),
          ),
          { at: [0, 0.4, 0] },
        ),
        put(drum(0.34, 0.1, satin('#a5583c'), 0.02), { at: [0, -0.5, 0] }),
        ...[
          [0.95, 0.62],
          [0.35, 0.95],
        ].map(([x, z]) =>
          put(
            turned(
              [
                [0, 0],
                [0.12, 0],
                [0.2, 0.2, 0.06],
                [0.18, 0.2],
                [0.11, 0.04],
                [0, 0.04],
              ],
              satin('#b5684a'),
            ),
            { at: [x, -0.5, z] },
          ),
        ),
      ),
      { at: [0, 0.5, 0] },
    ),
    view: { rise: 20 },
  }),
} satisfies Shelf
