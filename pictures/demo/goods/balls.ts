/*
 * Builds tabletop scenes of sports balls and badminton gear, one function per item, returning the
 * backdrop as `place`, the objects as `goods` and the framing as `view`. Shapes are built when an
 * entry is called, so two calls share no objects. Three of the scenes stand on the same lined
 * floor, and two of the balls get their seams from one helper that presses any curve onto a
 * sphere. The football instead computes a colour for each point of its skin. Heights follow radii:
 * a ball of radius 0.9 sits at y 0.9 so that it touches the floor.
 */
import { cloth, globe, gloss, matte, satin, type Colour } from '../materials'
import { ground, lawn, wall } from '../places'
import { ball, box, drum, group, hoop, outline, plate, put, rope, type Point } from '../shapes'
import { egg, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * Both strips carry the same turn of 8, which keeps them at right angles; change the two together.
 */
const court = (floor: Colour, line: Colour, back: Colour) =>
  group(
    ground(satin(floor)),
    put(box(14, 0.004, 0.16, satin(line), 0.001), { at: [0, 0, -1.1], turn: 8 }),
    put(box(0.16, 0.004, 14, satin(line), 0.001), { at: [-1.9, 0, 0], turn: 8 }),
    wall(matte(back), 5),
  )

/** Seams drawn around a ball as thin ropes. */
const seam = (radius: number, path: (angle: number) => Point, colour: Colour, width = 0.016) =>
  rope(
    Array.from({ length: 48 }, (_, index) => {
      // Dividing by 48 stops one step short of the full turn, so the first point is not repeated
      // at the end.
      const point = path((index / 48) * Math.PI * 2)
      const length = Math.hypot(...point)
      // Only the direction of a path point counts, because its length is replaced by the radius.
      // With radius 0.9, [1, 0, 0.97] has length 1.393 and becomes about [0.646, 0, 0.627]. A path
      // must never pass through the origin, where this would divide zero by zero.
      return point.map((value) => (value / length) * radius) as Point
    }),
    width,
    satin(colour),
    true,
  )

export const balls = {
  basketball: () => ({
    place: court('#d98a52', '#fff4e6', '#f4c79c'),
    goods: put(
      group(
        ball(0.9, cloth('#e8702a', 'leather', 10, 2)),
        seam(0.9, (angle) => [Math.cos(angle), 0, Math.sin(angle)], '#2b1d18'),
        seam(0.9, (angle) => [0, Math.cos(angle), Math.sin(angle)], '#2b1d18'),
        ...[-1, 1].map((side) =>
          seam(
            0.9,
            (angle) => [Math.cos(angle), Math.sin(angle) * 0.86, side * (0.62 + 0.35 * Math.cos(2 * angle))],
            '#2b1d18',
          ),
        ),
      ),
      { at: [0, 0.9, 0], turn: 28, lean: 18, tip: 12 },
    ),
    view: { rise: 12 },
  }),
  football: () => {
    // The faces of a football: twelve black ones with five corners, twenty white ones with six.
    const [long, short] = [(1 + Math.sqrt(5)) / 2, (Math.sqrt(5) - 1) / 2]
    // Gives twelve points: four sign pairs, each cycled through the three axes. The order of the
    // arguments matters, since (long, short) puts the white centres between the black ones.
    const rotated = (one: number, other: number) =>
      [0, 1, 2].flatMap((axis) =>
        [-1, 1].flatMap((a) =>
          [-1, 1].map((b) => {
            const point = [0, a * one, b * other]
            return [point[axis], point[(axis + 1) % 3], point[(axis + 2) % 3]]
          }),
        ),
      )
    // Scales a face normal to length 1 / distance, so the face with the largest dot product is the
    // one a ray from the centre leaves through. The smaller distance for white lets those faces
    // win more area.
    const face = (distance: number) => (point: number[]) =>
      point.map((value) => value / Math.hypot(...point) / distance)
    const black = rotated(1, long).map(face(0.9393))
    const white = [
      ...rotated(long, short),
      ...[-1, 1].flatMap((x) => [-1, 1].flatMap((y) => [-1, 1].map((z) => [x, y, z]))),
    ].map(face(0.9149))
    const skin = globe(
      (x, y, z) => {
        const reach = ([a, b, c]: number[]) => x * a + y * b + z * c
        // Black needs only its best score, but white needs its best two, because seams also run
        // between white neighbours.
        const [dark, ...light] = [Math.max(...black.map(reach)), ...white.map(reach).sort((one, other) => other - one)]
        if (dark > light[0]) return [32, 36, 46]
        // A narrow lead over the runner-up means the point is near an edge and turns grey. Black
        // has already returned, so the grey lies on the white side.
        return light[0] - Math.max(dark, light[1]) < 0.014 ? [176, 182, 194] : [255, 255, 255]
      },
      0.35,
      { clearcoat: 0.5 },
    )
    return {
      place: lawn('#bfe3f5'),
      goods: put(ball(0.8, skin), { at: [0, 0.8, 0], turn: 20, tip: 18 }),
      view: { rise: 12 },
    }
  },
  tennis: () => {
    const one = group(
      ball(0.36, cloth('#d3ea3a', 'fluff', 5, 3)),
      seam(
        0.362,
        (angle) => [
          Math.cos(angle) + 0.32 * Math.cos(3 * angle),
          Math.sin(angle) - 0.32 * Math.sin(3 * angle),
          0.95 * Math.sin(2 * angle),
        ],
        '#ffffff',
        0.015,
      ),
    )
    // The fourth ball rests on the other three: its centre is about 0.73 from each of theirs,
    // close to the diameter of 0.72.
    return {
      place: court('#2f78b8', '#ffffff', '#9fcbe8'),
      goods: group(
        put(one.clone(), { at: [-0.4, 0.36, 0.2], turn: 30 }),
        put(one.clone(), { at: [0.4, 0.36, 0.1], turn: 120, tip: 50 }),
        put(one.clone(), { at: [0.02, 0.36, 0.82], tip: 80 }),
        put(one.clone(), { at: [0.02, 0.93, 0.36], turn: 70, lean: 40 }),
      ),
      view: { rise: 20 },
    }
  },
  badminton: () => {
    const racket = (frame: Colour) =>
      group(
        put(hoop(0.62, 0.035, gloss(frame)), { at: [0, 2.35, 0], size: [0.82, 1.06, 1] }),
        ...Array.from({ length: 13 }, (_, index) => {
          const x = (index - 6) * 0.075
          // String ends follow the oval frame. The outermost x is 0.45, giving 0.64 * sqrt(1 -
          // 0.81), about 0.28; an x beyond 0.5 would give NaN.
          const high = 0.64 * Math.sqrt(1 - (x / 0.5) ** 2)
          return rope(
            [
              [x, 2.35 - high, 0],
              [x, 2.35 + high, 0],
            ],
            0.006,
            satin('#ffffff'),
          )
        }),
        ...Array.from({ length: 17 }, (_, index) => {
          const y = (index - 8) * 0.075
          const wide = 0.5 * Math.sqrt(Math.max(0, 1 - (y / 0.65) ** 2))
          return rope(
            [
              [-wide, 2.35 + y, 0],
              [wide, 2.35 + y, 0],
            ],
            0.006,
            satin('#ffffff'),
          )
        }),
        put(drum(0.028, 1.0, gloss('#ffffff'), 0.005), { at: [0, 0.72, 0] }),
        put(drum(0.065, 0.75, cloth('#2f3a5c', 'linen', 5), 0.02), {}),
      )
    // Taking the maximum with y - 0.03 slices the cork flat at 0.03, the height of the green ring.
    // The feathers step by 0.3927 radians, which is the 22.5 degrees used for their turn.
    const shuttle = group(
      put(
        sculpted(
          (x, y, z) => Math.max(egg(0.16, 0.16, 0.16)(x, y, z), y - 0.03),
          { from: [-0.2, -0.2, -0.2], to: [0.2, 0.1, 0.2], cells: 30 },
          satin('#fff3e0'),
        ),
        {},
      ),
      put(hoop(0.155, 0.014, satin('#2fa86a')), { at: [0, 0.03, 0], tip: 90 }),
      ...Array.from({ length: 16 }, (_, index) =>
        put(
          plate(
            outline(
              [
                [-0.03, 0.05],
                [0.03, 0.05],
                [0.085, 0.5],
                [0, 0.58],
                [-0.085, 0.5],
              ],
              false,
            ),
            0.01,
            satin('#ffffff'),
            0.003,
          ),
          { at: [Math.sin(index * 0.3927) * 0.12, 0, Math.cos(index * 0.3927) * 0.12], turn: index * 22.5, tip: 20 },
        ),
      ),
    )
    return {
      place: court('#4aa57c', '#ffffff', '#a8dcc2'),
      goods: group(
        put(racket('#ff6a4a'), { at: [-0.75, 0.07, 1.0], tip: -84, turn: -32 }),
        put(racket('#3f7fe0'), { at: [0.85, 0.13, 1.1], tip: -82, turn: 30 }),
        put(shuttle, { at: [0.02, 0.2, 1.05], lean: 66, turn: 30 }),
      ),
      view: { rise: 52, fill: 0.84 },
    }
  },
} satisfies Shelf
