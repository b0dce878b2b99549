/*
 * Builds small 3D still lifes of cold drinks and dairy. An entry of the exported object is a
 * function that assembles its shapes when called and returns `place` for the setting, `goods` for
 * what is on show and sometimes a `view`. Round containers come from profiles of [radius, height]
 * points with labels wrapped round them, while irregular things are sculpted from fields sampled
 * inside a box. The entries share no mutable state here, so they can be built in any order.
 */
import { between, cloth, glass, gloss, marble, matte, metal, satin, terrazzo } from '../materials'
import { label } from '../labels'
import { can, gable, ornaments } from '../packages'
import { ground, leafShade, sweep, wall } from '../places'
import { ball, drum, group, prop, put, several, turned, wrap } from '../shapes'
import { egg, sculpted, uneven } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * The pieces of flesh sit 45 degrees apart, and the matching negative turn points their long side,
 * stretched 1.7 times, away from the centre: index 2 lands at z = 0.56 * radius with a turn of
 * -90. Thickness grows from 0.07 to 0.074 to 0.08 as the discs get smaller, so the inner layers
 * stand proud of the rind instead of sharing its face.
 */
const lemon = (radius: number) =>
  group(
    put(drum(radius, 0.07, satin('#ffd22e'), 0.02), {}),
    put(drum(radius * 0.9, 0.074, satin('#fff6c8'), 0.01), {}),
    ...Array.from({ length: 8 }, (_, index) =>
      put(drum(radius * 0.2, 0.08, gloss('#ffdf57'), 0.02), {
        at: [Math.cos((index / 4) * Math.PI) * radius * 0.56, 0, Math.sin((index / 4) * Math.PI) * radius * 0.56],
        turn: -index * 45,
        size: [1.7, 1, 0.9],
      }),
    ),
  )

/**
 * The fruit is centred on the origin, so a caller has to lift it by about its vertical radius of
 * 0.4. The sampled box must stay larger than the egg; ±0.5 leaves 0.08 at the sides.
 */
const orange = () =>
  group(
    sculpted(
      egg(0.42, 0.4, 0.42),
      { from: [-0.5, -0.5, -0.5], to: [0.5, 0.5, 0.5], cells: 40 },
      cloth('#ff8a1c', 'leather', 5, 1),
    ),
    put(drum(0.035, 0.05, matte('#5c7a2a'), 0.01), { at: [0, 0.37, 0] }),
  )

/**
 * `satisfies` checks the entries against Shelf while the exported type keeps the exact keys, so
 * reading a key that isn't here fails to compile.
 */
