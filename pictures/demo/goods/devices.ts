/*
 * Builds desk gadgets as 3D scenes from boxes, slabs, drums and a few sculpted or bent shapes.
 * Displays begin as functions that paint on a 2D canvas; `screen` turns such a painting into a
 * glowing material, which is stuck just in front of the body. Painters can be chained on one pen,
 * as the phone does, and then their order matters because a clip affects what follows. Positions
 * are mostly worked out from the size of the part beneath, so dimensions and offsets need changing
 * together.
 */
import type { MeshPhysicalMaterial } from 'three'
import { cloth, gloss, matte, metal, printed, sans, satin, type Colour } from '../materials'
import { ground, stage, wall } from '../places'
import { box, drum, group, outline, plate, put, slab, sticker } from '../shapes'
import { brick, carved, egg, joined, moved, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

const desk = (top: Colour, back: Colour) => group(ground(matte(top)), wall(matte(back), 3))

/** A screen that shines by itself. */
const screen = (width: number, height: number, draw: (pen: CanvasRenderingContext2D) => void) => {
  // The picture serves as both the surface colour and the emissive map. The emissive colour has to
  // be white because three.js multiplies the map by it, and the default black would cancel the
  // glow.
  const material = printed(width, height, draw, 0.12)
  Object.assign(material, {
    emissive: satin('#ffffff').color,
    emissiveMap: material.map,
    emissiveIntensity: 0.55,
  } satisfies Partial<MeshPhysicalMaterial>)
  return material
}

const skyline =
  (colours: Colour[], hour = '09:41') =>
  (pen: CanvasRenderingContext2D) => {
    // Sizes come from the canvas, so one painter suits both the tall phone and the wide laptop.
    const { width, height } = pen.canvas
    const sky = pen.createLinearGradient(0, 0, width, height)
    // Stops are spread evenly from 0 to 1, so three colours land at 0, 0.5 and 1. At least two are
    // needed: a single one gives 0 / 0, and addColorStop throws on NaN.
    colours.forEach((colour, index) => sky.addColorStop(index / (colours.length - 1), colour))
    pen.fillStyle = sky
    pen.fillRect(0, 0, width, height)
    // Hills go from back to front, each lower and more opaque than the last: base lines at 0.62,
    // 0.73 and 0.84 of the height.
    for (let hill = 0; hill < 3; hill++) {
      pen.fillStyle = `rgba(255,255,255,${0.16 + hill * 0.1})`
      pen.beginPath()
      pen.moveTo(0, height)
      for (let x = 0; x <= width; x += 8)
        pen.lineTo(x, height * (0.62 + hill * 0.11) + Math.sin(x / (width * 0.16) + hill * 2) * height * 0.05)
      // Steps of 8 may stop short of the edge, at 448 for a width of 450, so the path is taken to
      // the exact corner before filling.
      pen.lineTo(width, height)
      pen.fill()
    }
    pen.fillStyle = '#fff'
    pen.textAlign = 'center'
    // The smaller limit wins: 450 by 985 gives 99 pixels from the width, 880 by 560 gives 112 from
    // the height.
    pen.font = `700 ${Math.min(width * 0.22, height * 0.2)}px ${sans}`
    pen.fillText(hour, width / 2, height * 0.3)
  }

/**
 * The clip stays on the pen after this returns, so call it before painting whatever should have
 * round corners.
 */
const rounded = (width: number, height: number, round: number) => (pen: CanvasRenderingContext2D) => {
  pen.beginPath()
  pen.roundRect(0, 0, width, height, round)
  pen.clip()
}

export const devices = {
  phone: () => {
    // Called once for the front and once for the back, so that both bodies have the same size.
    // With a depth of 0.11 the face lies at 0.055, and the screen at 0.058 clears it.
    const phone = (colour: Colour) => slab(0.98, 2.05, 0.11, 0.15, metal(colour, 0.32), 0.035)
    return {
      place: desk('#cfd8f5', '#dfe6fb'),
      goods: group(
        put(
          group(
            phone('#8ea2e8'),
            put(
              sticker(
                0.9,
                1.97,
                screen(450, 985, (pen) => {
                  rounded(450, 985, 56)(pen)
                  skyline(['#4b3fd8', '#9a5cf0', '#ff9ab0'])(pen)
                  pen.fillStyle = '#0b0b14'
                  pen.beginPath()
                  pen.roundRect(170, 22, 110, 30, 15)
                  pen.fill()
                }),
              ),
              { at: [0, 1.025, 0.058] },
            ),
          ),
          { at: [0.42, 0, 0.15], tip: -6, turn: -16 },
        ),
        put(
          group(
            phone('#8ea2e8'),
            put(slab(0.44, 0.46, 0.05, 0.11, metal('#7d92dc', 0.3), 0.02), { at: [-0.2, 1.5, 0.06] }),
            ...[
              [-0.3, 1.83],
              [-0.3, 1.62],
              [-0.09, 1.83],
            ].map(([x, y]) =>
              put(
                group(drum(0.085, 0.05, metal('#dfe4f5'), 0.01), put(drum(0.062, 0.055, gloss('#12131c'), 0.01), {})),
                { at: [x, y, 0.08], tip: 90 },
              ),
            ),
          ),
          { at: [-0.55, 0, -0.25], tip: -6, turn: 14 },
        ),
      ),
      view: { rise: 8 },
    }
  },
  watch: () => {
    const strap = cloth('#ff7f50', 'leather', 4, 0.4)
    return {
      place: stage('#a9d8cf', '#d9f0eb', 1.3),
      goods: put(
        group(
          put(box(0.92, 1.08, 0.26, metal('#b9bfc8', 0.28), 0.12), { at: [0, -0.54, -0.13] }),
          put(
            sticker(
              0.8,
              0.96,
              screen(400, 480, (pen) => {
                rounded(400, 480, 84)(pen)
                pen.fillStyle = '#0b0c12'
                pen.fillRect(0, 0, 400, 480)
                ;[
                  ['#ff4f6d', 150, 4.4],
                  ['#a8e84a', 118, 5.2],
                  ['#3fd0f0', 86, 3.6],
                ].forEach(([colour, radius, end]) => {
                  pen.strokeStyle = colour as string
                  pen.lineWidth = 24
                  pen.lineCap = 'round'
                  pen.beginPath()
                  // Angle 0 points right on a canvas, so -1.57 starts the ring at the top and
                  // `end` is the length of the arc: 4.4 radians is about 70 percent of a circle.
                  // Radii differ by 32 and lines are 24 wide, leaving gaps of 8.
                  pen.arc(200, 262, radius as number, -1.57, (end as number) - 1.57)
                  pen.stroke()
                })
                pen.fillStyle = '#fff'
                pen.font = `700 52px ${sans}`
                pen.textAlign = 'center'
                pen.fillText('10:08', 200, 76)
              }),
            ),
            { at: [0, 0, 0.134] },
          ),
          put(drum(0.07, 0.07, metal('#d9dde3'), 0.02), { at: [0.45, 0.14, 0], lean: -90 }),
          ...[1, -1].map((side) => {
            // The band starts as a flat plate, made anew for either side because its vertices are
            // rewritten below.
            const band = plate(
              outline(
                [
                  [-0.34, 0],
                  [0.34, 0],
                  [0.3, 1.05],
                  [0.22, 1.2],
                  [-0.22, 1.2],
                  [-0.3, 1.05],
                ],
                false,
              ),
              0.09,
              strap,
              0.03,
            )
            const points = band.geometry.getAttribute('position')
            // Length along the flat band becomes an angle, which curls it behind the case. On the
            // middle surface, y = 0 maps to height 0.46 and depth 0, while y = 1.2 maps to about
            // 0.89 and -0.83. `side` mirrors the height for the lower band.
            for (let index = 0; index < points.count; index++) {
              const [y, z] = [points.getY(index), points.getZ(index)]
              points.setXYZ(
                index,
                points.getX(index),
                side * (0.46 + Math.sin(y * 1.05) * (0.62 + z) * 0.72),
                -0.62 + Math.cos(y * 1.6) * (0.62 + z),
              )
            }
            // The normals still describe the flat plate and would light the curve wrongly.
            band.geometry.computeVertexNormals()
            // Mirroring reverses the winding of the lower band's triangles, so the shared material
            // has to draw both sides.
            strap.side = 2
            return band
          }),
        ),
        { at: [0, 1.02, 0.2], turn: -24, tip: -8 },
      ),
      view: { rise: 10 },
    }
  },
  keyboard: () => {
    const [key, accent, other] = [satin('#fff8ee'), satin('#ff8a6b'), satin('#b9d8cf')]
    const keys = [15, 14, 13, 12].flatMap((count, row) =>
      Array.from({ length: count }, (_, index) => {
        // Rows have different counts but fill the same 2.72, so keys widen from about 0.18 to
        // 0.23. The 0.035 taken off below becomes the gap, and centres start half a key in from
        // -1.36.
        const width = 2.72 / count
        const material = index === 0 || index === count - 1 ? other : key
        return put(box(width - 0.035, 0.11, 0.165, material, 0.035), {
          at: [-1.36 + width * (index + 0.5), 0.16, -0.31 + row * 0.2],
        })
      }),
    )
    return {
      place: desk('#f3dccb', '#f9ece2'),
      goods: put(
        group(
          box(2.9, 0.18, 1.18, satin('#f0d6c2'), 0.07),
          ...keys,
          put(box(1.3, 0.11, 0.165, accent, 0.035), { at: [0, 0.16, 0.49] }),
          ...[-1.2, -0.9, 0.85, 1.05, 1.25].map((x) =>
            put(box(x < 0 ? 0.24 : 0.165, 0.11, 0.165, other, 0.035), { at: [x, 0.16, 0.49] }),
          ),
        ),
        { turn: 18 },
      ),
      view: { rise: 44, fill: 0.82 },
    }
  },
  mouse: () => {
    // Two overlapping eggs merge into one body, the second set 0.4 towards positive z. The buttons
    // are at the negative end, hence the view's turn of 170.
    const shell = joined(0.2, egg(0.52, 0.42, 0.85), moved(egg(0.46, 0.34, 0.5), [0, 0, 0.4]))
    // The body is cut flat at y = 0 before a thin groove and a wider slot are carved from it. The
    // slot and the wheel share z = -0.48; move them together.
    return {
      place: desk('#bcd7ee', '#d9e9f6'),
      goods: put(
        group(
          sculpted(
            carved(
              0.02,
              (x, y, z) => Math.max(shell(x, y, z), -y),
              moved(brick(0.025, 0.5, 0.9, 0.01), [0, 0.5, -0.5]),
              moved(brick(0.2, 1, 0.36, 0.08), [0, 0.6, -0.48]),
            ),
            { from: [-0.7, -0.05, -1], to: [0.7, 0.55, 1.1], cells: 120 },
            satin('#ffffff'),
          ),
          put(drum(0.12, 0.1, satin('#3f8fd0'), 0.03), { at: [0.05, 0.3, -0.48], lean: 90 }),
        ),
        { turn: 32 },
      ),
      view: { rise: 34, turn: 170 },
    }
  },
  // Key positions come from one index: 13 is column 1, row 1, at x = -0.72 and z = -0.28. The lid
  // is modelled with its lower edge at the origin, so tipping its group swings it about the hinge
  // near the rear edge of the base.
  laptop: () => ({
    place: desk('#d9cbe8', '#eae1f3'),
    goods: put(
      group(
        box(2.3, 0.09, 1.5, metal('#cfd3da', 0.34), 0.04),
        put(box(1.95, 0.012, 0.62, satin('#3b3e47'), 0.004), { at: [0, 0.085, -0.2] }),
        ...Array.from({ length: 48 }, (_, index) =>
          put(box(0.135, 0.016, 0.125, satin('#565a66'), 0.008), {
            at: [-0.88 + (index % 12) * 0.16, 0.095, -0.43 + Math.floor(index / 12) * 0.15],
          }),
        ),
        put(box(0.75, 0.01, 0.42, metal('#c1c6ce', 0.3), 0.004), { at: [0, 0.085, 0.45] }),
        put(
          group(
            box(2.3, 1.5, 0.06, metal('#cfd3da', 0.34), 0.03),
            put(sticker(2.2, 1.4, screen(880, 560, skyline(['#ff9a6b', '#f2688c', '#6a5ae0'], ''))), {
              at: [0, 0.75, 0.034],
            }),
          ),
          { at: [0, 0.06, -0.74], tip: -14 },
        ),
      ),
      { turn: -24 },
    ),
    view: { rise: 18 },
  }),
} satisfies Shelf
