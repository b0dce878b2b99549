/*
 * Makes clothing scenes, hanging or folded, from distance functions turned into meshes and dressed
 * in woven materials. Hanging pieces start from a flat outline that stuffed gives some thickness,
 * while folded ones start from a rounded brick; slight unevenness keeps most of them from looking
 * machined. Canvas drawings supply prints and repeating patterns. Details such as hangers, belts
 * and stitches are placed by coordinates worked out from the garment, so they need adjusting
 * whenever its outline or position changes.
 */
import { Vector2 } from 'three'
import { cloth, matte, metal, patterned, printed, sans, satin, wood, type Colour } from '../materials'
import { stage, table, wall } from '../places'
import { box, group, plate, put, rope, type Spot } from '../shapes'
import { brick, ironed, sculpted, stuffed, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/** A painted wall close behind things that hang. */
const hung = (colour: Colour) => wall(matte(colour), 0.12)

/**
 * The width is half the span: 0.56 makes a bar 1.12 wide. Only x scales with it, so the slope gets
 * steeper on narrow hangers. Bar and hook share the point (0, 0.08), which joins them.
 */
const hanger = (width: number) =>
  group(
    rope(
      [
        [-width, -0.2, 0],
        [-width * 0.5, -0.02, 0],
        [0, 0.08, 0],
        [width * 0.5, -0.02, 0],
        [width, -0.2, 0],
      ],
      0.045,
      wood('#c9955f', [0.3, 0.3], 1),
    ),
    rope(
      [
        [0, 0.08, 0],
        [0, 0.26, 0],
        [0.1, 0.36, 0],
        [0.06, 0.5, 0],
        [-0.06, 0.5, 0],
      ],
      0.02,
      metal('#d9dde2'),
    ),
  )

/**
 * The sampling box follows the width with a margin of 0.1 but is fixed at 0.3 above and below the
 * centre, so a thickness close to 0.6 would be cut off. The corner radius is 0.48 of the
 * thickness, just under half, which gives almost fully round edges.
 */
const folded = (colour: Colour, weave: 'knit' | 'linen', width = 1.6, thickness = 0.3) =>
  sculpted(
    uneven(brick(width, thickness, 1.15, thickness * 0.48), 0.012, 4),
    { from: [-width / 2 - 0.1, -0.3, -0.75], to: [width / 2 + 0.1, 0.3, 0.75], cells: 80 },
    cloth(colour, weave, weave === 'knit' ? 3 : 7, weave === 'knit' ? 4 : 1.2),
  )

export const garments = {
  tShirt: () => {
    // The points go round the shirt in one direction, from the left of the neck by sleeve and hem
    // to the right and back through the neckline. Their order forms the outline, so a new point
    // belongs between its neighbours.
    const cut: Spot[] = [
      [-0.24, 1.02],
      [-0.5, 0.98],
      [-1.2, 0.52],
      [-0.98, 0.12],
      [-0.62, 0.32],
      [-0.64, -1.05],
      [0, -1.08],
      [0.64, -1.05],
      [0.62, 0.32],
      [0.98, 0.12],
      [1.2, 0.52],
      [0.5, 0.98],
      [0.24, 1.02],
      [0.14, 0.88],
      [0, 0.83],
      [-0.14, 0.88],
    ]
    // Both the cloth and the ironed print are made from this one shape, which lets the print
    // follow its bumps. The two are placed at the same spot and have to be moved together.
    const shirt = uneven(stuffed(cut, 0.09, 0.2), 0.012, 3.2)
    return {
      place: hung('#cfe3dc'),
      goods: group(
        put(
          sculpted(
            shirt,
            { from: [-1.3, -1.2, -0.2], to: [1.3, 1.15, 0.2], cells: 130 },
            cloth('#fffdf8', 'linen', 10, 0.6),
          ),
          { at: [0, 1.4, 0.12] },
        ),
        put(hanger(0.56), { at: [0, 2.42, 0.02] }),
        put(
          ironed(
            shirt,
            0.84,
            0.84,
            [0, 0.1],
            printed(
              390,
              390,
              (pen) => {
                pen.fillStyle = '#ff7a5c'
                pen.beginPath()
                pen.arc(195, 150, 112, 0, 7)
                pen.fill()
                pen.fillStyle = '#2f7f86'
                // Each wave is a closed ribbon 14 pixels high: the first loop draws the upper edge
                // to the right, the second returns along the lower edge to the left. Running both
                // the same way would make the outline cross itself. The waves come after the sun
                // so that they cover its lower part.
                for (let wave = 0; wave < 3; wave++) {
                  pen.beginPath()
                  for (let x = 60; x <= 330; x += 6) pen.lineTo(x, 170 + wave * 32 + Math.sin(x / 22) * 9)
                  for (let x = 330; x >= 60; x -= 6) pen.lineTo(x, 184 + wave * 32 + Math.sin(x / 22) * 9)
                  pen.fill()
                }
                pen.textAlign = 'center'
                pen.font = `700 44px ${sans}`
                pen.fillText('SUMMER TIDE', 195, 330)
              },
              0.9,
            ),
          ),
          { at: [0, 1.4, 0.12] },
        ),
      ),
      view: { rise: 2 },
    }
  },
  dress: () => {
    const cut: Spot[] = [
      [-0.3, 1.1],
      [-0.38, 0.7],
      [-0.34, 0.28],
      [-0.6, -0.4],
      [-0.88, -1.15],
      [-0.45, -1.24],
      [0, -1.2],
      [0.45, -1.24],
      [0.88, -1.15],
      [0.6, -0.4],
      [0.34, 0.28],
      [0.38, 0.7],
      [0.3, 1.1],
      [0.18, 0.84],
      [0, 0.78],
      [-0.18, 0.84],
    ]
    // The skirt adds a sine ripple to this smooth shape below y = 0.3. The ripple grows from
    // nothing there to its full 0.022 at about -0.41, so no step appears at the waist. Dividing x
    // by a value that rises from 0.42 at the waist to about 0.94 near the hem makes the pleats fan
    // out with the skirt.
    const pleats = stuffed(cut, 0.12, 0.22)
    return {
      place: hung('#f7ddd0'),
      goods: group(
        put(
          sculpted(
            (x, y, z) =>
              pleats(x, y, z) +
              (y < 0.3 ? Math.min(1, (0.3 - y) * 1.4) * 0.022 * Math.sin((x / (0.42 + (0.3 - y) * 0.36)) * 19) : 0),
            { from: [-1, -1.35, -0.25], to: [1, 1.2, 0.25], cells: 150 },
            patterned(cloth('#ffffff', 'linen', 4, 0.5), 4, (pen) => {
              pen.fillStyle = '#e8685a'
              pen.fillRect(0, 0, 256, 256)
              pen.fillStyle = '#fff5ea'
              // Two dots on the diagonal of the 256-pixel tile give staggered rows when it
              // repeats. With a radius of 24 they stay clear of the tile's edges, so none is cut.
              for (const [x, y] of [
                [64, 64],
                [192, 192],
              ]) {
                pen.beginPath()
                pen.arc(x, y, 24, 0, 7)
                pen.fill()
              }
            }),
          ),
          { at: [0, 1.5, 0.14] },
        ),
        put(box(0.72, 0.09, 0.3, satin('#b8433a'), 0.04), { at: [0, 1.74, 0.14] }),
        put(hanger(0.42), { at: [0, 2.68, 0.04] }),
        ...[-1, 1].map((side) =>
          rope(
            [
              [side * 0.27, 2.56, 0.16],
              [side * 0.25, 2.6, 0.1],
              [side * 0.25, 2.56, 0.02],
            ],
            0.03,
            satin('#e8685a'),
          ),
        ),
      ),
      view: { rise: 2 },
    }
  },
  // The first sweater's centre is at 0.15, half its thickness, so it rests on the table. The
  // others follow at steps of 0.29, a little less than the thickness of 0.3, so they press into
  // each other. Small shifts and turns of -3, 0 and 3 degrees keep the pile from looking exact.
  sweaters: () => ({
    place: table('#dcb68c', '#e6d6c4', 3),
    goods: group(
      ...['#6f8f7a', '#f3e6d0', '#e08f6a', '#3f5470'].map((colour, index) =>
        put(folded(colour, 'knit'), {
          at: [(index % 2) * 0.05 - 0.02, 0.15 + index * 0.29, (index % 3) * 0.03],
          turn: (index % 3) * 3 - 3,
        }),
      ),
    ),
    view: { rise: 16, turn: -22 },
  }),
  // The stitch lines repeat the pocket's outline about 0.04 further in. The pocket is tipped by
  // -90 degrees to lie flat, which turns its y into -z: its point at y = -0.4 lands at z = 0.45,
  // and the stitches meet at 0.41.
  jeans: () => {
    const denim = patterned(cloth('#ffffff', 'linen', 5, 2.2), 5, (pen) => {
      pen.fillStyle = '#3f689c'
      pen.fillRect(0, 0, 256, 256)
      // The 45-degree lines start as far left as -256, because a line leaning to the right would
      // otherwise leave the lower left corner of the tile bare. Every third one is dark, the rest
      // are light.
      for (let line = 0; line < 64; line++) {
        pen.strokeStyle = line % 3 ? 'rgba(255,255,255,.2)' : 'rgba(20,40,90,.35)'
        pen.lineWidth = 2
        pen.beginPath()
        pen.moveTo(line * 8 - 256, 0)
        pen.lineTo(line * 8, 256)
        pen.stroke()
      }
    })
    const thread = satin('#f0a54a')
    // Spots here are x and z on the lying fabric, with the height passed separately.
    const stitches = (from: Spot, to: Spot, y: number) =>
      Array.from({ length: 16 }, (_, index) => {
        // The half step keeps stitches off both ends, so two seams that meet in a corner do not
        // pile up there.
        const part = (index + 0.5) / 16
        // The stitch is long in z, so its turn is measured from the z axis: a seam going 0.3 in x
        // and 0.14 in z is turned by about 65 degrees.
        return put(box(0.014, 0.012, 0.05, thread, 0.004), {
          at: [from[0] + (to[0] - from[0]) * part, y, from[1] + (to[1] - from[1]) * part],
          turn: (Math.atan2(to[0] - from[0], to[1] - from[1]) * 180) / Math.PI,
        })
      })
    const fold = (width: number, height: number) =>
      put(
        sculpted(
          uneven(brick(width, 0.17, height, 0.085), 0.01, 4.4),
          { from: [-0.9, -0.2, -1], to: [0.9, 0.2, 1], cells: 80 },
          denim,
        ),
        { at: [0, 0.09, 0] },
      )
    return {
      place: stage('#f0d9b8', '#fbeedb', 1.65),
      goods: put(
        group(
          fold(1.46, 1.7),
          put(fold(1.42, 1.66), { at: [0, 0.25, 0.02] }),
          put(fold(1.4, 1.62), { at: [0, 0.41, 0] }),
          put(box(1.4, 0.06, 0.2, denim, 0.025), { at: [0, 0.48, -0.71] }),
          ...[-0.5, 0, 0.5].map((x) => put(box(0.07, 0.09, 0.25, denim, 0.02), { at: [x, 0.475, -0.71] })),
          put(
            plate(
              [
                [-0.34, 0.36],
                [0.34, 0.36],
                [0.34, -0.24],
                [0, -0.4],
                [-0.34, -0.24],
              ].map(([x, y]) => new Vector2(x, y)),
              0.04,
              denim,
              0.015,
            ),
            { at: [0.22, 0.5, 0.05], tip: -90 },
          ),
          ...stitches([-0.08, -0.26], [-0.08, 0.27], 0.525),
          ...stitches([0.52, -0.26], [0.52, 0.27], 0.525),
          ...stitches([-0.08, 0.27], [0.22, 0.41], 0.525),
          ...stitches([0.52, 0.27], [0.22, 0.41], 0.525),
          ...stitches([-0.08, -0.23], [0.52, -0.23], 0.525),
          ...stitches([-0.66, -0.57], [0.66, -0.57], 0.505),
          put(box(0.4, 0.03, 0.24, cloth('#b9763f', 'leather', 6, 1), 0.01), { at: [0.25, 0.52, -0.7] }),
        ),
        { turn: 24 },
      ),
      view: { rise: 40 },
    }
  },
} satisfies Shelf
