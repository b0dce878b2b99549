/*
 * Builds sports scenes from shared helpers: a lawn with grass, a court with painted lines, and
 * seams laid over balls. Each entry is a function that returns a place, the goods and a view.
 * Round and soft goods are balls or fields meshed by sculpted, while rackets, strings and boards
 * are put together from ropes, hoops and plates. Many parts are modelled upright or centred on the
 * origin first, and the outer put then tilts and lowers the whole object into the scene.
 */
import { Mesh } from 'three'
import { cloth, dice, globe, gloss, matte, metal, satin, wood, type Colour } from '../materials'
import { ground, leafShade, sweep, wall } from '../places'
import { ball, box, drum, egg, group, hoop, joined, moved, outline, plate, put, rod, rope, sculpted, slab, turned, uneven, type Point } from '../shapes'
import type { Shelf } from '../studio'

/** Short grass around the goods. */
export const lawn = (sky: Colour) => {
  const chance = dice(17)
  const blade = plate(outline([[-0.012, 0], [0.012, 0], [0.004, 0.17], [0, 0.2]], false), 0.004, matte('#5fae3c'), 0.001)
  const tufts = [matte('#62b53f'), matte('#4f9f35'), matte('#79c44e')]
  // All blades share one geometry and three materials, and only the light Mesh objects are new,
  // which keeps 7000 of them affordable. Roots sit at -0.02 so that tilted blades don't hover. The
  // order of the chance calls decides which number feeds position, turn, tip and size.
  const blades = Array.from({ length: 7000 }, (_, index) => {
    const one = new Mesh(blade.geometry, tufts[index % 3])
    return put(one, { at: [(chance() - 0.5) * 10, -0.02, 2.6 - chance() * 5.4], turn: chance() * 360, tip: chance() * 40 - 20, size: 0.7 + chance() * 0.6 })
  })
  return group(ground(matte('#4f9a36'), 30), wall(matte(sky), 5, 30), ...blades)
}

const court = (floor: Colour, line: Colour, back: Colour) =>
  group(ground(satin(floor)), put(box(14, 0.004, 0.16, satin(line), 0.001), { at: [0, 0, -1.1], turn: 8 }), put(box(0.16, 0.004, 14, satin(line), 0.001), { at: [-1.9, 0, 0], turn: 8 }), wall(matte(back), 5))

/** Seams drawn around a ball as thin ropes. */
const seam = (radius: number, path: (angle: number) => Point, colour: Colour, width = 0.016) =>
  rope(Array.from({ length: 48 }, (_, index) => {
    const point = path((index / 48) * Math.PI * 2)
    // Dividing by the length puts every point on the ball, so a path needs to give only a
    // direction, but never the zero point. Angles stop at 47/48 of a turn, so the first point
    // isn't repeated.
    const length = Math.hypot(...point)
    return point.map((value) => (value / length) * radius) as Point
  }), width, satin(colour), true)

