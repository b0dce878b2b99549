/*
 * Models wearable and carried accessories as scenes, each made by a function without arguments
 * that returns a place, the goods and a view. Soft shapes are functions of a point that are
 * negative inside the body: Math.max keeps the overlap of two shapes, and a negated shape cuts a
 * hole. The function goes to sculpted with a bounding box, which must enclose the whole shape, and
 * a cell count. Finished parts are then positioned with put and joined with group, so offsets
 * inside a group are relative to that group.
 */
import { cloth, gloss, matte, metal, patterned, printed, sans, satin, wood, type Colour } from '../materials'
import { drape, ground, leafShade, stage, sweep, wall } from '../places'
import { ball, drum, group, hoop, put, rope, sheet, type Spot } from '../shapes'
import { brick, edged, egg, ironed, sculpted, smooth, stuffed, uneven } from '../sculpture'
import type { Shelf } from '../studio'

export const accessories = {
  cap: () => {
    // White, because the crown and the peak get their colours from the last argument of sculpted
    // and share this one cloth.
    const cotton = cloth('#ffffff', 'linen', 9, 1)
    // Used twice, as the outer surface of the shell and as the surface the print is ironed onto,
    // so both keep the same curve. The shell subtracts an egg 0.06 smaller and cuts away
    // everything below y = 0. Its seam term is above zero only near the six angles where sin(3a)
    // vanishes, and adding up to 0.008 there presses in six thin grooves.
    const crown = egg(0.78, 0.78, 0.82)
    return {
      place: sweep(matte('#ffd27a')),
      goods: put(
        group(
          sculpted(
            (x, y, z) =>
              Math.max(crown(x, y, z), -egg(0.72, 0.72, 0.76)(x, y, z), -y) +
              0.008 * Math.max(0, 1 - Math.abs(Math.sin(Math.atan2(z, x) * 3)) * 9),
            { from: [-0.9, -0.05, -0.95], to: [0.9, 0.9, 0.95], cells: 110 },
            cotton,
            () => '#2f7f86',
          ),
          put(
            sculpted(
              (x, y, z) =>
                edged(
                  Math.max((Math.hypot(x / 0.74, (z - 0.35) / 1.05) - 1) * 0.74, 0.68 - Math.hypot(x, z)),
                  Math.abs(y + x * x * 0.28 - 0.06) - 0.034,
                  0.03,
                ) * 0.8,
              { from: [-0.9, -0.35, 0], to: [0.9, 0.2, 1.5], cells: 120 },
              cotton,
              () => '#f4704f',
            ),
            { at: [0, 0.04, 0.08] },
          ),
          put(ball(0.07, satin('#f4704f')), { at: [0, 0.79, 0], size: [1, 0.6, 1] }),
          put(
            ironed(
              crown,
              0.5,
              0.4,
              [0, 0.4],
              printed(250, 200, (pen) => {
                // The 250 by 200 canvas has the same proportions as the 0.5 by 0.4 patch, so the
                // character is not stretched. Colour, alignment and font must be set before
                // fillText, which uses the state of that moment.
                pen.fillStyle = '#fff6e6'
                pen.textAlign = 'center'
                pen.font = `900 150px ${sans}`
                pen.fillText('野', 125, 152)
              }),
            ),
            {},
          ),
        ),
        { turn: -34, at: [0, 0.14, 0] },
      ),
      view: { rise: 14 },
    }
  },
  // The dome is cut flat at y = 0 and lifted to 0.28, where the cuff, reaching from 0.02 to 0.42,
  // hides its rim. The fluffy ball at 1.42 sinks into the dome's top at 1.28. The rib counts, 26
  // and 40, must stay whole numbers, or the ribs would not meet where atan2 jumps from pi to -pi.
  beanie: () => ({
    place: drape('#dfe8f0'),
    goods: group(
      put(
        sculpted(
          (x, y, z) => Math.max(egg(0.74, 1.0, 0.7)(x, y, z) + 0.02 * Math.cos(Math.atan2(z, x) * 26), -y),
          { from: [-0.9, -0.05, -0.85], to: [0.9, 1.1, 0.85], cells: 120 },
          cloth('#e8604f', 'knit', 4, 3),
        ),
        { at: [0, 0.28, 0] },
      ),
      put(
        sculpted(
          (x, y, z) =>
            edged((Math.hypot(x / 0.84, z / 0.8) - 1) * 0.8, Math.abs(y) - 0.2, 0.08) +
            0.008 * Math.cos(Math.atan2(z, x) * 40),
          { from: [-1, -0.3, -1], to: [1, 0.3, 1], cells: 120 },
          cloth('#f7f0e6', 'knit', 4, 3),
        ),
        { at: [0, 0.22, 0] },
      ),
      put(
        sculpted(
          uneven(egg(0.27, 0.26, 0.27), 0.025, 24),
          { from: [-0.35, -0.35, -0.35], to: [0.35, 0.35, 0.35], cells: 60 },
          cloth('#fffaf2', 'fluff', 5, 6),
        ),
        { at: [0, 1.42, 0] },
      ),
    ),
    view: { rise: 14 },
  }),
  scarf: () => {
    const wool = patterned(cloth('#ffffff', 'knit', 4, 3), 1.6, (pen) => {
      pen.fillStyle = '#f7ead6'
      // The opaque ground has to come first, because the stripes over it are translucent.
      pen.fillRect(0, 0, 256, 256)
      // Each stripe is drawn once down and once across, and the crossings come out stronger
      // because the colours are translucent. The last one ends at 232 + 12 = 244, inside the 256
      // tile.
      for (const [colour, from, wide] of [
        ['rgba(176,58,46,.62)', 20, 96],
        ['rgba(214,138,92,.55)', 148, 70],
        ['rgba(60,50,60,.5)', 232, 12],
      ] as const) {
        pen.fillStyle = colour
        pen.fillRect(from, 0, wide, 256)
        pen.fillRect(0, from, 256, wide)
      }
    })
    return {
      place: stage('#c9a58a', '#ecd7c6', 1.5),
      goods: group(
        ...[0, 1, 2].map((index) =>
          put(
            sculpted(
              uneven(
                (x, y, z) => {
                  // Distance from a circle that shrinks with height: radius 0.62, then 0.57, then
                  // 0.52.
                  const ring = Math.hypot(x, z) - 0.62 + index * 0.05
                  // An oval section about 0.35 high. The coils are stacked 0.25 apart, so they
                  // press into one another and leave no gaps.
                  return Math.hypot(ring * 0.8, y * 1.5) - 0.26
                },
                0.02,
                5 + index,
              ),
              { from: [-1.15, -0.3, -1.15], to: [1.15, 0.3, 1.15], cells: 90 },
              wool,
            ),
            { at: [0, 0.18 + index * 0.25, 0], turn: index * 50, lean: index * 3 - 3 },
          ),
        ),
        put(
          sculpted(
            uneven(brick(0.46, 1.0, 0.14, 0.06), 0.012, 5),
            { from: [-0.35, -0.6, -0.2], to: [0.35, 0.6, 0.2], cells: 70 },
            wool,
          ),
          { at: [0.3, 0.32, 0.96], tip: -44, turn: 16 },
        ),
      ),
      view: { rise: 26 },
    }
  },
  socks: () => {
    // The points walk once round the edge, from the cuff down the front, round the toe and back
    // over the heel; their order is the shape.
    const cut: Spot[] = [
      [-0.2, 0.95],
      [0.2, 0.95],
      [0.21, 0.1],
      [0.3, -0.14],
      [0.82, -0.32],
      [0.93, -0.55],
      [0.78, -0.74],
      [0.2, -0.72],
      [-0.14, -0.62],
      [-0.24, -0.3],
    ]
    // The second colour covers the cuff, the toe, the heel and two bands 0.1 high. For example,
    // (0.8, -0.5) passes x > 0.68 and is toe, while (0, 0.4) lies between the bands and gets the
    // main colour.
    const sock = (main: Colour, second: Colour) =>
      sculpted(
        uneven(stuffed(smooth(cut), 0.1, 0.2), 0.004, 6),
        { from: [-0.35, -0.85, -0.18], to: [1.05, 1.05, 0.18], cells: 120 },
        cloth('#ffffff', 'knit', 8, 2),
        (x, y) =>
          y > 0.72 || x > 0.68 || (x < 0.02 && y < -0.38)
            ? second
            : Math.abs(y - 0.5) < 0.05 || Math.abs(y - 0.32) < 0.05
              ? second
              : main,
      )
    // Tipping by -88 lays the upright socks almost flat. They are wider than the 0.82 step between
    // them, so each next one lies 0.02 higher where they overlap.
    return {
      place: drape('#f3eadf'),
      goods: group(
        ...(
          [
            ['#fff7ec', '#ef7f62'],
            ['#9fc9bd', '#fff7ec'],
            ['#f5c668', '#4f7f8f'],
          ] as const
        ).map(([main, second], index) =>
          put(sock(main, second), {
            at: [index * 0.82 - 1.05, 0.13 + index * 0.02, 0.2 - index * 0.12],
            tip: -88,
            turn: 10,
          }),
        ),
      ),
      view: { rise: 62, fill: 0.76 },
    }
  },
  // Rims, arms and bridge share one material, and side mirrors the parts by flipping x. A lens is
  // a flat disc stood up by its tip of 90, so its height is squeezed through z where the rim uses
  // y.
  sunglasses: () => {
    const frame = gloss('#6b3a24')
    return {
      place: group(ground(cloth('#f7e0b5', 'fluff', 8, 1.6)), wall(matte('#8fd6e8'), 3.4), leafShade(6)),
      goods: put(
        group(
          ...[-1, 1].flatMap((side) => [
            put(hoop(0.46, 0.055, frame), { at: [side * 0.6, 0.5, 0], size: [1.08, 0.94, 1] }),
            put(drum(0.45, 0.03, Object.assign(gloss('#3f2a3a'), { roughness: 0.05 }), 0.01), {
              at: [side * 0.6, 0.5, -0.015],
              tip: 90,
              size: [1.08, 1, 0.94],
            }),
            rope(
              [
                [side * 1.09, 0.66, 0],
                [side * 1.16, 0.66, -0.2],
                [side * 1.1, 0.62, -1.1],
                [side * 1.04, 0.34, -1.5],
              ],
              0.045,
              frame,
            ),
          ]),
          rope(
            [
              [-0.16, 0.62, 0],
              [0, 0.7, 0.03],
              [0.16, 0.62, 0],
            ],
            0.05,
            frame,
          ),
        ),
        { at: [0, 0.06, 0.3], turn: -22 },
      ),
      view: { rise: 18 },
    }
  },
  umbrella: () => {
    // Panels alternate between the two by index; with eight panels the colours also alternate
    // where the last meets the first.
    const colours = ['#ff7a5c', '#fff1dd'].map(satin)
    const panel = (index: number) =>
      sheet(
        (across, out) => {
          // A panel spans an eighth of a turn, and its edge at across = 1 has the angle at which
          // the next panel starts.
          const angle = ((index + across) * Math.PI) / 4
          // Zero at both edges and 1 in the middle, so the cloth dips between the ribs while
          // neighbouring edges still coincide.
          const sag = 1 - (2 * across - 1) ** 2
          const radius = 1.5 * out * (1 - 0.07 * sag * out)
          // The top of the canopy is the origin and the rim falls to about -0.74 at the ribs. Pole
          // and handle hang below in the same coordinates, so the final put can lean the whole
          // umbrella at once.
          return [Math.cos(angle) * radius, -0.33 * (1.5 * out) ** 2 - 0.05 * sag * out, Math.sin(angle) * radius]
        },
        colours[index % 2],
      )
    return {
      place: sweep(matte('#a9cfe8')),
      goods: put(
        group(
          ...Array.from({ length: 8 }, (_, index) => panel(index)),
          put(drum(0.03, 2.2, metal('#d9dde2'), 0.01), { at: [0, -2.1, 0] }),
          put(drum(0.03, 0.2, wood('#b97d4c', [0.3, 0.3], 1), 0.01), {}),
          rope(
            [
              [0, -2.0, 0],
              [0, -2.3, 0],
              [0.12, -2.46, 0],
              [0.28, -2.4, 0],
              [0.3, -2.24, 0],
            ],
            0.06,
            wood('#b97d4c', [0.3, 0.3], 1),
          ),
        ),
        { at: [-0.35, 1.57, 0], lean: 60, turn: 24 },
      ),
      view: { rise: 16 },
    }
  },
} satisfies Shelf
