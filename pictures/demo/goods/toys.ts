/*
 * Models ten toys and desk goods, each in a function that builds its scene on call and returns a
 * place, goods and a view. Two small helpers supply the floor and wall for most scenes; the others
 * choose their own place. Soft bodies are joined from simple forms and sculpted as one surface,
 * while hard parts are stacked by adding up heights from the floor at 0. Boxes and drums are
 * placed by their base but balls by their middle, so the two need different heights to rest on the
 * same surface.
 */
import { cloth, globe, gloss, matte, metal, printed, sans, satin, wood, type Colour } from '../materials'
import { drape, ground, stage, sweep, wall } from '../places'
import { ball, box, disc, drum, egg, group, hoop, joined, moved, outline, plate, put, rod, sculpted, slab, sticker, turned, uneven, type Point } from '../shapes'
import type { Shelf } from '../studio'

const nursery = (floor: Colour, back: Colour) => group(ground(cloth(floor, 'fluff', 7, 1.6)), wall(matte(back), 3.2))
const desk = (board: Colour, back: Colour) => group(ground(wood(board, [2, 2])), wall(matte(back), 3.2))

export const toys: Shelf = {
  teddy: () => {
    const fur = cloth('#ffffff', 'fluff', 4, 5)
    // Ears, arms and legs are made in pairs by mirroring x with side. The lowest point is a foot,
    // at -0.42 minus 0.22, or -0.64, which is why the whole bear is later raised by 0.64. The
    // sculpting box has to stay larger than these reaches when a limb is moved.
    const body = joined(0.1,
      egg(0.5, 0.55, 0.42), moved(egg(0.46, 0.42, 0.4), [0, 0.86, 0.02]),
      ...[-1, 1].flatMap((side) => [moved(egg(0.17, 0.17, 0.1), [side * 0.34, 1.22, 0]), rod([side * 0.42, 0.28, 0.08], [side * 0.66, -0.1, 0.26], 0.16, 0.17), rod([side * 0.28, -0.4, 0.16], [side * 0.42, -0.42, 0.62], 0.2, 0.22)]),
    )
    return {
      place: nursery('#f7e6d4', '#bfdfe3'),
      goods: put(group(
        sculpted(body, { from: [-0.95, -0.7, -0.6], to: [0.95, 1.5, 0.95], cells: 110 }, fur, (x, y, z) => (z > 0.78 && y < -0.2 ? '#f5dcbb' : Math.abs(x) < 0.3 && y > -0.25 && y < 0.3 && z > 0.3 ? '#e9bd8c' : '#c98a55')),
        put(sculpted(egg(0.2, 0.16, 0.13), { from: [-0.25, -0.2, -0.2], to: [0.25, 0.2, 0.2], cells: 36 }, fur.clone(), () => '#f5dcbb'), { at: [0, 0.76, 0.38] }),
        put(ball(0.065, gloss('#3a211a')), { at: [0, 0.83, 0.5], size: [1.25, 0.85, 0.8] }),
        ...[-1, 1].map((side) => put(ball(0.05, gloss('#2a1a16')), { at: [side * 0.17, 0.98, 0.37] })),
        ...[0, 180].map((turn) => put(plate(outline([[0, 0], [0.28, -0.15], [0.32, 0], [0.28, 0.15]], false), 0.1, satin('#e8434f'), 0.04), { at: [0, 0.46, 0.42], turn })),
        put(ball(0.07, satin('#e8434f')), { at: [0, 0.46, 0.44] }),
      ), { at: [0, 0.64, 0], turn: -12 }),
      view: { rise: 8 },
      views: [{ turn: 35, rise: 14, fill: 0.92 }],
    }
  },
  blocks: () => {
    // The names follow the order of the colour codes, so the two lists must be reordered together.
    // Each material is made once and shared by the blocks of that colour.
    const [red, yellow, blue, green, orange] = ['#ee5a4f', '#ffc94a', '#4a9fe0', '#5fbf7f', '#ff9f55'].map(satin)
    return {
      place: nursery('#f3ece0', '#ffe0a8'),
      goods: group(
        put(box(0.62, 0.62, 0.62, blue), { at: [-0.72, 0, 0.1], turn: 8 }), put(box(0.62, 0.62, 0.62, yellow), { at: [0.02, 0, 0], turn: -6 }), put(box(0.62, 0.62, 0.62, red), { at: [0.76, 0, 0.1], turn: 10 }),
        put(box(1.5, 0.24, 0.55, green), { at: [0, 0.62, 0.04], turn: 2 }),
        put(drum(0.24, 0.56, orange), { at: [-0.48, 0.86, 0.04] }), put(drum(0.24, 0.56, red), { at: [0.5, 0.86, 0.04] }),
        put(plate(outline([[-0.78, 0], [0.78, 0], [0, 0.62]], false), 0.5, yellow, 0.03), { at: [0.01, 1.43, 0.04] }),
        put(ball(0.2, blue), { at: [1.15, 0.2, 0.85] }),
      ),
      view: { rise: 14, turn: -14 },
    }
  },
  // The rings rise by 0.27 while each is 0.31 thick, so they press together without gaps. The
  // lowest has its middle at 0.31, just above the 0.16 base plus its own 0.155. The fifth ring's
  // hole is only 0.085 wide from the middle, already less than the pole's 0.1, so a sixth would
  // need a smaller step than 0.055.
  rings: () => ({
    place: stage('#f9c7b9', '#fde6dd', 1.3),
    goods: group(
      put(drum(0.72, 0.16, wood('#e3bd8f', [0.3, 0.3], 1), 0.06), {}), put(drum(0.1, 1.6, wood('#e3bd8f', [0.3, 0.3], 1), 0.04), {}),
      ...['#ef5b5b', '#ff9f4a', '#ffd24a', '#62c07f', '#4fa3e0'].map((colour, index) => put(hoop(0.46 - index * 0.055, 0.155, gloss(colour)), { at: [0, 0.31 + index * 0.27, 0], tip: 90 })),
      put(ball(0.2, gloss('#9b7fe0')), { at: [0, 1.76, 0] }),
    ),
    view: { rise: 14 },
  }),
  cube: () => {
    const colours = ['#ffffff', '#ffd23a', '#e8433a', '#ff8f2a', '#2f9e5c', '#2f6fd0'].map(gloss)
    // Each entry holds the direction a face looks in, then its tip and turn. The four upright
    // faces must come before the top and bottom, because the placing below tells them apart by
    // index < 4.
    const sides: [Point, number, number][] = [[[0, 0, 1], 0, 0], [[0, 0, -1], 0, 180], [[1, 0, 0], 0, 90], [[-1, 0, 0], 0, -90], [[0, 1, 0], -90, 0], [[0, -1, 0], 90, 0]]
    // A fixed table instead of chance, so the cube looks the same on each build. It has 27 entries
    // to match the remainder taken below, and each is an index from 0 to 5 into colours.
    const mixed = [2, 5, 0, 1, 0, 4, 3, 2, 5, 4, 1, 3, 0, 5, 2, 4, 1, 0, 3, 5, 4, 1, 2, 0, 5, 1, 3]
    return {
      place: desk('#d8ad80', '#c9e3ea'),
      goods: put(group(...[0, 1, 2].flatMap((x) => [0, 1, 2].flatMap((y) => [0, 1, 2].map((z) => put(group(
        put(box(0.5, 0.5, 0.5, satin('#23252b'), 0.05), { at: [0, -0.25, 0] }),
        ...sides.map(([[a, b, c], tip, turn], index) => put(slab(0.43, 0.43, 0.02, 0.06, colours[mixed[(x * 9 + y * 3 + z * 5 + index * 7) % 27]], 0.008), index < 4 ? { at: [a * 0.25, -0.215, c * 0.25], turn } : { at: [0, b * 0.25, b * 0.215], tip })),
      ), { at: [(x - 1) * 0.51, 0.25 + y * 0.51, (z - 1) * 0.51] }))))), { turn: 34 }),
      view: { rise: 24 },
    }
  },
  // The same model as the pencils in stationery.ts, on a desk instead of a table. It is a separate
  // copy, so a change here does not reach the other.
  pencils: () => {
    const colours = ['#ef5b5b', '#ff9f4a', '#ffd24a', '#62c07f', '#4fa3e0', '#8f7fe0', '#f58fb8']
    const pencil = (colour: Colour) => {
      // Turns a straight or tapering piece around its axis from low at the bottom to high at the
      // top. The three pieces add up to 1.47: the cone starts at 1.2, where the barrel ends, and
      // the lead at 1.4.
      const body = (low: number, high: number, length: number, material: ReturnType<typeof satin>) => { const part = turned([[0, 0], [low, 0], [high, length], [0, length]], material, 0.001); return part }
      return group(body(0.075, 0.075, 1.2, gloss(colour)), put(body(0.075, 0.026, 0.2, matte('#f0cfa0')), { at: [0, 1.2, 0] }), put(body(0.026, 0.004, 0.07, satin(colour)), { at: [0, 1.4, 0] }))
    }
    return {
      place: desk('#e6c39c', '#fbe0e6'),
      goods: group(
        turned([[0, 0], [0.42, 0, 0.04], [0.42, 0.85, 0.02], [0.38, 0.85, 0.01], [0.38, 0.1], [0, 0.1]], gloss('#5fc0b8')),
        ...colours.map((colour, index) => put(pencil(colour), { at: [Math.sin(index * 0.9) * 0.2, 0.1, Math.cos(index * 0.9) * 0.2], lean: -Math.sin(index * 0.9) * 11, tip: Math.cos(index * 0.9) * 10 })),
        put(pencil('#ef5b5b'), { at: [1.35, 0.08, 0.55], lean: 90, turn: 24 }),
      ),
      view: { rise: 18 },
    }
  },
  notebooks: () => {
    // Also kept as a copy in stationery.ts. The block of pages is narrower than the covers and
    // shifted by 0.02, away from the spine at -0.62.
    const book = (colour: Colour, words: string, ink: Colour) => group(
      put(box(1.2, 0.15, 1.62, satin('#fffaf0'), 0.015), { at: [0.02, 0.02, 0] }), box(1.25, 0.025, 1.68, satin(colour), 0.01), put(box(1.25, 0.025, 1.68, satin(colour), 0.01), { at: [0, 0.165, 0] }), put(box(0.04, 0.19, 1.68, satin(colour), 0.015), { at: [-0.62, 0, 0] }),
      put(sticker(0.8, 0.5, printed(400, 250, (pen) => { pen.fillStyle = ink; pen.textAlign = 'center'; pen.font = `700 76px ${sans}`; pen.fillText(words, 200, 110); pen.font = `400 34px ${sans}`; pen.fillText('NOTEBOOK · 2027', 200, 180) })), { at: [0.02, 0.193, -0.2], tip: -90 }),
      put(box(0.05, 0.2, 1.7, satin(ink), 0.01), { at: [0.48, -0.002, 0] }),
    )
    return {
      place: desk('#cfe0d8', '#e9f2ed'),
      goods: group(put(book('#f7b7a3', '日常', '#8a3d2a'), { turn: 14 }), put(book('#7fb5a8', '灵感手帐', '#fdf6e3'), { at: [0.08, 0.2, 0.06], turn: -10 }), put(group(drum(0.055, 1.3, gloss('#2f3a5c'), 0.02), put(drum(0.058, 0.05, metal('#e8c27a')), { at: [0, 0.8, 0] })), { at: [0.75, 0.44, 0.65], tip: 90, turn: 152 })),
      view: { rise: 46 },
    }
  },
  train: () => {
    const wheel = group(drum(0.17, 0.1, satin('#ef5b5b'), 0.03), put(drum(0.06, 0.11, satin('#fff1d6'), 0.02), {}))
    // Places four wheels, with length as the distance from the middle to each axle. A height of
    // 0.17 equals the radius, so they touch the floor. Tipping by side * 90 makes both sides point
    // outwards, where the hub shows because it is 0.01 longer than the wheel.
    const wheels = (length: number) => [-1, 1].flatMap((side) => [-1, 1].map((end) => put(wheel.clone(), { at: [end * length, 0.17, side * 0.3 + (side > 0 ? 0 : 0.0)], tip: side * 90 })))
    const timber = satin('#f0cfa0')
    return {
      place: nursery('#dfeccf', '#bfe3f0'),
      goods: put(group(
        put(group(put(box(1.1, 0.12, 0.56, timber), { at: [0, 0.16, 0] }), put(drum(0.25, 0.75, satin('#4fa3e0'), 0.04), { at: [0.55, 0.53, 0], lean: 90 }), put(box(0.42, 0.66, 0.54, satin('#ffc94a'), 0.04), { at: [-0.33, 0.26, 0] }), put(box(0.54, 0.09, 0.64, satin('#ef5b5b'), 0.04), { at: [-0.33, 0.9, 0] }), put(turned([[0, 0], [0.07, 0], [0.13, 0.26], [0, 0.26]], satin('#62c07f')), { at: [0.34, 0.74, 0] }), put(box(0.2, 0.22, 0.56, satin('#bfe3f5'), 0.02), { at: [-0.33, 0.56, 0] }), ...wheels(0.36)), { at: [0.75, 0, 0] }),
        put(group(put(box(0.85, 0.3, 0.56, satin('#62c07f'), 0.04), { at: [0, 0.16, 0] }), ...wheels(0.27), put(ball(0.18, satin('#ff9f4a')), { at: [-0.18, 0.56, 0.02] }), put(box(0.28, 0.28, 0.28, satin('#9b7fe0'), 0.03), { at: [0.2, 0.44, 0], turn: 20 })), { at: [-0.45, 0, 0] }),
        put(box(0.34, 0.04, 0.06, satin('#5a4030'), 0.01), { at: [0.07, 0.2, 0] }),
      ), { turn: 26 }),
      view: { rise: 18, fill: 0.8 },
    }
  },
  globe: () => ({
    place: desk('#b98a62', '#f6dcae'),
    goods: group(
      put(drum(0.46, 0.12, wood('#8f5f3c', [0.3, 0.3], 1), 0.04), {}), put(drum(0.06, 0.34, metal('#e0b469'), 0.01), { at: [0, 0.1, 0] }),
      put(group(ball(0.68, globe((x, y, z) => {
        // Invents continents from sine waves of the direction itself, unlike the ovals in
        // stationery.ts, so there is no seam where a longitude would wrap. The last two terms are
        // quick and small and roughen the coast. Looking along z, at (0, 0, 1), the sum is about
        // -0.22, which is deep sea.
        const land = Math.sin(x * 3.1 + Math.sin(y * 4 + 1) * 1.2) + Math.sin(z * 3.7 + Math.sin(x * 3.3) * 1.4 + 0.6) + 0.5 * Math.sin(y * 7 + x * 5) + 0.22 * Math.sin(x * 19 + y * 13) + 0.18 * Math.sin(z * 23 - y * 17)
        // The caps win over land and sea alike, so this must come before the colour is picked.
        if (Math.abs(y) > 0.9) return [245, 250, 252]
        // Above 1.25 is sand, above 0.55 green, and the strip from 0.42 to 0.55 is pale water
        // along the shore.
        return land > 0.55 ? (land > 1.25 ? [226, 190, 118] : [134, 190, 106]) : land > 0.42 ? [150, 214, 232] : [72, 158, 208]
      }, 0.3, { clearcoat: 0.5 })), put(hoop(0.78, 0.028, metal('#e0b469'), 200), { lean: -100 }), put(drum(0.02, 1.6, metal('#e0b469'), 0.005), { at: [0, -0.8, 0] })), { at: [0, 1.2, 0], lean: -18 }),
    ),
    view: { rise: 10 },
  }),
  duck: () => ({
    place: sweep(matte('#7fcbe8')),
    goods: put(group(
      sculpted(joined(0.14, egg(0.66, 0.42, 0.5), moved(egg(0.36, 0.35, 0.34), [0.4, 0.62, 0]), rod([-0.5, 0.08, 0], [-0.8, 0.34, 0], 0.16, 0.05), ...[-1, 1].map((side) => moved(egg(0.32, 0.18, 0.1), [-0.1, 0.08, side * 0.47]))), { from: [-0.95, -0.5, -0.65], to: [0.9, 1.05, 0.65], cells: 100 }, gloss('#ffd02e')),
      put(sculpted(joined(0.05, egg(0.2, 0.05, 0.15), moved(egg(0.15, 0.045, 0.12), [-0.02, -0.08, 0])), { from: [-0.25, -0.2, -0.2], to: [0.25, 0.1, 0.2], cells: 40 }, gloss('#ff7a2a')), { at: [0.78, 0.58, 0] }),
      ...[-1, 1].map((side) => put(ball(0.055, gloss('#1f1a1a')), { at: [0.62, 0.74, side * 0.23] })),
    ), { at: [0, 0.4, 0], turn: -34 }),
    view: { rise: 12 },
  }),
  palette: () => {
    const blobs = ['#ef5b5b', '#ff9f4a', '#ffd24a', '#62c07f', '#4fa3e0', '#8f7fe0', '#ffffff']
    // The outline is a single line around the edge, so the board has no opening. The pale disc
    // laid on it further down, close to the drape in colour, is what reads as the thumb hole.
    const board = plate(outline([[-0.95, 0], [-0.7, 0.6], [0, 0.78], [0.75, 0.55], [1, 0], [0.7, -0.5], [0.3, -0.45], [0.1, -0.62], [-0.4, -0.66]]), 0.08, wood('#dcae78', [0.5, 0.5], 1), 0.03)
    return {
      place: drape('#f5efe6'),
      goods: group(
        put(board, { at: [0, 0.05, 0], tip: -90 }),
        ...blobs.map((colour, index) => { const angle = 3.5 - index * 0.56; return put(sculpted(uneven(egg(0.15, 0.07, 0.13), 0.02, 12), { from: [-0.2, -0.12, -0.2], to: [0.2, 0.12, 0.2], cells: 26 }, gloss(colour)), { at: [Math.cos(angle) * 0.68, 0.12, -Math.sin(angle) * 0.5], turn: index * 40 }) }),
        put(disc(0.12, 0.02, satin('#efe5d8')), { at: [0.42, 0.085, 0.16], size: [1.2, 1, 0.9] }),
        ...[0, 1].map((index) => put(group(drum(0.035, 1.35, gloss(index ? '#ef5b5b' : '#2f7fb8'), 0.01), put(drum(0.05, 0.18, metal('#d9dde2'), 0.01), { at: [0, 1.35, 0] }), put(turned([[0, 0], [0.05, 0], [0.07, 0.12, 0.05], [0, 0.32]], matte('#6b4a36')), { at: [0, 1.52, 0] })), { at: [-0.75 + index * 0.35, 0.15 + index * 0.04, 0.95], lean: -90, turn: 14 + index * 18 })),
      ),
      view: { rise: 48, fill: 0.84 },
    }
  },
}
