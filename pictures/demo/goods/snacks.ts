/*
 * Builds snack scenes from a few local helpers for tables, plates, loose heaps and biscuits, plus
 * fields meshed by sculpted. Each entry is a function that makes its shapes when called and
 * returns them with a place and mostly a view. Fields are negative inside, so Math.max keeps only
 * what lies within all its terms, and factors below 1 tame fields that change too steeply. Shapes
 * that repeat are usually built once and then cloned or handed to several with a list of poses.
 */
import { cloth, dice, gloss, label, matte, satin, wood } from '../materials'
import { carton, ornaments, pouch } from '../packages'
import { ground, leafShade, stage, sweep, wall } from '../places'
import { ball, box, disc, drum, egg, group, loop, put, sculpted, several, turned, uneven, wrap, type Point } from '../shapes'
import type { Shelf } from '../studio'

const table = (board: string, colour: string) => group(ground(wood(board, [2.5, 2.5])), wall(matte(colour), 4))
/**
 * The profile runs from the centre underneath, out over the rim and back in along the top. Only
 * the widths scale with radius; the rim stays 0.16 high on any plate.
 */
const plateOf = (radius: number, colour: string) => turned([[0, 0], [radius * 0.6, 0], [radius, 0.14, 0.05], [radius * 0.97, 0.16, 0.01], [radius * 0.62, 0.05, 0.06], [0, 0.05]], gloss(colour))

/** A loose heap of small things on the table. */
const scattered = (count: number, x: number, z: number, height: number) =>
  Array.from({ length: count }, (_, index) => ({ at: [x + Math.cos(index * 2.4) * Math.sqrt(index) * 0.15, height, z + Math.sin(index * 2.4) * Math.sqrt(index) * 0.13] as Point, turn: index * 53 }))

const biscuit = () => {
  const chance = dice(4)
  const dough = sculpted(uneven((x, y, z) => egg(0.5, 0.13, 0.5)(x, y, z), 0.004, 15), { from: [-0.6, -0.2, -0.6], to: [0.6, 0.2, 0.6], cells: 56 }, matte('#d99a55'))
  // A step of 2.4 radians is close to the golden angle, so the chips spread evenly without forming
  // rows. The square root keeps their density level, and the last chip lands at radius 0.4, inside
  // the dough's 0.5. Each chip sits a little lower than the one before, following the domed top.
  const chips = Array.from({ length: 13 }, (_, index) => put(ball(0.062, satin('#4a2614')), { at: [Math.cos(index * 2.4) * Math.sqrt(index) * 0.115, 0.11 - index * 0.004, Math.sin(index * 2.4) * Math.sqrt(index) * 0.115], size: [1, 0.6, 1], turn: chance() * 90 }))
  return group(dough, ...chips)
}

