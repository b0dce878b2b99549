/*
 * Builds seven home scenes, one for each function in the exported object, returning a place and
 * goods with optional view or light settings. Turned profiles are lists of radius and height
 * pairs, and many run up the outside and back down the inside to give a rim its thickness. Soft
 * forms are fields instead, negative inside and positive outside, sampled within a box that must
 * enclose the whole form. Finished parts are stacked by hand-set heights, often overlapping
 * slightly so that no gap shows at a joint.
 */
import { cloth, gloss, marble, matte, metal, satin, wood } from '../materials'
import { label } from '../labels'
import { drape, ground, leafShade, sweep, table, wall } from '../places'
import { box, disc, drum, group, outline, plate, put, turned, wrap } from '../shapes'
import { brick, egg, joined, moved, sculpted, stuffed, type Field } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * Built once when the module loads and cloned for each leaf of the plant. The base point is at the
 * origin, so tipping, turning and stretching a clone leaves its foot in place.
 */
const blade = plate(
  outline([
    [0, 0],
    [0.13, 0.4],
    [0.1, 0.85],
    [0, 1.15],
    [-0.1, 0.85],
    [-0.13, 0.4],
  ]),
  0.02,
  satin('#4f9a58'),
)

export const livingRoom = {
  // Seat, back and arms melt into one body with a blend of 0.16, while the seat pad stays a
  // separate box so its edge remains crisp. The legs end at 0.6, just above the seat's underside
  // at 0.58, which hides their tops. Multiplying by x and z splays the four legs in mirrored
  // directions.
  armchair: () => ({
    place: sweep(matte('#dfe7d8')),
    goods: group(
      sculpted(
        joined(
          0.16,
          moved(brick(1.15, 0.28, 1.1, 0.13), [0, 0.72, 0]),
          moved(brick(1.2, 1.1, 0.26, 0.13), [0, 1.2, -0.5]),
          ...[-1, 1].map((side) => moved(brick(0.24, 0.55, 1.1, 0.12), [side * 0.64, 0.86, 0])),
        ),
        { from: [-0.9, 0.45, -0.75], to: [0.9, 1.9, 0.7], cells: 90 },
        cloth('#4f8f82', 'linen', 6, 1.2),
      ),
      put(box(0.95, 0.18, 0.9, cloth('#5fa394', 'linen', 6, 1.2), 0.08), { at: [0, 0.84, 0.08] }),
      ...[-1, 1].flatMap((x) =>
        [-1, 1].map((z) =>
          put(
            turned(
              [
                [0, 0],
                [0.035, 0],
                [0.06, 0.6],
                [0, 0.6],
              ],
              wood('#b9834f', [0.3, 0.3], 1),
            ),
            { at: [x * 0.52, 0, z * 0.42], lean: x * 7, tip: z * -6 },
          ),
        ),
      ),
      put(
        sculpted(
          stuffed(
            [
              [-0.34, -0.3],
              [0.34, -0.3],
              [0.34, 0.3],
              [-0.34, 0.3],
            ],
            0.13,
            0.3,
          ),
          { from: [-0.4, -0.4, -0.2], to: [0.4, 0.4, 0.2], cells: 40 },
          cloth('#ffc76a', 'linen', 6, 1.4),
        ),
        { at: [0.14, 1.3, -0.16], tip: -20, lean: 8 },
      ),
    ),
    view: { turn: 26, rise: 16 },
  }),
  // The shade is a bare two-point profile with no thickness, so side 2, three.js's double-sided
  // setting, is needed for its inner face to be drawn. Object.assign writes the glow onto the
  // cloth material itself, and emissive wants a colour object, hence the .color. The stem ends at
  // 1.1, inside the shade that starts at 0.98.
  lamp: () => ({
    place: table('#b98a62', '#5f8f98'),
    goods: group(
      turned(
        [
          [0, 0],
          [0.42, 0],
          [0.42, 0.08, 0.03],
          [0.12, 0.14, 0.05],
          [0.26, 0.42, 0.16],
          [0.1, 0.72, 0.08],
          [0.05, 0.8],
          [0.05, 1.1],
        ],
        gloss('#f7efe4'),
      ),
      put(
        turned(
          [
            [0.68, 0],
            [0.42, 0.72],
          ],
          Object.assign(cloth('#fff0cf', 'linen', 8, 0.8), {
            emissive: matte('#ffc773').color,
            emissiveIntensity: 0.7,
            side: 2,
          }),
        ),
        { at: [0, 0.98, 0] },
      ),
    ),
    light: { warmth: 0.08 },
  }),
  cushions: () => {
    /** Round in the middle, thin at the seam, its corners drawn out. */
    const filled: Field = (x, y, z) => {
      // Dividing by a width that grows with the other axis pulls out the corners: the seam lies at
      // 0.74 in the middle of a side but at about 0.80 in a corner.
      const [across, up] = [x / (0.74 + 0.1 * y * y), y / (0.74 + 0.1 * x * x)]
      // Falls from 1 at the centre to 0 at the seam. Both clamps matter: a negative base would
      // make the fractional power below NaN, and two negatives multiplied would puff up a false
      // belly past the corners.
      const belly = Math.max(0, 1 - across * across) * Math.max(0, 1 - up * up)
      // Stays 0 within the seam and grows outside it, which ends the cushion there.
      const beyond = Math.max(0, Math.abs(across) - 1, Math.abs(up) - 1)
      // The power 0.45 keeps it plump until close to the edge: at across 0.9 and up 0, belly is
      // 0.19 and the half thickness is still about 0.17 of the full 0.36. Subtracting 0.025 leaves
      // the seam a rounded edge, and the factor 0.6 flattens the slope without moving the surface.
      return (Math.hypot(Math.max(0, Math.abs(z) - 0.36 * belly ** 0.45), beyond) - 0.025) * 0.6
    }
    // The corners reach about 0.83 and the belly 0.385, so this box leaves a margin on every side.
    const cushion = (colour: string, weave: 'linen' | 'knit') =>
      sculpted(
        filled,
        { from: [-0.95, -0.95, -0.45], to: [0.95, 0.95, 0.45], cells: 90 },
        cloth(colour, weave, weave === 'knit' ? 2 : 6, weave === 'knit' ? 4 : 1.4),
      )
    return {
      place: group(ground(cloth('#efe6da', 'fluff', 6, 2)), wall(matte('#e8cdbf'), 3)),
      goods: group(
        put(cushion('#e07a5f', 'linen'), { at: [-0.42, 0.78, 0], tip: -12, turn: 10, lean: 4 }),
        put(cushion('#f4e3c4', 'knit'), { at: [0.55, 0.68, 0.5], tip: -18, turn: -14, lean: -8, size: 0.88 }),
      ),
    }
  },
  // The profile turns inward at the lip and drops back to 1.02, which gives the neck a visible
  // inside. Stems start at 0.95, below that point, so their cut ends stay hidden. Tips cycle
  // through -9, 0 and 9 degrees to spread the bunch in depth.
  vase: () => ({
    place: group(ground(marble('#faf6f1', '#c9b8a4')), wall(matte('#e3d3c3'), 3), leafShade(7)),
    goods: group(
      turned(
        [
          [0, 0],
          [0.3, 0, 0.06],
          [0.52, 0.5, 0.36],
          [0.17, 1.02, 0.16],
          [0.24, 1.22, 0.04],
          [0.2, 1.22],
          [0.13, 1.02],
        ],
        satin('#f3ede4'),
        0.05,
      ),
      ...[-26, -12, 3, 17, 30].map((lean, index) =>
        put(
          group(
            put(drum(0.014, 1.1, matte('#a98556'), 0.005), {}),
            put(
              turned(
                [
                  [0, 0],
                  [0.07, 0.1, 0.06],
                  [0.06, 0.4, 0.1],
                  [0, 0.62],
                ],
                cloth(index % 2 ? '#e6c595' : '#f0d9b4', 'fluff', 6, 4),
              ),
              { at: [0, 0.72, 0] },
            ),
          ),
          { at: [0, 0.95, 0], lean: -lean, tip: (index % 3) * 9 - 9 },
        ),
      ),
    ),
  }),
  // The inner wall stops at 0.6 and closes to the centre, so the pot is filled to there and the
  // soil disc lies on it. Steps of 2.4 radians, about 137 degrees, are close to the golden angle
  // and keep leaves from lining up. Later leaves tip further, from 8 to about 57 degrees, and get
  // shorter.
  plant: () => ({
    place: table('#d3a677', '#f6ede0'),
    goods: group(
      turned(
        [
          [0, 0],
          [0.36, 0, 0.05],
          [0.5, 0.72, 0.03],
          [0.45, 0.72],
          [0.42, 0.6],
          [0, 0.6],
        ],
        matte('#f2a07b'),
      ),
      put(drum(0.42, 0.03, matte('#5a4030'), 0.01), { at: [0, 0.6, 0] }),
      ...Array.from({ length: 17 }, (_, index) =>
        put(blade.clone(), {
          at: [Math.cos(index * 2.4) * 0.1, 0.6, Math.sin(index * 2.4) * 0.1],
          turn: index * 137,
          tip: 8 + (index / 17) * 52,
          size: [1.5, 1.3 - index * 0.03, 1],
        }),
      ),
    ),
    view: { rise: 16 },
  }),
  // The cup's inner wall ends open at 0.76, and the wax disc, with the same 0.48 radius, closes
  // it. The label is wrapped at the cup's own radius of 0.52, so those two numbers must change
  // together.
  candle: () => ({
    place: drape('#e5ded4'),
    goods: group(
      turned(
        [
          [0, 0],
          [0.52, 0, 0.07],
          [0.52, 0.92, 0.02],
          [0.48, 0.92, 0.01],
          [0.48, 0.76],
        ],
        gloss('#5b4a44'),
      ),
      put(drum(0.48, 0.03, satin('#fff3dc'), 0.01), { at: [0, 0.74, 0] }),
      put(drum(0.015, 0.12, matte('#2a1a12'), 0.004), { at: [0, 0.76, 0] }),
      put(
        turned(
          [
            [0, 0],
            [0.05, 0.06, 0.04],
            [0.035, 0.15, 0.05],
            [0, 0.26],
          ],
          Object.assign(satin('#ffc04a'), { emissive: satin('#ffa21a').color, emissiveIntensity: 1.4 }),
        ),
        { at: [0, 0.86, 0] },
      ),
      wrap(
        0.52,
        0.2,
        0.46,
        label(0.86, 0.46, {
          brand: 'Quietude',
          name: '雪松香薰',
          line: '大豆蜡 · 200g',
          ground: '#fdf8ef',
          ink: '#4a3a34',
          serif: true,
        }),
        96,
      ),
      put(disc(0.56, 0.09, wood('#caa074', [0.6, 0.6], 1)), { at: [0.98, 0.52, -0.35], tip: 74, turn: 28 }),
    ),
    view: { rise: 26 },
  }),
  // The clock is built lying flat and then tipped upright, so y is depth towards the viewer here:
  // face, marks and hands sit at rising heights to avoid sharing a plane. 0.5236 is 30 degrees in
  // radians and matches the turn of index * 30; marks 0, 3, 6 and 9 are longer. A hand is shifted
  // by nearly half its length so its inner end lies under the hub, which ties its position to its
  // turn. Taking the maximum with -y cuts each bell to a dome.
  clock: () => ({
    place: table('#dcb58a', '#b9d6dd'),
    goods: group(
      put(
        group(
          put(drum(0.72, 0.34, gloss('#ff8f6b'), 0.1), {}),
          put(drum(0.6, 0.02, satin('#fffdf6'), 0.005), { at: [0, 0.335, 0] }),
          ...Array.from({ length: 12 }, (_, index) =>
            put(box(0.035, 0.012, index % 3 ? 0.07 : 0.13, satin('#3a2a33'), 0.004), {
              at: [Math.sin(index * 0.5236) * 0.5, 0.355, Math.cos(index * 0.5236) * 0.5],
              turn: index * 30,
            }),
          ),
          put(box(0.045, 0.015, 0.36, satin('#3a2a33'), 0.006), { at: [-0.11, 0.37, -0.1], turn: 52 }),
          put(box(0.035, 0.015, 0.48, satin('#3a2a33'), 0.006), { at: [0.14, 0.375, -0.16], turn: -40 }),
          put(drum(0.05, 0.05, satin('#ff5c3a'), 0.01), { at: [0, 0.35, 0] }),
        ),
        { at: [0, 0.86, 0], tip: 90 },
      ),
      ...[-1, 1].flatMap((side) => [
        put(drum(0.06, 0.3, gloss('#3a2a33'), 0.03), { at: [side * 0.42, 0.02, 0.16], lean: side * 24 }),
        put(
          sculpted(
            (x, y, z) => Math.max(egg(0.27, 0.27, 0.27)(x, y, z), -y),
            { from: [-0.3, -0.05, -0.3], to: [0.3, 0.3, 0.3], cells: 36 },
            metal('#f5c76a'),
          ),
          { at: [side * 0.42, 1.42, 0.16], lean: -side * 32 },
        ),
      ]),
    ),
  }),
} satisfies Shelf
