/*
 * Builds household scenes from shared helpers for the wooden setting, cup handles and leaves. Each
 * entry is a function that returns a setting and goods, with view and light given only where a
 * scene needs its own. Materials and shapes are made inside the functions on every call, except
 * the leaf, which is made once on loading and cloned from then on.
 */
import { cloth, gloss, label, marble, matte, metal, satin, tiles, wood } from '../materials'
import { drape, ground, leafShade, sweep, wall } from '../places'
import { ball, box, brick, disc, drum, egg, group, hoop, joined, moved, outline, plate, put, rope, sculpted, stuffed, turned, uneven, wrap, type Point, type Spot } from '../shapes'
import type { Shelf } from '../studio'

const shelf = (board: string, colour: string) => group(ground(wood(board, [2, 2], 2)), wall(matte(colour), 3.2))

/**
 * The ring is squeezed to 0.85 across and stretched to 1.1 in height, which makes an upright oval.
 */
const handle = (radius: number, thickness: number, colour: string, at: Point) => put(hoop(radius, thickness, gloss(colour)), { at, size: [0.85, 1.1, 1] })

/**
 * The leaf starts at y 0, so tipping a clone swings it about its foot. Place only clones of it,
 * since this one object is shared by every call of the plant scene.
 */
const blade = plate(outline([[0, 0], [0.13, 0.4], [0.1, 0.85], [0, 1.15], [-0.1, 0.85], [-0.13, 0.4]]), 0.02, satin('#4f9a58'))

