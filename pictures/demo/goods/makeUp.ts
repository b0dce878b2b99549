/*
 * Five cosmetics scenes, made mostly of turned profiles and drums stacked along y, with a label,
 * fallen petals or a loose part beside them. A profile that starts and ends at radius 0 is a
 * closed solid; one that stops short leaves an opening that the next part has to cover. The height
 * given to put is therefore usually the sum of the parts below, sometimes less a small overlap.
 * The petal helper repeats one flat shape over a list of x and z spots, turning each by a further
 * 77 degrees so that they don't look copied.
 */
import { cloth, gloss, marble, matte, metal, satin, terrazzo, gold } from '../materials'
import { label } from '../labels'
import { drape, ground, stage, wall } from '../places'
import { box, drum, group, hoop, outline, plate, prop, put, several, sticker, turned } from '../shapes'
import type { Shelf } from '../studio'

/** Petals that fell beside the goods. */
const petals = (color: string, spots: [number, number][]) =>
  prop(
    several(
      plate(
        outline([
          [0, -0.16],
          [0.12, 0],
          [0.07, 0.15],
          [0, 0.12],
          [-0.07, 0.15],
          [-0.12, 0],
        ]),
        0.02,
        matte(color),
      ),
      spots.map(([x, z], index) => ({ at: [x, 0.03, z], tip: -84, turn: index * 77, size: 1.2 })),
    ),
  )

