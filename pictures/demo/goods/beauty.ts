/*
 * Builds the cosmetics scenes, each from a backdrop and a stack of simple solids. Bottles, caps
 * and brushes are mostly profiles of [radius, height] points spun around the upright axis, then
 * lifted to where the part below ends. Those heights are written out by hand, so making one part
 * taller means raising everything above it. Printed labels are either bent around a round body or
 * set a hair in front of a flat one. Some entries give a single `view`, some a list of `views`,
 * and perfume gives both.
 */
import { cloth, gloss, label, marble, matte, metal, satin, terrazzo } from '../materials'
import { carton, ornaments, tube } from '../packages'
import { drape, ground, leafShade, stage, wall } from '../places'
import { box, drum, group, hoop, outline, plate, prop, put, several, sticker, turned, wrap } from '../shapes'
import type { Shelf } from '../studio'

/**
 * A function rather than a constant, so every use asks for its own material and a change to one
 * part cannot leak into another through this helper.
 */
const gold = () => metal('#ecc48c')

/** Petals that fell beside the goods. */
const petals = (color: string, spots: [number, number][]) =>
  prop(several(plate(outline([[0, -0.16], [0.12, 0], [0.07, 0.15], [0, 0.12], [-0.07, 0.15], [-0.12, 0]]), 0.02, matte(color)), spots.map(([x, z], index) => ({ at: [x, 0.03, z], tip: -84, turn: index * 77, size: 1.2 }))))

/**
 * The annotation makes callers see the type Shelf itself rather than the exact list of entries
 * below.
 */
