/*
 * Builds bathroom and grooming scenes, most of them set on a plain floor before a wall, with a
 * tiled version shared by several. Hard goods are assembled from boxes, drums and spun profiles;
 * soft or worn ones such as towels, soap and bath bombs are sculpted from distance functions that
 * can be roughened, hollowed or blended. Sculpted bricks and eggs are centred on their own origin,
 * so they are lifted by half their height, whereas drums and boxes stand on their base. Mixing up
 * the two conventions sinks a part or leaves it floating.
 */
import { cloth, gloss, glass, label, marble, matte, metal, satin, tiles, terrazzo, wood } from '../materials'
import { carton, ornaments, pumpBottle, tube } from '../packages'
import { ground, leafShade, wall } from '../places'
import { ball, box, brick, carved, disc, drum, egg, group, hoop, joined, moved, outline, plate, prop, put, rod, rope, sculpted, several, turned, uneven, wrap } from '../shapes'
import type { Shelf } from '../studio'

/** A stone shelf before a tiled wall. */
const bathroom = (tile: string, joint: string, stone = '#f7f5f2') => group(ground(marble(stone, '#b8b2ac')), wall(tiles(tile, joint, [11, 11]), 2.6))

/**
 * With a radius of 1, the `size` of a copy is simply its radius.
 */
const bubble = ball(1, glass('#ffffff', 0.3))
/**
 * Each bubble's height equals its size, so it just touches the shelf. This set is made once, when
 * the module loads, and is used by shampoo, handWash and bathBombs; a change here shows in all
 * three.
 */
const bubbles = prop(several(bubble, [{ at: [-1.25, 0.16, 0.6], size: 0.16 }, { at: [-1.0, 0.09, 0.85], size: 0.09 }, { at: [1.3, 0.13, 0.5], size: 0.13 }, { at: [1.12, 0.07, 0.8], size: 0.07 }]))

/**
 * A folded towel is two slabs 0.2 thick, set 0.185 apart so that they press into each other by
 * 0.015. Its top is at 0.385, which is why stacked towels go up in steps of 0.4. The sculpting box
 * follows `width` with 0.1 to spare on both sides, so wider towels are not clipped.
 */
const towel = (colour: string, width = 1.5) => {
  const stuff = cloth(colour, 'fluff', 3, 3)
  return group(...[0, 1].map((layer) => put(sculpted(uneven(brick(width, 0.2, 1.05, 0.1), 0.006, 6), { from: [-width / 2 - 0.1, -0.15, -0.6], to: [width / 2 + 0.1, 0.15, 0.6], cells: 70 }, stuff), { at: [0, 0.1 + layer * 0.185, 0] })))
}

