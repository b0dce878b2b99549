/*
 * Builds clothes and accessories as 3D scenes, with one function per article returning its
 * setting, its goods and its view. Soft things are fields that are negative inside and positive
 * outside: a maximum cuts one shape with another, and small added waves make ribs, seams and
 * pleats. A sampled box turns the field into a surface, so it has to enclose the whole part that
 * should be seen. Prints reuse the field of the garment they lie on, and thin parts such as straps
 * and stitches are ropes through a few points.
 */
import { cloth, gloss, matte, metal, patterned, printed, sans, satin, wood, type Colour } from '../materials'
import { drape, ground, leafShade, stage, sweep, wall } from '../places'
import { ball, box, brick, drum, edged, egg, group, hoop, ironed, put, rope, sculpted, sheet, smooth, stuffed, uneven, type Spot } from '../shapes'
import type { Shelf } from '../studio'

/** A painted wall close behind things that hang. */
const hung = (colour: Colour, floor: Colour) => group(wall(matte(colour), 0.12), ground(matte(floor)))

/**
 * `width` is half the span, since the arms run from -width to width. Both ropes pass through [0,
 * 0.08, 0], which keeps the hook joined to the bar.
 */
const hanger = (width: number) => group(
  rope([[-width, -0.2, 0], [-width * 0.5, -0.02, 0], [0, 0.08, 0], [width * 0.5, -0.02, 0], [width, -0.2, 0]], 0.045, wood('#c9955f', [0.3, 0.3], 1)),
  rope([[0, 0.08, 0], [0, 0.26, 0], [0.1, 0.36, 0], [0.06, 0.5, 0], [-0.06, 0.5, 0]], 0.02, metal('#d9dde2')),
)

/**
 * The result is centred on the origin, so it has to be lifted by half its thickness to rest on
 * something. The sampled box follows `width` but stays at ±0.3 in height, so a thickness near 0.6
 * would reach its limits.
 */
const folded = (colour: Colour, weave: 'knit' | 'linen', width = 1.6, thickness = 0.3) =>
  sculpted(uneven(brick(width, thickness, 1.15, thickness * 0.48), 0.012, 4), { from: [-width / 2 - 0.1, -0.3, -0.75], to: [width / 2 + 0.1, 0.3, 0.75], cells: 80 }, cloth(colour, weave, weave === 'knit' ? 3 : 7, weave === 'knit' ? 4 : 1.2))

