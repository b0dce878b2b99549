/*
 * Three travel goods, each assembled from a sculpted or slab body with ropes, boxes and printed
 * stickers laid on its surface. The body is modelled first, and the trim is placed at coordinates
 * worked out from its half sizes, usually a few thousandths in front to keep the two surfaces
 * apart. The finished group is then turned or tipped as one, so the trim follows the body.
 * Resizing a body therefore means moving its trim too.
 */
import { cloth, matte, metal, printed, sans, satin } from '../materials'
import { stage, sweep, table } from '../places'
import { box, drum, group, put, rope, slab, sticker, type Point } from '../shapes'
import { brick, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

export const luggage = {
  // The bag is 2.0 tall and centred on its origin, so lifting the group by 1.0 stands it on the
  // table. The pocket's front lies at 0.36 + 0.2 = 0.56, and its zip runs just ahead of that at
  // 0.57 to 0.59.
  backpack: () => {
    const canvas = cloth('#3f7f8c', 'linen', 7, 1.2)
    // Body and pocket are both sampled in this box, before put moves the pocket. Without the casts
    // the arrays would widen to number[] and no longer count as points.
    const bounds = { from: [-0.95, -1.15, -0.6] as Point, to: [0.95, 1.15, 0.8] as Point }
    // One material shared by the zip pull, handle, shoulder straps and patch, so editing it
    // changes them together.
    const strap = cloth('#d98a4f', 'leather', 5, 0.8)
    return {
      place: table('#d9b083', '#f6dcae'),
      goods: put(
        group(
          sculpted(uneven(brick(1.5, 2.0, 0.75, 0.34), 0.006, 4), { ...bounds, cells: 80 }, canvas),
          put(
            sculpted(
              uneven(brick(1.2, 0.85, 0.4, 0.17), 0.005, 5),
              { ...bounds, cells: 70 },
              cloth('#4a94a3', 'linen', 7, 1.2),
            ),
            { at: [0, -0.45, 0.36] },
          ),
          rope(
            [
              [-0.5, -0.16, 0.57],
              [0, -0.13, 0.59],
              [0.5, -0.16, 0.57],
            ],
            0.02,
            metal('#e8c27a'),
          ),
          put(box(0.07, 0.2, 0.04, strap, 0.015), { at: [0.44, -0.36, 0.6] }),
          rope(
            [
              [-0.68, 0.1, 0.24],
              [-0.66, 0.62, 0.28],
              [-0.35, 0.9, 0.24],
              [0.35, 0.9, 0.24],
              [0.66, 0.62, 0.28],
              [0.68, 0.1, 0.24],
            ],
            0.02,
            metal('#e8c27a'),
          ),
          rope(
            [
              [-0.2, 0.95, -0.1],
              [-0.18, 1.22, -0.1],
              [0.18, 1.22, -0.1],
              [0.2, 0.95, -0.1],
            ],
            0.05,
            strap,
          ),
          ...[-1, 1].map((side) =>
            rope(
              [
                [side * 0.4, 0.9, -0.3],
                [side * 0.75, 0.75, -0.62],
                [side * 0.92, 0, -0.66],
                [side * 0.7, -0.75, -0.42],
              ],
              0.07,
              strap,
            ),
          ),
          put(slab(0.5, 0.26, 0.03, 0.05, strap, 0.01), { at: [0, 0.3, 0.385] }),
          put(
            sticker(
              0.44,
              0.2,
              printed(220, 100, (pen) => {
                // The canvas is 220 by 100 for a sticker of 0.44 by 0.2, the same 2.2 ratio, so
                // the letters are not stretched.
                pen.fillStyle = '#fff3df'
                pen.textAlign = 'center'
                pen.font = `700 52px ${sans}`
                // With centred alignment, 110 is the middle of the canvas; 68 is the baseline, not
                // the middle of the letters.
                pen.fillText('HAVNO', 110, 68)
              }),
            ),
            { at: [0, 0.43, 0.404] },
          ),
        ),
        { at: [0, 1.0, 0], turn: -20 },
      ),
      view: { rise: 8 },
    }
  },
  suitcase: () => {
    const shell = satin('#f2a7a0')
    // The grooves add up to 0.02 to the field, which pushes the surface inward. They apply only
    // where z is beyond 0.2 either way, sparing the sides, and keep just the positive half of the
    // cosine, leaving flat bands between. The last factor fades them out near the ends: full depth
    // up to about y 0.78, 0.3 of it at 0.9, nothing from 0.95. The trim rope follows the shell's
    // outline at x 0.725, half the 1.45 width, and the handle tubes end at 2.7, inside the grip
    // that starts at 2.66.
    return {
      place: sweep(matte('#bfe0dc')),
      goods: put(
        group(
          put(
            sculpted(
              (x, y, z) =>
                brick(1.45, 1.95, 0.8, 0.2)(x, y, z) +
                (Math.abs(z) > 0.2
                  ? 0.02 * Math.max(0, Math.cos(x * 26)) * Math.min(1, Math.max(0, 0.95 - Math.abs(y)) * 6)
                  : 0),
              { from: [-0.85, -1.1, -0.5], to: [0.85, 1.1, 0.5], cells: 130 },
              shell,
            ),
            { at: [0, 1.14, 0] },
          ),
          rope(
            [
              [-0.725, 0.35, 0],
              [-0.725, 1.9, 0],
              [-0.55, 2.12, 0],
              [0.55, 2.12, 0],
              [0.725, 1.9, 0],
              [0.725, 0.35, 0],
            ],
            0.022,
            metal('#dcdfe3'),
          ),
          ...[-0.26, 0.26].map((x) => put(drum(0.03, 0.62, metal('#d5d9de'), 0.01), { at: [x, 2.08, -0.2] })),
          put(box(0.66, 0.12, 0.12, satin('#4a4a55'), 0.05), { at: [0, 2.66, -0.2] }),
          rope(
            [
              [-0.2, 2.13, 0.1],
              [-0.16, 2.24, 0.1],
              [0.16, 2.24, 0.1],
              [0.2, 2.13, 0.1],
            ],
            0.04,
            satin('#4a4a55'),
          ),
          ...[-0.55, 0.55].flatMap((x) =>
            [-0.25, 0.25].map((z) =>
              put(
                group(
                  put(drum(0.1, 0.09, satin('#4a4a55'), 0.02), { lean: 90, at: [0.045, 0.1, 0] }),
                  put(box(0.14, 0.12, 0.14, satin('#dcdfe3'), 0.03), { at: [0, 0.12, 0] }),
                ),
                { at: [x, 0, z] },
              ),
            ),
          ),
        ),
        { turn: -26 },
      ),
      view: { rise: 8 },
    }
  },
  wallet: () => {
    const leather = cloth('#2f5d50', 'leather', 5, 0.8)
    // Wallet and card share the same tip and turn, so the card stays parallel as it stands behind;
    // only its lean of 6 sets it askew. The card starts at 0.72 and is 0.68 tall, so roughly the
    // top 0.3 shows above the 1.1 high wallet. The lettering sits at depth 0.084, just off the
    // body's face at 0.08, and low enough to stay clear of the flap that begins at 0.56.
    return {
      place: stage('#d9c3a3', '#efe1cc', 1.45),
      goods: group(
        put(
          group(
            slab(1.7, 1.1, 0.16, 0.1, leather, 0.05),
            put(slab(1.7, 0.56, 0.05, 0.1, leather, 0.02), { at: [0, 0.56, 0.09] }),
            put(drum(0.06, 0.04, metal('#eec27e'), 0.01), { at: [0, 0.66, 0.11], tip: 90 }),
            put(
              sticker(
                0.5,
                0.12,
                printed(250, 60, (pen) => {
                  // 250 by 60 keeps the sticker's proportions of 0.5 by 0.12; a change to one pair
                  // needs the same change in the other.
                  pen.fillStyle = '#e8c98a'
                  pen.textAlign = 'center'
                  pen.font = `700 40px ${sans}`
                  pen.fillText('BRAMWICK', 125, 44)
                }),
              ),
              { at: [0.5, 0.2, 0.084] },
            ),
          ),
          { at: [-0.05, 0, 0.1], tip: -10, turn: 14 },
        ),
        put(
          group(
            slab(1.05, 0.68, 0.03, 0.07, satin('#ffb067'), 0.008),
            put(box(0.16, 0.12, 0.02, metal('#f0d28f'), 0.01), { at: [-0.32, 0.34, 0.012] }),
          ),
          { at: [0.3, 0.72, -0.12], tip: -10, turn: 14, lean: 6 },
        ),
      ),
      view: { rise: 14 },
    }
  },
} satisfies Shelf
