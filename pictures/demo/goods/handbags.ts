/*
 * Builds scenes of four bags, each from a sculpted body with straps, clasps and trims placed
 * around it. The body is a function of x, y and z that is negative inside, so taking the largest
 * of several terms keeps only what lies within all of them, and small added waves become pleats or
 * quilting. Fittings are positioned by hand against that body, so a change to its formula usually
 * means moving them as well.
 */
import { cloth, gloss, matte, metal, printed, sans, satin } from '../materials'
import { drape, ground, leafShade, stage, wall } from '../places'
import { ball, box, drum, group, hoop, outline, plate, put, rope } from '../shapes'
import { brick, carved, ironed, moved, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

export const handbags = {
  // The body narrows upwards through the y terms: the front face is at z 0.40 at mid height and
  // leans back by 0.12 per unit, close to 7 degrees, which is the tip given to the flap.
  handbag: () => {
    const leather = cloth('#b5473c', 'leather', 4, 0.7)
    const gold = metal('#eec27e')
    // Taking off 0.06 pushes every face out by that much, so half the height is 0.56 + 0.06 =
    // 0.62. That is also the lift in the outer `put`, which stands the bag on the ground.
    return {
      place: stage('#e9d8b9', '#f8eeda', 1.5),
      goods: put(
        group(
          sculpted(
            (x, y, z) =>
              (Math.max(Math.abs(x) - 0.98 + y * 0.16, Math.abs(y) - 0.56, Math.abs(z) - 0.34 + y * 0.12) - 0.06) * 0.9,
            { from: [-1.25, -0.7, -0.6], to: [1.25, 0.7, 0.6], cells: 90 },
            leather,
          ),
          put(
            plate(
              outline(
                [
                  [-0.92, 0.1],
                  [0.92, 0.1],
                  [0.97, -0.36],
                  [0.5, -0.62],
                  [0, -0.68],
                  [-0.5, -0.62],
                  [-0.97, -0.36],
                ],
                false,
              ),
              0.07,
              leather,
              0.03,
            ),
            { at: [0, 0.52, 0.37], tip: -7 },
          ),
          put(box(1.84, 0.08, 0.62, leather, 0.04), { at: [0, 0.585, 0.02] }),
          put(box(0.26, 0.2, 0.06, gold, 0.03), { at: [0, -0.16, 0.48] }),
          put(box(0.12, 0.05, 0.09, gold, 0.02), { at: [0, -0.09, 0.49] }),
          rope(
            [
              [-0.48, 0.6, 0],
              [-0.46, 1.05, 0],
              [-0.2, 1.32, 0],
              [0.2, 1.32, 0],
              [0.46, 1.05, 0],
              [0.48, 0.6, 0],
            ],
            0.055,
            leather,
          ),
          ...[-1, 1].map((side) => put(hoop(0.08, 0.025, gold), { at: [side * 0.48, 0.68, 0], turn: 90 })),
        ),
        { at: [0, 0.62, 0], turn: -22 },
      ),
      view: { rise: 10 },
    }
  },
  tote: () => {
    // The inner block is shifted up by 0.2, so it breaks through the top and leaves a floor 0.2
    // thick. The outer block is made anew for each sample because its width depends on y: about
    // 1.49 at the bottom and 1.61 at the top. `uneven` goes around the carved result, so it acts
    // on the inside and outside alike.
    const bag = uneven(
      carved(
        0.02,
        (x, y, z) => brick(1.55 + y * 0.08, 1.6, 0.36, 0.08)(x, y, z),
        moved(brick(1.42, 1.6, 0.24, 0.06), [0, 0.2, 0]),
      ),
      0.012,
      3.4,
    )
    // The print is laid on with the same `bag` function that shapes the cloth, so both follow one
    // surface. The 575 by 500 canvas has the proportions of the 1.15 by 1.0 patch; keep them equal
    // or the picture stretches.
    return {
      place: group(ground(matte('#e3d7c4')), wall(matte('#f2eadb'), 2.6), leafShade(4)),
      goods: put(
        group(
          sculpted(
            bag,
            { from: [-0.95, -0.95, -0.3], to: [0.95, 0.95, 0.3], cells: 100 },
            cloth('#fbf3e2', 'linen', 7, 1.6),
          ),
          ironed(
            bag,
            1.15,
            1.0,
            [0, -0.05],
            printed(
              575,
              500,
              (pen) => {
                pen.fillStyle = '#f2704d'
                pen.beginPath()
                // An end angle of 7 is more than a full turn, which canvas draws as a whole
                // circle.
                pen.arc(287, 170, 120, 0, 7)
                pen.fill()
                pen.fillStyle = '#2f6f66'
                for (let hill = 0; hill < 2; hill++) {
                  // The back ridge is drawn first and lets the sun show through; the front one, 36
                  // lower, is opaque and covers it.
                  pen.globalAlpha = hill ? 1 : 0.75
                  pen.beginPath()
                  pen.moveTo(60, 300)
                  // Steps of 5 from 60 land exactly on 515, so the ridge ends right above the
                  // corner added next. The fill closes the left side itself.
                  for (let x = 60; x <= 515; x += 5) pen.lineTo(x, 215 + hill * 36 + Math.sin(x / 60 + hill * 2) * 24)
                  pen.lineTo(515, 300)
                  pen.fill()
                }
                // Alpha stays set on the pen, so this keeps the lettering opaque whatever the last
                // hill used.
                pen.globalAlpha = 1
                pen.textAlign = 'center'
                pen.font = `700 84px ${sans}`
                pen.fillText('慢慢走', 287, 410)
              },
              0.9,
            ),
          ),
          ...[-1, 1].map((side) =>
            rope(
              [
                [-0.42, 0.5, side * 0.17],
                [-0.4, 1.0, side * 0.15],
                [-0.22, 1.42, side * 0.1],
                [0.22, 1.42, side * 0.1],
                [0.4, 1.0, side * 0.15],
                [0.42, 0.5, side * 0.17],
              ],
              0.04,
              cloth('#e0b98a', 'linen', 6),
            ),
          ),
        ),
        { at: [0, 0.8, 0], turn: 14 },
      ),
      view: { rise: 5 },
    }
  },
  bucketBag: () => {
    const leather = cloth('#d9a066', 'leather', 4, 0.8)
    return {
      place: drape('#dfe6d6'),
      goods: put(
        group(
          sculpted(
            (x, y, z) => {
              const around = Math.atan2(z, x)
              // Zero up to a height of 0.85, so the gathering below affects only the top of the
              // bag.
              const top = Math.max(0, y - 0.85)
              // Above 0.85 the wall draws in by 0.8 per unit while the pleats deepen: the radius
              // goes from 0.705 at 0.85 to about 0.355 at the 1.35 rim, give or take 0.03. The
              // count of 14 must be a whole number, or the pleats would not meet where the angle
              // jumps from pi to -pi.
              return (
                Math.max(
                  Math.hypot(x, z) - 0.62 - 0.1 * y + top * 0.8 + 0.06 * top * Math.cos(around * 14),
                  -y,
                  y - 1.35,
                ) * 0.8
              )
            },
            { from: [-0.9, -0.05, -0.9], to: [0.9, 1.45, 0.9], cells: 100 },
            leather,
          ),
          put(drum(0.65, 0.13, cloth('#8f5a36', 'leather', 4), 0.04), {}),
          put(hoop(0.64, 0.03, satin('#8f5a36')), { at: [0, 1.06, 0], tip: 90 }),
          rope(
            [
              [0.1, 1.05, 0.66],
              [0.16, 0.85, 0.76],
              [0.12, 0.62, 0.78],
            ],
            0.025,
            satin('#8f5a36'),
          ),
          rope(
            [
              [-0.06, 1.05, 0.66],
              [-0.1, 0.8, 0.75],
              [-0.06, 0.54, 0.76],
            ],
            0.025,
            satin('#8f5a36'),
          ),
          ...[
            [0.12, 0.52],
            [-0.06, 0.44],
          ].map(([x, y]) => put(drum(0.05, 0.14, metal('#eec27e'), 0.02), { at: [x, y, 0.77] })),
          rope(
            [
              [-0.58, 1.1, 0],
              [-0.72, 1.6, 0],
              [-0.4, 2.15, -0.1],
              [0.4, 2.15, -0.1],
              [0.72, 1.6, 0],
              [0.58, 1.1, 0],
            ],
            0.045,
            satin('#8f5a36'),
          ),
        ),
        { turn: -10 },
      ),
      view: { rise: 18 },
    }
  },
  // The product of the two cosines changes sign along diagonal lines, which gives the quilted
  // diamonds. It moves the surface by up to 0.014, inwards where positive, as at the centre. The
  // lift of 0.54 covers half the height plus that bulge. The clasp beads use x for z too: side by
  // side at 0.14 they would overlap with a radius of 0.085, but on the diagonal they are about 0.2
  // apart.
  clutch: () => {
    const silk = satin('#7b5fc0')
    return {
      place: stage('#d9cdf2', '#efe8fb', 1.4),
      goods: put(
        group(
          put(
            sculpted(
              (x, y, z) =>
                brick(1.8, 1.05, 0.42, 0.2)(x, y, z) + 0.014 * Math.cos(x * 18 + y * 18) * Math.cos(x * 18 - y * 18),
              { from: [-1.05, -0.65, -0.35], to: [1.05, 0.65, 0.35], cells: 120 },
              silk,
            ),
            { at: [0, 0.54, 0] },
          ),
          put(box(1.62, 0.08, 0.2, metal('#f0cf95'), 0.03), { at: [0, 1.02, 0] }),
          ...[-0.07, 0.07].map((x) => put(ball(0.085, gloss('#fff6ea')), { at: [x, 1.16, x] })),
          rope(
            [
              [-0.8, 1, 0.1],
              [-0.9, 0.62, 0.34],
              [-0.84, 0.16, 0.56],
              [-0.5, 0.03, 0.8],
              [0, 0.03, 0.9],
              [0.5, 0.03, 0.8],
              [0.84, 0.16, 0.56],
              [0.9, 0.62, 0.34],
              [0.8, 1, 0.1],
            ],
            0.022,
            metal('#f0cf95'),
          ),
        ),
        { turn: -14 },
      ),
      view: { rise: 14 },
    }
  },
} satisfies Shelf
