/*
 * Models goods for babies as scenes, one function without arguments for each, returning a place,
 * the goods and in some cases a view. Hard parts are turned from a profile or assembled from ready
 * solids, while soft or hollow ones are sculpted from functions that are negative inside. Parts
 * meet through their numbers alone: a lid, label or handle sits where the size of its neighbour
 * puts it, so changing one measure means moving whatever rests on it.
 */
import { cloth, gloss, matte, metal, patterned, satin, wood } from '../materials'
import { label } from '../labels'
import { ornaments, pouch } from '../packages'
import { drape, ground, leafShade, rug, stage, wall } from '../places'
import { ball, box, drum, group, hoop, outline, plate, put, turned, wrap, type Spot } from '../shapes'
import { brick, carved, egg, joined, moved, rod, sculpted, stuffed, uneven } from '../sculpture'
import type { Shelf } from '../studio'

export const baby = {
  // The collar starts at 1.24, just under the bottle's end at 1.28, and hides the narrower neck;
  // the teat starts at 1.5, where the collar ends. Even marks are 0.16 wide and odd ones 0.1, like
  // a measuring scale. The two handle angles, -100 and 80, are half a turn apart, which makes the
  // handles point to opposite sides.
  babyBottle: () => ({
    place: stage('#f9cfd3', '#fdeaea', 1.25),
    goods: group(
      turned(
        [
          [0, 0],
          [0.4, 0, 0.08],
          [0.42, 0.5],
          [0.36, 0.72, 0.1],
          [0.42, 0.95, 0.1],
          [0.4, 1.2, 0.06],
          [0.33, 1.28],
        ],
        gloss('#fffdf6'),
      ),
      put(drum(0.42, 0.26, satin('#ff9d8f'), 0.05), { at: [0, 1.24, 0] }),
      put(
        turned(
          [
            [0, 0],
            [0.3, 0],
            [0.24, 0.12, 0.08],
            [0.1, 0.26, 0.06],
            [0.09, 0.4, 0.06],
            [0, 0.46],
          ],
          satin('#f7dcae'),
        ),
        { at: [0, 1.5, 0] },
      ),
      ...[0, 1, 2, 3, 4].map((mark) =>
        put(box(mark % 2 ? 0.1 : 0.16, 0.016, 0.02, satin('#ff9d8f'), 0.004), {
          at: [0.12, 0.16 + mark * 0.08, 0.405],
        }),
      ),
      ...[-1, 1].map((side) =>
        put(hoop(0.26, 0.05, satin('#ffd27a'), 200), { at: [side * 0.38, 0.72, 0], lean: side > 0 ? -100 : 80 }),
      ),
    ),
  }),
  // A sculpted brick is centred on its origin, so the pad is raised by 0.09, about half its 0.17
  // height, whereas a box stands on its base. The printed band is 0.005 higher and deeper than the
  // pad, which keeps its faces just outside the cloth. Layers rise by 0.165, slightly less than a
  // pad's height, so they touch, and each is turned 4 further than the one below.
  nappies: () => ({
    place: rug('#eaf3f7', '#c9e3f2'),
    goods: group(
      put(
        pouch(
          1.75,
          1.75,
          {
            brand: '云朵宝贝',
            name: '超薄纸尿裤',
            line: '透气干爽 · L码 54片',
            ground: '#7fc4e8',
            ink: '#ffffff',
            ornament: ornaments.waves('#a9dcf5', '#d4effb', '#ffffff'),
          },
          0.5,
        ),
        { turn: 10, at: [-0.1, 0, -0.1] },
      ),
      ...[0, 1, 2].map((layer) =>
        put(
          group(
            put(
              sculpted(
                uneven(brick(0.85, 0.17, 0.62, 0.08), 0.004, 9),
                { from: [-0.5, -0.15, -0.4], to: [0.5, 0.15, 0.4], cells: 50 },
                cloth('#ffffff', 'fluff', 5, 1),
              ),
              { at: [0, 0.09, 0] },
            ),
            put(box(0.2, 0.175, 0.625, satin('#8fd0ee'), 0.08), { at: [0, 0.004, 0] }),
          ),
          { at: [0.95 - layer * 0.02, layer * 0.165, 0.62], turn: -16 + layer * 4 },
        ),
      ),
    ),
  }),
  // Everything is built facing along z before the outer put turns it. The shield is turned about
  // the upright axis, hence its tip of 90. The teat points backwards: its stem ends at -0.25
  // inside the bulb, which reaches -0.42 - 0.19 = -0.61, just within the sculpting box that ends
  // at -0.65.
  pacifier: () => ({
    place: drape('#e3eedd'),
    goods: put(
      group(
        put(
          turned(
            [
              [0, 0],
              [0.4, 0.02, 0.1],
              [0.5, 0.1, 0.04],
              [0.48, 0.14, 0.04],
              [0.3, 0.1, 0.1],
              [0, 0.1],
            ],
            gloss('#8fcfb6'),
          ),
          { tip: 90, size: [1.25, 1, 1] },
        ),
        put(drum(0.19, 0.1, gloss('#ffffff'), 0.04), { at: [0, 0, 0.08], tip: 90 }),
        put(hoop(0.27, 0.05, gloss('#ffd27a')), { at: [0, -0.2, 0.26], tip: -30 }),
        put(
          sculpted(
            joined(0.05, rod([0, 0, 0], [0, 0, -0.25], 0.1), moved(egg(0.18, 0.15, 0.19), [0, 0, -0.42])),
            { from: [-0.25, -0.25, -0.65], to: [0.25, 0.25, 0.12], cells: 50 },
            gloss('#f7dcae'),
          ),
          {},
        ),
      ),
      { at: [0, 0.52, 0.1], turn: 42, tip: -10 },
    ),
    view: { rise: 20 },
  }),
  bodysuit: () => {
    // One walk round the garment, mirrored about x = 0, with the last point as the dip of the
    // neckline. Change points in left and right pairs, or the sides will differ.
    const cut: Spot[] = [
      [-0.22, 0.95],
      [-0.42, 0.98],
      [-0.95, 0.62],
      [-0.78, 0.34],
      [-0.52, 0.46],
      [-0.5, -0.45],
      [-0.16, -0.85],
      [0.16, -0.85],
      [0.5, -0.45],
      [0.52, 0.46],
      [0.78, 0.34],
      [0.95, 0.62],
      [0.42, 0.98],
      [0.22, 0.95],
      [0, 0.82],
    ]
    // The cut is centred on its own origin, and lifting it by 1.1 puts the lowest edge at 1.1 -
    // 0.85 = 0.25, clear of the ground. The three poppers at 0.32 sit just above that edge, so
    // they must move with it.
    return {
      place: group(wall(cloth('#f7e3c9', 'linen', 14, 1), 0.1), ground(matte('#f7e3c9'))),
      goods: group(
        put(
          sculpted(
            uneven(stuffed(cut, 0.07, 0.14), 0.008, 5),
            { from: [-1.05, -0.95, -0.15], to: [1.05, 1.08, 0.15], cells: 120 },
            patterned(cloth('#ffffff', 'linen', 3, 0.8), 3, (pen) => {
              // The ground colour goes down first, since the stripes cover only part of the tile.
              pen.fillStyle = '#fffdf8'
              pen.fillRect(0, 0, 256, 256)
              pen.fillStyle = '#8fc7dc'
              // Two bands of 56 start 128 apart in a 256 tile, leaving gaps of 72 both times, so
              // the stripes stay even from one tile to the next.
              pen.fillRect(0, 0, 256, 56)
              pen.fillRect(0, 128, 256, 56)
            }),
          ),
          { at: [0, 1.1, 0.12] },
        ),
        ...[-0.09, 0, 0.09].map((x) =>
          put(drum(0.024, 0.02, satin('#ffffff'), 0.006), { at: [x, 0.32, 0.2], tip: 90 }),
        ),
        put(
          plate(
            outline([
              [0, -0.14],
              [0.17, 0.02],
              [0.1, 0.14],
              [0, 0.08],
              [-0.1, 0.14],
              [-0.17, 0.02],
            ]),
            0.03,
            satin('#ff8f7a'),
            0.012,
          ),
          { at: [0.18, 1.38, 0.22] },
        ),
      ),
      view: { rise: 4 },
    }
  },
  // The label runs from 0.12 to 1.32 and leaves a strip of metal below the lid, which starts at
  // 1.42 and overlaps the tin's top at 1.45. The scoop is an egg with a smaller, raised egg taken
  // out; the brick, whose underside is at 0.26 - 0.2 = 0.06, slices off the top and opens the
  // bowl. Lifting it by 0.16, half the egg's height, rests it on the ground, and the handle begins
  // inside the bowl's wall.
  powder: () => ({
    place: group(ground(matte('#fbe6bd')), wall(matte('#fdf3dc'), 3.2), leafShade(6)),
    goods: group(
      drum(0.66, 1.45, metal('#f4d58f', 0.36), 0.05),
      put(drum(0.68, 0.2, satin('#ffffff'), 0.05), { at: [0, 1.42, 0] }),
      wrap(
        0.66,
        0.12,
        1.2,
        label(1.7, 1.2, {
          brand: '初禾 CHUHE',
          name: '婴幼儿配方奶粉',
          line: '3段 · 12-36月龄 · 800g',
          room: 0.58,
          ground: '#fffaf0',
          ink: '#8a5a14',
          accent: '#d98f1f',
          ornament: ornaments.waves('#ffe3a3', '#f7c55c'),
        }),
        170,
      ),
      put(
        sculpted(
          carved(
            0.02,
            egg(0.2, 0.16, 0.2),
            moved(egg(0.16, 0.14, 0.16), [0, 0.08, 0]),
            moved(brick(1, 0.4, 1, 0.01), [0, 0.26, 0]),
          ),
          { from: [-0.25, -0.2, -0.25], to: [0.25, 0.2, 0.25], cells: 40 },
          gloss('#ffffff'),
        ),
        { at: [0.95, 0.16, 0.5] },
      ),
      put(box(0.5, 0.04, 0.1, gloss('#ffffff'), 0.02), { at: [1.32, 0.2, 0.56], turn: 8 }),
    ),
  }),
  // The beads use the ring's own radius of 0.36 and centre height of 1.2, so they sit on the ring.
  // Index 2 gives angle 0 and the topmost bead at 1.56; its neighbours follow at 0.75 radian
  // steps. The stick, 0.85 long, ends inside the ring's lower edge. The toy's head and ears are
  // blended into one fluffy body, and its lift of 0.34 equals half the head's height.
  rattle: () => ({
    place: stage('#c6dcf4', '#e6f0fb', 1.3),
    goods: group(
      put(
        group(
          put(drum(0.06, 0.85, wood('#e6bf90', [0.3, 0.3], 1), 0.03), {}),
          put(hoop(0.36, 0.07, wood('#e6bf90', [0.3, 0.3], 1)), { at: [0, 1.2, 0] }),
          ...['#ff8f7a', '#ffd27a', '#8fcfb6', '#9fb8ea', '#ff8f7a'].map((colour, index) =>
            put(ball(0.13, satin(colour)), {
              at: [Math.sin((index - 2) * 0.75) * 0.36, 1.2 + Math.cos((index - 2) * 0.75) * 0.36, 0],
            }),
          ),
          put(ball(0.1, satin('#ff8f7a')), {}),
        ),
        { at: [-0.36, 0.12, 0], lean: 14, tip: -6 },
      ),
      put(
        group(
          sculpted(
            joined(
              0.08,
              egg(0.36, 0.34, 0.34),
              ...[-1, 1].map((side) => rod([side * 0.13, 0.25, 0], [side * 0.2, 0.72, -0.04], 0.09, 0.1)),
            ),
            { from: [-0.45, -0.4, -0.4], to: [0.45, 0.9, 0.4], cells: 70 },
            cloth('#fff3e6', 'fluff', 5, 3),
          ),
          ...[-1, 1].map((side) => put(ball(0.035, gloss('#3a2a2a')), { at: [side * 0.12, 0.05, 0.325] })),
          put(ball(0.03, satin('#ff8f9a')), { at: [0, -0.04, 0.345] }),
          ...[-1, 1].map((side) =>
            put(ball(0.055, satin('#ffc1c1')), { at: [side * 0.21, -0.06, 0.27], size: [1, 0.7, 0.4] }),
          ),
        ),
        { at: [0.62, 0.34, 0.2], turn: -12 },
      ),
    ),
  }),
} satisfies Shelf