export const sports: Shelf = {
  // Two full circles cross at right angles, and a mirrored pair of curves bends around the sides.
  // After scaling to the ball, those curves lie about 0.63 from the middle seam at angle 0 and
  // 0.27 at a quarter turn.
  basketball: () => ({
    place: court('#d98a52', '#fff4e6', '#f4c79c'),
    goods: put(group(
      ball(0.9, cloth('#e8702a', 'leather', 10, 2)),
      seam(0.9, (angle) => [Math.cos(angle), 0, Math.sin(angle)], '#2b1d18'), seam(0.9, (angle) => [0, Math.cos(angle), Math.sin(angle)], '#2b1d18'),
      ...[-1, 1].map((side) => seam(0.9, (angle) => [Math.cos(angle), Math.sin(angle) * 0.86, side * (0.62 + 0.35 * Math.cos(2 * angle))], '#2b1d18')),
    ), { at: [0, 0.9, 0], turn: 28, lean: 18, tip: 12 }),
    view: { rise: 12 },
  }),
  football: () => {
    // The faces of a football: twelve black ones with five corners, twenty white ones with six.
    const [long, short] = [(1 + Math.sqrt(5)) / 2, (Math.sqrt(5) - 1) / 2]
    // Gives twelve points: four sign pairs of (0, one, other), each shifted through the three
    // axes.
    const rotated = (one: number, other: number) => [0, 1, 2].flatMap((axis) => [-1, 1].flatMap((a) => [-1, 1].map((b) => { const point = [0, a * one, b * other]; return [point[axis], point[(axis + 1) % 3], point[(axis + 2) % 3]] })))
    // Scales each face direction so that its dot product with a point reaches 1 on the face's
    // plane. The larger distance for black lowers its values a little, which sets the size of the
    // black faces.
    const face = (distance: number) => (point: number[]) => point.map((value) => value / Math.hypot(...point) / distance)
    const black = rotated(1, long).map(face(0.9393))
    // Twelve points plus the eight corners of a cube make twenty. Here long has to come first, so
    // that each white centre falls between three black ones.
    const white = [...rotated(long, short), ...[-1, 1].flatMap((x) => [-1, 1].flatMap((y) => [-1, 1].map((z) => [x, y, z])))].map(face(0.9149))
    const skin = globe((x, y, z) => {
      const reach = ([a, b, c]: number[]) => x * a + y * b + z * c
      // The face with the greatest reach owns the point. Sorting the white values also gives the
      // runner-up, which the seam test needs.
      const [dark, ...light] = [Math.max(...black.map(reach)), ...white.map(reach).sort((one, other) => other - one)]
      if (dark > light[0]) return [32, 36, 46]
      // Within 0.014 of a neighbouring face a white point turns grey and forms the seam. Black has
      // already returned, so seams take their width from the white side only.
      return light[0] - Math.max(dark, light[1]) < 0.014 ? [176, 182, 194] : [255, 255, 255]
    }, 0.35, { clearcoat: 0.5 })
    return {
      place: lawn('#bfe3f5'),
      goods: put(ball(0.8, skin), { at: [0, 0.8, 0], turn: 20, tip: 18 }),
      view: { rise: 12 },
    }
  },
  // The winding shifts by one layer of 0.085 per turn, so the spiral runs on where atan2 jumps,
  // and the groove sinks 0.03 into the ends. The straps are offset along the rolled mat's axis:
  // 1.08 radians is its turn of 62 degrees, so change both together.
  yogaMat: () => ({
    place: group(ground(wood('#dcb892', [2, 2])), wall(matte('#e9ddf2'), 3.4), leafShade(5)),
    goods: group(
      put(sculpted((x, y, z) => {
        const angle = Math.atan2(y, x)
        const radius = Math.hypot(x, y)
        const winding = Math.abs((((radius - (angle / (2 * Math.PI)) * 0.085) / 0.085) % 1) - 0.5)
        return Math.max(radius - 0.42, Math.abs(z) - 0.95 + (winding > 0.42 ? 0.03 : 0)) * 0.8
      }, { from: [-0.5, -0.5, -1.05], to: [0.5, 0.5, 1.05], cells: 130 }, matte('#9b7fd1')), { at: [0, 0.43, 0], turn: 62 }),
      ...[-0.5, 0.5].map((z) => put(hoop(0.435, 0.028, cloth('#4f3d78', 'linen', 4)), { at: [Math.sin(1.08) * z, 0.43, Math.cos(1.08) * z], turn: 62 })),
      put(box(0.62, 0.42, 0.34, matte('#ffc27a'), 0.05), { at: [0.95, 0, 0.75], turn: -20 }),
    ),
    view: { rise: 22 },
  }),
  dumbbells: () => {
    // With lean 90 a drum extends towards -x from its position, so each is shifted by half its
    // length: the bar of 1.0 sits at 0.5 and runs to -0.5. Its ends stay hidden inside the
    // weights, which begin at 0.41.
    const bell = (colour: Colour) => group(
      ...[-1, 1].map((side) => put(group(put(drum(0.4, 0.42, matte(colour), 0.1), { lean: 90, at: [0.21, 0, 0] }), put(drum(0.2, 0.02, metal('#d9dde2'), 0.005), { lean: 90, at: [side * 0.215 + (side > 0 ? 0.01 : 0), 0, 0] })), { at: [side * 0.62, 0, 0] })),
      put(drum(0.11, 1.0, metal('#cfd4da', 0.3), 0.02), { lean: 90, at: [0.5, 0, 0] }),
    )
    return {
      place: sweep(matte('#ffb3a1')),
      goods: group(put(bell('#3a4a78'), { at: [0, 0.4, -0.3], turn: 24 }), put(bell('#3a4a78'), { at: [0.15, 0.4, 0.75], turn: -18 })),
      view: { rise: 24 },
    }
  },
  badminton: () => {
    // String lengths follow an ellipse just inside the frame, which is a hoop squeezed to about
    // 0.51 by 0.66. The outermost upright string, at x 0.45, reaches 0.28 either way.
    const racket = (frame: Colour) => group(
      put(hoop(0.62, 0.035, gloss(frame)), { at: [0, 2.35, 0], size: [0.82, 1.06, 1] }),
      ...Array.from({ length: 13 }, (_, index) => { const x = (index - 6) * 0.075; const high = 0.64 * Math.sqrt(1 - (x / 0.5) ** 2); return rope([[x, 2.35 - high, 0], [x, 2.35 + high, 0]], 0.006, satin('#ffffff')) }),
      ...Array.from({ length: 17 }, (_, index) => { const y = (index - 8) * 0.075; const wide = 0.5 * Math.sqrt(Math.max(0, 1 - (y / 0.65) ** 2)); return rope([[-wide, 2.35 + y, 0], [wide, 2.35 + y, 0]], 0.006, satin('#ffffff')) }),
      put(drum(0.028, 1.0, gloss('#ffffff'), 0.005), { at: [0, 0.72, 0] }), put(drum(0.065, 0.75, cloth('#2f3a5c', 'linen', 5), 0.02), {}),
    )
    // Sixteen feathers stand 22.5 degrees apart; 0.3927 is the same angle in radians, and the two
    // must agree for each feather to face outwards.
    const shuttle = group(
      put(sculpted((x, y, z) => Math.max(egg(0.16, 0.16, 0.16)(x, y, z), y - 0.03), { from: [-0.2, -0.2, -0.2], to: [0.2, 0.1, 0.2], cells: 30 }, satin('#fff3e0')), {}),
      put(hoop(0.155, 0.014, satin('#2fa86a')), { at: [0, 0.03, 0], tip: 90 }),
      ...Array.from({ length: 16 }, (_, index) => put(plate(outline([[-0.03, 0.05], [0.03, 0.05], [0.085, 0.5], [0, 0.58], [-0.085, 0.5]], false), 0.01, satin('#ffffff'), 0.003), { at: [Math.sin(index * 0.3927) * 0.12, 0, Math.cos(index * 0.3927) * 0.12], turn: index * 22.5, tip: 20 })),
    )
    return {
      place: court('#4aa57c', '#ffffff', '#a8dcc2'),
      goods: group(put(racket('#ff6a4a'), { at: [-0.75, 0.07, 1.0], tip: -84, turn: -32 }), put(racket('#3f7fe0'), { at: [0.85, 0.13, 1.1], tip: -82, turn: 30 }), put(shuttle, { at: [0.02, 0.2, 1.05], lean: 66, turn: 30 })),
      view: { rise: 52, fill: 0.84 },
    }
  },
  // The ring's centre lies just above the lid's top at 1.82, so its lower part sinks into the lid
  // and the rest forms a handle.
  bottle: () => ({
    place: group(ground(matte('#f7b58a')), wall(matte('#fbd9be'), 3), leafShade(1)),
    goods: group(
      turned([[0, 0], [0.4, 0, 0.06], [0.42, 1.25, 0.16], [0.3, 1.48, 0.06], [0.3, 1.54]], satin('#2f7f8f')),
      put(drum(0.42, 0.16, satin('#245f6c'), 0.04), { at: [0, 0, 0] }), put(drum(0.33, 0.3, satin('#f4efe6'), 0.05), { at: [0, 1.52, 0] }),
      put(hoop(0.2, 0.04, satin('#f4efe6')), { at: [0, 1.86, 0] }),
      put(plate(outline([[0, 0], [0.1, 0.22], [0.04, 0.2], [0.12, 0.46], [-0.06, 0.2], [0, 0.22], [-0.1, 0]], false), 0.012, satin('#ffffff'), 0.002), { at: [0, 0.5, 0.42] }),
    ),
    view: { rise: 8 },
  }),
  skateboard: () => {
    // The board is built standing up, with y along its length and the wheels on the -z side. The
    // final turn of 168 brings that underside round to the front. The stripes at z -0.046 stand
    // just proud of the deck, which is 0.09 thick.
    const deck = slab(0.78, 2.7, 0.09, 0.38, wood('#e2b27c', [0.4, 0.4], 1), 0.03)
    const wheels = [0.6, 2.1].flatMap((y) => [
      put(box(0.5, 0.08, 0.16, metal('#c9ced6', 0.3), 0.02), { at: [0, y, -0.19] }),
      ...[-0.3, 0.3].map((x) => put(group(drum(0.16, 0.16, gloss('#ff6f61'), 0.04), put(drum(0.07, 0.17, satin('#fff'), 0.01), {})), { at: [x + 0.08, y + 0.04, -0.25], lean: 90 })),
    ])
    const stripes = ['#ff6f61', '#ffd166', '#2f9fa8'].map((colour, index) => put(box(0.775, 0.2, 0.01, satin(colour), 0.002), { at: [0, 1.05 + index * 0.2, -0.046] }))
    return {
      place: group(ground(matte('#d4d7dc')), wall(matte('#f6cf57'), 2.4)),
      goods: put(group(deck, ...stripes, ...wheels), { at: [-0.1, 0.02, 0], lean: -24, turn: 168, tip: -8 }),
      view: { rise: 6 },
    }
  },
  // The walls are sloping planes that meet in a ridge at about y 1.32. The front leans back by
  // atan(0.32 / 0.72), about 24 degrees, so the door and its flaps use tip -24; a new slope needs
  // a new tip.
  tent: () => ({
    place: lawn('#ffd9b0'),
    goods: group(
      sculpted(uneven((x, y, z) => (Math.max(Math.abs(x) * 0.82 + y * 0.62 - 0.82, Math.abs(z) * 0.72 + y * 0.32 - 0.85, -y)) * 0.9, 0.004, 9), { from: [-1.2, -0.05, -1.4], to: [1.2, 1.45, 1.4], cells: 90 }, cloth('#ff8a4c', 'linen', 6, 0.8)),
      put(plate(outline([[-0.46, 0], [0.46, 0], [0, 1.12]], false), 0.02, matte('#4a3a44'), 0.005), { at: [0, 0.02, 1.19], tip: -24 }),
      ...[-1, 1].map((side) => put(plate(outline([[0, 1.14], [side * 0.5, 0], [side * 0.24, 0]], false), 0.03, cloth('#ffe0b8'), 0.01), { at: [0, 0.02, 1.2], tip: -24 })),
      ...[-1, 1].map((side) => rope([[side * 1.02, 0.02, 1.18], [0, 1.36, 0.6]], 0.03, satin('#fff1df'))),
    ),
    view: { turn: 28, rise: 14 },
  }),
  boxing: () => {
    const leather = Object.assign(cloth('#e0303a', 'leather', 3, 0.5), { clearcoat: 0.6 })
    const fist = joined(0.2, moved(egg(0.44, 0.5, 0.38), [0, 1.0, 0]), moved(egg(0.42, 0.3, 0.34), [0, 1.18, 0.14]), rod([0, 0.45, 0], [0, 0.8, 0], 0.32, 0.34))
    // The thumb is joined with 0.035 rather than the fist's 0.2. It sits on +x, so the second
    // glove is mirrored in x to bring its thumb to the inner side.
    const glove = group(
      sculpted(joined(0.035, fist, rod([0.34, 0.72, 0.24], [0.3, 1.06, 0.4], 0.15, 0.16)), { from: [-0.6, 0, -0.6], to: [0.7, 1.65, 0.7], cells: 90 }, leather),
      put(drum(0.34, 0.44, leather, 0.06), {}), put(drum(0.352, 0.22, satin('#ffffff'), 0.03), { at: [0, 0.1, 0] }),
    )
    return {
      place: sweep(matte('#8fb8d8')),
      goods: group(put(glove, { at: [-0.6, 0, 0], turn: -8, lean: 5 }), put(glove.clone(), { at: [0.6, 0, -0.1], turn: 8, lean: -5, size: [-1, 1, 1] })),
      view: { rise: 10 },
    }
  },
  tennis: () => {
    // The seam's radius is 0.002 more than the ball's, which keeps it from sinking in completely.
    // This ball only serves as a pattern for the clones.
    const one = group(
      ball(0.36, cloth('#d3ea3a', 'fluff', 5, 3)),
      seam(0.362, (angle) => [Math.cos(angle) + 0.32 * Math.cos(3 * angle), Math.sin(angle) - 0.32 * Math.sin(3 * angle), 0.95 * Math.sin(2 * angle)], '#ffffff', 0.015),
    )
    // The fourth ball rests in the hollow of the other three: its centre is about 0.73 from each
    // of theirs, just over the diameter of 0.72.
    return {
      place: court('#2f78b8', '#ffffff', '#9fcbe8'),
      goods: group(put(one.clone(), { at: [-0.4, 0.36, 0.2], turn: 30 }), put(one.clone(), { at: [0.4, 0.36, 0.1], turn: 120, tip: 50 }), put(one.clone(), { at: [0.02, 0.36, 0.82], tip: 80 }), put(one.clone(), { at: [0.02, 0.93, 0.36], turn: 70, lean: 40 })),
      view: { rise: 20 },
    }
  },
}