export const home: Shelf = {
  mugs: () => {
    // The profile climbs the outside, crosses the lip from 0.42 to 0.38 and comes down the inside
    // to the axis at 0.08, so wall and floor have real thickness.
    const mug = (colour: string) => group(turned([[0, 0], [0.4, 0, 0.08], [0.42, 0.86, 0.02], [0.38, 0.86, 0.02], [0.36, 0.1, 0.06], [0, 0.08]], gloss(colour)), handle(0.2, 0.05, colour, [0.5, 0.44, 0]))
    return {
      place: group(shelf('#e2bb8c', '#cfe0d8'), leafShade(2)),
      goods: group(put(mug('#f07a5c'), { at: [-0.5, 0, 0.25], turn: 24 }), put(mug('#fff6e6'), { at: [0.52, 0, 0.05], turn: -16 }), put(mug('#5f9ea0'), { at: [0.02, 0.0, -0.75], turn: 60 })),
      view: { rise: 22 },
    }
  },
  // The shade is a bare sloping line turned around the axis, with no thickness, and its foot at
  // 0.98 hides the top of the stem at 1.1. `Object.assign` changes the new cloth in place; the
  // second cloth is made only to take its colour object for the glow.
  lamp: () => ({
    place: shelf('#c9976a', '#f4d7b5'),
    goods: group(
      turned([[0, 0], [0.42, 0], [0.42, 0.08, 0.03], [0.12, 0.14, 0.05], [0.26, 0.42, 0.16], [0.1, 0.72, 0.08], [0.05, 0.8], [0.05, 1.1]], satin('#7fa39a')),
      put(turned([[0.68, 0], [0.42, 0.72]], Object.assign(cloth('#ffe9bf', 'linen', 8, 0.8), { emissive: cloth('#ffb45a').color, emissiveIntensity: 0.55, side: 2 })), { at: [0, 0.98, 0] }),
    ),
    light: { key: 1.3, sky: 1.5, warmth: 0.1 },
  }),
  cushions: () => {
    // The midpoints of the edges lie at 0.77 and the corners at 0.8, so the sides curve in
    // slightly and the corners stand out.
    const square: Spot[] = [[-0.8, -0.8], [0, -0.77], [0.8, -0.8], [0.77, 0], [0.8, 0.8], [0, 0.77], [-0.8, 0.8], [-0.77, 0]]
    // The weave sets both numbers of the cloth together: 2 and 4 for knit, 6 and 1.4 for linen.
    // The sculpting bounds of 0.9 leave a margin around the 0.8 outline; a larger outline needs
    // larger bounds.
    const cushion = (colour: string, weave: 'linen' | 'knit') => sculpted(stuffed(square, 0.3, 0.7), { from: [-0.9, -0.9, -0.4], to: [0.9, 0.9, 0.4], cells: 60 }, cloth(colour, weave, weave === 'knit' ? 2 : 6, weave === 'knit' ? 4 : 1.4))
    return {
      place: group(ground(cloth('#efe6da', 'fluff', 6, 2)), wall(matte('#e8cdbf'), 3)),
      goods: group(put(cushion('#e07a5f', 'linen'), { at: [-0.42, 0.78, 0], tip: -12, turn: 10, lean: 4 }), put(cushion('#f4e3c4', 'knit'), { at: [0.55, 0.68, 0.5], tip: -18, turn: -14, lean: -8, size: 0.88 })),
    }
  },
  // Stems start at 0.95, below the 1.22 rim, so their ends are hidden in the neck. The tip repeats
  // as -9, 0, 9, -9, 0, which spreads the fan in depth as well as sideways.
  vase: () => ({
    place: group(ground(marble('#faf6f1', '#c9b8a4')), wall(matte('#e3d3c3'), 3), leafShade(7)),
    goods: group(
      turned([[0, 0], [0.3, 0, 0.06], [0.52, 0.5, 0.36], [0.17, 1.02, 0.16], [0.24, 1.22, 0.04], [0.2, 1.22], [0.13, 1.02]], satin('#f3ede4'), 0.05),
      ...[-26, -12, 3, 17, 30].map((lean, index) => put(group(
        put(drum(0.014, 1.1, matte('#a98556'), 0.005), {}),
        put(turned([[0, 0], [0.07, 0.1, 0.06], [0.06, 0.4, 0.1], [0, 0.62]], cloth(index % 2 ? '#e6c595' : '#f0d9b4', 'fluff', 6, 4)), { at: [0, 0.72, 0] }),
      ), { at: [0, 0.95, 0], lean: -lean, tip: (index % 3) * 9 - 9 })),
    ),
  }),
  // Feet move round by 2.4 radians and blades turn by 137 degrees, both close to the golden angle,
  // so the leaves spread without forming rows. Later leaves lie flatter and shorter: the tip goes
  // from 8 to about 57 degrees and the height factor from 1.3 to 0.82.
  plant: () => ({
    place: shelf('#d3a677', '#f6ede0'),
    goods: group(
      turned([[0, 0], [0.36, 0, 0.05], [0.5, 0.72, 0.03], [0.45, 0.72], [0.42, 0.6], [0, 0.6]], matte('#f2a07b')),
      put(drum(0.42, 0.03, matte('#5a4030'), 0.01), { at: [0, 0.6, 0] }),
      ...Array.from({ length: 17 }, (_, index) => put(blade.clone(), { at: [Math.cos(index * 2.4) * 0.1, 0.6, Math.sin(index * 2.4) * 0.1], turn: index * 137, tip: 8 + (index / 17) * 52, size: [1.5, 1.3 - index * 0.03, 1] })),
    ),
    view: { rise: 16 },
  }),
  // The parts overlap in height: wax from 0.74 to 0.77 covers the end of the inner wall at 0.76,
  // the wick runs from 0.76 to 0.88, and the flame starts at 0.86. Read as degrees, 96 at radius
  // 0.52 is an arc of about 0.87, close to the label's 0.86 width, so the lettering keeps its
  // proportions.
  candle: () => ({
    place: drape('#e5ded4'),
    goods: group(
      turned([[0, 0], [0.52, 0, 0.07], [0.52, 0.92, 0.02], [0.48, 0.92, 0.01], [0.48, 0.76]], gloss('#5b4a44')),
      put(drum(0.48, 0.03, satin('#fff3dc'), 0.01), { at: [0, 0.74, 0] }),
      put(drum(0.015, 0.12, matte('#2a1a12'), 0.004), { at: [0, 0.76, 0] }),
      put(turned([[0, 0], [0.05, 0.06, 0.04], [0.035, 0.15, 0.05], [0, 0.26]], Object.assign(satin('#ffc04a'), { emissive: satin('#ffa21a').color, emissiveIntensity: 1.4 })), { at: [0, 0.86, 0] }),
      wrap(0.52, 0.2, 0.46, label(0.86, 0.46, { brand: 'Quietude', name: '雪松香薰', line: '大豆蜡 · 200g', ground: '#fdf8ef', ink: '#4a3a34', serif: true }), 96),
      put(disc(0.56, 0.09, wood('#caa074', [0.6, 0.6], 1)), { at: [0.98, 0.52, -0.35], tip: 74, turn: 28 }),
    ),
    view: { rise: 26 },
  }),
  // The handle's centre lies 1.5 from the middle of the pan, in the direction its 65 degree turn
  // points. Half its length is 0.675, so the inner end is at about 0.83, inside the 0.96 rim, and
  // no gap shows. Turn and position must change together.
  pan: () => ({
    place: group(ground(marble('#f6f4f0', '#a9a39a')), wall(tiles('#e6f0ea', '#c3d2ca', [9, 9]), 3.2)),
    goods: group(
      turned([[0, 0], [0.78, 0, 0.12], [0.96, 0.3, 0.03], [0.92, 0.3], [0.74, 0.06, 0.1], [0, 0.05]], satin('#f3d9b8')),
      put(turned([[0.74, 0], [0, 0.01]], satin('#57504b')), { at: [0, 0.06, 0] }),
      put(box(0.22, 0.09, 1.35, wood('#b98454', [0.3, 0.3], 1), 0.045), { at: [1.36, 0.2, 0.635], turn: 65 }),
      put(group(sculpted(uneven(egg(0.42, 0.05, 0.38), 0.01, 8), { from: [-0.5, -0.1, -0.5], to: [0.5, 0.1, 0.5], cells: 50 }, satin('#fffdf6')), put(ball(0.15, gloss('#ffb01f')), { at: [0.03, 0.04, 0], size: [1, 0.6, 1] })), { at: [-0.1, 0.11, 0.05] }),
    ),
    view: { rise: 34, fill: 0.86 },
  }),
  // Everything is placed around the centre of the pot, with foot and cups at -0.5; the outer lift
  // of 0.5 then sets them all on the table.
  teapot: () => ({
    place: group(ground(wood('#9c6b45', [2, 2])), wall(matte('#dcd9c5'), 3.2), leafShade(4)),
    goods: put(group(
      sculpted(joined(0.1, egg(0.62, 0.48, 0.62)), { from: [-0.7, -0.6, -0.7], to: [0.7, 0.6, 0.7], cells: 50 }, satin('#a5583c')),
      put(rope([[0.5, -0.05, 0], [0.78, 0.08, 0], [0.92, 0.36, 0]], 0.075, satin('#a5583c')), {}),
      put(hoop(0.27, 0.05, satin('#a5583c')), { at: [-0.72, 0.04, 0], size: [0.85, 1.1, 1] }),
      put(turned([[0.36, 0], [0.34, 0.06, 0.04], [0.08, 0.13, 0.05], [0.06, 0.18], [0.1, 0.26, 0.05], [0, 0.3]], satin('#a5583c')), { at: [0, 0.4, 0] }),
      put(drum(0.34, 0.1, satin('#a5583c'), 0.02), { at: [0, -0.5, 0] }),
      ...[[0.95, 0.62], [0.35, 0.95]].map(([x, z]) => put(turned([[0, 0], [0.12, 0], [0.2, 0.2, 0.06], [0.18, 0.2], [0.11, 0.04], [0, 0.04]], satin('#b5684a')), { at: [x, -0.5, z] })),
    ), { at: [0, 0.5, 0] }),
    view: { rise: 20 },
  }),
  // The face is built lying flat and tipped upright at the end, so y is depth here: dial, marks
  // and hands sit at rising heights to keep them from sharing a surface. 0.5236 is 30 degrees in
  // radians, matching the turn of each mark. Index 3 lands at x 0.5 with a turn of 90 and, like
  // every third, is longer. The bells are spheres cut off below y 0.
  clock: () => ({
    place: shelf('#dcb58a', '#b9d6dd'),
    goods: group(
      put(group(
        put(drum(0.72, 0.34, gloss('#ff8f6b'), 0.1), {}), put(drum(0.6, 0.02, satin('#fffdf6'), 0.005), { at: [0, 0.335, 0] }),
        ...Array.from({ length: 12 }, (_, index) => put(box(0.035, 0.012, index % 3 ? 0.07 : 0.13, satin('#3a2a33'), 0.004), { at: [Math.sin(index * 0.5236) * 0.5, 0.355, Math.cos(index * 0.5236) * 0.5], turn: index * 30 })),
        put(box(0.045, 0.015, 0.36, satin('#3a2a33'), 0.006), { at: [-0.11, 0.37, -0.1], turn: 52 }), put(box(0.035, 0.015, 0.48, satin('#3a2a33'), 0.006), { at: [0.14, 0.375, -0.16], turn: -40 }), put(drum(0.05, 0.05, satin('#ff5c3a'), 0.01), { at: [0, 0.35, 0] }),
      ), { at: [0, 0.86, 0], tip: 90 }),
      ...[-1, 1].flatMap((side) => [
        put(drum(0.06, 0.3, gloss('#3a2a33'), 0.03), { at: [side * 0.42, 0.02, 0.16], lean: side * 24 }),
        put(sculpted((x, y, z) => Math.max(egg(0.27, 0.27, 0.27)(x, y, z), -y), { from: [-0.3, -0.05, -0.3], to: [0.3, 0.3, 0.3], cells: 36 }, metal('#f5c76a')), { at: [side * 0.42, 1.42, 0.16], lean: -side * 32 }),
      ]),
    ),
  }),
  // Seat, back and arms overlap and are joined into one soft form. The legs reach 0.6, slightly
  // into the seat, whose underside is at 0.58. The signs of x and z lean each leg's top inwards,
  // so the feet stand apart.
  armchair: () => ({
    place: sweep(matte('#dfe7d8')),
    goods: group(
      sculpted(joined(0.16, moved(brick(1.15, 0.28, 1.1, 0.13), [0, 0.72, 0]), moved(brick(1.2, 1.1, 0.26, 0.13), [0, 1.2, -0.5]), ...[-1, 1].map((side) => moved(brick(0.24, 0.55, 1.1, 0.12), [side * 0.64, 0.86, 0]))), { from: [-0.9, 0.45, -0.75], to: [0.9, 1.9, 0.7], cells: 90 }, cloth('#4f8f82', 'linen', 6, 1.2)),
      put(box(0.95, 0.18, 0.9, cloth('#5fa394', 'linen', 6, 1.2), 0.08), { at: [0, 0.84, 0.08] }),
      ...[-1, 1].flatMap((x) => [-1, 1].map((z) => put(turned([[0, 0], [0.035, 0], [0.06, 0.6], [0, 0.6]], wood('#b9834f', [0.3, 0.3], 1)), { at: [x * 0.52, 0, z * 0.42], lean: x * 7, tip: z * -6 }))),
      put(sculpted(stuffed([[-0.34, -0.3], [0.34, -0.3], [0.34, 0.3], [-0.34, 0.3]], 0.13, 0.3), { from: [-0.4, -0.4, -0.2], to: [0.4, 0.4, 0.2], cells: 40 }, cloth('#ffc76a', 'linen', 6, 1.4)), { at: [0.14, 1.3, -0.16], tip: -20, lean: 8 }),
    ),
    view: { turn: 26, rise: 16 },
  }),
}