export const makeUp = {
  lipstick: () => {
    // The underscore is needed because case is a reserved word. The base and the cap share this
    // material.
    const case_ = gloss('#3a1a22')
    // Three closed solids stacked end to end: the case reaches 0.72, the gold sleeve adds 0.3, and
    // the colour starts at 1.02. Changing a height means moving whatever stands on it.
    const stick = group(
      turned(
        [
          [0, 0],
          [0.3, 0],
          [0.3, 0.72],
          [0, 0.72],
        ],
        case_,
      ),
      put(
        turned(
          [
            [0, 0],
            [0.26, 0],
            [0.26, 0.3],
            [0, 0.3],
          ],
          gold(),
        ),
        { at: [0, 0.72, 0] },
      ),
      put(
        turned(
          [
            [0, 0],
            [0.2, 0],
            [0.2, 0.5, 0.05],
            [0.13, 0.72, 0.1],
            [0, 0.78],
          ],
          satin('#c2223a'),
        ),
        { at: [0, 1.02, 0] },
      ),
    )
    // The radius of 0.31 is a hair wider than the case's 0.3, so the cap looks as if it would
    // slide over it.
    const cap = group(
      turned(
        [
          [0, 0],
          [0.31, 0],
          [0.31, 1.05],
          [0, 1.05],
        ],
        case_,
      ),
      put(hoop(0.312, 0.012, gold()), { at: [0, 0.08, 0], tip: 90 }),
    )
    // Leaned by 90 degrees the cap lies on its side, so its height of 0.31 is simply its radius.
    return {
      place: group(
        stage('#f6b0ac', '#fbd3cd'),
        petals('#fff0ee', [
          [-0.85, 0.55],
          [0.95, -0.6],
        ]),
      ),
      goods: group(put(stick, { at: [-0.3, 0, 0] }), put(cap, { at: [0.62, 0.31, 0.35], lean: 90, turn: 35 })),
    }
  },
  // The offset of 1.08 centres four bottles spaced 0.72 apart: -1.08, -0.36, 0.36 and 1.08.
  // Another colour would need a new offset. Odd bottles step back to make a zigzag. The glass is
  // open at its top of 0.66, and the wider cap starts at 0.64 to cover it.
  nailPolish: () => ({
    place: group(ground(terrazzo('#fff5f2', ['#f5a3a3', '#8fc9c0', '#f2c46a'], [3, 3])), wall(matte('#b9e3da'))),
    goods: group(
      ...['#e83a52', '#f79ab0', '#f4c27a', '#7fb8b0'].map((colour, index) =>
        put(
          group(
            turned(
              [
                [0, 0],
                [0.3, 0, 0.08],
                [0.32, 0.4, 0.2],
                [0.13, 0.62, 0.05],
                [0.13, 0.66],
              ],
              gloss(colour),
            ),
            put(
              turned(
                [
                  [0, 0],
                  [0.15, 0],
                  [0.11, 0.78, 0.03],
                  [0, 0.78],
                ],
                satin('#2d2530'),
              ),
              { at: [0, 0.64, 0] },
            ),
          ),
          { at: [index * 0.72 - 1.08, 0, index % 2 ? -0.3 : 0.14] },
        ),
      ),
    ),
    view: { fill: 0.76, rise: 18 },
  }),
  // The lid is modelled flat with the mirror on its upper face, then tipped by 80 degrees behind
  // the base so that the mirror faces forward. The powder starts at 0.155 and rises to 0.175, just
  // above the 0.16 base, otherwise it would be buried.
  powder: () => {
    const shell = gloss('#f7c3c9')
    return {
      place: drape('#f6e3df'),
      goods: group(
        put(drum(0.9, 0.16, shell, 0.05), {}),
        put(drum(0.74, 0.02, satin('#f0c9a8'), 0.01), { at: [0, 0.155, 0] }),
        put(
          group(
            drum(0.9, 0.1, shell, 0.04),
            put(drum(0.78, 0.02, metal('#e9eef2', 0.06), 0.005), { at: [0, 0.095, 0] }),
          ),
          { at: [0, 0.98, -0.98], tip: 80 },
        ),
        put(drum(0.42, 0.12, cloth('#fff6f0', 'fluff', 2), 0.06), { at: [0.32, 0.19, 0.2], tip: 6 }),
      ),
      view: { rise: 34, turn: -14 },
    }
  },
  // The label is drawn at the sticker's own 0.6 by 0.8, and it sits at 0.245, just off the front
  // of a box 0.48 deep. The cap begins at 1.3, inside the gold collar that ends at 1.32. Uneven
  // scaling flattens the drum beside the bottle into an oval smear.
  foundation: () => ({
    place: group(ground(marble('#f7ece4', '#c99f86')), wall(matte('#edd3c3'))),
    goods: group(
      box(0.78, 1.2, 0.48, gloss('#e9bb95'), 0.1),
      put(
        sticker(
          0.6,
          0.8,
          label(0.6, 0.8, { brand: 'OMBRÉA', name: '持妆粉底液', line: '自然色 30ml', ink: '#5a3422' }),
        ),
        { at: [0, 0.62, 0.245] },
      ),
      put(drum(0.2, 0.12, gold(), 0.02), { at: [0, 1.2, 0] }),
      put(box(0.62, 0.6, 0.4, gloss('#2c2224'), 0.06), { at: [0, 1.3, 0] }),
      put(drum(0.36, 0.05, satin('#e2b18a'), 0.02), { at: [0.86, 0, 0.5], size: [1.2, 0.6, 0.8] }),
    ),
    view: { turn: -18 },
  }),
  brushes: () => {
    // The foot of the handle is the origin, so a brush leans about the point where it stands. Only
    // the metal's mouth and the hair scale with width, and 0.62 against 0.6 keeps the hair's root
    // just inside the metal: for 0.24 that is 0.149 against 0.144. The hair starts 0.01 below the
    // metal's end to close the joint.
    const brush = (hair: string, width: number, length: number) =>
      group(
        turned(
          [
            [0, 0],
            [0.05, 0],
            [0.075, length, 0.1],
            [0, length],
          ],
          gloss('#fff'),
        ),
        put(
          turned(
            [
              [0, 0],
              [0.085, 0],
              [width * 0.62, 0.34],
              [0, 0.34],
            ],
            gold(),
          ),
          { at: [0, length, 0] },
        ),
        put(
          turned(
            [
              [0, 0],
              [width * 0.6, 0],
              [width, 0.3, 0.2],
              [width * 0.5, 0.56, 0.2],
              [0, 0.62],
            ],
            cloth(hair, 'fluff', 5, 3),
          ),
          { at: [0, length + 0.33, 0] },
        ),
      )
    // The pot's profile comes back down to an inner floor at 0.1, which is why the brushes are
    // placed at that height. Different leans and lengths fan them out over the rim.
    return {
      place: stage('#c9b5e6', '#e5d9f5'),
      goods: group(
        turned(
          [
            [0, 0],
            [0.46, 0, 0.05],
            [0.46, 0.95],
            [0.42, 0.95],
            [0.42, 0.1],
            [0, 0.1],
          ],
          gloss('#f7a9bb'),
        ),
        put(brush('#6b4436', 0.24, 1.15), { at: [-0.1, 0.1, 0.05], lean: 11 }),
        put(brush('#f3d9cf', 0.2, 1.0), { at: [0.12, 0.1, 0.1], lean: -14 }),
        put(brush('#4a2d26', 0.13, 1.3), { at: [0.05, 0.1, -0.15], lean: -2 }),
        put(brush('#e9b8a8', 0.15, 0.9), { at: [0.02, 0.1, 0.2], lean: 4, tip: 10 }),
      ),
    }
  },
} satisfies Shelf
