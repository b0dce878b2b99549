/*
 * Arranges skin care packs as scenes, each entry returning a place, the goods and, where needed, a
 * view. Bottles and jars are profiles of radius and height turned around the upright axis, with
 * labels wrapped round them or stuck on the front, while boxes and tubes come from helpers that
 * receive their artwork as plain data. Heights are worked out by hand, so a change to one part
 * usually means moving those above it.
 */
import { cloth, gloss, marble, matte, metal, satin, gold } from '../materials'
import { label } from '../labels'
import { carton, ornaments, tube } from '../packages'
import { drape, ground, leafShade, stage, wall } from '../places'
import { box, drum, group, put, sticker, turned, wrap } from '../shapes'
import type { Shelf } from '../studio'

export const skinCare = {
  // The label's width should match its arc: 150 degrees at radius 0.5 is about 1.31, against a
  // width of 1.3. The collar starts at 1.4, just under the neck's top at 1.42, and the dropper at
  // 1.74, where the collar ends.
  serum: () => ({
    place: group(ground(marble('#f4f1ee', '#9a8f88')), wall(matte('#dfe9e4')), leafShade(2)),
    goods: group(
      turned(
        [
          [0, 0],
          [0.5, 0, 0.08],
          [0.5, 1.1, 0.22],
          [0.2, 1.3, 0.05],
          [0.2, 1.42],
        ],
        gloss('#b9683a'),
      ),
      wrap(
        0.5,
        0.2,
        0.72,
        label(1.3, 0.72, {
          brand: 'SEVYA',
          name: '烟酰胺精华液',
          line: '透亮 · 匀净  30ml',
          room: 0.66,
          ground: '#fffaf2',
          ink: '#4b3124',
        }),
        150,
      ),
      put(
        turned(
          [
            [0, 0],
            [0.25, 0],
            [0.25, 0.34],
            [0, 0.34],
          ],
          metal('#d9d9d6'),
        ),
        { at: [0, 1.4, 0] },
      ),
      put(
        turned(
          [
            [0, 0],
            [0.15, 0],
            [0.17, 0.3, 0.1],
            [0.1, 0.44, 0.08],
            [0, 0.46],
          ],
          satin('#2d2a2a'),
        ),
        { at: [0, 1.74, 0] },
      ),
    ),
  }),
  // The profile turns back inside at the top to form a rim that ends at radius 0.62. The cream
  // starts at 0.64, slightly wider, so it closes the opening.
  cream: () => ({
    place: drape('#e9dcf2'),
    goods: group(
      turned(
        [
          [0, 0],
          [0.72, 0, 0.1],
          [0.78, 0.55, 0.04],
          [0.66, 0.58],
          [0.62, 0.5],
        ],
        gloss('#f9f1ff'),
      ),
      wrap(0.75, 0.14, 0.28, label(1.5, 0.28, { brand: 'SEVYA 赋活面霜', ink: '#6b4a86' }), 110),
      put(
        turned(
          [
            [0.64, 0],
            [0.35, 0.05, 0.1],
            [0.12, 0.16, 0.06],
            [0, 0.22],
          ],
          satin('#fffdf8'),
        ),
        { at: [0, 0.52, 0] },
      ),
      put(drum(0.8, 0.26, metal('#d3b0ea', 0.3)), { at: [1.2, 0.72, -0.75], tip: 72, turn: 24 }),
    ),
    view: { rise: 32 },
  }),
  // The inner box is 0.52 deep against 0.5, so its face stands out at z 0.26 instead of vanishing
  // inside the bottle. The sticker at 0.268 must stay in front of that.
  perfume: () => ({
    place: stage('#f3d9b4', '#fbebd3'),
    goods: group(
      box(1.15, 1.25, 0.5, gloss('#f2a65a'), 0.1),
      put(box(0.98, 0.9, 0.52, gloss('#ffc98a'), 0.06), { at: [0, 0.14, 0] }),
      put(
        sticker(
          0.66,
          0.42,
          label(0.66, 0.42, {
            brand: 'Solenne',
            name: '橙花',
            line: 'eau de parfum',
            ground: '#fffaf0',
            ink: '#6a3d17',
            serif: true,
          }),
        ),
        { at: [0, 0.62, 0.268] },
      ),
      put(drum(0.17, 0.16, gold(), 0.02), { at: [0, 1.25, 0] }),
      put(drum(0.3, 0.46, gloss('#40221a'), 0.05), { at: [0, 1.38, 0] }),
    ),
    view: { turn: 22 },
  }),
  // With no view given, the entry leaves that choice to whoever uses the shelf.
  sunscreen: () => ({
    place: group(ground(cloth('#f5dfb4', 'fluff', 8, 1.4)), wall(matte('#9fdcf0')), leafShade(6)),
    goods: group(
      put(
        tube(
          0.95,
          1.55,
          '#ffffff',
          {
            brand: 'LUMISOL',
            name: '清透防晒乳',
            line: 'SPF50+ PA++++ 50g',
            ink: '#1c76b8',
            accent: '#ff8a2c',
            ornament: ornaments.sun('#ffb53a'),
          },
          '#ff9d3c',
        ),
        { turn: -8 },
      ),
    ),
  }),
  // Box and sachet both come from carton; a depth of 0.03 makes the second one flat. Its size of
  // 0.86 brings the height of 1.2 down to about 1.03.
  mask: () => ({
    place: group(ground(matte('#bfe3c8')), wall(matte('#d9f0dc')), leafShade(9)),
    goods: group(
      put(
        carton(1.25, 1.6, 0.32, {
          brand: '悦露 YUELU',
          name: '玻尿酸面膜',
          line: '深层补水 · 10片装',
          ground: '#f5fffb',
          ink: '#1f7a66',
          ornament: ornaments.waves('#b5ead9', '#6fd0b5', '#2fae8c'),
        }),
        { at: [-0.42, 0, -0.25], turn: 10 },
      ),
      put(
        carton(0.95, 1.2, 0.03, {
          brand: '悦露',
          name: '补水面膜',
          line: '25ml',
          ground: '#d9f7ec',
          ink: '#1f7a66',
          ornament: ornaments.waves('#8fdcc5', '#2fae8c'),
        }),
        { at: [0.86, 0.02, 0.3], tip: -14, turn: -14, size: 0.86 },
      ),
    ),
  }),
} satisfies Shelf
