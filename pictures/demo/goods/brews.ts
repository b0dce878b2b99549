/*
 * Builds drink scenes in which a package or bottle usually stands beside a filled cup or glass.
 * Vessels are open profiles that run up the outside and, for the cups, back down the inside; the
 * drink is a separate profile placed within, ending on the axis to give a closed, flat surface.
 * Its radius has to agree with the vessel's wall at that height, so reshaping a cup means
 * reshaping its contents too. Labels follow the same logic: their radii are read off the wall they
 * cover.
 */
import { glass, gloss, metal, satin } from '../materials'
import { label } from '../labels'
import { ornaments, pouch } from '../packages'
import { leafShade, stage, table } from '../places'
import { ball, drum, group, hoop, prop, put, several, turned, wrap } from '../shapes'
import { egg, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

export const brews = {
  // Each bean is an egg with a thin cylinder of radius 0.012 removed along its crown at y 0.07,
  // which leaves the crease. The beans belong to the backdrop and not to the goods. In the cup,
  // the coffee is a disc at height 0.42 with radius 0.39: the inner wall there is at about 0.38
  // and the outer at 0.41, so the rim of the disc hides inside the china. The saucer hangs 0.03
  // below the cup, and the group is raised by 0.04 to keep it above the table.
  coffee: () => ({
    place: group(
      table('#8a5a3a', '#e9d3bd', 3.4),
      prop(
        several(
          sculpted(
            (x, y, z) => Math.max(egg(0.1, 0.07, 0.07)(x, y, z), 0.012 - Math.hypot(y - 0.07, z)),
            { from: [-0.13, -0.1, -0.1], to: [0.13, 0.1, 0.1], cells: 18 },
            gloss('#4a2614'),
          ),
          Array.from({ length: 12 }, (_, index) => ({
            at: [
              1.1 + Math.cos(index * 2.4) * Math.sqrt(index) * 0.14,
              0.06,
              0.95 + Math.sin(index * 2.4) * Math.sqrt(index) * 0.12,
            ],
            turn: index * 53,
          })),
        ),
      ),
    ),
    goods: group(
      pouch(
        1.35,
        1.95,
        {
          brand: 'MORROW',
          name: '云南小粒咖啡',
          line: '中深烘焙 · 454g',
          ground: '#23372f',
          ink: '#f6ead6',
          accent: '#e8b06a',
          ornament: ornaments.sun('#d9824a'),
        },
        0.34,
      ),
      put(
        group(
          turned(
            [
              [0, 0],
              [0.22, 0],
              [0.38, 0.16, 0.16],
              [0.42, 0.5],
              [0.39, 0.5],
              [0.33, 0.14, 0.1],
              [0, 0.08],
            ],
            gloss('#fffaf2'),
          ),
          turned(
            [
              [0.39, 0.42],
              [0, 0.42],
            ],
            gloss('#5a2c14'),
          ),
          put(hoop(0.14, 0.035, gloss('#fffaf2')), { at: [0.46, 0.27, 0] }),
          put(
            turned(
              [
                [0, 0],
                [0.4, 0],
                [0.6, 0.07],
                [0, 0.04],
              ],
              gloss('#fffaf2'),
            ),
            { at: [0, -0.03, 0] },
          ),
        ),
        { at: [1.2, 0.04, 0.1] },
      ),
    ),
  }),
  // The lid's radius of 0.57 slips over the 0.55 tin, and it starts at 1.2 so that it overlaps the
  // body, which ends at 1.25. The gold ring is wider still, at 0.575, to show on the lid. An 88
  // degree wrap at radius 0.55 is an arc of about 0.84, near the label's 0.86 width.
  tea: () => ({
    place: group(table('#b98c62', '#dfe6cf', 3.4), leafShade(4)),
    goods: group(
      turned(
        [
          [0, 0],
          [0.55, 0, 0.04],
          [0.55, 1.25, 0.03],
          [0, 1.25],
        ],
        satin('#2f5a43'),
      ),
      put(
        turned(
          [
            [0, 0],
            [0.57, 0],
            [0.57, 0.36, 0.05],
            [0, 0.4],
          ],
          satin('#2f5a43'),
        ),
        { at: [0, 1.2, 0] },
      ),
      put(hoop(0.575, 0.014, metal('#d9b36a')), { at: [0, 1.22, 0], tip: 90 }),
      wrap(
        0.55,
        0.14,
        0.94,
        label(0.86, 0.94, {
          brand: '山间集',
          name: '龙井',
          line: '明前头采 · 特级 150g',
          ground: '#f7f1df',
          ink: '#2f5a43',
          accent: '#b5893c',
          serif: true,
          ornament: ornaments.leaves('#8fb26a'),
        }),
        88,
      ),
      put(
        group(
          turned(
            [
              [0, 0],
              [0.15, 0],
              [0.17, 0.06],
              [0.3, 0.34, 0.05],
              [0.27, 0.34],
              [0.14, 0.08],
              [0, 0.08],
            ],
            gloss('#f4f7f2'),
          ),
          turned(
            [
              [0.265, 0.27],
              [0, 0.27],
            ],
            gloss('#b9b04a'),
          ),
        ),
        { at: [1.05, 0, 0.35] },
      ),
    ),
  }),
  // The cup's radius grows from 0.4 at the base to 0.56 at height 1.5. The label runs from 0.76 to
  // 1.26, where that slope gives 0.481 and 0.534, the two radii passed to `wrap`. Altering the
  // taper or the label's height means working both out again.
  milkTea: () => ({
    place: stage('#e6cdb4', '#f7ead9', 1.1),
    goods: group(
      turned(
        [
          [0, 0],
          [0.4, 0, 0.06],
          [0.56, 1.5],
          [0, 1.5],
        ],
        gloss('#d9a273'),
        0.01,
      ),
      ...Array.from({ length: 44 }, (_, index) => {
        // Forty-four pearls fall into rings of 15, 15 and 14.
        const layer = Math.floor(index / 15)
        // Fifteen steps of 0.42 make 6.3, about one full turn. The extra 0.2 per layer shifts each
        // ring sideways so that pearls do not line up in columns.
        const angle = index * 0.42 + layer * 0.2
        // Pearls must break through the surface of the drink to be seen. In the lowest ring they
        // reach 0.35 + 0.075 = 0.425, where the wall is at about 0.413; the ring then widens by
        // 0.02 per layer to keep up with the cup.
        return put(ball(0.075, gloss('#2c1710')), {
          at: [
            Math.sin(angle) * (0.35 + layer * 0.02),
            0.12 + layer * 0.13 + (index % 2) * 0.03,
            Math.cos(angle) * (0.35 + layer * 0.02),
          ],
        })
      }),
      put(
        turned(
          [
            [0.58, 0],
            [0.6, 0.04],
            [0.58, 0.08],
            [0, 0.09],
          ],
          satin('#fff'),
        ),
        { at: [0, 1.48, 0] },
      ),
      put(drum(0.07, 1.1, gloss('#ff7a5c'), 0.01), { at: [0.08, 1.2, 0], lean: -8 }),
      wrap(
        0.481,
        0.76,
        0.5,
        label(0.9, 0.5, { brand: '茶小满', name: '黑糖珍珠', ground: '#fff6ea', ink: '#5a2f1c', accent: '#ff7a5c' }),
        104,
        0.534,
      ),
    ),
  }),
  // The red capsule is 0.155 in radius over a 0.14 neck and runs from 1.84 to 2.34, past the
  // bottle's end at 2.3, so it covers the top as well. In the glass the wine keeps about 0.01
  // inside the bowl, for example 0.31 at height 1.03 where the glass is near 0.32; matching radii
  // would make the two surfaces fight.
  wine: () => ({
    place: table('#6b4230', '#d9b3a6', 3.4),
    goods: group(
      turned(
        [
          [0, 0],
          [0.4, 0, 0.06],
          [0.4, 1.35, 0.26],
          [0.14, 1.75, 0.14],
          [0.14, 2.3, 0.02],
          [0, 2.3],
        ],
        gloss('#2a1a1e'),
      ),
      put(
        turned(
          [
            [0, 0],
            [0.155, 0],
            [0.155, 0.5, 0.02],
            [0, 0.5],
          ],
          satin('#8c1d2f'),
        ),
        { at: [0, 1.84, 0] },
      ),
      wrap(
        0.4,
        0.28,
        0.8,
        label(0.84, 0.8, {
          brand: 'VALDORA',
          name: '赤霞珠',
          line: '干红葡萄酒 750ml',
          ground: '#f8f1e2',
          ink: '#5b1a26',
          accent: '#a67c3a',
          serif: true,
          ornament: ornaments.stripes('#a67c3a'),
        }),
        120,
      ),
      put(
        group(
          turned(
            [
              [0, 0],
              [0.3, 0],
              [0.04, 0.05, 0.05],
              [0.035, 0.6, 0.05],
              [0.3, 0.86, 0.14],
              [0.33, 1.1, 0.1],
              [0.25, 1.5],
            ],
            glass('#fff', 0.2),
          ),
          turned(
            [
              [0.03, 0.63],
              [0.29, 0.87, 0.13],
              [0.31, 1.03],
              [0, 1.03],
            ],
            gloss('#7a1226'),
          ),
        ),
        { at: [0.85, 0, 0.3] },
      ),
    ),
  }),
} satisfies Shelf
