/*
 * Builds small product scenes of drinks out of code-made 3D shapes. Each entry of the exported
 * shelf is a function, so nothing is modelled until it is called, and it hands back the
 * surroundings as place, the product as goods and sometimes a view with camera hints. Vessels are
 * mostly profiles spun round the upright axis, written as [distance from the axis, height], with a
 * printed label bent round them by wrap. The numbers of one vessel depend on each other: a change
 * to a profile has to be carried over to the lid, filling and label that sit on it.
 */
import { between, cloth, glass, gloss, label, marble, matte, metal, satin, terrazzo, wood } from '../materials'
import { can, gable, ornaments, pouch } from '../packages'
import { ground, leafShade, stage, sweep, wall } from '../places'
import { ball, drum, egg, group, hoop, prop, put, sculpted, several, turned, uneven, wrap } from '../shapes'
import type { Shelf } from '../studio'

/**
 * Stacks three layers whose thickness grows from 0.07 to 0.074 to 0.08, so each shows above the
 * one before instead of sharing a surface with it. The eight segments sit 45 degrees apart with
 * their stretched side along the radius. They reach 0.56 + 0.2 * 1.7 = 0.9 of the radius, which is
 * exactly the edge of the pale disc.
 */
const lemon = (radius: number) => group(
  put(drum(radius, 0.07, satin('#ffd22e'), 0.02), {}),
  put(drum(radius * 0.9, 0.074, satin('#fff6c8'), 0.01), {}),
  ...Array.from({ length: 8 }, (_, index) => put(drum(radius * 0.2, 0.08, gloss('#ffdf57'), 0.02), { at: [Math.cos((index / 4) * Math.PI) * radius * 0.56, 0, Math.sin((index / 4) * Math.PI) * radius * 0.56], turn: -index * 45, size: [1.7, 1, 0.9] })),
)

/**
 * The sampling box of 0.5 each way leaves a margin round the 0.42 egg, since a surface outside the
 * box could not be modelled. The stalk starts at 0.37, just under the top at 0.4, so no gap shows.
 */
const orange = () => group(sculpted(egg(0.42, 0.4, 0.42), { from: [-0.5, -0.5, -0.5], to: [0.5, 0.5, 0.5], cells: 40 }, cloth('#ff8a1c', 'leather', 5, 1)), put(drum(0.035, 0.05, matte('#5c7a2a'), 0.01), { at: [0, 0.37, 0] }))