export const chilled = {
  // The second lemon is tipped 78 degrees, nearly onto its edge, so it is lifted by 0.38, close to
  // its radius of 0.42. A can gets its colour twice, once directly and once as the label's ground;
  // keep the two equal.
  soda: () => ({
    place: group(
      sweep(matte('#8fd6f2')),
      prop(
        several(lemon(0.42), [
          { at: [1.15, 0, 0.9], turn: 30 },
          { at: [-1.3, 0.38, 0.2], tip: 78, turn: 20 },
        ]),
      ),
    ),
    goods: group(
      put(
        can(0.46, 1.75, '#ffd84a', {
          brand: 'QIBO 气泊',
          name: '海盐柠檬',
          line: '0糖0脂气泡水',
          ground: '#ffd84a',
          ink: '#16588f',
          ornament: ornaments.waves('#fff', '#5cc3ea', '#2a93cf'),
        }),
        { at: [-0.42, 0, 0], turn: 8 },
      ),
      put(
        can(0.46, 1.75, '#ff9bb0', {
          brand: 'QIBO 气泊',
          name: '白桃乌龙',
          line: '0糖0脂气泡水',
          ground: '#ff9bb0',
          ink: '#fff',
          ornament: ornaments.waves('#fff', '#ffd0da', '#f4617f'),
        }),
        { at: [0.6, 0, -0.35], turn: -8 },
      ),
    ),
  }),
  // The glass profile climbs the outside, then comes back down the inside to the axis, which gives
  // the wall its thickness. The milk is a separate solid that must stay within that inner wall: at
  // height 0.72 the wall is at radius 0.329 and the milk at 0.325.
  milk: () => ({
    place: group(ground(marble('#fdfdfb', '#b9c4cc')), wall(matte('#bfe0f5'))),
    goods: group(
      gable(0.95, 1.5, {
        brand: '晨牧场',
        name: '鲜牛奶',
        line: '每日冷链直送 950ml',
        ground: '#ffffff',
        ink: '#1f6fc0',
        ornament: ornaments.waves('#a8d8f5', '#54aee8', '#1f7fd0'),
      }),
      put(
        group(
          turned(
            [
              [0, 0],
              [0.3, 0, 0.04],
              [0.36, 0.9],
              [0.34, 0.9],
              [0.29, 0.05],
              [0, 0.05],
            ],
            glass('#fff', 0.3),
          ),
          turned(
            [
              [0, 0.05],
              [0.28, 0.05],
              [0.325, 0.72],
              [0, 0.72],
            ],
            satin('#fffef9'),
            0.01,
          ),
        ),
        { at: [1.05, 0, 0.35] },
      ),
    ),
    view: { turn: 16 },
  }),
  // The label's width has to match the arc it covers, or its artwork is stretched: 138 degrees at
  // radius 0.48 is about 1.16, against a label 1.14 wide. The cap's radius of 0.23 clears the
  // neck's 0.2.
  juice: () => ({
    place: group(
      sweep(matte('#ffcf7a')),
      prop(several(orange(), [{ at: [-1.2, 0.42, -0.5] }, { at: [1.3, 0.42, -0.2], turn: 50 }])),
    ),
    goods: group(
      turned(
        [
          [0, 0],
          [0.46, 0, 0.08],
          [0.48, 0.7],
          [0.46, 1.15, 0.2],
          [0.2, 1.55, 0.12],
          [0.2, 1.66],
        ],
        gloss('#ff9416'),
      ),
      put(drum(0.23, 0.2, satin('#fff'), 0.03), { at: [0, 1.64, 0] }),
      wrap(
        0.48,
        0.22,
        0.74,
        label(1.14, 0.74, {
          brand: '果然鲜',
          name: 'NFC橙汁',
          line: '100%鲜榨 不加水',
          ground: '#fff',
          ink: '#f0700a',
          accent: '#2f8a4a',
          ornament: ornaments.leaves('#7cc06a'),
        }),
        138,
      ),
    ),
  }),
  // The label's two radii follow the taper of the cup. The wall widens from 0.34 to 0.44 over a
  // height of 0.78, which gives 0.353 at 0.1 and 0.432 at 0.72, the label's lower and upper edges.
  // Index 2 is the pot stacked on top: the lid ends at 0.83 + 0.03, hence its height of 0.86.
  yogurt: () => ({
    place: group(ground(terrazzo('#fbf6f4', ['#f2a9b8', '#c9b8e8', '#f7d58a'], [3, 3])), wall(matte('#f7c9d6'))),
    goods: group(
      ...[
        ['#f7a8ba', '草莓', '#e2365a'],
        ['#c7b5ea', '蓝莓', '#5b3fa8'],
        ['#ffd98a', '黄桃', '#e0811a'],
      ].map(([cover, taste, ink], index) =>
        put(
          group(
            turned(
              [
                [0, 0],
                [0.34, 0, 0.04],
                [0.44, 0.78, 0.02],
                [0.47, 0.8],
                [0.47, 0.83],
              ],
              gloss('#ffffff'),
            ),
            put(
              turned(
                [
                  [0.49, 0],
                  [0.49, 0.02],
                  [0, 0.03],
                ],
                metal(cover, 0.35),
              ),
              { at: [0, 0.83, 0] },
            ),
            wrap(
              0.353,
              0.1,
              0.62,
              label(0.84, 0.62, {
                brand: '绵绵酪',
                name: taste,
                line: '风味酸奶',
                ink,
                ornament: ornaments.dots(cover, ink),
              }),
              125,
              0.432,
            ),
          ),
          index === 2 ? { at: [0.02, 0.86, -0.1], turn: 6 } : { at: [index - 0.5, 0, 0], turn: index * 8 - 4 },
        ),
      ),
    ),
    view: { rise: 18 },
  }),
  // The label spans heights 0.68 to 1.18, inside the straight stretch of the bottle between the
  // groove and the shoulder, where the radius stays 0.37.
  water: () => ({
    place: group(ground(marble('#f2fafd', '#8fc4d9')), wall(matte('#b5e3ee'))),
    goods: group(
      ...[-0.5, 0.5].map((x, index) =>
        put(
          group(
            turned(
              [
                [0, 0],
                [0.36, 0, 0.07],
                [0.37, 0.5],
                [0.35, 0.56],
                [0.37, 0.62],
                [0.37, 1.25, 0.2],
                [0.15, 1.6, 0.08],
                [0.15, 1.7],
              ],
              gloss('#cdeef8'),
            ),
            put(drum(0.18, 0.17, satin('#1d7fb8'), 0.02), { at: [0, 1.68, 0] }),
            wrap(
              0.37,
              0.68,
              0.5,
              label(0.95, 0.5, {
                brand: '雪岭泉',
                line: '天然矿泉水',
                ground: '#1d7fb8',
                ink: '#fff',
                ornament: ornaments.waves('#6cc3e6', '#fff'),
              }),
              150,
            ),
          ),
          { at: [x, 0, index * -0.35], turn: index * 10 - 5 },
        ),
      ),
    ),
  }),
  // Taking the maximum with y - 0.55 slices the top off flat. Paint turns pale from 0.53, slightly
  // below the cut, so the whole face is covered. The whole-number factor 9 on the angle lets the
  // husk stripes meet where atan2 jumps from π to -π. Lifted by 0.72, the cut face lies at 1.27,
  // and the liquid goes in at 1.26. Petals are 1.257 radians apart, a fifth of a turn.
  coconut: () => ({
    place: group(ground(cloth('#f7e0b5', 'fluff', 8, 1.6)), wall(matte('#9fdcf0'), 3.4), leafShade(8)),
    goods: group(
      put(
        sculpted(
          (x, y, z) => Math.max(uneven(egg(0.68, 0.74, 0.68), 0.012, 5)(x, y, z), y - 0.55),
          { from: [-0.8, -0.85, -0.8], to: [0.8, 0.7, 0.8], cells: 80 },
          satin('#ffffff'),
          (x, y, z) =>
            y > 0.53 ? '#fffdf4' : between('#7fb84a', '#a9d16a', Math.sin(Math.atan2(z, x) * 9 + y * 2), -1, 1),
        ),
        { at: [0, 0.72, 0] },
      ),
      put(drum(0.24, 0.03, gloss('#d9efe6'), 0.01), { at: [0, 1.26, 0] }),
      put(drum(0.045, 0.95, gloss('#ff7a5c'), 0.01), { at: [0.05, 1.1, 0], lean: -16 }),
      put(
        group(
          ...Array.from({ length: 5 }, (_, index) =>
            put(ball(0.11, satin('#ff8fb0')), {
              at: [Math.cos(index * 1.257) * 0.11, Math.sin(index * 1.257) * 0.11, 0],
              size: [1, 1, 0.4],
            }),
          ),
          put(ball(0.06, satin('#ffd84a')), { at: [0, 0, 0.04] }),
        ),
        { at: [-0.34, 1.3, 0.34], tip: -40 },
      ),
    ),
    view: { rise: 18 },
  }),
} satisfies Shelf
