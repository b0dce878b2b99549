/*
 * Builds pairs of footwear out of fields, functions of x, y and z that are negative inside the
 * shape. Each entry combines fields into an upper, meshes the upper and its trimmings within
 * common bounds, and gathers them in a function that returns one shoe. That function goes to pair,
 * which calls it once for each spot and mirrors the second shoe. The parts are sculpted once and
 * cloned for each shoe, so both shoes reuse the same meshing work.
 */
import { cloth, gloss, matte, satin, type Colour } from '../materials'
import { stage, sweep, table } from '../places'
import { ball, group, hoop, put, rope, type Point } from '../shapes'
import { brick, carved, edged, egg, joined, moved, rod, sculpted, top, type Field } from '../sculpture'
import type { Shelf } from '../studio'

/** A sole seen from above as a foot, heel to the left. */
const sole = (thickness: number, wide = 0.4): Field => {
  // Sampling the rod at y 0 turns it into a flat footprint, which edged then combines with a slab
  // from 0 up to the thickness. Beyond x 0.5 the slab curves upwards, by 0.049 at x 1.2, to lift
  // the toe.
  const foot = rod([0.82, 0, 0.02], [-0.8, 0, 0], wide, wide * 0.8)
  return (x, y, z) =>
    edged(foot(x, 0, z), Math.abs(y - thickness / 2 - 0.1 * Math.max(0, x - 0.5) ** 2) - thickness / 2, 0.05)
}

/**
 * Any spot after the first gets size -1 in z, which makes a left shoe out of a right one. The shoe
 * function must return a new object on each call.
 */
const pair = (shoe: () => ReturnType<typeof group>, spots: [Point, number, number?][]) =>
  group(...spots.map(([at, turn, lean = 0], index) => put(shoe(), { at, turn, lean, size: [1, 1, index ? -1 : 1] })))

