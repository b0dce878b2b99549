/*
 * Models four desk goods, each in a function that builds its scene when called and returns a
 * place, a group of goods and a view. Parts are shaped around their own origin, positioned with
 * put and gathered with group, so moving a group carries its parts along. The globe gets its
 * surface from a function that turns a direction into a colour of three numbers, working from a
 * table of ovals that is only read.
 */
import { globe, gloss, matte, metal, printed, sans, satin, wood, type Colour } from '../materials'
import { drape, table } from '../places'
import { ball, box, disc, drum, group, hoop, outline, plate, put, sticker, turned } from '../shapes'
import { egg, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/** Land as ovals that run into each other: longitude and latitude of the middle, reach in both, in degrees. */
const lands = [
  [92, 50, 44, 17],
  [62, 58, 34, 12],
  [110, 33, 13, 12],
  [78, 20, 7, 11],
  [102, 17, 6, 10],
  [46, 25, 10, 11],
  [142, 64, 26, 7],
  [16, 52, 17, 8],
  [24, 64, 10, 7],
  [-4, 40, 5, 4],
  [6, 17, 22, 14],
  [26, -8, 12, 22],
  [134, -25, 17, 9],
  [138, 37, 2.5, 6],
  [102, 0, 4, 3],
  [114, 0, 6, 5],
  [141, -5, 8, 3.5],
  [122, 13, 2.5, 5],
  [47, -19, 2.5, 6],
  [-2, 54, 2.5, 4],
  [172, -42, 3, 5],
  [-100, 52, 30, 14],
  [-97, 36, 17, 9],
  [-101, 22, 6, 7],
  [-150, 64, 13, 6],
  [-41, 73, 12, 8],
  [-60, -9, 16, 14],
  [-66, -34, 6, 16],
]

/** The colour of the earth in a direction; East Asia looks at the viewer. */
const earth = (x: number, y: number, z: number): [number, number, number] => {
  // The direction (0, 0, 1) gives east 100 and north 0, which falls in the small oval around 102,
  // 0 and comes out green. East runs from -80 to 280, so it has to be wrapped before it is
  // compared with a longitude. The direction must have length 1, because asin takes y as the sine
  // of the latitude.
  const [east, north] = [(Math.atan2(x, z) * 180) / Math.PI + 100, (Math.asin(y) * 180) / Math.PI]
  if (north < -72 || north > 82) return [245, 250, 252]
  // The ripples add at most 0.13 either way, which frays the edges of the ovals. They are the
  // start value of the sum, so they count once and not once per oval.
  const coast =
    0.05 * Math.sin(east / 3.1 + north / 5) +
    0.05 * Math.sin(north / 2.3 - east / 4.7) +
    0.03 * Math.sin(east / 1.7 - north / 1.9)
  const height = lands.reduce((sum, [longitude, latitude, width, depth]) => {
    // Wraps the gap into -180 up to 180, so an oval is reached the short way round. East 280
    // against longitude -100 gives 560, then 200, then 20 degrees. The second remainder is needed
    // because % keeps the sign of a negative number.
    const away = ((((east - longitude + 180) % 360) + 360) % 360) - 180
    // An oval adds 1 at its middle and about 0.33 at its full reach, so the 0.38 shoreline of a
    // lone oval runs just inside that reach.
    return sum + Math.exp(-1.1 * ((away / width) ** 2 + ((north - latitude) / depth) ** 2))
  }, coast)
  // A lone oval peaks at 1 plus 0.13 of ripple, so the sandy tone needs ovals that overlap. The
  // limits are tested from high to low; with the next test first, sand would turn green.
  if (height > 1.15) return [222, 198, 132]
  if (height > 0.38) return [134, 194, 110]
  return height > 0.3 ? [126, 202, 232] : [72, 158, 214]
}

export const stationery = {
  pencils: () => {
    const colours = ['#ef5b5b', '#ff9f4a', '#ffd24a', '#62c07f', '#4fa3e0', '#8f7fe0', '#f58fb8']
    const pencil = (colour: Colour) => {
      // The profile starts and ends at radius 0, which closes both ends. Pieces that meet must
      // share a radius: 0.075 between barrel and cone, 0.026 between cone and lead.
      const body = (low: number, high: number, length: number, material: ReturnType<typeof satin>) => {
        const part = turned(
          [
            [0, 0],
            [low, 0],
            [high, length],
            [0, length],
          ],
          material,
          0.001,
        )
        return part
      }
      return group(
        body(0.075, 0.075, 1.2, gloss(colour)),
        put(body(0.075, 0.026, 0.2, matte('#f0cfa0')), { at: [0, 1.2, 0] }),
        put(body(0.026, 0.004, 0.07, satin(colour)), { at: [0, 1.4, 0] }),
      )
    }
    // One angle of index * 0.9 radians sets both spot and tilt, so index 0 stands at z 0.2 with
    // tip 10 and no sideways lean. Seven pencils end at 5.4, short of a full turn of 6.28, so no
    // two share a spot. The loose pencil lies at 0.08 because its radius is 0.075.
    return {
      place: table('#e6c39c', '#fbe0e6'),
      goods: group(
        turned(
          [
            [0, 0],
            [0.42, 0, 0.04],
            [0.42, 0.85, 0.02],
            [0.38, 0.85, 0.01],
            [0.38, 0.1],
            [0, 0.1],
          ],
          gloss('#5fc0b8'),
        ),
        ...colours.map((colour, index) =>
          put(pencil(colour), {
            at: [Math.sin(index * 0.9) * 0.2, 0.1, Math.cos(index * 0.9) * 0.2],
            lean: -Math.sin(index * 0.9) * 11,
            tip: Math.cos(index * 0.9) * 10,
          }),
        ),
        put(pencil('#ef5b5b'), { at: [1.35, 0.08, 0.55], lean: 90, turn: 24 }),
      ),
      view: { rise: 18 },
    }
  },
  notebooks: () => {
    // Boxes stand on their base, so the heights stack: pages from 0.02 to 0.17, upper cover from
    // 0.165 to 0.19, label at 0.193. The small overlaps hide seams, and the band runs from -0.002
    // to 0.198 to show outside both covers.
    const book = (colour: Colour, words: string, ink: Colour) =>
      group(
        put(box(1.2, 0.15, 1.62, satin('#fffaf0'), 0.015), { at: [0.02, 0.02, 0] }),
        box(1.25, 0.025, 1.68, satin(colour), 0.01),
        put(box(1.25, 0.025, 1.68, satin(colour), 0.01), { at: [0, 0.165, 0] }),
        put(box(0.04, 0.19, 1.68, satin(colour), 0.015), { at: [-0.62, 0, 0] }),
        put(
          sticker(
            0.8,
            0.5,
            printed(400, 250, (pen) => {
              // The 400 by 250 canvas has the same ratio as the 0.8 by 0.5 sticker, so the letters
              // are not stretched.
              pen.fillStyle = ink
              pen.textAlign = 'center'
              pen.font = `700 76px ${sans}`
              pen.fillText(words, 200, 110)
              pen.font = `400 34px ${sans}`
              pen.fillText('NOTEBOOK · 2027', 200, 180)
            }),
          ),
          { at: [0.02, 0.193, -0.2], tip: -90 },
        ),
        put(box(0.05, 0.2, 1.7, satin(ink), 0.01), { at: [0.48, -0.002, 0] }),
      )
    return {
      place: table('#cfe0d8', '#e9f2ed'),
      goods: group(
        put(book('#f7b7a3', '日常', '#8a3d2a'), { turn: 14 }),
        put(book('#7fb5a8', '灵感手帐', '#fdf6e3'), { at: [0.08, 0.2, 0.06], turn: -10 }),
        put(
          group(
            drum(0.055, 1.3, gloss('#2f3a5c'), 0.02),
            put(drum(0.058, 0.05, metal('#e8c27a')), { at: [0, 0.8, 0] }),
          ),
          { at: [0.75, 0.44, 0.65], tip: 90, turn: 152 },
        ),
      ),
      view: { rise: 46 },
    }
  },
  // Ball, hoop and axle lean as one group around the ball's middle. The axle reaches 0.8 each way,
  // past the ball's 0.68 to the hoop at 0.78.
  globe: () => ({
    place: table('#b98a62', '#f6dcae'),
    goods: group(
      put(drum(0.46, 0.12, wood('#8f5f3c', [0.3, 0.3], 1), 0.04), {}),
      put(drum(0.06, 0.34, metal('#e0b469'), 0.01), { at: [0, 0.1, 0] }),
      put(
        group(
          ball(0.68, globe(earth, 0.3, { clearcoat: 0.5 })),
          put(hoop(0.78, 0.028, metal('#e0b469'), 200), { lean: -100 }),
          put(drum(0.02, 1.6, metal('#e0b469'), 0.005), { at: [0, -0.8, 0] }),
        ),
        { at: [0, 1.2, 0], lean: -18 },
      ),
    ),
    view: { rise: 10 },
  }),
  palette: () => {
    const blobs = ['#ef5b5b', '#ff9f4a', '#ffd24a', '#62c07f', '#4fa3e0', '#8f7fe0', '#ffffff']
    const board = plate(
      outline([
        [-0.95, 0],
        [-0.7, 0.6],
        [0, 0.78],
        [0.75, 0.55],
        [1, 0],
        [0.7, -0.5],
        [0.3, -0.45],
        [0.1, -0.62],
        [-0.4, -0.66],
      ]),
      0.08,
      wood('#dcae78', [0.5, 0.5], 1),
      0.03,
    )
    return {
      place: drape('#f5efe6'),
      goods: group(
        put(board, { at: [0, 0.05, 0], tip: -90 }),
        ...blobs.map((colour, index) => {
          // Runs the blobs in an arc from the left over the back to the right: index 0 lands at x
          // -0.64, z 0.18 and index 6 at x 0.67, z -0.07. Sine is negated because laying the board
          // flat turns its upward direction into -z.
          const angle = 3.5 - index * 0.56
          return put(
            sculpted(
              uneven(egg(0.15, 0.07, 0.13), 0.02, 12),
              { from: [-0.2, -0.12, -0.2], to: [0.2, 0.12, 0.2], cells: 26 },
              gloss(colour),
            ),
            { at: [Math.cos(angle) * 0.68, 0.12, -Math.sin(angle) * 0.5], turn: index * 40 },
          )
        }),
        put(disc(0.12, 0.02, satin('#efe5d8')), { at: [0.42, 0.085, 0.16], size: [1.2, 1, 0.9] }),
        ...[0, 1].map((index) =>
          put(
            group(
              drum(0.035, 1.35, gloss(index ? '#ef5b5b' : '#2f7fb8'), 0.01),
              put(drum(0.05, 0.18, metal('#d9dde2'), 0.01), { at: [0, 1.35, 0] }),
              put(
                turned(
                  [
                    [0, 0],
                    [0.05, 0],
                    [0.07, 0.12, 0.05],
                    [0, 0.32],
                  ],
                  matte('#6b4a36'),
                ),
                { at: [0, 1.52, 0] },
              ),
            ),
            { at: [-0.75 + index * 0.35, 0.15 + index * 0.04, 0.95], lean: -90, turn: 14 + index * 18 },
          ),
        ),
      ),
      view: { rise: 48, fill: 0.84 },
    }
  },
} satisfies Shelf
