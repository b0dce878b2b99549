/*
 * Builds snack scenes that pair a package with loose pieces of what it holds. Jars and lids are
 * spun profiles, while nuts, crisps and mooncakes are carved from distance functions, where a
 * negative value means inside and the maximum of two functions keeps only their overlap. The box
 * given with such a function must enclose the whole shape, or the piece is cut off. Loose pieces
 * are laid out along a spiral by a shared helper, whose turning step of 2.4 radians keeps
 * neighbours apart without any random numbers.
 */
import { dice, gloss, matte, satin, wood } from '../materials'
import { label } from '../labels'
import { carton, ornaments, pouch } from '../packages'
import { leafShade, stage, sweep, table } from '../places'
import { ball, disc, drum, group, put, several, turned, wrap, type Point } from '../shapes'
import { egg, loop, sculpted } from '../sculpture'
import type { Shelf } from '../studio'

/** A loose heap of small things on the table. */
const scattered = (count: number, x: number, z: number, height: number) =>
  Array.from({ length: count }, (_, index) => ({
    at: [
      x + Math.cos(index * 2.4) * Math.sqrt(index) * 0.15,
      height,
      z + Math.sin(index * 2.4) * Math.sqrt(index) * 0.13,
    ] as Point,
    turn: index * 53,
  }))

/**
 * Ending with `satisfies` checks the entries against Shelf yet keeps their exact names in the
 * type.
 */
