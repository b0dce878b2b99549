import { cloth, glass, gloss, label, marble, matte, metal, printed, satin } from '../materials'
import { drape, ground, leafShade, place, podium, sweep, wall } from '../places'
import { ball, box, drum, group, hoop, plate, outline, prop, put, rope, several, sticker, turned, wrap } from '../shapes'
import type { Shelf } from '../studio'

const gold = () => metal('#e8c08a')

/** Petals that fell beside the goods. */
const petals = (color: string, spots: [number, number][]) =>
  prop(several(plate(outline([[0, -0.16], [0.12, 0], [0.07, 0.15], [0, 0.12], [-0.07, 0.15], [-0.12, 0]]), 0.02, matte(color)), spots.map(([x, z], index) => ({ at: [x, 0.03, z], tip: -84, turn: index * 77, size: 1.2 }))))

export const beauty: Shelf = {
  lipstick: () => {
    const stick = group(
      turned([[0, 0], [0.3, 0], [0.3, 0.72], [0, 0.72]], gloss('#3a1a22')),
      put(turned([[0, 0], [0.26, 0], [0.26, 0.3], [0, 0.3]], gold()), { at: [0, 0.72, 0] }),
      put(turned([[0, 0], [0.2, 0], [0.2, 0.5, 0.05], [0.13, 0.72, 0.1], [0, 0.78]], satin('#c2223a')), { at: [0, 1.02, 0], lean: 0 }),
    )
    const cap = group(turned([[0, 0], [0.31, 0], [0.31, 1.05], [0, 1.05]], gloss('#3a1a22')), put(hoop(0.312, 0.012, gold()), { at: [0, 0.08, 0], tip: 90 }))
    return {
      place: place(sweep(matte('#f6b9b4')), podium(1.25, 0.22, '#f9cfc8'), put(sweep(matte('#f6b9b4')), { at: [0, -0.22, 0] }), petals('#f7dcd8', [[1.5, 0.9]])),
      goods: group(put(stick, { at: [-0.3, 0, 0] }), put(cap, { at: [0.62, 0.31, 0.35], lean: 90, turn: 35 })),
      view: { rise: 12 },
    }
  },
  serum: () => ({
    place: place(ground(marble('#f4f1ee', '#9a8f88')), wall(matte('#dfe9e4')), leafShade(2)),
    goods: group(
      turned([[0, 0], [0.5, 0, 0.08], [0.5, 1.1, 0.22], [0.2, 1.3, 0.05], [0.2, 1.42]], gloss('#b9683a')),
      wrap(0.5, 0.2, 0.72, label(1.3, 0.72, { brand: 'SEVYA', name: '烟酰胺精华液', line: '透亮 · 匀净  30ml', ground: '#fffaf2', ink: '#4b3124' }), 150),
      put(turned([[0, 0], [0.25, 0], [0.25, 0.34], [0, 0.34]], metal('#d9d9d6')), { at: [0, 1.4, 0] }),
      put(turned([[0, 0], [0.15, 0], [0.17, 0.3, 0.1], [0.1, 0.44, 0.08], [0, 0.46]], satin('#2d2a2a')), { at: [0, 1.74, 0] }),
    ),
  }),
  cream: () => ({
    place: place(drape('#efe3f5')),
    goods: group(
      turned([[0, 0], [0.72, 0, 0.1], [0.78, 0.55, 0.04], [0.62, 0.58], [0.6, 0.62]], gloss('#f6eefc')),
      wrap(0.75, 0.12, 0.3, label(1.5, 0.3, { brand: 'SEVYA 赋活面霜', ink: '#6b4a86' }), 110),
      put(turned([[0, 0], [0.6, 0], [0.35, 0.05, 0.1], [0.12, 0.2, 0.06], [0, 0.24]], satin('#fffdf8')), { at: [0, 0.56, 0] }),
      put(group(drum(0.8, 0.3, metal('#d8b8ec', 0.3))), { at: [1.15, 0.62, -0.5], tip: 68, turn: 30 }),
    ),
    view: { rise: 26 },
  }),
}
