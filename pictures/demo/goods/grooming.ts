/*
 * Builds scenes of paper goods and grooming tools, one function per product, each returning a
 * setting and the goods plus optional view or light settings. Parts are modelled around an origin
 * of their own and then placed by nested `put` calls, so an outer turn or tip carries everything
 * inside it along. Many offsets are derived by hand from the size of a neighbouring part and have
 * to be changed together with it.
 */
import { cloth, gloss, matte, metal, satin, wood } from '../materials'
import { carton, ornaments } from '../packages'
import { ground, leafShade, table, wall } from '../places'
import { ball, box, disc, drum, group, hoop, outline, plate, put, rope, turned } from '../shapes'
import { egg, joined, moved, rod, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

export const grooming = {
  // The disc ends at 0.73, a hair above the 0.72 high carton, so it shows as the opening, and the
  // sheet starts below it at 0.7. The sheet is a layer 0.02 to either side of a wave whose swing
  // grows with height, from 0.02 at y 0 to 0.1 at y 0.8. The second term is zero inside the
  // outline and grows outside it, which ends the sheet there: half width 0.58 at y 0.2, about 0.18
  // at y 0.8.
  tissues: () => ({
    place: table('#dcb68c', '#c9e4f2', 3),
    goods: group(
      put(
        carton(1.6, 0.72, 0.9, {
          brand: '云柔',
          name: '乳霜面巾纸',
          line: '4层 · 100抽×18包',
          ground: '#e9f5fd',
          ink: '#2a7cb5',
          ornament: ornaments.waves('#bfe2f5', '#7cc0e6'),
        }),
        {},
      ),
      put(disc(0.4, 0.02, satin('#cfe6f4')), { at: [0, 0.71, 0], size: [1.4, 1, 0.6] }),
      put(
        sculpted(
          (x, y, z) =>
            (Math.abs(z - 0.1 * Math.sin(x * 7 + y * 3) * (y + 0.2)) -
              0.02 +
              Math.max(0, Math.abs(x + 0.06 * Math.sin(y * 9)) - 0.58 * Math.cos((y - 0.2) * 2.1))) *
            0.5,
          { from: [-0.7, -0.05, -0.3], to: [0.7, 0.8, 0.3], cells: 100 },
          matte('#ffffff'),
        ),
        { at: [0, 0.7, 0] },
      ),
    ),
    view: { turn: 20, rise: 20 },
  }),
  // The body is turned upright and then leaned 90 degrees, so it runs from x 0.65 to -0.85. Its
  // profile doubles back from 1.5 to 1.3 before it closes, which leaves a hollow nozzle 0.2 deep.
  // The grille at x 0.66 lies just outside the back face. The handle reaches 1.1 and the body's
  // underside is at 0.98, so the joint is buried. The upper button moves by -0.012 to follow the
  // handle's 5 degree lean.
  hairDryer: () => ({
    place: group(ground(matte('#f2c7d0')), wall(matte('#f9dde2'), 3.2)),
    goods: put(
      group(
        put(
          turned(
            [
              [0, 0],
              [0.34, 0],
              [0.42, 0.12, 0.08],
              [0.42, 1.0, 0.1],
              [0.3, 1.2, 0.04],
              [0.3, 1.5, 0.01],
              [0.25, 1.5],
              [0.25, 1.3],
              [0, 1.3],
            ],
            gloss('#7a5fa8'),
          ),
          { lean: 90, at: [0.65, 1.4, 0] },
        ),
        put(hoop(0.36, 0.035, metal('#f2c9a0')), { at: [0.62, 1.4, 0], turn: 90 }),
        put(group(...[0.1, 0.2, 0.3].map((radius) => hoop(radius, 0.012, metal('#f2c9a0')))), {
          at: [0.66, 1.4, 0],
          turn: 90,
        }),
        put(
          turned(
            [
              [0, 0],
              [0.15, 0, 0.06],
              [0.17, 1.1],
              [0, 1.1],
            ],
            gloss('#7a5fa8'),
          ),
          { at: [0.22, 0, 0], lean: 5 },
        ),
        ...[0.7, 0.85].map((y, index) =>
          put(box(0.09, 0.1, 0.05, satin(index ? '#f2c9a0' : '#ffffff'), 0.02), {
            at: [0.17 - index * 0.012, y - 0.05, 0.155],
          }),
        ),
      ),
      { turn: -18 },
    ),
    view: { rise: 8 },
  }),
  // The three heads share one tip of 24 degrees, and their lean comes from their x: -0.2 gives 12
  // and 0.2 gives -12, so the outer two splay apart while the middle one stays straight.
  razor: () => ({
    place: group(ground(matte('#39485a')), wall(matte('#51637a'), 3.2)),
    goods: group(
      put(
        sculpted(
          joined(0.14, rod([0, 0.12, 0], [0, 0.95, 0], 0.24, 0.28), moved(egg(0.4, 0.3, 0.3), [0, 1.25, 0.02])),
          { from: [-0.5, -0.2, -0.4], to: [0.5, 1.65, 0.4], cells: 80 },
          satin('#27313d'),
        ),
        { at: [0, 0.14, 0] },
      ),
      put(box(0.2, 0.5, 0.06, metal('#b9c6d3', 0.3), 0.03), { at: [0, 0.5, 0.235] }),
      put(drum(0.06, 0.04, satin('#ff7a45'), 0.01), { at: [0, 0.86, 0.27], tip: 90 }),
      ...[
        [-0.2, 1.58, 0.12],
        [0.2, 1.58, 0.12],
        [0, 1.66, -0.12],
      ].map(([x, y, z]) =>
        put(
          group(
            drum(0.18, 0.1, metal('#dfe6ec'), 0.03),
            put(drum(0.1, 0.02, satin('#38424d'), 0.005), { at: [0, 0.1, 0] }),
            put(hoop(0.14, 0.012, satin('#38424d')), { at: [0, 0.1, 0], tip: 90 }),
          ),
          { at: [x, y, z], tip: 24, lean: -x * 60 },
        ),
      ),
    ),
    light: { key: 2.4, sky: 2 },
  }),
  // Brush parts are laid out upright in the x-y plane with the bristles along z; the last `put`
  // then tips the whole brush by -68 degrees so it lies nearly flat.
  comb: () => {
    const paddle = outline([
      [0, 0.05],
      [0.34, 0.2],
      [0.44, 0.7],
      [0.34, 1.2],
      [0, 1.34],
      [-0.34, 1.2],
      [-0.44, 0.7],
      [-0.34, 0.2],
    ])
    // The index runs through 5 columns and 9 rows. The filter drops the outer columns in the two
    // lowest and two highest rows, where the pad narrows, so 37 of 45 bristles remain. Index 5 is
    // column -2, row 1 and goes; index 10 is column -2, row 2 and stays at x -0.24, y 0.5. Each
    // tip ball sits at 0.17, at the end of its 0.16 pin.
    return {
      place: group(ground(cloth('#f2e6d8', 'linen', 10, 1)), wall(matte('#e3cdb6'), 3.4), leafShade(9)),
      goods: put(
        group(
          plate(paddle, 0.12, wood('#c08a58', [0.5, 0.5], 1), 0.05),
          put(
            rope(
              [
                [0, 0.1, 0],
                [0, -0.45, 0],
                [0, -0.85, 0],
              ],
              0.1,
              wood('#c08a58', [0.3, 0.3], 1),
            ),
            {},
          ),
          put(
            plate(
              outline([
                [0, 0.16],
                [0.26, 0.28],
                [0.34, 0.7],
                [0.26, 1.12],
                [0, 1.24],
                [-0.26, 1.12],
                [-0.34, 0.7],
                [-0.26, 0.28],
              ]),
              0.06,
              satin('#3a2b28'),
              0.028,
            ),
            { at: [0, 0, 0.075] },
          ),
          ...Array.from({ length: 45 }, (_, index) => [(index % 5) - 2, Math.floor(index / 5)])
            .filter(([x, y]) => Math.abs(x) < 2 || (y > 1 && y < 7))
            .map(([x, y]) =>
              put(
                group(
                  put(drum(0.012, 0.16, satin('#dcb68a'), 0.004), { tip: 90 }),
                  put(ball(0.024, satin('#e8c79c')), { at: [0, 0, 0.17] }),
                ),
                { at: [x * 0.12, 0.3 + y * 0.1, 0.1] },
              ),
            ),
        ),
        { at: [-0.1, 0.16, 0.2], tip: -68, lean: 0, turn: 24 },
      ),
      view: { rise: 40, fill: 0.9 },
    }
  },
} satisfies Shelf