export const beauty: Shelf = {
  lipstick: () => {
    const case_ = gloss('#3a1a22')
    // The parts meet end to end: the case stops at 0.72, the gold collar adds 0.3, and the red
    // stick therefore starts at 1.02 and ends at 1.8.
    const stick = group(
      turned([[0, 0], [0.3, 0], [0.3, 0.72], [0, 0.72]], case_),
      put(turned([[0, 0], [0.26, 0], [0.26, 0.3], [0, 0.3]], gold()), { at: [0, 0.72, 0] }),
      put(turned([[0, 0], [0.2, 0], [0.2, 0.5, 0.05], [0.13, 0.72, 0.1], [0, 0.78]], satin('#c2223a')), { at: [0, 1.02, 0] }),
    )
    // The cap is 0.31 in radius against 0.3 for the case. Lying on its side it is lifted by that
    // same 0.31 to rest on the floor, and its ring is 0.002 wider so that it is not buried in the
    // wall.
    const cap = group(turned([[0, 0], [0.31, 0], [0.31, 1.05], [0, 1.05]], case_), put(hoop(0.312, 0.012, gold()), { at: [0, 0.08, 0], tip: 90 }))
    return {
      place: group(stage('#f6b0ac', '#fbd3cd'), petals('#fff0ee', [[-0.85, 0.55], [0.95, -0.6]])),
      goods: group(put(stick, { at: [-0.3, 0, 0] }), put(cap, { at: [0.62, 0.31, 0.35], lean: 90, turn: 35 })),
      views: [{ turn: -30, rise: 24, fill: 0.9 }],
    }
  },
  // The label spans 150 degrees at radius 0.5, an arc of about 1.31, which matches its width of
  // 1.3. Change the angle, radius or width together, or the print no longer fits. The metal collar
  // starts at 1.4, just below the neck's end at 1.42, so no gap shows.
  serum: () => ({
    place: group(ground(marble('#f4f1ee', '#9a8f88')), wall(matte('#dfe9e4')), leafShade(2)),
    goods: group(
      turned([[0, 0], [0.5, 0, 0.08], [0.5, 1.1, 0.22], [0.2, 1.3, 0.05], [0.2, 1.42]], gloss('#b9683a')),
      wrap(0.5, 0.2, 0.72, label(1.3, 0.72, { brand: 'SEVYA', name: '烟酰胺精华液', line: '透亮 · 匀净  30ml', ground: '#fffaf2', ink: '#4b3124' }), 150),
      put(turned([[0, 0], [0.25, 0], [0.25, 0.34], [0, 0.34]], metal('#d9d9d6')), { at: [0, 1.4, 0] }),
      put(turned([[0, 0], [0.15, 0], [0.17, 0.3, 0.1], [0.1, 0.44, 0.08], [0, 0.46]], satin('#2d2a2a')), { at: [0, 1.74, 0] }),
    ),
    views: [{ turn: 24, rise: 26, fill: 0.95 }],
  }),
  // The jar's profile turns inwards at the rim and stops at height 0.5, leaving an opening. The
  // mound of cream starts at 0.52 with radius 0.64, slightly wider than the 0.62 opening, and
  // closes it.
  cream: () => ({
    place: drape('#e9dcf2'),
    goods: group(
      turned([[0, 0], [0.72, 0, 0.1], [0.78, 0.55, 0.04], [0.66, 0.58], [0.62, 0.5]], gloss('#f9f1ff')),
      wrap(0.75, 0.14, 0.28, label(1.5, 0.28, { brand: 'SEVYA 赋活面霜', ink: '#6b4a86' }), 110),
      put(turned([[0.64, 0], [0.35, 0.05, 0.1], [0.12, 0.16, 0.06], [0, 0.22]], satin('#fffdf8')), { at: [0, 0.52, 0] }),
      put(drum(0.8, 0.26, metal('#d3b0ea', 0.3)), { at: [1.2, 0.72, -0.75], tip: 72, turn: 24 }),
    ),
    view: { rise: 32 },
  }),
  // The lighter inner box is 0.52 deep inside a 0.5 shell, so it stands out by 0.01 at front and
  // back. The sticker must clear that face at z 0.26, hence 0.268.
  perfume: () => ({
    place: stage('#f3d9b4', '#fbebd3'),
    goods: group(
      box(1.15, 1.25, 0.5, gloss('#f2a65a'), 0.1),
      put(box(0.98, 0.9, 0.52, gloss('#ffc98a'), 0.06), { at: [0, 0.14, 0] }),
      put(sticker(0.66, 0.42, label(0.66, 0.42, { brand: 'Solenne', name: '橙花', line: 'eau de parfum', ground: '#fffaf0', ink: '#6a3d17', serif: true })), { at: [0, 0.62, 0.268] }),
      put(drum(0.17, 0.16, gold(), 0.02), { at: [0, 1.25, 0] }),
      put(drum(0.3, 0.46, gloss('#40221a'), 0.05), { at: [0, 1.38, 0] }),
    ),
    view: { turn: 22 },
    views: [{ turn: -20, rise: 6, fill: 0.94 }],
  }),
  // Bottles stand 0.74 apart, at x -1.1, -0.36, 0.38 and 1.12, which clears their widest diameter
  // of 0.64. Odd ones step back to z -0.22, so the row zigzags.
  nailPolish: () => ({
    place: group(ground(terrazzo('#fff5f2', ['#f5a3a3', '#8fc9c0', '#f2c46a'], [3, 3])), wall(matte('#b9e3da'))),
    goods: group(...['#e83a52', '#f79ab0', '#f4c27a', '#7fb8b0'].map((colour, index) => put(group(
      turned([[0, 0], [0.3, 0, 0.08], [0.32, 0.4, 0.2], [0.13, 0.62, 0.05], [0.13, 0.66]], gloss(colour)),
      put(turned([[0, 0], [0.15, 0], [0.11, 0.78, 0.03], [0, 0.78]], satin('#2d2530')), { at: [0, 0.64, 0] }),
    ), { at: [index * 0.74 - 1.1, 0, index % 2 ? -0.22 : 0.1] }))),
  }),
  powder: () => {
    // One material serves both base and lid, which keeps the two halves of the compact the same
    // colour.
    const shell = gloss('#f7c3c9')
    return {
      place: drape('#f6e3df'),
      goods: group(
        put(drum(0.9, 0.16, shell, 0.05), {}),
        put(drum(0.74, 0.02, satin('#f0c9a8'), 0.01), { at: [0, 0.155, 0] }),
        put(group(drum(0.9, 0.1, shell, 0.04), put(drum(0.78, 0.02, metal('#e9eef2', 0.06), 0.005), { at: [0, 0.095, 0] })), { at: [0, 0.98, -0.98], tip: 80 }),
        put(drum(0.42, 0.12, cloth('#fff6f0', 'fluff', 2), 0.06), { at: [0.32, 0.19, 0.2], tip: 6 }),
      ),
      view: { rise: 34, turn: -14 },
    }
  },
  sunscreen: () => ({
    place: group(ground(cloth('#f5dfb4', 'fluff', 8, 1.4)), wall(matte('#9fdcf0')), leafShade(6)),
    goods: group(
      put(tube(0.95, 1.55, '#ffffff', { brand: 'LUMISOL', name: '清透防晒乳', line: 'SPF50+ PA++++ 50g', ink: '#1c76b8', accent: '#ff8a2c', ornament: ornaments.sun('#ffb53a') }, '#ff9d3c'), { turn: -8 }),
    ),
  }),
  // The sticker sits at z 0.245, just ahead of the bottle's front face at 0.24; at equal depth the
  // two surfaces would flicker.
  foundation: () => ({
    place: group(ground(marble('#f7ece4', '#c99f86')), wall(matte('#edd3c3'))),
    goods: group(
      box(0.78, 1.2, 0.48, gloss('#e9bb95'), 0.1),
      put(sticker(0.6, 0.8, label(0.6, 0.8, { brand: 'OMBRÉA', name: '持妆粉底液', line: '自然色 30ml', ink: '#5a3422' })), { at: [0, 0.62, 0.245] }),
      put(drum(0.2, 0.12, gold(), 0.02), { at: [0, 1.2, 0] }),
      put(box(0.62, 0.6, 0.4, gloss('#2c2224'), 0.06), { at: [0, 1.3, 0] }),
      put(drum(0.36, 0.05, satin('#e2b18a'), 0.02), { at: [0.86, 0, 0.5], size: [1.2, 0.6, 0.8] }),
    ),
    view: { turn: -18 },
  }),
  brushes: () => {
    // Every part is placed from `length`, so handles can differ without moving the rest by hand.
    // The hair starts 0.01 below the ferrule's top and is a little narrower there, 0.6 against
    // 0.62 of `width`, which tucks it inside. A length of 1.15 gives a brush 2.1 tall.
    const brush = (hair: string, width: number, length: number) => group(
      turned([[0, 0], [0.05, 0], [0.075, length, 0.1], [0, length]], gloss('#fff')),
      put(turned([[0, 0], [0.085, 0], [width * 0.62, 0.34], [0, 0.34]], gold()), { at: [0, length, 0] }),
      put(turned([[0, 0], [width * 0.6, 0], [width, 0.3, 0.2], [width * 0.5, 0.56, 0.2], [0, 0.62]], cloth(hair, 'fluff', 5, 3)), { at: [0, length + 0.33, 0] }),
    )
    // The cup's profile climbs the outside, then comes back down the inside to a floor at 0.1. The
    // brushes use that same 0.1 as their base height.
    return {
      place: stage('#c9b5e6', '#e5d9f5'),
      goods: group(
        turned([[0, 0], [0.46, 0, 0.05], [0.46, 0.95], [0.42, 0.95], [0.42, 0.1], [0, 0.1]], gloss('#f7a9bb')),
        put(brush('#6b4436', 0.24, 1.15), { at: [-0.1, 0.1, 0.05], lean: 11 }),
        put(brush('#f3d9cf', 0.2, 1.0), { at: [0.12, 0.1, 0.1], lean: -14 }),
        put(brush('#4a2d26', 0.13, 1.3), { at: [0.05, 0.1, -0.15], lean: -2 }),
        put(brush('#e9b8a8', 0.15, 0.9), { at: [0.02, 0.1, 0.2], lean: 4, tip: 10 }),
      ),
    }
  },
  mask: () => ({
    place: group(ground(matte('#bfe3c8')), wall(matte('#d9f0dc')), leafShade(9)),
    goods: group(
      put(carton(1.25, 1.6, 0.32, { brand: '悦露 YUELU', name: '玻尿酸面膜', line: '深层补水 · 10片装', ground: '#f5fffb', ink: '#1f7a66', ornament: ornaments.waves('#b5ead9', '#6fd0b5', '#2fae8c') }), { at: [-0.2, 0, -0.2], turn: 10 }),
      put(carton(0.95, 1.2, 0.03, { brand: '悦露', name: '补水面膜', line: '25ml', ground: '#d9f7ec', ink: '#1f7a66', ornament: ornaments.waves('#8fdcc5', '#2fae8c') }), { at: [0.7, 0.02, 0.35], tip: -14, turn: -14 }),
    ),
  }),
}