export const shoes = {
  sneakers: () => {
    const bounds = { from: [-1.35, -0.05, -0.6] as Point, to: [1.45, 1.25, 0.6] as Point }
    // The shapes after the first are cut away wherever they are negative: the egg opens the ankle,
    // and y - 0.1 removes everything under 0.1, where the sole takes over.
    const upper = carved(
      0.05,
      joined(
        0.24,
        moved(egg(0.5, 0.3, 0.37), [0.8, 0.3, 0]),
        rod([0.5, 0.36, 0], [-0.3, 0.66, 0], 0.3),
        moved(egg(0.46, 0.56, 0.33), [-0.7, 0.5, 0]),
      ),
      moved(egg(0.37, 0.5, 0.21), [-0.62, 1.16, 0]),
      (_, y) => y - 0.1,
    )
    const mesh = cloth('#ffffff', 'knit', 7, 1.5)
    const body = sculpted(upper, { ...bounds, cells: 120 }, mesh, () => '#f7f4f0')
    const bottom = sculpted(sole(0.22, 0.41), { ...bounds, cells: 100 }, satin('#ffffff'))
    // Keeps a skin 0.016 outside the upper, cut to a slanted band between y 0.2 and 0.72 and,
    // through the z term, to the two flanks. With offset 0 the band's centre is at x -0.15 when y
    // is 0.6. The slanted term grows by 1.25 per unit of distance, and the factor 0.8 brings that
    // back to 1.
    const stripe = (offset: number, colour: Colour) =>
      sculpted(
        (x, y, z) =>
          Math.max(
            upper(x, y, z) - 0.016,
            Math.abs(x + (y - 0.4) * 0.75 - offset) - 0.045,
            y - 0.72,
            0.2 - y,
            0.12 - Math.abs(z),
          ) * 0.8,
        { ...bounds, cells: 150 },
        satin(colour),
      )
    const stripes = [stripe(-0.2, '#ff7a5c'), stripe(0.0, '#ffb73f'), stripe(0.2, '#3fa3a8')]
    const heel = sculpted(
      (x, y, z) => Math.max(upper(x, y, z) - 0.014, x + 0.92 + (y - 0.5) * 0.12, 0.2 - y) * 0.8,
      { ...bounds, cells: 150 },
      satin('#ff7a5c'),
    )
    // Five laces run from x 0.5 back to -0.1. Their heights are read from the upper's field with
    // top, so they follow the shoe if its shape changes.
    const laces = Array.from({ length: 5 }, (_, index) => {
      const x = 0.5 - index * 0.15
      return rope(
        [-0.2, -0.1, 0, 0.1, 0.2].map((z): Point => [x - 0.04 * Math.cos(z * 7), top(upper, x, z) + 0.012, z]),
        0.027,
        satin('#ffffff'),
      )
    })
    const tongue = sculpted(
      brick(0.1, 0.5, 0.34, 0.05),
      { from: [-0.2, -0.35, -0.3], to: [0.2, 0.35, 0.3], cells: 40 },
      cloth('#ff7a5c', 'knit', 6, 1.5),
    )
    const shoe = () =>
      group(
        body.clone(),
        bottom.clone(),
        heel.clone(),
        ...stripes.map((part) => part.clone()),
        ...laces.map((part) => part.clone()),
        put(tongue.clone(), { at: [-0.27, 0.98, 0], lean: 28 }),
      )
    return {
      place: stage('#a6d2ec', '#dceefa', 1.6),
      goods: pair(shoe, [
        [[0.05, 0, 0.45], -16],
        [[-0.1, 0, -0.45], 10],
      ]),
      view: { rise: 20, turn: 8, fill: 0.8 },
    }
  },
  slippers: () => {
    const bounds = { from: [-1.35, -0.05, -0.65] as Point, to: [1.45, 0.85, 0.65] as Point }
    const fluff = cloth('#f7b6c2', 'fluff', 4, 5)
    // The inner egg hollows the toe cap, and the last cut removes everything behind x 0.12 to
    // leave the heel open.
    const upper = sculpted(
      carved(
        0.06,
        moved(egg(0.82, 0.52, 0.5), [0.58, 0.16, 0]),
        moved(egg(0.72, 0.38, 0.36), [0.38, 0.14, 0]),
        (_, y) => y - 0.1,
        (x) => x - 0.12,
      ),
      { ...bounds, cells: 90 },
      fluff,
    )
    const base = sculpted(sole(0.2, 0.44), { ...bounds, cells: 80 }, satin('#fff1ea'))
    // Taking 0.17 from y raises this thinner sole to span 0.17 to 0.27, so it sinks 0.03 into the
    // base and leaves no gap.
    const lining = sculpted(
      (x, y, z) => sole(0.1, 0.38)(x, y - 0.17, z),
      { ...bounds, cells: 80 },
      cloth('#fbd5db', 'fluff', 5, 4),
    )
    const ears = [-1, 1].map((side) =>
      put(sculpted(egg(0.09, 0.26, 0.12), { from: [-0.15, -0.3, -0.15], to: [0.15, 0.3, 0.15], cells: 30 }, fluff), {
        at: [0.5, 0.78, side * 0.17],
        tip: side * 14,
      }),
    )
    const face = [-1, 1].map((side) => put(ball(0.04, gloss('#4a2f35')), { at: [1.22, 0.42, side * 0.17] }))
    const shoe = () =>
      group(
        upper.clone(),
        base.clone(),
        lining.clone(),
        ...[...ears, ...face].map((part) => part.clone()),
        put(ball(0.05, satin('#e8687f')), { at: [1.32, 0.34, 0] }),
      )
    return {
      place: table('#e2bf96', '#f4e3dc'),
      goods: pair(shoe, [
        [[-0.1, 0, 0.55], -48],
        [[0.35, 0, -0.35], -42],
      ]),
      view: { rise: 28 },
    }
  },
  rainBoots: () => {
    const bounds = { from: [-0.75, -0.05, -0.5] as Point, to: [1.1, 1.85, 0.5] as Point }
    // The hollowing rod runs up to y 2.4, well past the cut at 1.7, so the shaft stays open and
    // gets a flat rim. The band below sits at 1.66, just under that rim.
    const boot = carved(
      0.03,
      joined(0.16, rod([-0.25, 0.45, 0], [-0.25, 1.8, 0], 0.31, 0.37), rod([-0.25, 0.3, 0], [0.6, 0.26, 0], 0.28, 0.3)),
      rod([-0.25, 1.2, 0], [-0.25, 2.4, 0], 0.27, 0.35),
      (_, y) => y - 0.08,
      (_, y) => 1.7 - y,
    )
    const body = sculpted(boot, { ...bounds, cells: 110 }, gloss('#ffc93a'))
    const bottom = sculpted(
      (x, y, z) => edged(rod([-0.3, 0, 0], [0.6, 0, 0], 0.32, 0.34)(x, 0, z), Math.abs(y - 0.09) - 0.09, 0.04),
      { ...bounds, cells: 80 },
      satin('#ff8a4c'),
    )
    const band = put(hoop(0.375, 0.035, gloss('#ff8a4c')), { at: [-0.25, 1.66, 0], tip: 90 })
    const shoe = () => group(body.clone(), bottom.clone(), band.clone())
    return {
      place: sweep(matte('#8fd0ea')),
      goods: pair(shoe, [
        [[-0.3, 0, 0.35], -38],
        [[0.5, 0, -0.2], -22],
      ]),
      view: { rise: 12 },
    }
  },
} satisfies Shelf