export const bites = {
  // The jar widens towards the top, so the label takes two radii, 0.632 at its lower edge and
  // 0.652 at its upper one, to follow the wall. On the dipper, discs 0.05 thick are set 0.065
  // apart, and the 0.015 left over forms the grooves.
  honey: () => ({
    place: group(table('#b9794a', '#ffe9b8', 4), leafShade(8)),
    goods: group(
      turned(
        [
          [0, 0],
          [0.62, 0, 0.1],
          [0.66, 0.9, 0.18],
          [0.5, 1.12, 0.08],
          [0.5, 1.2],
        ],
        gloss('#f0a01e'),
      ),
      put(disc(0.56, 0.24, wood('#d9a873', [0.6, 0.6], 1), 0.04), { at: [0, 1.18, 0] }),
      wrap(
        0.632,
        0.18,
        0.56,
        label(1.15, 0.6, {
          brand: '野芳蜜语',
          name: '洋槐蜂蜜',
          line: '天然成熟蜜 500g',
          ground: '#fffbea',
          ink: '#7a4510',
          accent: '#d98a1a',
        }),
        104,
        0.652,
      ),
      put(
        group(
          put(drum(0.035, 1.2, matte('#c98f58'), 0.01), {}),
          ...Array.from({ length: 5 }, (_, index) =>
            put(drum([0.09, 0.13, 0.145, 0.13, 0.09][index], 0.05, matte('#c98f58'), 0.02), {
              at: [0, index * 0.065, 0],
            }),
          ),
        ),
        { at: [0.86, 0.14, 0.72], tip: -90, turn: -52 },
      ),
    ),
    view: { rise: 17 },
  }),
  nuts: () => {
    // Scaling x by 1 + 1.8y tapers the egg: at y 0.1 the factor is 1.18 and the nut is narrower,
    // at y -0.1 it is 0.82 and the nut is fuller.
    const almond = sculpted(
      (x, y, z) => egg(0.1, 0.17, 0.065)(x * (1 + y * 1.8), y, z),
      { from: [-0.13, -0.2, -0.09], to: [0.13, 0.22, 0.09], cells: 26 },
      matte('#b8733a'),
    )
    // The second term discards everything below y -0.05, which opens the ring into a curved nut.
    const cashew = sculpted(
      (x, y, z) => Math.max(loop(0.11, 0.055)(x, y, z), -y - 0.05),
      { from: [-0.2, -0.12, -0.1], to: [0.2, 0.2, 0.1], cells: 26 },
      satin('#f0d6a4'),
    )
    return {
      place: table('#a97c52', '#f5e3c4', 4),
      goods: group(
        put(
          pouch(
            1.35,
            1.9,
            {
              brand: '果仁日记',
              name: '每日坚果',
              line: '6种搭配 · 25g×30包',
              ground: '#2f8f6b',
              ink: '#fff',
              accent: '#ffe08a',
              ornament: ornaments.dots('#ffd27a', '#e8a35a', '#fff3d6'),
            },
            0.32,
          ),
          { at: [-0.25, 0, -0.3], turn: 8 },
        ),
        several(
          almond,
          scattered(16, 0.95, 0.55, 0.08).map((pose, index) => ({ ...pose, tip: 80 + (index % 3) * 8 })),
        ),
        several(
          cashew,
          scattered(10, 0.3, 0.95, 0.07).map((pose) => ({ ...pose, tip: 86 })),
        ),
      ),
      view: { rise: 22 },
    }
  },
  crisps: () => {
    // The first term is a saddle-shaped sheet reaching 0.018 to either side of y = 0.7(x² - z²);
    // the second trims it to an oval, 0.27 along x and 0.225 along z. The final 0.8 shrinks the
    // result because a bent sheet overstates true distance.
    const crisp = sculpted(
      (x, y, z) => Math.max(Math.abs(y - (x * x - z * z) * 0.7) - 0.018, Math.hypot(x, z * 1.2) - 0.27) * 0.8,
      { from: [-0.3, -0.12, -0.3], to: [0.3, 0.12, 0.3], cells: 72 },
      satin('#ffe08a'),
    )
    return {
      place: sweep(matte('#ff9f45')),
      goods: group(
        put(
          pouch(
            1.5,
            2.05,
            {
              brand: '咔滋星',
              name: '原切薯片',
              line: '海盐味 · 非油炸 104g',
              ground: '#e8362c',
              ink: '#fff',
              accent: '#ffe26a',
              ornament: ornaments.sun('#ffc53d'),
            },
            0.42,
          ),
          { at: [0, 0, 0], turn: -7 },
        ),
        ...Array.from({ length: 5 }, (_, index) =>
          put(crisp.clone(), {
            at: [0.85 + (index % 3) * 0.5, 0.08, 0.5 + Math.floor(index / 3) * 0.55 + (index % 2) * 0.12],
            turn: index * 53,
            tip: 6,
          }),
        ),
      ),
      view: { rise: 18 },
    }
  },
  candy: () => {
    const colours = ['#f2475a', '#ffb72b', '#5cc27f', '#4fb3e8', '#b98ae6', '#ff8fb0'].map(gloss)
    const chance = dice(12)
    const sweets = (count: number) =>
      Array.from({ length: count }, (_, index) => {
        // Seventeen steps of 0.37 make 6.29, almost exactly one full turn, so each layer is a
        // closed ring. The 85 sweets fill five layers.
        const [layer, turn] = [Math.floor(index / 17), index * 0.37]
        // The index stays within the six colours provided `chance` returns values from 0 up to but
        // not including 1.
        return put(ball(0.12, colours[Math.floor(chance() * 6)]), {
          at: [Math.cos(turn) * 0.5, 0.14 + layer * 0.19 + (index % 2) * 0.06, Math.sin(turn) * 0.5],
        })
      })
    // The pink drum of radius 0.48 fills the middle, so only a shell of sweets at radius 0.5 is
    // needed. The lid's 0.64 covers their outer reach of 0.62.
    return {
      place: stage('#bfe0f5', '#e9f5fc', 1.4),
      goods: group(
        drum(0.48, 0.98, satin('#ffb9c9')),
        ...sweets(85),
        put(
          turned(
            [
              [0, 0],
              [0.64, 0],
              [0.64, 0.2, 0.08],
              [0.3, 0.36, 0.1],
              [0, 0.4],
            ],
            gloss('#ff7f9c'),
          ),
          { at: [0, 1.14, 0] },
        ),
        put(ball(0.12, gloss('#ff7f9c')), { at: [0, 1.62, 0] }),
        ...scattered(5, 1, 0.55, 0.12).map((pose, index) =>
          put(ball(0.12, colours[index]), { ...pose, at: [pose.at[0] + index * 0.07, 0.12, pose.at[2]] }),
        ),
      ),
    }
  },
  mooncakes: () => {
    const cake = group(
      sculpted(
        (x, y, z) => {
          const angle = Math.atan2(z, x)
          const radius = Math.hypot(x, z)
          // Inside radius 0.4 the relief is an eightfold flower; outside it becomes stepped rings.
          const pattern =
            radius < 0.4 ? 0.02 * Math.cos(angle * 8) * Math.sin(radius * 24) : 0.018 * Math.sign(Math.sin(radius * 60))
          // The edge swings between 0.495 and 0.545 in twelve scallops. Relief is added for
          // positive y alone, leaving the underside flat. It lowers the top to about 0.17 at most,
          // which is also where the darker crust colour begins.
          return (
            Math.max(radius - 0.52 - 0.025 * Math.cos(angle * 12), Math.abs(y) - 0.19 - (y > 0 ? pattern : 0)) * 0.7
          )
        },
        { from: [-0.6, -0.25, -0.6], to: [0.6, 0.27, 0.6], cells: 110 },
        satin('#fff'),
        (_, y) => (y > 0.17 ? '#b8692c' : '#dd9a4c'),
      ),
    )
    // The cakes sit at y 0.19, half their thickness, because they are modelled around their own
    // centre.
    return {
      place: table('#8f5a3a', '#f3c9a0', 4),
      goods: group(
        put(
          carton(1.9, 1.7, 0.3, {
            brand: '桂月坊',
            name: '花好月圆',
            line: '广式月饼礼盒 8枚',
            ground: '#b5262c',
            ink: '#ffe2a6',
            accent: '#ffe2a6',
            serif: true,
            ornament: ornaments.stripes('#e8b85a'),
          }),
          { at: [0, 0, -0.7], turn: 5 },
        ),
        put(cake, { at: [-0.5, 0.19, 0.35] }),
        put(cake.clone(), { at: [0.6, 0.19, 0.3], turn: 20 }),
        put(cake.clone(), { at: [0.08, 0.19, 1.15], turn: 8 }),
      ),
      view: { rise: 30 },
    }
  },
} satisfies Shelf