export const drinks: Shelf = {
  // The second lemon is tipped 78 degrees and lifted 0.38, so that its 0.42 radius brings the rim
  // down to about floor level.
  soda: () => ({
    place: group(sweep(matte('#8fd6f2')), prop(several(lemon(0.42), [{ at: [1.15, 0, 0.9], turn: 30 }, { at: [-1.3, 0.38, 0.2], tip: 78, turn: 20 }]))),
    goods: group(
      put(can(0.46, 1.75, '#ffd84a', { brand: 'QIBO 气泊', name: '海盐柠檬', line: '0糖0脂气泡水', ground: '#ffd84a', ink: '#16588f', ornament: ornaments.waves('#fff', '#5cc3ea', '#2a93cf') }), { at: [-0.42, 0, 0], turn: 8 }),
      put(can(0.46, 1.75, '#ff9bb0', { brand: 'QIBO 气泊', name: '白桃乌龙', line: '0糖0脂气泡水', ground: '#ff9bb0', ink: '#fff', ornament: ornaments.waves('#fff', '#ffd0da', '#f4617f') }), { at: [0.6, 0, -0.35], turn: -8 }),
    ),
  }),
  // The glass profile climbs the outside, turns at 0.9 and comes back down the inside, which gives
  // the wall its thickness. The milk must stay within that inner line: at its top, 0.72, the glass
  // is about 0.329 wide and the milk 0.325.
  milk: () => ({
    place: group(ground(marble('#fdfdfb', '#b9c4cc')), wall(matte('#bfe0f5'))),
    goods: group(
      gable(0.95, 1.5, { brand: '晨牧场', name: '鲜牛奶', line: '每日冷链直送 950ml', ground: '#ffffff', ink: '#1f6fc0', ornament: ornaments.waves('#a8d8f5', '#54aee8', '#1f7fd0') }),
      put(group(turned([[0, 0], [0.3, 0, 0.04], [0.36, 0.9], [0.34, 0.9], [0.29, 0.05], [0, 0.05]], glass('#fff', 0.3)), turned([[0, 0.05], [0.28, 0.05], [0.325, 0.72], [0, 0.72]], satin('#fffef9'), 0.01)), { at: [1.05, 0, 0.35] }),
    ),
    view: { turn: 16 },
  }),
  // A bean is an egg with a thin cylinder along x taken away: Math.max of the egg and the negated
  // distance leaves a groove 0.012 deep at the top, y = 0.07. Beans spread in a spiral, 2.4
  // radians per step with the distance growing by the square root of the index, which keeps their
  // density even. The coffee disc is 0.39 wide at height 0.42, between the cup's inner and outer
  // wall there, so its edge is buried and leaves no gap.
  coffee: () => ({
    place: group(ground(wood('#8a5a3a', [2, 2])), wall(matte('#e9d3bd')), prop(several(sculpted((x, y, z) => Math.max(egg(0.1, 0.07, 0.07)(x, y, z), 0.012 - Math.hypot(y - 0.07, z)), { from: [-0.13, -0.1, -0.1], to: [0.13, 0.1, 0.1], cells: 18 }, gloss('#4a2614')), Array.from({ length: 12 }, (_, index) => ({ at: [1.1 + Math.cos(index * 2.4) * Math.sqrt(index) * 0.14, 0.06, 0.95 + Math.sin(index * 2.4) * Math.sqrt(index) * 0.12], turn: index * 53 }))))),
    goods: group(
      pouch(1.35, 1.95, { brand: 'MORROW', name: '云南小粒咖啡', line: '中深烘焙 · 454g', ground: '#23372f', ink: '#f6ead6', accent: '#e8b06a', ornament: ornaments.sun('#d9824a') }, 0.34),
      put(group(turned([[0, 0], [0.22, 0], [0.38, 0.16, 0.16], [0.42, 0.5], [0.39, 0.5], [0.33, 0.14, 0.1], [0, 0.08]], gloss('#fffaf2')), turned([[0.39, 0.42], [0, 0.42]], gloss('#5a2c14')), put(hoop(0.14, 0.035, gloss('#fffaf2')), { at: [0.46, 0.27, 0] }), put(turned([[0, 0], [0.4, 0], [0.6, 0.07], [0, 0.04]], gloss('#fffaf2')), { at: [0, -0.03, 0] })), { at: [1.2, 0.04, 0.1] }),
    ),
  }),
  // A label's width should match radius times wrap angle, or the print is stretched: 0.55 * 88
  // degrees in radians is about 0.84, close to the 0.86 given to label. The lid starts at 1.2,
  // below the tin's top of 1.25, and the metal ring at 1.22 covers the seam.
  tea: () => ({
    place: group(ground(wood('#b98c62', [2, 2])), wall(matte('#dfe6cf')), leafShade(4)),
    goods: group(
      turned([[0, 0], [0.55, 0, 0.04], [0.55, 1.25, 0.03], [0, 1.25]], satin('#2f5a43')),
      put(turned([[0, 0], [0.57, 0], [0.57, 0.36, 0.05], [0, 0.4]], satin('#2f5a43')), { at: [0, 1.2, 0] }),
      put(hoop(0.575, 0.014, metal('#d9b36a')), { at: [0, 1.22, 0], tip: 90 }),
      wrap(0.55, 0.14, 0.94, label(0.86, 0.94, { brand: '山间集', name: '龙井', line: '明前头采 · 特级 150g', ground: '#f7f1df', ink: '#2f5a43', accent: '#b5893c', serif: true, ornament: ornaments.leaves('#8fb26a') }), 88),
      put(group(turned([[0, 0], [0.15, 0], [0.17, 0.06], [0.3, 0.34, 0.05], [0.27, 0.34], [0.14, 0.08], [0, 0.08]], gloss('#f4f7f2')), turned([[0.265, 0.27], [0, 0.27]], gloss('#b9b04a'))), { at: [1.05, 0, 0.35] }),
    ),
  }),
  // The bottle profile ends at the neck without returning to the axis, so it is open at 1.66. The
  // cap is wider than the neck and starts at 1.64 to close it.
  juice: () => ({
    place: group(sweep(matte('#ffcf7a')), prop(several(orange(), [{ at: [-1.2, 0.42, -0.5] }, { at: [1.3, 0.42, -0.2], turn: 50 }]))),
    goods: group(
      turned([[0, 0], [0.46, 0, 0.08], [0.48, 0.7], [0.46, 1.15, 0.2], [0.2, 1.55, 0.12], [0.2, 1.66]], gloss('#ff9416')),
      put(drum(0.23, 0.2, satin('#fff'), 0.03), { at: [0, 1.64, 0] }),
      wrap(0.48, 0.22, 0.74, label(1.14, 0.74, { brand: '果然鲜', name: 'NFC橙汁', line: '100%鲜榨 不加水', ground: '#fff', ink: '#f0700a', accent: '#2f8a4a', ornament: ornaments.leaves('#7cc06a') }), 138),
    ),
  }),
  // The last argument of wrap is the radius at the label's upper edge, needed because the cup
  // widens. The wall runs from 0.4 to 0.56 over a height of 1.5, which gives 0.481 at 0.76 and
  // 0.534 at 1.26. Changing the cup or the label's height means working out both again.
  milkTea: () => ({
    place: stage('#e6cdb4', '#f7ead9', 1.1),
    goods: group(
      turned([[0, 0], [0.4, 0, 0.06], [0.56, 1.5], [0, 1.5]], gloss('#d9a273'), 0.01),
      ...Array.from({ length: 44 }, (_, index) => {
        // Fifteen pearls fill a layer, as 15 steps of 0.42 radians make about one full turn. The
        // 44 pearls give layers of 15, 15 and 14.
        const layer = Math.floor(index / 15)
        const angle = index * 0.42 + layer * 0.2
        // The cup is opaque, so pearls are seen only where they break through its wall. In the
        // lowest layer they reach 0.35 + 0.075 = 0.425 where the cup is about 0.413 wide, and the
        // ring grows 0.02 per layer to follow the slope. Index 20 is in layer 1, at height 0.25.
        return put(ball(0.075, gloss('#2c1710')), { at: [Math.sin(angle) * (0.35 + layer * 0.02), 0.12 + layer * 0.13 + (index % 2) * 0.03, Math.cos(angle) * (0.35 + layer * 0.02)] })
      }),
      put(turned([[0.58, 0], [0.6, 0.04], [0.58, 0.08], [0, 0.09]], satin('#fff')), { at: [0, 1.48, 0] }),
      put(drum(0.07, 1.1, gloss('#ff7a5c'), 0.01), { at: [0.08, 1.2, 0], lean: -8 }),
      wrap(0.481, 0.76, 0.5, label(0.9, 0.5, { brand: '茶小满', name: '黑糖珍珠', ground: '#fff6ea', ink: '#5a2f1c', accent: '#ff7a5c' }), 104, 0.534),
    ),
  }),
  // The wine in the glass follows the bowl slightly inside it, 0.31 against about 0.32 at the
  // surface height of 1.03. The capsule is wider than the neck and ends at 2.34, above the
  // bottle's 2.3, so it hides the top.
  wine: () => ({
    place: group(ground(wood('#6b4230', [2, 2])), wall(matte('#d9b3a6'))),
    goods: group(
      turned([[0, 0], [0.4, 0, 0.06], [0.4, 1.35, 0.26], [0.14, 1.75, 0.14], [0.14, 2.3, 0.02], [0, 2.3]], gloss('#2a1a1e')),
      put(turned([[0, 0], [0.155, 0], [0.155, 0.5, 0.02], [0, 0.5]], satin('#8c1d2f')), { at: [0, 1.84, 0] }),
      wrap(0.4, 0.28, 0.8, label(0.84, 0.8, { brand: 'VALDORA', name: '赤霞珠', line: '干红葡萄酒 750ml', ground: '#f8f1e2', ink: '#5b1a26', accent: '#a67c3a', serif: true, ornament: ornaments.stripes('#a67c3a') }), 120),
      put(group(turned([[0, 0], [0.3, 0], [0.04, 0.05, 0.05], [0.035, 0.6, 0.05], [0.3, 0.86, 0.14], [0.33, 1.1, 0.1], [0.25, 1.5]], glass('#fff', 0.2)), turned([[0.03, 0.63], [0.29, 0.87, 0.13], [0.31, 1.03], [0, 1.03]], gloss('#7a1226'))), { at: [0.85, 0, 0.3] }),
    ),
  }),
  // The first two pots stand at x = -0.5 and 0.5, turned -4 and 4 degrees, and their 0.49 lids
  // just clear each other. The third rests on them at 0.86, the pot's 0.83 plus the lid's 0.03.
  // The label radii 0.353 and 0.432 are the sloping wall's width at heights 0.1 and 0.72.
  yogurt: () => ({
    place: group(ground(terrazzo('#fbf6f4', ['#f2a9b8', '#c9b8e8', '#f7d58a'], [3, 3])), wall(matte('#f7c9d6'))),
    goods: group(...[['#f7a8ba', '草莓', '#e2365a'], ['#c7b5ea', '蓝莓', '#5b3fa8'], ['#ffd98a', '黄桃', '#e0811a']].map(([cover, taste, ink], index) => put(group(
      turned([[0, 0], [0.34, 0, 0.04], [0.44, 0.78, 0.02], [0.47, 0.8], [0.47, 0.83]], gloss('#ffffff')),
      put(turned([[0.49, 0], [0.49, 0.02], [0, 0.03]], metal(cover, 0.35)), { at: [0, 0.83, 0] }),
      wrap(0.353, 0.1, 0.62, label(0.84, 0.62, { brand: '绵绵酪', name: taste, line: '风味酸奶', ink, ornament: ornaments.dots(cover, ink) }), 125, 0.432),
    ), index === 2 ? { at: [0.02, 0.86, -0.1], turn: 6 } : { at: [index - 0.5, 0, 0], turn: index * 8 - 4 }))),
    view: { rise: 18 },
  }),
  // The label covers 0.68 to 1.18, the straight stretch above the waist at 0.56, so one radius is
  // enough for wrap.
  water: () => ({
    place: group(ground(marble('#f2fafd', '#8fc4d9')), wall(matte('#b5e3ee'))),
    goods: group(...[-0.5, 0.5].map((x, index) => put(group(
      turned([[0, 0], [0.36, 0, 0.07], [0.37, 0.5], [0.35, 0.56], [0.37, 0.62], [0.37, 1.25, 0.2], [0.15, 1.6, 0.08], [0.15, 1.7]], gloss('#cdeef8')),
      put(drum(0.18, 0.17, satin('#1d7fb8'), 0.02), { at: [0, 1.68, 0] }),
      wrap(0.37, 0.68, 0.5, label(0.95, 0.5, { brand: '雪岭泉', line: '天然矿泉水', ground: '#1d7fb8', ink: '#fff', ornament: ornaments.waves('#6cc3e6', '#fff') }), 150),
    ), { at: [x, 0, index * -0.35], turn: index * 10 - 5 }))),
  }),
  // Math.max with y - 0.55 slices the top off the husk. The painter switches to cream at 0.53, a
  // little below the cut, so no green creeps onto the flat face. The stripes multiply the angle by
  // a whole number, 9, which lets them meet without a seam where atan2 jumps from pi to -pi. The
  // flower's petals are 1.257 radians apart, a fifth of a turn.
  coconut: () => ({
    place: group(ground(cloth('#f7e0b5', 'fluff', 8, 1.6)), wall(matte('#9fdcf0'), 3.4), leafShade(8)),
    goods: group(
      put(sculpted((x, y, z) => Math.max(uneven(egg(0.68, 0.74, 0.68), 0.012, 5)(x, y, z), y - 0.55), { from: [-0.8, -0.85, -0.8], to: [0.8, 0.7, 0.8], cells: 80 }, satin('#ffffff'), (x, y, z) => (y > 0.53 ? '#fffdf4' : between('#7fb84a', '#a9d16a', Math.sin(Math.atan2(z, x) * 9 + y * 2), -1, 1))), { at: [0, 0.72, 0] }),
      put(drum(0.24, 0.03, gloss('#d9efe6'), 0.01), { at: [0, 1.26, 0] }), put(drum(0.045, 0.95, gloss('#ff7a5c'), 0.01), { at: [0.05, 1.1, 0], lean: -16 }),
      put(group(...Array.from({ length: 5 }, (_, index) => put(ball(0.11, satin('#ff8fb0')), { at: [Math.cos(index * 1.257) * 0.11, Math.sin(index * 1.257) * 0.11, 0], size: [1, 1, 0.4] })), put(ball(0.06, satin('#ffd84a')), { at: [0, 0, 0.04] })), { at: [-0.34, 1.3, 0.34], tip: -40 }),
    ),
    view: { rise: 18 },
  }),
}