export const care: Shelf = {
  shampoo: () => ({
    place: group(bathroom('#bfe3dc', '#e8f6f2'), bubbles),
    goods: group(
      put(pumpBottle(0.46, 1.5, '#2f9e8a', { brand: 'VERDANE', name: '生姜洗发水', line: '强韧发根 500ml', ink: '#fff', accent: '#ffe08a', ornament: ornaments.leaves('#7fd1bf') }, '#ffffff'), { at: [-0.5, 0, 0] }),
      put(pumpBottle(0.46, 1.5, '#f4a259', { brand: 'VERDANE', name: '精油护发素', line: '柔顺丝滑 500ml', ink: '#fff', ornament: ornaments.leaves('#ffd9a8') }, '#ffffff'), { at: [0.56, 0, -0.2] }),
    ),
  }),
  toothbrush: () => {
    // The bristle block is 0.14 deep around z 0.1, so it begins at 0.03, just inside the head's
    // front face at 0.04, and appears rooted in it.
    const brush = (colour: string) => group(
      rope([[0, 0, 0], [0, 0.6, 0], [0, 1.1, 0.02], [0, 1.5, 0]], 0.06, gloss(colour)),
      put(box(0.15, 0.36, 0.08, gloss(colour), 0.04), { at: [0, 1.42, 0] }),
      put(box(0.12, 0.3, 0.14, cloth('#ffffff', 'fluff', 6, 3), 0.01), { at: [0, 1.45, 0.1] }),
    )
    return {
      place: bathroom('#cfe1f5', '#f4f9ff'),
      goods: group(
        turned([[0, 0], [0.4, 0, 0.05], [0.43, 0.85, 0.02], [0.39, 0.85, 0.01], [0.36, 0.1], [0, 0.1]], gloss('#ffffff')),
        put(brush('#ff7f6b'), { at: [-0.12, 0.12, 0], lean: 12, turn: -14 }), put(brush('#4fa8d8'), { at: [0.12, 0.12, 0.02], lean: -13, turn: 16 }),
        put(tube(0.5, 0.95, '#ffffff', { brand: '净齿社', name: '薄荷', line: '清新护龈', ink: '#1f8fbf', ornament: ornaments.waves('#9be0d8', '#3fb8c9') }, '#3fb8c9'), { at: [0.92, 0, 0.2], turn: -10 }),
      ),
    }
  },
  // The rolled towel is laid down by a lean of 90 about its end, so an x of 0.35, half its 0.7
  // length, centres it again, and a y of 0.3 is its radius. The outer group then turns it as a
  // whole.
  towels: () => ({
    place: bathroom('#f2d9cf', '#fff5f0'),
    goods: group(put(towel('#f4a58f'), {}), put(towel('#fff3e6'), { at: [0.02, 0.4, 0.02], turn: 2 }), put(towel('#8fc0b8'), { at: [-0.02, 0.8, 0], turn: -2 }), put(group(put(drum(0.3, 0.7, cloth('#ffd98f', 'fluff', 4, 3), 0.1), { lean: 90, at: [0.35, 0.3, 0] })), { at: [0, 1.19, 0.05], turn: 8 })),
    view: { rise: 17, turn: -18 },
  }),
  // The hollow comes from an egg centred at 0.2, above the bar's top at 0.18. Being 0.05 high, it
  // dips only 0.03 into the soap. The second bar's underside is at 0.64 - 0.16 = 0.48, a touch
  // below the first one's top at 0.49, so they meet without a gap.
  soap: () => ({
    place: group(ground(terrazzo('#f4f1ea', ['#cfd9c8', '#e3c3a8', '#b9c7b0'], [3, 3])), wall(matte('#dbe5d3'), 3), leafShade(3)),
    goods: group(
      put(box(1.6, 0.12, 1.0, wood('#cfa274', [0.5, 0.5], 1), 0.05), {}),
      put(sculpted(carved(0.03, brick(1.05, 0.36, 0.7, 0.12), moved(egg(0.36, 0.05, 0.2), [0, 0.2, 0])), { from: [-0.6, -0.25, -0.45], to: [0.6, 0.25, 0.45], cells: 60 }, satin('#c6d8a8')), { at: [-0.05, 0.31, 0], turn: 10 }),
      put(sculpted(brick(0.95, 0.32, 0.64, 0.12), { from: [-0.6, -0.25, -0.45], to: [0.6, 0.25, 0.45], cells: 50 }, satin('#f3dfb6')), { at: [0.1, 0.64, -0.02], turn: -14, lean: 3 }),
    ),
    view: { rise: 26 },
  }),
  // The pump parts overlap on purpose: the collar ends at 1.38 while the stem starts at 1.33, and
  // the stem ends at 1.43 inside a head that starts at 1.4.
  handWash: () => ({
    place: group(bathroom('#ffe3b8', '#fff8ea'), bubbles),
    goods: group(
      turned([[0, 0], [0.54, 0, 0.1], [0.54, 0.78, 0.3], [0.3, 1.08, 0.14], [0.17, 1.16, 0.03], [0.17, 1.2]], gloss('#ffb52e')),
      put(drum(0.2, 0.2, satin('#fff'), 0.03), { at: [0, 1.18, 0] }), put(turned([[0, 0], [0.3, 0], [0.26, 0.14, 0.06], [0, 0.16]], satin('#fff')), { at: [0, 1.4, 0] }),
      put(drum(0.07, 0.1, satin('#fff')), { at: [0, 1.33, 0] }), put(rope([[0, 1.48, 0], [-0.36, 1.46, 0.1]], 0.06, satin('#fff')), {}),
      wrap(0.54, 0.14, 0.44, label(1.05, 0.44, { brand: '泡泡森林', name: '抑菌洗手液', ink: '#8a4b00', ground: '#fff6df' }), 112),
    ),
  }),
  // The tissue is a thin sheet whose ripple grows with height, from 0.02 at y 0 to 0.1 at y 0.8.
  // The `Math.max` term narrows it, from a half width of 0.58 at y 0.2 to about 0.18 at 0.8.
  // Halving the sum makes up for the slope of the waves.
  tissues: () => ({
    place: group(ground(wood('#dcb68c', [2, 2])), wall(matte('#c9e4f2'), 3)),
    goods: group(
      put(carton(1.6, 0.72, 0.9, { brand: '云柔', name: '乳霜面巾纸', line: '4层 · 100抽×18包', ground: '#e9f5fd', ink: '#2a7cb5', ornament: ornaments.waves('#bfe2f5', '#7cc0e6') }), {}),
      put(disc(0.4, 0.02, satin('#cfe6f4')), { at: [0, 0.71, 0], size: [1.4, 1, 0.6] }),
      put(sculpted((x, y, z) => (Math.abs(z - 0.1 * Math.sin(x * 7 + y * 3) * (y + 0.2)) - 0.02 + Math.max(0, Math.abs(x + 0.06 * Math.sin(y * 9)) - 0.58 * Math.cos((y - 0.2) * 2.1))) * 0.5, { from: [-0.7, -0.05, -0.3], to: [0.7, 0.8, 0.3], cells: 100 }, matte('#ffffff')), { at: [0, 0.7, 0] }),
    ),
    view: { turn: 20, rise: 20 },
  }),
  // The barrel is spun upright and then laid over, its rear at x 0.65, where the grille rings sit.
  // The profile folds back from 1.5 to 1.3 to hollow the nozzle. The handle reaches 1.1, well past
  // the barrel's underside at 0.98. The upper button shifts by 0.012 to follow the handle's lean
  // of 5.
  hairDryer: () => ({
    place: group(ground(matte('#f2c7d0')), wall(matte('#f9dde2'), 3.2)),
    goods: put(group(
      put(turned([[0, 0], [0.34, 0], [0.42, 0.12, 0.08], [0.42, 1.0, 0.1], [0.3, 1.2, 0.04], [0.3, 1.5, 0.01], [0.25, 1.5], [0.25, 1.3], [0, 1.3]], gloss('#7a5fa8')), { lean: 90, at: [0.65, 1.4, 0] }),
      put(hoop(0.36, 0.035, metal('#f2c9a0')), { at: [0.62, 1.4, 0], turn: 90 }),
      put(group(...[0.1, 0.2, 0.3].map((radius) => hoop(radius, 0.012, metal('#f2c9a0')))), { at: [0.66, 1.4, 0], turn: 90 }),
      put(turned([[0, 0], [0.15, 0, 0.06], [0.17, 1.1], [0, 1.1]], gloss('#7a5fa8')), { at: [0.22, 0, 0], lean: 5 }),
      ...[0.7, 0.85].map((y, index) => put(box(0.09, 0.1, 0.05, satin(index ? '#f2c9a0' : '#ffffff'), 0.02), { at: [0.17 - index * 0.012, y - 0.05, 0.155] })),
    ), { turn: -18 }),
    view: { rise: 8 },
  }),
  // The three heads share one tip, while `-x * 60` leans the outer pair by 12 in opposite
  // directions and leaves the middle one straight.
  razor: () => ({
    place: group(ground(matte('#39485a')), wall(matte('#51637a'), 3.2)),
    goods: group(
      put(sculpted(joined(0.14, rod([0, 0.12, 0], [0, 0.95, 0], 0.24, 0.28), moved(egg(0.4, 0.3, 0.3), [0, 1.25, 0.02])), { from: [-0.5, -0.2, -0.4], to: [0.5, 1.65, 0.4], cells: 80 }, satin('#27313d')), { at: [0, 0.14, 0] }),
      put(box(0.2, 0.5, 0.06, metal('#b9c6d3', 0.3), 0.03), { at: [0, 0.5, 0.235] }), put(drum(0.06, 0.04, satin('#ff7a45'), 0.01), { at: [0, 0.86, 0.27], tip: 90 }),
      ...[[-0.2, 1.58, 0.12], [0.2, 1.58, 0.12], [0, 1.66, -0.12]].map(([x, y, z]) => put(group(drum(0.18, 0.1, metal('#dfe6ec'), 0.03), put(drum(0.1, 0.02, satin('#38424d'), 0.005), { at: [0, 0.1, 0] }), put(hoop(0.14, 0.012, satin('#38424d')), { at: [0, 0.1, 0], tip: 90 })), { at: [x, y, z], tip: 24, lean: -x * 60 })),
    ),
    light: { key: 2.4, sky: 2 },
  }),
  bathBombs: () => {
    // The colour depends on the sign of a sine over x and y, which gives stripes, and the inner
    // sine of z bends them into swirls. A value of exactly zero takes the second colour.
    const bomb = (one: string, other: string) => sculpted(uneven(egg(0.42, 0.42, 0.42), 0.004, 34), { from: [-0.5, -0.5, -0.5], to: [0.5, 0.5, 0.5], cells: 56 }, matte('#fff'), (x, y, z) => (Math.sin(x * 5 + y * 4 + Math.sin(z * 6)) > 0 ? one : other))
    // The top bomb's centre is about 0.86 from the two below, just over the 0.84 diameter, so it
    // appears to rest on both.
    return {
      place: group(bathroom('#dccdf0', '#f6f0fd'), bubbles),
      goods: group(put(bomb('#f7a3bd', '#fff0e6'), { at: [-0.5, 0.42, 0.1] }), put(bomb('#8fd3e0', '#f5f9d0'), { at: [0.46, 0.42, 0.2] }), put(bomb('#c3a5ea', '#ffe3f2'), { at: [0, 1.12, 0.05] })),
      view: { rise: 12 },
    }
  },
  comb: () => {
    // Half as wide as 0.44 at its broadest, this leaves a wooden border around the dark cushion,
    // which reaches 0.34.
    const paddle = outline([[0, 0.05], [0.34, 0.2], [0.44, 0.7], [0.34, 1.2], [0, 1.34], [-0.34, 1.2], [-0.44, 0.7], [-0.34, 0.2]])
    // The pins start as a grid of 5 columns by 9 rows. The filter keeps the outer columns only for
    // rows 2 to 6, because the cushion narrows at both ends, which leaves 27 + 10 = 37 pins.
    return {
      place: group(ground(cloth('#f2e6d8', 'linen', 10, 1)), wall(matte('#e3cdb6'), 3.4), leafShade(9)),
      goods: put(group(
        plate(paddle, 0.12, wood('#c08a58', [0.5, 0.5], 1), 0.05),
        put(rope([[0, 0.1, 0], [0, -0.45, 0], [0, -0.85, 0]], 0.1, wood('#c08a58', [0.3, 0.3], 1)), {}),
        put(plate(outline([[0, 0.16], [0.26, 0.28], [0.34, 0.7], [0.26, 1.12], [0, 1.24], [-0.26, 1.12], [-0.34, 0.7], [-0.26, 0.28]]), 0.06, satin('#3a2b28'), 0.028), { at: [0, 0, 0.075] }),
        ...Array.from({ length: 45 }, (_, index) => [(index % 5) - 2, Math.floor(index / 5)]).filter(([x, y]) => Math.abs(x) < 2 || (y > 1 && y < 7)).map(([x, y]) => put(group(put(drum(0.012, 0.16, satin('#dcb68a'), 0.004), { tip: 90 }), put(ball(0.024, satin('#e8c79c')), { at: [0, 0, 0.17] })), { at: [x * 0.12, 0.3 + y * 0.1, 0.1] })),
      ), { at: [-0.1, 0.16, 0.2], tip: -68, lean: 0, turn: 24 }),
      view: { rise: 40, fill: 0.9 },
    }
  },
}
