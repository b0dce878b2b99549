/*
 * Models footwear and bags as scenes, each from a function without arguments that returns a place,
 * the goods and a view. Shapes are functions of a point, negative inside, which sculpted turns
 * into solids within a given box. A shoe is modelled once, lying along x with the toe at positive
 * x, and pair then places two copies and mirrors one. The bags are built upright around a local
 * origin, and an outer put or group sets them on the ground, so details such as clasps and straps
 * use the bag's own coordinates.
 */
import { cloth, gloss, matte, metal, printed, sans, satin, wood, type Colour } from '../materials'
import { drape, ground, leafShade, stage, sweep, wall } from '../places'
import { ball, box, brick, carved, drum, edged, egg, group, hoop, ironed, joined, moved, outline, plate, put, rod, rope, sculpted, slab, sticker, top, uneven, type Field, type Point } from '../shapes'
import type { Shelf } from '../studio'

/** A sole seen from above as a foot, heel to the left. */
const sole = (thickness: number, wide = 0.4): Field => {
  // The toe end has the full radius and the heel 0.8 of it.
  const foot = rod([0.82, 0, 0.02], [-0.8, 0, 0], wide, wide * 0.8)
  // Passing 0 for y gives the same outline at every height, and the second term limits the
  // thickness. Past x = 0.5 the sole curves upwards: at x = 1.2 it is raised by 0.1 * 0.7 * 0.7 =
  // 0.049.
  return (x, y, z) => edged(foot(x, 0, z), Math.abs(y - thickness / 2 - 0.1 * Math.max(0, x - 0.5) ** 2) - thickness / 2, 0.05)
}

/**
 * Calls shoe once for each spot, so it must return a new group every time. The first spot keeps
 * its shape, and a later one is flipped in z to become the other foot.
 */
const pair = (shoe: () => ReturnType<typeof group>, spots: [Point, number, number?][]) =>
  group(...spots.map(([at, turn, lean = 0], index) => put(shoe(), { at, turn, lean, size: [1, 1, index ? -1 : 1] })))

