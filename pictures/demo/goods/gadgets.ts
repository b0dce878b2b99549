/*
 * Assembles gadget scenes from simple solids, carved shapes and small canvas prints, each entry
 * returning a place, its goods and sometimes a view. Round parts are modelled upright along y and
 * then rotated into position, so their inner coordinates describe the part before it is turned.
 * Thin trims are set a few thousandths to hundredths in front of the body they belong to, and
 * moving a body means moving them too. Parts that should look lit get an emissive colour, which
 * shows without any lamp falling on it.
 */
import { cloth, gloss, metal, printed, sans, satin } from '../materials'
import { stage, table } from '../places'
import { ball, box, drum, group, hoop, put, rope, slab, sticker, turned } from '../shapes'
import { brick, egg, joined, rod, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

/**
 * Using satisfies checks the entries against Shelf while keeping their exact names in the type, so
 * a misspelt key is caught where it is used.
 */
export const gadgets = {
  headphones: () => {
    // Shell and cushion are spun upright and leaned 90 degrees, which sends their height towards
    // -x. The shell therefore reaches from 0 to -0.24, with the metal ring at -0.235 on its outer
    // face, while the cushion fills 0.16 to about 0 on the ear side. The other ear uses a clone
    // turned by 180 degrees, which makes the two cushions face each other.
    const cup = group(
      put(
        turned(
          [
            [0, 0],
            [0.34, 0],
            [0.42, 0.1, 0.06],
            [0.42, 0.22, 0.06],
            [0, 0.24],
          ],
          satin('#f4efe8'),
        ),
        { lean: 90 },
      ),
      put(
        turned(
          [
            [0.14, 0],
            [0.36, 0, 0.08],
            [0.38, 0.17, 0.08],
            [0.14, 0.17, 0.06],
          ],
          cloth('#d8c7b4', 'leather', 6, 1),
        ),
        { lean: 90, at: [0.16, 0, 0] },
      ),
      put(hoop(0.3, 0.014, metal('#e8b98a')), { turn: 90, at: [-0.235, 0, 0] }),
    )
    return {
      place: stage('#bdb5ea', '#e2ddf8', 1.4),
      goods: put(
        group(
          put(cup, { at: [-0.78, 0.45, 0], size: [1, 1.18, 1] }),
          put(cup.clone(), { at: [0.78, 0.45, 0], turn: 180, size: [1, 1.18, 1] }),
          rope(
            Array.from({ length: 13 }, (_, index) => {
              // Thirteen points over half a turn make the outer band, from (0.84, 0.9) over a top
              // of 1.75 to (-0.84, 0.9). The metal arms at 0.86 span the height of these ends and
              // tie them to the cups.
              const angle = (index / 12) * Math.PI
              return [Math.cos(angle) * 0.84, 0.9 + Math.sin(angle) * 0.85, 0]
            }),
            0.065,
            satin('#f4efe8'),
          ),
          rope(
            Array.from({ length: 9 }, (_, index) => {
              // The padding leaves out 0.5 radians at either end, so it stops before the cups. Its
              // smaller radius of 0.79 makes it bulge inwards, and the band stays visible outside
              // it.
              const angle = 0.5 + (index / 8) * (Math.PI - 1)
              return [Math.cos(angle) * 0.79, 0.9 + Math.sin(angle) * 0.79, 0]
            }),
            0.08,
            cloth('#d8c7b4', 'leather', 6, 1),
          ),
          ...[-1, 1].map((side) => put(box(0.05, 0.5, 0.13, metal('#e8b98a'), 0.02), { at: [side * 0.86, 0.52, 0] })),
        ),
        { turn: 32, at: [0, 0.05, 0] },
      ),
      view: { rise: 10 },
    }
  },
  earbuds: () => {
    // The stem sits off centre, at x = 0.06 to 0.08. That is why the left bud is turned by 180
    // degrees: the stems then lie on opposite sides, like a pair.
    const bud = sculpted(
      joined(0.08, egg(0.15, 0.15, 0.13), rod([0.06, -0.02, 0], [0.08, -0.42, 0], 0.062)),
      { from: [-0.2, -0.55, -0.2], to: [0.22, 0.2, 0.2], cells: 50 },
      gloss('#ffffff'),
    )
    // Base and lid are cut from the same rounded brick, so their outlines match: the base keeps
    // what is below 0.1, the lid what is above 0.12. Negating a smaller brick hollows out the lid
    // only. The base stays solid, which hides the stems where they pass through the tray. The
    // light's emissive colour is taken from a second satin material, so it is not the same Color
    // object as the surface colour.
    return {
      place: stage('#f6c79f', '#fde6d2', 1.35),
      goods: group(
        put(
          sculpted(
            (x, y, z) => Math.max(brick(1.25, 0.95, 0.55, 0.27)(x, y, z), y - 0.1),
            { from: [-0.7, -0.55, -0.4], to: [0.7, 0.15, 0.4], cells: 110 },
            gloss('#ffffff'),
          ),
          { at: [0, 0.48, 0] },
        ),
        put(
          sculpted(
            (x, y, z) =>
              Math.max(brick(1.25, 0.95, 0.55, 0.27)(x, y, z), 0.12 - y, -brick(1.1, 0.8, 0.42, 0.2)(x, y, z)),
            { from: [-0.7, 0.05, -0.4], to: [0.7, 0.55, 0.4], cells: 110 },
            gloss('#ffffff'),
          ),
          { at: [0, 0.62, -0.36], tip: -62 },
        ),
        put(box(1.06, 0.03, 0.38, satin('#e4ebe9'), 0.01), { at: [0, 0.56, 0] }),
        ...[-1, 1].map((side) => put(bud.clone(), { at: [side * 0.27, 0.74, 0.02], turn: side > 0 ? 0 : 180 })),
        put(ball(0.03, Object.assign(satin('#4fd08a'), { emissive: satin('#4fd08a').color })), { at: [0, 0.36, 0.27] }),
      ),
      view: { rise: 20 },
    }
  },
  // The top disc starts at 1.335, just under the body's 1.35, and the glowing ring lies on it,
  // tipped by 90 degrees because a hoop stands upright by default. The strap ends at x = 0.56,
  // inside the body's radius of 0.62, so its cut ends are out of sight.
  speaker: () => ({
    place: table('#caa27a', '#f2c46a', 3),
    goods: group(
      put(drum(0.62, 1.35, cloth('#2f4858', 'knit', 7, 2), 0.16), {}),
      put(drum(0.52, 0.03, satin('#20323f'), 0.01), { at: [0, 1.335, 0] }),
      put(hoop(0.46, 0.018, Object.assign(satin('#6fe0ff'), { emissive: satin('#38b9e8').color })), {
        at: [0, 1.37, 0],
        tip: 90,
      }),
      put(
        rope(
          [
            [-0.56, 1.24, 0],
            [-0.5, 1.62, 0],
            [0, 1.8, 0],
            [0.5, 1.62, 0],
            [0.56, 1.24, 0],
          ],
          0.045,
          cloth('#e07a3f', 'leather'),
        ),
        {},
      ),
      put(box(0.3, 0.09, 0.02, metal('#e8c27a'), 0.01), { at: [0, 0.2, 0.615] }),
    ),
  }),
  // The lens is stacked along y and then tipped by 90 degrees to point forwards, so a height
  // inside that group becomes a distance in front of z = 0.3, the front of the body. The ring at
  // 0.4, for example, ends up at 0.7. The leather is 0.02 larger than the body in width and depth,
  // which is what makes it show as a band.
  camera: () => ({
    place: table('#b98a62', '#a9c7c4', 3),
    goods: put(
      group(
        put(box(1.9, 1.05, 0.6, satin('#2f3136'), 0.1), {}),
        put(box(1.92, 0.62, 0.62, cloth('#b5693f', 'leather', 4, 2), 0.06), { at: [0, 0.16, 0] }),
        put(box(1.88, 0.2, 0.56, metal('#c9ccd1', 0.3), 0.06), { at: [0, 0.95, 0] }),
        put(box(0.62, 0.24, 0.46, metal('#c9ccd1', 0.3), 0.06), { at: [0, 1.1, 0] }),
        put(
          group(
            drum(0.44, 0.22, metal('#c9ccd1', 0.3), 0.03),
            put(drum(0.4, 0.3, satin('#1d1e22'), 0.03), { at: [0, 0.2, 0] }),
            put(hoop(0.39, 0.018, metal('#d9a15c')), { at: [0, 0.4, 0], tip: 90 }),
            put(
              turned(
                [
                  [0.33, 0.02],
                  [0.2, 0.08, 0.1],
                  [0, 0.1],
                ],
                gloss('#26365c'),
              ),
              { at: [0, 0.48, 0] },
            ),
          ),
          { at: [0, 0.5, 0.3], tip: 90 },
        ),
        put(drum(0.13, 0.12, metal('#a9acb1'), 0.02), { at: [0.68, 1.14, 0] }),
        put(drum(0.07, 0.08, satin('#e84a3a'), 0.02), { at: [0.42, 1.14, 0.05] }),
        put(drum(0.15, 0.1, metal('#a9acb1'), 0.02), { at: [-0.66, 1.14, 0] }),
      ),
      { turn: -22 },
    ),
    view: { rise: 14 },
  }),
  // The slab is 0.3 thick, so its front is at 0.15. The print at 0.155 and the lights at 0.16 lie
  // just ahead of it and would vanish inside if the slab grew thicker. The cable starts at the
  // slab's top edge, where the small plug hides its end.
  powerBank: () => ({
    place: stage('#f7d070', '#fdebb5', 1.3),
    goods: group(
      put(
        group(
          slab(0.95, 1.6, 0.3, 0.2, satin('#ffffff'), 0.08),
          put(
            sticker(
              0.6,
              0.3,
              printed(300, 150, (pen) => {
                // The canvas of 300 by 150 has the same 2:1 shape as the sticker of 0.6 by 0.3, so
                // the letters are not distorted. The last argument, 290, makes the canvas squeeze
                // the name if the font runs wider than that. The centred alignment stays in force
                // for the second text.
                pen.fillStyle = '#3a2a33'
                pen.font = `700 66px ${sans}`
                pen.textAlign = 'center'
                pen.fillText('VOLTINO', 150, 66, 290)
                pen.font = `400 40px ${sans}`
                pen.fillText('20000mAh', 150, 126)
              }),
            ),
            { at: [0, 0.5, 0.155] },
          ),
          ...[0, 1, 2, 3].map((index) =>
            put(ball(0.026, Object.assign(satin('#48c78a'), { emissive: satin('#48c78a').color })), {
              at: [-0.15 + index * 0.1, 1.3, 0.16],
            }),
          ),
        ),
        { tip: -4, turn: 20, at: [-0.2, 0, 0] },
      ),
      put(
        rope(
          [
            [-0.1, 1.6, 0],
            [0.1, 2.0, 0.1],
            [0.75, 1.8, 0.25],
            [0.85, 0.9, 0.35],
            [0.62, 0.1, 0.6],
            [0.95, 0.05, 0.85],
          ],
          0.04,
          satin('#ff8a5c'),
        ),
        {},
      ),
      put(box(0.14, 0.2, 0.1, satin('#ff8a5c'), 0.03), { at: [-0.12, 1.56, 0.02] }),
    ),
  }),
} satisfies Shelf
