/*
 * Models still lifes of washing goods from plain shapes and coloured materials. An entry of
 * `washing` is a function, so its goods are modelled only when it is called, and it hands back a
 * `place`, the `goods` standing in it and, for some, a `view`. Five scenes stand in `bathroom`,
 * while the soap sets up its own ground and wall. `bubbles` is made once as the module loads, and
 * three scenes use that same value. Lengths share one scale with y upwards and the shelf at y 0,
 * so a thing's height in `at` has to agree with its own size.
 */
import { cloth, gloss, glass, marble, matte, satin, tiles, terrazzo, wood } from '../materials'
import { label } from '../labels'
import { ornaments, pumpBottle, tube } from '../packages'
import { ground, leafShade, wall } from '../places'
import { ball, box, drum, group, prop, put, rope, several, turned, wrap } from '../shapes'
import { brick, carved, egg, moved, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/** A stone shelf before a tiled wall. */
const bathroom = (tile: string, joint: string, stone = '#f7f5f2') =>
  group(ground(marble(stone, '#b8b2ac')), wall(tiles(tile, joint, [11, 11]), 2.6))

/**
 * Has size one, so that `size` in the list below gives the finished radius.
 */
const bubble = ball(1, glass('#ffffff', 0.3))

/**
 * The height of a bubble equals its size, as in 0.16 and 0.16, which lets it touch the shelf.
 * Change the two together.
 */
const bubbles = prop(
  several(bubble, [
    { at: [-1.25, 0.16, 0.6], size: 0.16 },
    { at: [-1.0, 0.09, 0.85], size: 0.09 },
    { at: [1.3, 0.13, 0.5], size: 0.13 },
    { at: [1.12, 0.07, 0.8], size: 0.07 },
  ]),
)

/**
 * A folded towel, made of two layers 0.2 thick whose middles lie at 0.1 and 0.285. They sink 0.015
 * into one another, so no gap shows at the fold, and the whole is about 0.385 high.
 */
const towel = (colour: string, width = 1.5) => {
  // One material serves both layers.
  const stuff = cloth(colour, 'fluff', 3, 3)
  // The box from `from` to `to` follows the brick with some room around it: 0.1 at the ends, 0.05
  // above and below. A thicker or deeper brick needs a larger box.
  return group(
    ...[0, 1].map((layer) =>
      put(
        sculpted(
          uneven(brick(width, 0.2, 1.05, 0.1), 0.006, 6),
          { from: [-width / 2 - 0.1, -0.15, -0.6], to: [width / 2 + 0.1, 0.15, 0.6], cells: 70 },
          stuff,
        ),
        { at: [0, 0.1 + layer * 0.185, 0] },
      ),
    ),
  )
}

/**
 * `satisfies` checks the entries against Shelf but keeps their exact keys, so a misspelt name is
 * caught where an entry is used.
 */
export const washing = {
  // The second bottle gives no `accent`, so its brand is printed in the colour of `ink`, the
  // default in `label`.
  shampoo: () => ({
    place: group(bathroom('#bfe3dc', '#e8f6f2'), bubbles),
    goods: group(
      put(
        pumpBottle(
          0.46,
          1.5,
          '#2f9e8a',
          {
            brand: 'VERDANE',
            name: '生姜洗发水',
            line: '强韧发根 500ml',
            ink: '#fff',
            accent: '#ffe08a',
            ornament: ornaments.leaves('#7fd1bf'),
          },
          '#ffffff',
        ),
        { at: [-0.5, 0, 0] },
      ),
      put(
        pumpBottle(
          0.46,
          1.5,
          '#f4a259',
          {
            brand: 'VERDANE',
            name: '精油护发素',
            line: '柔顺丝滑 500ml',
            ink: '#fff',
            ornament: ornaments.leaves('#ffd9a8'),
          },
          '#ffffff',
        ),
        { at: [0.56, 0, -0.2] },
      ),
    ),
  }),
  toothbrush: () => {
    // The bristles are 0.14 deep around z 0.1 and so begin at 0.03, just inside the head, whose
    // front is at 0.04.
    const brush = (colour: string) =>
      group(
        rope(
          [
            [0, 0, 0],
            [0, 0.6, 0],
            [0, 1.1, 0.02],
            [0, 1.5, 0],
          ],
          0.06,
          gloss(colour),
        ),
        put(box(0.15, 0.36, 0.08, gloss(colour), 0.04), { at: [0, 1.42, 0] }),
        put(box(0.12, 0.3, 0.14, cloth('#ffffff', 'fluff', 6, 3), 0.01), { at: [0, 1.45, 0.1] }),
      )
    // The cup's outline climbs the outside, crosses the rim at 0.85 and comes down inside to 0.1,
    // which leaves it hollow with a floor. The brushes start at 0.12, just above that floor, and
    // lean opposite ways.
    return {
      place: bathroom('#cfe1f5', '#f4f9ff'),
      goods: group(
        turned(
          [
            [0, 0],
            [0.4, 0, 0.05],
            [0.43, 0.85, 0.02],
            [0.39, 0.85, 0.01],
            [0.36, 0.1],
            [0, 0.1],
          ],
          gloss('#ffffff'),
        ),
        put(brush('#ff7f6b'), { at: [-0.12, 0.12, 0], lean: 12, turn: -14 }),
        put(brush('#4fa8d8'), { at: [0.12, 0.12, 0.02], lean: -13, turn: 16 }),
        put(
          tube(
            0.5,
            0.95,
            '#ffffff',
            {
              brand: '净齿社',
              name: '薄荷',
              line: '清新护龈',
              ink: '#1f8fbf',
              ornament: ornaments.waves('#9be0d8', '#3fb8c9'),
            },
            '#3fb8c9',
          ),
          { at: [0.92, 0, 0.2], turn: -10 },
        ),
      ),
    }
  },
  // The towels lie 0.4 apart, a little more than their height of 0.385. The third ends near 1.185,
  // so the rolled one starts at 1.19; it is a drum of radius 0.3 laid on its side and lifted by
  // 0.3.
  towels: () => ({
    place: bathroom('#f2d9cf', '#fff5f0'),
    goods: group(
      put(towel('#f4a58f'), {}),
      put(towel('#fff3e6'), { at: [0.02, 0.4, 0.02], turn: 2 }),
      put(towel('#8fc0b8'), { at: [-0.02, 0.8, 0], turn: -2 }),
      put(group(put(drum(0.3, 0.7, cloth('#ffd98f', 'fluff', 4, 3), 0.1), { lean: 90, at: [0.35, 0.3, 0] })), {
        at: [0, 1.19, 0.05],
        turn: 8,
      }),
    ),
    view: { rise: 17, turn: -18 },
  }),
  // The heights build on one another. The board is 0.12 thick, the lower bar reaches from 0.13 to
  // 0.49, and the upper one begins near 0.48. The egg spans y 0.15 to 0.25 in the lower bar, whose
  // top is at 0.18, so it meets only the uppermost 0.03.
  soap: () => ({
    place: group(
      ground(terrazzo('#f4f1ea', ['#cfd9c8', '#e3c3a8', '#b9c7b0'], [3, 3])),
      wall(matte('#dbe5d3'), 3),
      leafShade(3),
    ),
    goods: group(
      put(box(1.6, 0.12, 1.0, wood('#cfa274', [0.5, 0.5], 1), 0.05), {}),
      put(
        sculpted(
          carved(0.03, brick(1.05, 0.36, 0.7, 0.12), moved(egg(0.36, 0.05, 0.2), [0, 0.2, 0])),
          { from: [-0.6, -0.25, -0.45], to: [0.6, 0.25, 0.45], cells: 60 },
          satin('#c6d8a8'),
        ),
        { at: [-0.05, 0.31, 0], turn: 10 },
      ),
      put(
        sculpted(
          brick(0.95, 0.32, 0.64, 0.12),
          { from: [-0.6, -0.25, -0.45], to: [0.6, 0.25, 0.45], cells: 50 },
          satin('#f3dfb6'),
        ),
        { at: [0.1, 0.64, -0.02], turn: -14, lean: 3 },
      ),
    ),
    view: { rise: 26 },
  }),
  // The label is drawn 1.05 wide because 112 degrees around a radius of 0.54 make an arc of about
  // 1.06. Change the angle or the radius alone and the words get stretched.
  handWash: () => ({
    place: group(bathroom('#ffe3b8', '#fff8ea'), bubbles),
    goods: group(
      turned(
        [
          [0, 0],
          [0.54, 0, 0.1],
          [0.54, 0.78, 0.3],
          [0.3, 1.08, 0.14],
          [0.17, 1.16, 0.03],
          [0.17, 1.2],
        ],
        gloss('#ffb52e'),
      ),
      put(drum(0.2, 0.2, satin('#fff'), 0.03), { at: [0, 1.18, 0] }),
      put(
        turned(
          [
            [0, 0],
            [0.3, 0],
            [0.26, 0.14, 0.06],
            [0, 0.16],
          ],
          satin('#fff'),
        ),
        { at: [0, 1.4, 0] },
      ),
      put(drum(0.07, 0.1, satin('#fff')), { at: [0, 1.33, 0] }),
      put(
        rope(
          [
            [0, 1.48, 0],
            [-0.36, 1.46, 0.1],
          ],
          0.06,
          satin('#fff'),
        ),
        {},
      ),
      wrap(
        0.54,
        0.14,
        0.44,
        label(1.05, 0.44, { brand: '泡泡森林', name: '抑菌洗手液', ink: '#8a4b00', ground: '#fff6df' }),
        112,
      ),
    ),
  }),
  // The two lower balls rest on the shelf at their radius of 0.42. The third, at 1.12, has its
  // middle about 0.86 and 0.85 from theirs, just over the 0.84 at which they would touch.
  bathBombs: () => {
    // The sign of a sine picks the colour, and the inner sine bends the bands. At x 0.2 with y and
    // z 0 it is sin(1), about 0.84, which gives `one`; exactly 0 gives `other`.
    const bomb = (one: string, other: string) =>
      sculpted(
        uneven(egg(0.42, 0.42, 0.42), 0.004, 34),
        { from: [-0.5, -0.5, -0.5], to: [0.5, 0.5, 0.5], cells: 56 },
        matte('#fff'),
        (x, y, z) => (Math.sin(x * 5 + y * 4 + Math.sin(z * 6)) > 0 ? one : other),
      )
    return {
      place: group(bathroom('#dccdf0', '#f6f0fd'), bubbles),
      goods: group(
        put(bomb('#f7a3bd', '#fff0e6'), { at: [-0.5, 0.42, 0.1] }),
        put(bomb('#8fd3e0', '#f5f9d0'), { at: [0.46, 0.42, 0.2] }),
        put(bomb('#c3a5ea', '#ffe3f2'), { at: [0, 1.12, 0.05] }),
      ),
      view: { rise: 12 },
    }
  },
} satisfies Shelf