export const clothes: Shelf = {
  tShirt: () => {
    // The outline runs from the left of the neck round the sleeve and hem, up the other side and
    // back through the neckline. Points are mirrored in x, so move them in pairs to keep the shirt
    // even.
    const cut: Spot[] = [[-0.24, 1.02], [-0.5, 0.98], [-1.2, 0.52], [-0.98, 0.12], [-0.62, 0.32], [-0.64, -1.05], [0, -1.08], [0.64, -1.05], [0.62, 0.32], [0.98, 0.12], [1.2, 0.52], [0.5, 0.98], [0.24, 1.02], [0.14, 0.88], [0, 0.83], [-0.14, 0.88]]
    // One field serves both the cloth and the print, which are also put at the same spot. Change
    // either on one side alone and the print no longer follows the folds.
    const shirt = uneven(stuffed(cut, 0.09, 0.2), 0.012, 3.2)
    return {
      place: hung('#cfe3dc', '#e9f3ef'),
      goods: group(
        put(sculpted(shirt, { from: [-1.3, -1.2, -0.2], to: [1.3, 1.15, 0.2], cells: 130 }, cloth('#fffdf8', 'linen', 10, 0.6)), { at: [0, 1.4, 0.12] }),
        put(hanger(0.56), { at: [0, 2.42, 0.02] }),
        put(ironed(shirt, 0.84, 0.84, [0, 0.1], printed(390, 390, (pen) => {
          pen.fillStyle = '#ff7a5c'
          pen.beginPath()
          // An end angle of 7 exceeds 2π, which the canvas draws as one full circle.
          pen.arc(195, 150, 112, 0, 7)
          pen.fill()
          pen.fillStyle = '#2f7f86'
          // A wave is traced left to right along its top and back again 14 pixels lower, giving a
          // band of even height. Bands start 32 pixels apart, which leaves 18 between them.
          for (let wave = 0; wave < 3; wave++) { pen.beginPath(); for (let x = 60; x <= 330; x += 6) pen.lineTo(x, 170 + wave * 32 + Math.sin(x / 22) * 9); for (let x = 330; x >= 60; x -= 6) pen.lineTo(x, 184 + wave * 32 + Math.sin(x / 22) * 9); pen.fill() }
          pen.textAlign = 'center'
          pen.font = `700 44px ${sans}`
          pen.fillText('SUMMER TIDE', 195, 330)
        }, 0.9)), { at: [0, 1.4, 0.12] }),
      ),
      view: { rise: 2 },
      views: [{ rise: 4, turn: -24, fill: 0.9 }],
    }
  },
  dress: () => {
    const cut: Spot[] = [[-0.3, 1.1], [-0.38, 0.7], [-0.34, 0.28], [-0.6, -0.4], [-0.88, -1.15], [-0.45, -1.24], [0, -1.2], [0.45, -1.24], [0.88, -1.15], [0.6, -0.4], [0.34, 0.28], [0.38, 0.7], [0.3, 1.1], [0.18, 0.84], [0, 0.78], [-0.18, 0.84]]
    const pleats = stuffed(cut, 0.12, 0.22)
    // Pleats start at y = 0.3 and reach full depth at about y = -0.41, so the bodice stays smooth.
    // Dividing x by a width that grows downwards, 0.42 at the waist and 0.78 at y = -0.7, makes
    // the folds fan out with the skirt.
    return {
      place: hung('#f7ddd0', '#fbeee6'),
      goods: group(
        put(sculpted((x, y, z) => pleats(x, y, z) + (y < 0.3 ? Math.min(1, (0.3 - y) * 1.4) * 0.022 * Math.sin((x / (0.42 + (0.3 - y) * 0.36)) * 19) : 0), { from: [-1, -1.35, -0.25], to: [1, 1.2, 0.25], cells: 150 }, patterned(cloth('#ffffff', 'linen', 4, 0.5), 4, (pen) => { pen.fillStyle = '#e8685a'; pen.fillRect(0, 0, 256, 256); pen.fillStyle = '#fff5ea'; for (const [x, y] of [[64, 64], [192, 192]]) { pen.beginPath(); pen.arc(x, y, 24, 0, 7); pen.fill() } })), { at: [0, 1.5, 0.14] }),
        put(box(0.72, 0.09, 0.3, satin('#b8433a'), 0.04), { at: [0, 1.74, 0.14] }), put(hanger(0.42), { at: [0, 2.68, 0.04] }),
        ...[-1, 1].map((side) => rope([[side * 0.27, 2.56, 0.16], [side * 0.25, 2.6, 0.1], [side * 0.25, 2.56, 0.02]], 0.03, satin('#e8685a'))),
      ),
      view: { rise: 2 },
    }
  },
  // Layers rise by 0.29 although they are 0.3 thick, so they press slightly into one another and
  // show no gap. The remainders shift and turn them a little: the four turns are -3, 0, 3 and -3.
  sweaters: () => ({
    place: group(ground(wood('#dcb68c', [2, 2])), wall(matte('#e6d6c4'), 3)),
    goods: group(
      ...['#6f8f7a', '#f3e6d0', '#e08f6a', '#3f5470'].map((colour, index) => put(folded(colour, 'knit'), { at: [(index % 2) * 0.05 - 0.02, 0.15 + index * 0.29, (index % 3) * 0.03], turn: (index % 3) * 3 - 3 })),
    ),
    view: { rise: 16, turn: -22 },
  }),
  jeans: () => {
    const denim = cloth('#4a74a8', 'linen', 12, 1.6)
    // Heights are stacked by hand. The lower layer fills 0 to 0.2, the upper 0.19 to 0.39, and the
    // pocket ends at 0.445, so stitches at 0.455 with a radius of 0.008 lie just on it. Changing
    // one thickness means moving what is above.
    return {
      place: stage('#e8e0d4', '#f7f2ea', 1.6),
      goods: put(group(
        put(sculpted(uneven(brick(1.5, 0.2, 1.5, 0.09), 0.008, 4), { from: [-0.9, -0.2, -0.9], to: [0.9, 0.2, 0.9], cells: 80 }, cloth('#41689a', 'linen', 12, 1.6)), { at: [0, 0.1, 0] }),
        put(sculpted(uneven(brick(1.46, 0.2, 1.46, 0.09), 0.008, 5), { from: [-0.9, -0.2, -0.9], to: [0.9, 0.2, 0.9], cells: 80 }, denim), { at: [0, 0.29, 0.02] }),
        put(sculpted(brick(0.62, 0.07, 0.66, 0.03), { from: [-0.4, -0.1, -0.4], to: [0.4, 0.1, 0.4], cells: 50 }, cloth('#5a86bb', 'linen', 12, 1.6)), { at: [0.18, 0.41, 0.1], turn: 4 }),
        ...[-0.27, 0.27].map((x) => rope([[0.18 + x, 0.455, -0.2], [0.18 + x, 0.455, 0.4]], 0.008, satin('#f0a94a'))), rope([[-0.09, 0.455, -0.16], [0.18, 0.455, -0.1], [0.45, 0.455, -0.16]], 0.008, satin('#f0a94a')),
        put(box(0.42, 0.03, 0.26, cloth('#b9763f', 'leather', 6, 1), 0.01), { at: [0.2, 0.38, -0.52], turn: 4 }), put(box(1.4, 0.05, 0.16, denim, 0.02), { at: [0, 0.375, -0.66] }),
      ), { turn: 24 }),
      view: { rise: 42 },
    }
  },
  cap: () => {
    const cotton = cloth('#ffffff', 'linen', 9, 1)
    // Kept apart because the badge is ironed onto the same outer surface that the dome is built
    // from; neither is moved within the group.
    const crown = egg(0.78, 0.78, 0.82)
    // Subtracting an egg 0.06 smaller in its radii and cutting below y = 0 leaves a hollow dome.
    // The added 0.008 acts where |sin(3 * angle)| is under 1/9, which presses in six seams. The
    // peak is what lies between a circle of radius 0.68 and a longer ellipse, and its box starts
    // at z = 0, so the rear half is not built. The x * x term lets its sides droop.
    return {
      place: sweep(matte('#ffd27a')),
      goods: put(group(
        sculpted((x, y, z) => Math.max(crown(x, y, z), -egg(0.72, 0.72, 0.76)(x, y, z), -y) + 0.008 * Math.max(0, 1 - Math.abs(Math.sin(Math.atan2(z, x) * 3)) * 9), { from: [-0.9, -0.05, -0.95], to: [0.9, 0.9, 0.95], cells: 110 }, cotton, () => '#2f7f86'),
        put(sculpted((x, y, z) => (edged(Math.max((Math.hypot(x / 0.74, (z - 0.35) / 1.05) - 1) * 0.74, 0.68 - Math.hypot(x, z)), Math.abs(y + x * x * 0.28 - 0.06) - 0.034, 0.03)) * 0.8, { from: [-0.9, -0.35, 0], to: [0.9, 0.2, 1.5], cells: 120 }, cotton, () => '#f4704f'), { at: [0, 0.04, 0.08] }),
        put(ball(0.07, satin('#f4704f')), { at: [0, 0.79, 0], size: [1, 0.6, 1] }),
        put(ironed(crown, 0.5, 0.4, [0, 0.4], printed(250, 200, (pen) => { pen.fillStyle = '#fff6e6'; pen.textAlign = 'center'; pen.font = `900 150px ${sans}`; pen.fillText('野', 125, 152) })), {}),
      ), { turn: -34, at: [0, 0.14, 0] }),
      view: { rise: 14 },
    }
  },
  // The factors 26 and 40 set the number of ribs and must be whole, or a rib breaks where atan2
  // jumps. The cuff spans heights 0.02 to 0.42 and hides the open edge of the dome at 0.28.
  beanie: () => ({
    place: drape('#dfe8f0'),
    goods: group(
      put(sculpted((x, y, z) => Math.max(egg(0.74, 1.0, 0.7)(x, y, z) + 0.02 * Math.cos(Math.atan2(z, x) * 26), -y), { from: [-0.9, -0.05, -0.85], to: [0.9, 1.1, 0.85], cells: 120 }, cloth('#e8604f', 'knit', 4, 3)), { at: [0, 0.28, 0] }),
      put(sculpted((x, y, z) => edged((Math.hypot(x / 0.84, z / 0.8) - 1) * 0.8, Math.abs(y) - 0.2, 0.08) + 0.008 * Math.cos(Math.atan2(z, x) * 40), { from: [-1, -0.3, -1], to: [1, 0.3, 1], cells: 120 }, cloth('#f7f0e6', 'knit', 4, 3)), { at: [0, 0.22, 0] }),
      put(sculpted(uneven(egg(0.27, 0.26, 0.27), 0.025, 24), { from: [-0.35, -0.35, -0.35], to: [0.35, 0.35, 0.35], cells: 60 }, cloth('#fffaf2', 'fluff', 5, 6)), { at: [0, 1.42, 0] }),
    ),
    view: { rise: 14 },
  }),
  scarf: () => {
    const wool = patterned(cloth('#ffffff', 'knit', 4, 3), 1.6, (pen) => {
      pen.fillStyle = '#f7ead6'
      pen.fillRect(0, 0, 256, 256)
      // Stripes are translucent and drawn both ways, so they darken where they cross and form a
      // check. The opaque fill has to come first, or it would cover them.
      for (const [colour, from, wide] of [['rgba(176,58,46,.62)', 20, 96], ['rgba(214,138,92,.55)', 148, 70], ['rgba(60,50,60,.5)', 232, 12]] as const) { pen.fillStyle = colour; pen.fillRect(from, 0, wide, 256); pen.fillRect(0, from, 256, wide) }
    })
    // Loops shrink by 0.05 in radius as they climb. Their section is about 0.35 high but they are
    // only 0.25 apart, so they sink into each other.
    return {
      place: stage('#c9a58a', '#ecd7c6', 1.5),
      goods: group(
        ...[0, 1, 2].map((index) => put(sculpted(uneven((x, y, z) => { const ring = Math.hypot(x, z) - 0.62 + index * 0.05; return Math.hypot(ring * 0.8, y * 1.5) - 0.26 }, 0.02, 5 + index), { from: [-1.15, -0.3, -1.15], to: [1.15, 0.3, 1.15], cells: 90 }, wool), { at: [0, 0.18 + index * 0.25, 0], turn: index * 50, lean: index * 3 - 3 })),
        put(sculpted(uneven(brick(0.46, 1.0, 0.14, 0.06), 0.012, 5), { from: [-0.35, -0.6, -0.2], to: [0.35, 0.6, 0.2], cells: 70 }, wool), { at: [0.3, 0.32, 0.96], tip: -44, turn: 16 }),
      ),
      view: { rise: 26 },
    }
  },
  socks: () => {
    const cut: Spot[] = [[-0.2, 0.95], [0.2, 0.95], [0.21, 0.1], [0.3, -0.14], [0.82, -0.32], [0.93, -0.55], [0.78, -0.74], [0.2, -0.72], [-0.14, -0.62], [-0.24, -0.3]]
    // The second colour goes to the cuff, toe and heel and to two stripes 0.1 high around y = 0.5
    // and 0.32. At x = 0.1, a y of 0.3 falls in a stripe, while 0.41 lies 0.09 from both and gets
    // the main colour. These limits depend on the outline above.
    const sock = (main: Colour, second: Colour) => sculpted(uneven(stuffed(smooth(cut), 0.1, 0.2), 0.004, 6), { from: [-0.35, -0.85, -0.18], to: [1.05, 1.05, 0.18], cells: 120 }, cloth('#ffffff', 'knit', 8, 2), (x, y) => (y > 0.72 || x > 0.68 || (x < 0.02 && y < -0.38) ? second : Math.abs(y - 0.5) < 0.05 || Math.abs(y - 0.32) < 0.05 ? second : main))
    // A sock is about 1.17 long from heel to toe but the step is 0.82, so neighbours overlap; the
    // extra 0.02 of height lays one over the next.
    return {
      place: drape('#f3eadf'),
      goods: group(...([['#fff7ec', '#ef7f62'], ['#9fc9bd', '#fff7ec'], ['#f5c668', '#4f7f8f']] as const).map(([main, second], index) => put(sock(main, second), { at: [index * 0.82 - 1.05, 0.13 + index * 0.02, 0.2 - index * 0.12], tip: -88, turn: 10 }))),
      view: { rise: 62, fill: 0.82 },
    }
  },
  sunglasses: () => {
    const frame = gloss('#6b3a24')
    // `side` mirrors the x positions. The lens is a drum tipped by 90 degrees, so its own z
    // becomes the vertical, and the 0.94 squeeze comes third there but second on the hoop.
    return {
      place: group(ground(cloth('#f7e0b5', 'fluff', 8, 1.6)), wall(matte('#8fd6e8'), 3.4), leafShade(6)),
      goods: put(group(
        ...[-1, 1].flatMap((side) => [
          put(hoop(0.46, 0.055, frame), { at: [side * 0.6, 0.5, 0], size: [1.08, 0.94, 1] }),
          put(drum(0.45, 0.03, Object.assign(gloss('#3f2a3a'), { roughness: 0.05 }), 0.01), { at: [side * 0.6, 0.5, -0.015], tip: 90, size: [1.08, 1, 0.94] }),
          rope([[side * 1.09, 0.66, 0], [side * 1.16, 0.66, -0.2], [side * 1.1, 0.62, -1.1], [side * 1.04, 0.34, -1.5]], 0.045, frame),
        ]),
        rope([[-0.16, 0.62, 0], [0, 0.7, 0.03], [0.16, 0.62, 0]], 0.05, frame),
      ), { at: [0, 0.06, 0.3], turn: -22 }),
      view: { rise: 18 },
    }
  },
  umbrella: () => {
    const colours = ['#ff7a5c', '#fff1dd'].map(satin)
    const panel = (index: number) => sheet((across, out) => {
      const angle = ((index + across) * Math.PI) / 4
      // Zero at both edges of a panel and 1 in its middle. Neighbours therefore meet exactly:
      // panel 0 at across = 1 and panel 1 at across = 0 give the same point.
      const sag = 1 - (2 * across - 1) ** 2
      // The middle of the rim is drawn in by 7 percent, from 1.5 to 1.395, which scallops the edge
      // between the ribs.
      const radius = 1.5 * out * (1 - 0.07 * sag * out)
      return [Math.cos(angle) * radius, -0.33 * (1.5 * out) ** 2 - 0.05 * sag * out, Math.sin(angle) * radius]
    }, colours[index % 2])
    // Eight panels of 45 degrees close the circle, and an even count keeps the two colours
    // alternating. The canopy's top is the origin, so the lean swings the whole umbrella about
    // that point.
    return {
      place: sweep(matte('#a9cfe8')),
      goods: put(group(
        ...Array.from({ length: 8 }, (_, index) => panel(index)),
        put(drum(0.03, 2.2, metal('#d9dde2'), 0.01), { at: [0, -2.1, 0] }), put(drum(0.03, 0.2, wood('#b97d4c', [0.3, 0.3], 1), 0.01), {}),
        rope([[0, -2.0, 0], [0, -2.3, 0], [0.12, -2.46, 0], [0.28, -2.4, 0], [0.3, -2.24, 0]], 0.06, wood('#b97d4c', [0.3, 0.3], 1)),
      ), { at: [-0.35, 1.57, 0], lean: 60, turn: 24 }),
      view: { rise: 16 },
    }
  },
}