export const snacks: Shelf = {
  doughnuts: () => {
    // Swapping y and z lays the ring flat, and stretching y by 1.15 squashes it to a half height
    // of about 0.26.
    const dough = sculpted((x, y, z) => loop(0.55, 0.3)(x, z, y * 1.15), { from: [-1, -0.4, -1], to: [1, 0.4, 1], cells: 60 }, matte('#d9964a'))
    const ring = (icing: string, seed: number, sprinkles: string[]) => {
      const chance = dice(seed)
      // The icing is a slightly fatter ring than the dough, kept only above a wavy edge between
      // about -0.065 and 0.105. The angle is multiplied by whole numbers so that the wave meets
      // itself where atan2 jumps; the seed shifts it for each doughnut.
      const glaze = sculpted((x, y, z) => {
        const angle = Math.atan2(z, x) + seed
        return Math.max(loop(0.55, 0.325)(x, z, y * 1.15), 0.02 + 0.05 * Math.sin(angle * 5) + 0.035 * Math.sin(angle * 8 + 1) - y)
      }, { from: [-1, -0.2, -1], to: [1, 0.4, 1], cells: 90 }, gloss(icing))
      const sugar = sprinkles.map(satin)
      const crumbs = Array.from({ length: 46 }, (_, index) => {
        // The first value goes around the ring, the second up to 1.05 radians either way from the
        // top of the tube. At that limit a sprinkle sits at about 0.13, still above the highest
        // point of the icing's edge.
        const [a, c] = [chance() * 6.3, (chance() - 0.5) * 2.1]
        const radius = 0.55 + Math.sin(c) * 0.335
        return put(box(0.03, 0.03, 0.13, sugar[index % sugar.length], 0.015), { at: [Math.cos(a) * radius, (Math.cos(c) * 0.33) / 1.15 - 0.01, Math.sin(a) * radius], turn: chance() * 360 })
      })
      return put(group(dough.clone(), glaze, ...crumbs), { at: [0, 0.27, 0] })
    }
    return {
      place: table('#d9a873', '#ffd9cf'),
      goods: group(
        group(put(ring('#f58fb0', 1, ['#fff', '#ffd34d', '#7fd3f0', '#fff']), { at: [-0.75, 0.27, 0.25] })),
        group(put(ring('#5a2f1c', 2, ['#fff', '#f7a8c0', '#ffe08a']), { at: [0.85, 0.27, 0.35] })),
        group(put(ring('#fff3df', 3, ['#f58fb0', '#8cd9b0', '#ffc53d']), { at: [0.02, 0.76, -0.25], tip: 8 })),
      ),
      view: { rise: 30, turn: -8 },
      views: [{ rise: 58, turn: 20, fill: 0.9 }],
    }
  },
  // The jar widens from 0.62 to 0.66, so the label gets a lower and an upper radius to follow the
  // wall. The dipper's discs are 0.05 thick and 0.065 apart, which leaves the grooves.
  honey: () => ({
    place: group(table('#b9794a', '#ffe9b8'), leafShade(8)),
    goods: group(
      turned([[0, 0], [0.62, 0, 0.1], [0.66, 0.9, 0.18], [0.5, 1.12, 0.08], [0.5, 1.2]], gloss('#f0a01e')),
      put(disc(0.56, 0.24, wood('#d9a873', [0.6, 0.6], 1), 0.04), { at: [0, 1.18, 0] }),
      wrap(0.632, 0.18, 0.56, label(1.15, 0.6, { brand: '野芳蜜语', name: '洋槐蜂蜜', line: '天然成熟蜜 500g', ground: '#fffbea', ink: '#7a4510', accent: '#d98a1a' }), 104, 0.652),
      put(group(put(drum(0.035, 1.2, matte('#c98f58'), 0.01), {}), ...Array.from({ length: 5 }, (_, index) => put(drum([0.09, 0.13, 0.145, 0.13, 0.09][index], 0.05, matte('#c98f58'), 0.02), { at: [0, index * 0.065, 0] }))), { at: [0.86, 0.14, 0.72], tip: -90, turn: -52 }),
    ),
    view: { rise: 17 },
  }),
  chocolate: () => {
    // Squares of 0.31 on a 0.36 grid leave the grooves, and subtracting half the count centres
    // them. In a bar of 4 by 3, index 5 is column 1, row 1, so x is -0.18 and z is 0.
    const bar = (colour: string, columns: number, rows: number) => group(
      box(columns * 0.36, 0.12, rows * 0.36, gloss(colour), 0.03),
      ...Array.from({ length: columns * rows }, (_, index) => put(box(0.31, 0.09, 0.31, gloss(colour), 0.05), { at: [((index % columns) - (columns - 1) / 2) * 0.36, 0.1, (Math.floor(index / columns) - (rows - 1) / 2) * 0.36] })),
    )
    return {
      place: stage('#e2b48e', '#f3d9c0', 1.5),
      goods: group(
        put(bar('#4a2415', 4, 3), { at: [-0.1, 0, 0.35], turn: 14 }),
        put(bar('#7d4626', 3, 3), { at: [0.35, 0.2, -0.2], turn: -24, lean: -3 }),
        put(bar('#f2dcb4', 2, 2), { at: [-0.35, 0.42, -0.05], turn: 32, lean: 4 }),
      ),
      view: { rise: 32 },
    }
  },
  cookies: () => {
    const one = biscuit()
    return {
      place: group(ground(cloth('#e9f0ea', 'linen', 10, 1)), wall(matte('#bcd8cc'), 4)),
      goods: group(
        plateOf(1.25, '#fffdf8'),
        ...Array.from({ length: 4 }, (_, index) => put(one.clone(), { at: [-0.3 + (index % 2) * 0.05, 0.2 + index * 0.21, -0.12 + (index % 2) * 0.05], turn: index * 70 })),
        put(one.clone(), { at: [0.55, 0.52, 0.15], tip: 62, turn: 40 }),
      ),
      view: { rise: 22 },
    }
  },
  macarons: () => {
    const macaron = (colour: string) => {
      // The points are written from the top down and reversed, so the profile runs upwards like
      // the others here.
      const shell = turned([[0, 0.2], [0.22, 0.17, 0.1], [0.34, 0.05, 0.08], [0.33, 0]].reverse() as [number, number][], satin(colour), 0.08)
      const foot = sculpted(uneven((x, y, z) => Math.max(Math.hypot(x, z) - 0.355, Math.abs(y) - 0.03), 0.012, 34), { from: [-0.42, -0.06, -0.42], to: [0.42, 0.06, 0.42], cells: 50 }, matte(colour))
      // The lower half is the same shell turned upside down at 0.23. The filling spans 0.235 to
      // 0.325, between the two feet.
      return group(put(group(shell, foot), { at: [0, 0.33, 0] }), put(group(shell.clone(), foot.clone()), { at: [0, 0.23, 0], lean: 180 }), put(drum(0.31, 0.09, satin('#fff7ec'), 0.03), { at: [0, 0.235, 0] }))
    }
    const colours = ['#f79bb4', '#a9d98f', '#c3a6e6', '#ffd27a', '#8fd0e8', '#f5b08a']
    // Three below, two in the gaps and one on top. Poses and leans are matched to colours by
    // index, so a new colour needs both.
    const poses: Point[] = [[-0.76, 0, 0.2], [0, 0, 0.35], [0.76, 0, 0.2], [-0.38, 0.43, 0.22], [0.4, 0.43, 0.24], [0.02, 0.86, 0.2]]
    return {
      place: stage('#f9d5dc', '#fff1f2', 1.35),
      goods: group(...colours.map((colour, index) => put(macaron(colour), { at: poses[index], lean: [0, 0, 0, -3, 4, 2][index] }))),
      view: { rise: 12 },
    }
  },
  nuts: () => {
    // Scaling x by height narrows the nut towards the top: at y 0.1, x counts 1.18 times.
    const almond = sculpted((x, y, z) => egg(0.1, 0.17, 0.065)(x * (1 + y * 1.8), y, z), { from: [-0.13, -0.2, -0.09], to: [0.13, 0.22, 0.09], cells: 26 }, matte('#b8733a'))
    // Cutting the ring below y -0.05 leaves a curved piece a little longer than half.
    const cashew = sculpted((x, y, z) => Math.max(loop(0.11, 0.055)(x, y, z), -y - 0.05), { from: [-0.2, -0.12, -0.1], to: [0.2, 0.2, 0.1], cells: 26 }, satin('#f0d6a4'))
    return {
      place: table('#a97c52', '#f5e3c4'),
      goods: group(
        put(pouch(1.35, 1.9, { brand: '果仁日记', name: '每日坚果', line: '6种搭配 · 25g×30包', ground: '#2f8f6b', ink: '#fff', accent: '#ffe08a', ornament: ornaments.dots('#ffd27a', '#e8a35a', '#fff3d6') }, 0.32), { at: [-0.25, 0, -0.3], turn: 8 }),
        several(almond, scattered(16, 0.95, 0.55, 0.08).map((pose, index) => ({ ...pose, tip: 80 + (index % 3) * 8 }))),
        several(cashew, scattered(10, 0.3, 0.95, 0.07).map((pose) => ({ ...pose, tip: 86 }))),
      ),
      view: { rise: 22 },
    }
  },
  crisps: () => {
    // A saddle: it rises along x and falls along z, reaching about 0.05 up at x 0.27. The second
    // term trims it to an oval, and the fine grid is there for a sheet only 0.036 thick.
    const crisp = sculpted((x, y, z) => Math.max(Math.abs(y - (x * x - z * z) * 0.7) - 0.018, Math.hypot(x, z * 1.2) - 0.27) * 0.8, { from: [-0.3, -0.12, -0.3], to: [0.3, 0.12, 0.3], cells: 72 }, satin('#ffe08a'))
    return {
    place: sweep(matte('#ff9f45')),
    goods: group(
      put(pouch(1.5, 2.05, { brand: '咔滋星', name: '原切薯片', line: '海盐味 · 非油炸 104g', ground: '#e8362c', ink: '#fff', accent: '#ffe26a', ornament: ornaments.sun('#ffc53d') }, 0.42), { at: [0, 0, 0], turn: -7 }),
      ...Array.from({ length: 5 }, (_, index) => put(crisp.clone(), { at: [0.85 + (index % 3) * 0.5, 0.08, 0.5 + Math.floor(index / 3) * 0.55 + (index % 2) * 0.12], turn: index * 53, tip: 6 })),
    ),
    view: { rise: 18 },
    }
  },
  cake: () => {
    const wedge = (from: number, to: number, radius: number, colour: string, bump = 0) => sculpted((x, y, z) => {
      // Two upright planes meet at x 0 and leave a slice of about 46 degrees. The factor 0.92
      // restores true distance, since each plane's slope has length 1.085.
      const slice = Math.max(z - x * 0.42, -z - x * 0.42) * 0.92
      return Math.max(Math.hypot(x, z) - radius, slice, from - y, y - to) + (bump ? bump * Math.sin(x * 40) * Math.sin(y * 44) * Math.sin(z * 42) : 0)
    }, { from: [-0.1, from - 0.05, -0.9], to: [radius + 0.1, to + 0.05, 0.9], cells: 84 }, bump ? matte(colour) : satin(colour))
    return {
      place: group(ground(cloth('#fbe3e3', 'linen', 10, 1)), wall(matte('#f5b9bd'), 4)),
      goods: group(
        plateOf(1.25, '#ffffff'),
        put(group(
          wedge(0, 0.26, 1.7, '#f5cf8a', 0.008), wedge(0.26, 0.38, 1.71, '#fffaf0'), wedge(0.38, 0.62, 1.7, '#f5cf8a', 0.008), wedge(0.62, 0.76, 1.72, '#fffaf0'),
          ...[0.7, 1.3].map((x) => put(ball(0.17, gloss('#e3213a')), { at: [x, 0.92, 0], size: [1, 1.2, 1] })),
          put(turned([[0.17, 0], [0.19, 0.08, 0.06], [0.1, 0.16, 0.04], [0, 0.26]], satin('#fffaf0')), { at: [1, 0.76, 0.0] }),
        ), { at: [-0.75, 0.07, 0.35], turn: 24 }),
      ),
      view: { rise: 26, turn: -32 },
    }
  },
  candy: () => {
    const colours = ['#f2475a', '#ffb72b', '#5cc27f', '#4fb3e8', '#b98ae6', '#ff8fb0'].map(gloss)
    const chance = dice(12)
    const sweets = (count: number) => Array.from({ length: count }, (_, index) => {
      // Seventeen steps of 0.37 make 6.29, one full circle, so every 17 sweets start a new layer
      // and 85 give five. They surround a solid drum that fills the middle of the jar.
      const [layer, turn] = [Math.floor(index / 17), index * 0.37]
      // The 6 must match the number of colours, and chance has to stay below 1 for the index to
      // exist.
      return put(ball(0.12, colours[Math.floor(chance() * 6)]), { at: [Math.cos(turn) * 0.5, 0.14 + layer * 0.19 + (index % 2) * 0.06, Math.sin(turn) * 0.5] })
    })
    return {
      place: stage('#bfe0f5', '#e9f5fc', 1.4),
      goods: group(
        drum(0.48, 0.98, satin('#ffb9c9')), ...sweets(85),
        put(turned([[0, 0], [0.64, 0], [0.64, 0.2, 0.08], [0.3, 0.36, 0.1], [0, 0.4]], gloss('#ff7f9c')), { at: [0, 1.14, 0] }),
        put(ball(0.12, gloss('#ff7f9c')), { at: [0, 1.62, 0] }),
        ...scattered(5, 1, 0.55, 0.12).map((pose, index) => put(ball(0.12, colours[index]), { ...pose, at: [pose.at[0] + index * 0.07, 0.12, pose.at[2]] })),
      ),
    }
  },
  mooncakes: () => {
    const cake = group(
      sculpted((x, y, z) => {
        const angle = Math.atan2(z, x)
        const radius = Math.hypot(x, z)
        // Eight petals inside radius 0.4 and stepped rings outside. The relief is added only where
        // y is positive, so the underside stays flat.
        const pattern = radius < 0.4 ? 0.02 * Math.cos(angle * 8) * Math.sin(radius * 24) : 0.018 * Math.sign(Math.sin(radius * 60))
        return Math.max(radius - 0.52 - 0.025 * Math.cos(angle * 12), Math.abs(y) - 0.19 - (y > 0 ? pattern : 0)) * 0.7
      }, { from: [-0.6, -0.25, -0.6], to: [0.6, 0.27, 0.6], cells: 110 }, satin('#fff'), (_, y) => (y > 0.17 ? '#b8692c' : '#dd9a4c')),
    )
    return {
      place: table('#8f5a3a', '#f3c9a0'),
      goods: group(
        put(carton(1.9, 1.7, 0.3, { brand: '桂月坊', name: '花好月圆', line: '广式月饼礼盒 8枚', ground: '#b5262c', ink: '#ffe2a6', accent: '#ffe2a6', serif: true, ornament: ornaments.stripes('#e8b85a') }), { at: [0, 0, -0.7], turn: 5 }),
        put(cake, { at: [-0.5, 0.19, 0.35] }), put(cake.clone(), { at: [0.6, 0.19, 0.3], turn: 20 }), put(cake.clone(), { at: [0.08, 0.19, 1.15], turn: 8 }),
      ),
      view: { rise: 30 },
    }
  },
}