export const bags: Shelf = {
  sneakers: () => {
    // Shared by the parts sculpted in the shoe's own coordinates. It has to enclose them all, so
    // widen it when the toe, heel or ankle grows.
    const bounds = { from: [-1.35, -0.05, -0.6] as Point, to: [1.45, 1.25, 0.6] as Point }
    // Toe, instep and heel are melted together, then an egg reaching down to 0.66 cuts the ankle
    // opening. The last cutter is negative below y = 0.1 and flattens the underside; the sole,
    // 0.22 thick, covers that cut.
    const upper = carved(0.05,
      joined(0.24, moved(egg(0.5, 0.3, 0.37), [0.8, 0.3, 0]), rod([0.5, 0.36, 0], [-0.3, 0.66, 0], 0.3), moved(egg(0.46, 0.56, 0.33), [-0.7, 0.5, 0])),
      moved(egg(0.37, 0.5, 0.21), [-0.62, 1.16, 0]), (_, y) => y - 0.1)
    const mesh = cloth('#ffffff', 'knit', 7, 1.5)
    const body = sculpted(upper, { ...bounds, cells: 120 }, mesh, () => '#f7f4f0')
    const bottom = sculpted(sole(0.22, 0.41), { ...bounds, cells: 100 }, satin('#ffffff'))
    // Takes a skin 0.016 outside the upper and keeps a slanted strip of it, between heights 0.2
    // and 0.72 and away from the middle of the shoe. With offset 0 the strip is centred on x = 0
    // at height 0.4 and on x = -0.24 at 0.72, so it leans towards the heel. Multiplying by 0.8
    // leaves the surface where it is.
    const stripe = (offset: number, colour: Colour) => sculpted((x, y, z) => Math.max(upper(x, y, z) - 0.016, Math.abs(x + (y - 0.4) * 0.75 - offset) - 0.045, y - 0.72, 0.2 - y, 0.12 - Math.abs(z)) * 0.8, { ...bounds, cells: 150 }, satin(colour))
    const stripes = [stripe(-0.2, '#ff7a5c'), stripe(0.0, '#ffb73f'), stripe(0.2, '#3fa3a8')]
    // The same trick as the stripes with a thinner skin, kept only behind a slightly slanted line
    // near x = -0.92.
    const heel = sculpted((x, y, z) => Math.max(upper(x, y, z) - 0.014, x + 0.92 + (y - 0.5) * 0.12, 0.2 - y) * 0.8, { ...bounds, cells: 150 }, satin('#ff7a5c'))
    // Five rows run from x = 0.5 back to -0.1. Their height is read from the upper's field plus
    // 0.012, so they follow the instep if the upper changes. The cosine bows the middle of a lace
    // towards the heel.
    const laces = Array.from({ length: 5 }, (_, index) => { const x = 0.5 - index * 0.15; return rope([-0.2, -0.1, 0, 0.1, 0.2].map((z): Point => [x - 0.04 * Math.cos(z * 7), top(upper, x, z) + 0.012, z]), 0.027, satin('#ffffff')) })
    const tongue = sculpted(brick(0.1, 0.5, 0.34, 0.05), { from: [-0.2, -0.35, -0.3], to: [0.2, 0.35, 0.3], cells: 40 }, cloth('#ff7a5c', 'knit', 6, 1.5))
    // The sculpting is done once above; cloning gives both shoes their own parts to be placed and
    // mirrored.
    const shoe = () => group(body.clone(), bottom.clone(), heel.clone(), ...stripes.map((part) => part.clone()), ...laces.map((part) => part.clone()), put(tongue.clone(), { at: [-0.27, 0.98, 0], lean: 28 }))
    return {
      place: stage('#f7c5a8', '#fde6d8', 1.6),
      goods: pair(shoe, [[[0.05, 0, 0.45], -16], [[-0.1, 0, -0.45], 10]]),
      view: { rise: 20, turn: 8, fill: 0.8 },
      views: [{ rise: 8, turn: -6, fill: 0.84 }, { rise: 50, turn: 40, fill: 0.84 }],
    }
  },
  slippers: () => {
    const bounds = { from: [-1.35, -0.05, -0.65] as Point, to: [1.45, 0.85, 0.65] as Point }
    const fluff = cloth('#f7b6c2', 'fluff', 4, 5)
    // A large egg with a smaller one taken out makes the toe cover. The last two cutters remove
    // what lies below y = 0.1 and behind x = 0.12, which leaves the back of the slipper open.
    const upper = sculpted(carved(0.06, moved(egg(0.82, 0.52, 0.5), [0.58, 0.16, 0]), moved(egg(0.72, 0.38, 0.36), [0.38, 0.14, 0]), (_, y) => y - 0.1, (x) => x - 0.12), { ...bounds, cells: 90 }, fluff)
    const base = sculpted(sole(0.2, 0.44), { ...bounds, cells: 80 }, satin('#fff1ea'))
    // A narrower sole raised by subtracting 0.17 from y. It fills 0.17 to 0.27 and so sinks
    // slightly into the base, which is 0.2 thick.
    const lining = sculpted((x, y, z) => sole(0.1, 0.38)(x, y - 0.17, z), { ...bounds, cells: 80 }, cloth('#fbd5db', 'fluff', 5, 4))
    const ears = [-1, 1].map((side) => put(sculpted(egg(0.09, 0.26, 0.12), { from: [-0.15, -0.3, -0.15], to: [0.15, 0.3, 0.15], cells: 30 }, fluff), { at: [0.5, 0.78, side * 0.17], tip: side * 14 }))
    const face = [-1, 1].map((side) => put(ball(0.04, gloss('#4a2f35')), { at: [1.22, 0.42, side * 0.17] }))
    // Ears and eyes exist once and are cloned; the nose is made anew on every call and needs no
    // clone.
    const shoe = () => group(upper.clone(), base.clone(), lining.clone(), ...[...ears, ...face].map((part) => part.clone()), put(ball(0.05, satin('#e8687f')), { at: [1.32, 0.34, 0] }))
    return {
      place: group(ground(wood('#e2bf96', [2, 2])), wall(matte('#f4e3dc'), 3.2)),
      goods: pair(shoe, [[[-0.1, 0, 0.55], -48], [[0.35, 0, -0.35], -42]]),
      view: { rise: 28 },
    }
  },
  rainBoots: () => {
    const bounds = { from: [-0.75, -0.05, -0.5] as Point, to: [1.1, 1.85, 0.5] as Point }
    // Leg and foot are blended, then a slimmer rod starting at 1.2 hollows out the top of the leg.
    // The last cutter is negative above 1.7, which trims a flat rim with a wall of about 0.06. The
    // hollow stops well above the foot.
    const boot = carved(0.03, joined(0.16, rod([-0.25, 0.45, 0], [-0.25, 1.8, 0], 0.31, 0.37), rod([-0.25, 0.3, 0], [0.6, 0.26, 0], 0.28, 0.3)), rod([-0.25, 1.2, 0], [-0.25, 2.4, 0], 0.27, 0.35), (_, y) => y - 0.08, (_, y) => 1.7 - y)
    const body = sculpted(boot, { ...bounds, cells: 110 }, gloss('#ffc93a'))
    // Reaches from 0 to 0.18 and covers the flat cut that the boot has at 0.08.
    const bottom = sculpted((x, y, z) => edged(rod([-0.3, 0, 0], [0.6, 0, 0], 0.32, 0.34)(x, 0, z), Math.abs(y - 0.09) - 0.09, 0.04), { ...bounds, cells: 80 }, satin('#ff8a4c'))
    // Centred on x = -0.25 like the leg, with a radius close to the leg's at that height, so the
    // ring bites into the rubber. Move or resize both together.
    const band = put(hoop(0.375, 0.035, gloss('#ff8a4c')), { at: [-0.25, 1.66, 0], tip: 90 })
    const shoe = () => group(body.clone(), bottom.clone(), band.clone())
    return {
      place: sweep(matte('#8fd0ea')),
      goods: pair(shoe, [[[-0.3, 0, 0.35], -38], [[0.5, 0, -0.2], -22]]),
      view: { rise: 12 },
    }
  },
  // The body's side limits shrink as y grows, which makes the bag wider and deeper at the base
  // than at the top; the flap is tipped by -7 to follow that slope. Taking 0.06 off the field
  // enlarges the body to a half height of 0.62, the same as the final lift, so it stands on the
  // ground. The handle's ends drop into the two rings at x = -0.48 and 0.48.
  handbag: () => {
    const leather = cloth('#b5473c', 'leather', 4, 0.7)
    const gold = metal('#eec27e')
    return {
      place: stage('#efc9b8', '#fae4da', 1.5),
      goods: put(group(
        sculpted((x, y, z) => (Math.max(Math.abs(x) - 0.98 + y * 0.16, Math.abs(y) - 0.56, Math.abs(z) - 0.34 + y * 0.12) - 0.06) * 0.9, { from: [-1.25, -0.7, -0.6], to: [1.25, 0.7, 0.6], cells: 90 }, leather),
        put(plate(outline([[-0.92, 0.1], [0.92, 0.1], [0.97, -0.36], [0.5, -0.62], [0, -0.68], [-0.5, -0.62], [-0.97, -0.36]], false), 0.07, leather, 0.03), { at: [0, 0.52, 0.37], tip: -7 }),
        put(box(1.84, 0.08, 0.62, leather, 0.04), { at: [0, 0.585, 0.02] }),
        put(box(0.26, 0.2, 0.06, gold, 0.03), { at: [0, -0.16, 0.48] }), put(box(0.12, 0.05, 0.09, gold, 0.02), { at: [0, -0.09, 0.49] }),
        rope([[-0.48, 0.6, 0], [-0.46, 1.05, 0], [-0.2, 1.32, 0], [0.2, 1.32, 0], [0.46, 1.05, 0], [0.48, 0.6, 0]], 0.055, leather),
        ...[-1, 1].map((side) => put(hoop(0.08, 0.025, gold), { at: [side * 0.48, 0.68, 0], turn: 90 })),
      ), { at: [0, 0.62, 0], turn: -22 }),
      view: { rise: 10 },
      views: [{ turn: 40, rise: 16, fill: 0.9 }],
    }
  },
  backpack: () => {
    const canvas = cloth('#3f7f8c', 'linen', 7, 1.2)
    // The pocket can reuse this box because it is sculpted round the origin and moved afterwards.
    const bounds = { from: [-0.95, -1.15, -0.6] as Point, to: [0.95, 1.15, 0.8] as Point }
    const strap = cloth('#d98a4f', 'leather', 5, 0.8)
    // The main body is 2.0 high and centred, so the lift of 1.0 stands it on the ground. Pocket
    // and zip are stepped forward in z: the pocket's face lies at 0.56 and the zip at 0.57. The
    // lettering sits a few thousandths in front of its patch, and its 220 by 100 canvas matches
    // the 0.44 by 0.2 sticker.
    return {
      place: group(ground(wood('#d9b083', [2, 2])), wall(matte('#f6dcae'), 3.2)),
      goods: put(group(
        sculpted(uneven(brick(1.5, 2.0, 0.75, 0.34), 0.006, 4), { ...bounds, cells: 80 }, canvas),
        put(sculpted(uneven(brick(1.2, 0.85, 0.4, 0.17), 0.005, 5), { ...bounds, cells: 70 }, cloth('#4a94a3', 'linen', 7, 1.2)), { at: [0, -0.45, 0.36] }),
        rope([[-0.5, -0.16, 0.57], [0, -0.13, 0.59], [0.5, -0.16, 0.57]], 0.02, metal('#e8c27a')), put(box(0.07, 0.2, 0.04, strap, 0.015), { at: [0.44, -0.36, 0.6] }),
        rope([[-0.68, 0.1, 0.24], [-0.66, 0.62, 0.28], [-0.35, 0.9, 0.24], [0.35, 0.9, 0.24], [0.66, 0.62, 0.28], [0.68, 0.1, 0.24]], 0.02, metal('#e8c27a')),
        rope([[-0.2, 0.95, -0.1], [-0.18, 1.22, -0.1], [0.18, 1.22, -0.1], [0.2, 0.95, -0.1]], 0.05, strap),
        ...[-1, 1].map((side) => rope([[side * 0.4, 0.9, -0.3], [side * 0.75, 0.75, -0.62], [side * 0.92, 0, -0.66], [side * 0.7, -0.75, -0.42]], 0.07, strap)),
        put(slab(0.5, 0.26, 0.03, 0.05, strap, 0.01), { at: [0, 0.3, 0.385] }), put(sticker(0.44, 0.2, printed(220, 100, (pen) => { pen.fillStyle = '#fff3df'; pen.textAlign = 'center'; pen.font = `700 52px ${sans}`; pen.fillText('HAVNO', 110, 68) })), { at: [0, 0.43, 0.404] }),
      ), { at: [0, 1.0, 0], turn: -20 }),
      view: { rise: 8 },
    }
  },
  suitcase: () => {
    const shell = satin('#f2a7a0')
    // Grooves come from adding up to 0.02 to the field where the cosine is positive, on the front
    // and back only, where z is beyond 0.2 either way. They have full depth up to 0.78 from the
    // middle and fade out at 0.95, before the rounded ends. The nested lists give four wheels,
    // with radius and centre height both 0.1, so they touch the ground while their housings reach
    // into the shell.
    return {
      place: sweep(matte('#bfe0dc')),
      goods: put(group(
        put(sculpted((x, y, z) => brick(1.45, 1.95, 0.8, 0.2)(x, y, z) + (Math.abs(z) > 0.2 ? 0.02 * Math.max(0, Math.cos(x * 26)) * Math.min(1, Math.max(0, 0.95 - Math.abs(y)) * 6) : 0), { from: [-0.85, -1.1, -0.5], to: [0.85, 1.1, 0.5], cells: 130 }, shell), { at: [0, 1.14, 0] }),
        rope([[-0.725, 0.35, 0], [-0.725, 1.9, 0], [-0.55, 2.12, 0], [0.55, 2.12, 0], [0.725, 1.9, 0], [0.725, 0.35, 0]], 0.022, metal('#dcdfe3')),
        ...[-0.26, 0.26].map((x) => put(drum(0.03, 0.62, metal('#d5d9de'), 0.01), { at: [x, 2.08, -0.2] })), put(box(0.66, 0.12, 0.12, satin('#4a4a55'), 0.05), { at: [0, 2.66, -0.2] }),
        rope([[-0.2, 2.13, 0.1], [-0.16, 2.24, 0.1], [0.16, 2.24, 0.1], [0.2, 2.13, 0.1]], 0.04, satin('#4a4a55')),
        ...[-0.55, 0.55].flatMap((x) => [-0.25, 0.25].map((z) => put(group(put(drum(0.1, 0.09, satin('#4a4a55'), 0.02), { lean: 90, at: [0.045, 0.1, 0] }), put(box(0.14, 0.12, 0.14, satin('#dcdfe3'), 0.03), { at: [0, 0.12, 0] })), { at: [x, 0, z] }))),
      ), { turn: -26 }),
      view: { rise: 8 },
    }
  },
  tote: () => {
    // The width depends on y, from about 1.49 at the bottom to 1.61 at the top. The inner brick is
    // raised by 0.2, so it breaks through the top and leaves a floor. The print is ironed onto
    // this same field and therefore follows the same creases.
    const bag = uneven(carved(0.02, (x, y, z) => brick(1.55 + y * 0.08, 1.6, 0.36, 0.08)(x, y, z), moved(brick(1.42, 1.6, 0.24, 0.06), [0, 0.2, 0])), 0.012, 3.4)
    return {
    place: group(ground(matte('#e3d7c4')), wall(matte('#f2eadb'), 2.6), leafShade(4)),
    goods: put(group(
      sculpted(bag, { from: [-0.95, -0.95, -0.3], to: [0.95, 0.95, 0.3], cells: 100 }, cloth('#fbf3e2', 'linen', 7, 1.6)),
      ironed(bag, 1.15, 1.0, [0, -0.05], printed(575, 500, (pen) => {
        pen.fillStyle = '#f2704d'
        pen.beginPath()
        // An end angle of 7 is more than a full turn, so the circle closes. The hills are painted
        // afterwards and cover its lower part.
        pen.arc(287, 170, 120, 0, 7)
        pen.fill()
        pen.fillStyle = '#2f6f66'
        // The first hill is drawn at 0.75 opacity, the second opaque and 36 lower, since canvas y
        // grows downwards. Both start and end on the base line at 300, which lets fill close the
        // shape.
        for (let hill = 0; hill < 2; hill++) { pen.globalAlpha = hill ? 1 : 0.75; pen.beginPath(); pen.moveTo(60, 300); for (let x = 60; x <= 515; x += 5) pen.lineTo(x, 215 + hill * 36 + Math.sin(x / 60 + hill * 2) * 24); pen.lineTo(515, 300); pen.fill() }
        pen.globalAlpha = 1
        pen.textAlign = 'center'
        pen.font = `700 84px ${sans}`
        pen.fillText('慢慢走', 287, 410)
      }, 0.9)),
      ...[-1, 1].map((side) => rope([[-0.42, 0.5, side * 0.17], [-0.4, 1.0, side * 0.15], [-0.22, 1.42, side * 0.1], [0.22, 1.42, side * 0.1], [0.4, 1.0, side * 0.15], [0.42, 0.5, side * 0.17]], 0.04, cloth('#e0b98a', 'linen', 6))),
    ), { at: [0, 0.8, 0], turn: 14 }),
    view: { rise: 5 },
    }
  },
  // Above 0.85 the wall draws in by 0.8 for each unit of height, and 14 pleats deepen from
  // nothing, so the gathering begins without a step. The count must be whole for the pleats to
  // meet behind the bag. Inside the field, top is a local number and hides the imported function
  // of that name.
  bucketBag: () => {
    const leather = cloth('#d9a066', 'leather', 4, 0.8)
    return {
      place: drape('#dfe6d6'),
      goods: put(group(
        sculpted((x, y, z) => { const around = Math.atan2(z, x); const top = Math.max(0, y - 0.85); return Math.max(Math.hypot(x, z) - 0.62 - 0.1 * y + top * 0.8 + 0.06 * top * Math.cos(around * 14), -y, y - 1.35) * 0.8 }, { from: [-0.9, -0.05, -0.9], to: [0.9, 1.45, 0.9], cells: 100 }, leather),
        put(drum(0.65, 0.13, cloth('#8f5a36', 'leather', 4), 0.04), {}), put(hoop(0.64, 0.03, satin('#8f5a36')), { at: [0, 1.06, 0], tip: 90 }),
        rope([[0.1, 1.05, 0.66], [0.16, 0.85, 0.76], [0.12, 0.62, 0.78]], 0.025, satin('#8f5a36')), rope([[-0.06, 1.05, 0.66], [-0.1, 0.8, 0.75], [-0.06, 0.54, 0.76]], 0.025, satin('#8f5a36')),
        ...[[0.12, 0.52], [-0.06, 0.44]].map(([x, y]) => put(drum(0.05, 0.14, metal('#eec27e'), 0.02), { at: [x, y, 0.77] })),
        rope([[-0.58, 1.1, 0], [-0.72, 1.6, 0], [-0.4, 2.15, -0.1], [0.4, 2.15, -0.1], [0.72, 1.6, 0], [0.58, 1.1, 0]], 0.045, satin('#8f5a36')),
      ), { turn: -10 }),
      view: { rise: 18 },
    }
  },
  wallet: () => {
    const leather = cloth('#2f5d50', 'leather', 5, 0.8)
    // The card starts at 0.72 and is 0.68 high, so it shows above the wallet's 1.1. It shares the
    // wallet's tip and turn to stay parallel behind it, and the extra lean of 6 sets it slightly
    // askew.
    return {
      place: stage('#d9c3a3', '#efe1cc', 1.45),
      goods: group(
        put(group(slab(1.7, 1.1, 0.16, 0.1, leather, 0.05), put(slab(1.7, 0.56, 0.05, 0.1, leather, 0.02), { at: [0, 0.56, 0.09] }), put(drum(0.06, 0.04, metal('#eec27e'), 0.01), { at: [0, 0.66, 0.11], tip: 90 }), put(sticker(0.5, 0.12, printed(250, 60, (pen) => { pen.fillStyle = '#e8c98a'; pen.textAlign = 'center'; pen.font = `700 40px ${sans}`; pen.fillText('BRAMWICK', 125, 44) })), { at: [0.5, 0.2, 0.084] })), { at: [-0.05, 0, 0.1], tip: -10, turn: 14 }),
        put(group(slab(1.05, 0.68, 0.03, 0.07, satin('#ffb067'), 0.008), put(box(0.16, 0.12, 0.02, metal('#f0d28f'), 0.01), { at: [-0.32, 0.34, 0.012] })), { at: [0.3, 0.72, -0.12], tip: -10, turn: 14, lean: 6 }),
      ),
      view: { rise: 14 },
    }
  },
  // Two cosines along opposite diagonals multiply into the quilted relief, 0.014 deep. The chain
  // falls from 1.0 at the clasp and is held at 0.03 from index 11 on, since 1.0 - 1.3 * 11 / 14 is
  // below zero; with its thickness of 0.025 it then lies just on the ground. The sine swings it
  // forward and back again on the way.
  clutch: () => {
    const silk = satin('#7b5fc0')
    return {
      place: stage('#d9cdf2', '#efe8fb', 1.4),
      goods: put(group(
        put(sculpted((x, y, z) => brick(1.8, 1.05, 0.42, 0.2)(x, y, z) + 0.014 * Math.cos(x * 18 + y * 18) * Math.cos(x * 18 - y * 18), { from: [-1.05, -0.65, -0.35], to: [1.05, 0.65, 0.35], cells: 120 }, silk), { at: [0, 0.54, 0] }),
        put(box(1.62, 0.08, 0.2, metal('#f0cf95'), 0.03), { at: [0, 1.02, 0] }), ...[-0.07, 0.07].map((x) => put(ball(0.085, gloss('#fff6ea')), { at: [x, 1.16, x] })),
        rope(Array.from({ length: 15 }, (_, index) => { const part = index / 14; return [-0.8 + part * 1.9, Math.max(0.03, 1.0 - part * 1.3), 0.24 + Math.sin(part * 3.14) * 0.5] as Point }), 0.025, metal('#f0cf95')),
      ), { turn: -14 }),
      view: { rise: 14 },
    }
  },
}
