import { gloss, label, matte, satin, wood, printed, dice, cloth } from '../materials'
import { ground, leafShade, place, wall } from '../places'
import { ball, box, drum, egg, group, hoop, prop, put, sculpted, several, turned, uneven, rod, carved, loop, joined, moved } from '../shapes'
import type { Shelf } from '../studio'

const table = (board: string, colour: string) => place(ground(wood(board, [3, 3])), wall(matte(colour), 4))

export const snacks: Shelf = {
  doughnuts: () => {
    const ring = (icing: string, sprinkles: string[]) => {
      const chance = dice(icing.length + sprinkles.length * 5 + parseInt(icing.slice(1, 3), 16))
      const dough = sculpted(uneven((x, y, z) => loop(0.55, 0.3)(x, z, y * 1.15), 0.01, 6), { from: [-1, -0.4, -1], to: [1, 0.4, 1], cells: 60 }, matte('#d9964a'), (x, y) => (Math.abs(y) < 0.07 ? '#f0c98a' : '#d08a3e'))
      const glaze = sculpted((x, y, z) => {
        const angle = Math.atan2(z, x)
        const edge = 0.02 + 0.05 * Math.sin(angle * 5) + 0.035 * Math.sin(angle * 8 + 1)
        return Math.max(loop(0.55, 0.325)(x, z, y * 1.15), edge - y)
      }, { from: [-1, -0.2, -1], to: [1, 0.4, 1], cells: 90 }, gloss(icing))
      const crumbs = Array.from({ length: 46 }, (_, index) => {
        const [around, across] = [chance() * 360, (chance() - 0.5) * 120]
        const [a, c] = [around, across].map((degrees) => (degrees * Math.PI) / 180)
        const radius = 0.55 + Math.sin(c) * 0.335
        return put(box(0.03, 0.03, 0.13, satin(sprinkles[index % sprinkles.length]), 0.015), { at: [Math.cos(a) * radius, (Math.cos(c) * 0.33) / 1.15 - 0.01, Math.sin(a) * radius], turn: chance() * 360 })
      })
      return put(group(dough, glaze, ...crumbs), { at: [0, 0.27, 0] })
    }
    return {
      place: table('#c98f5a', '#fbe3c8'),
      goods: group(
        put(ring('#f58fb0', ['#fff', '#ffd34d', '#7fd3f0', '#fff']), { at: [-0.75, 0, 0.25] }),
        put(ring('#5a2f1c', ['#fff', '#f7a8c0', '#ffe08a']), { at: [0.85, 0, 0.35] }),
        put(ring('#fff3df', ['#f58fb0', '#8cd9b0', '#ffc53d']), { at: [0.02, 0.52, -0.25], tip: 6 }),
      ),
      view: { rise: 30, turn: -8 },
    }
  },
  honey: () => ({
    place: table('#b9794a', '#ffe9b8'),
    goods: group(
      turned([[0, 0], [0.62, 0, 0.1], [0.66, 0.9, 0.18], [0.5, 1.12, 0.08], [0.5, 1.2]], gloss('#e89a1c')),
      put(drum(0.56, 0.24, wood('#d9a873', [0.5, 0.5], 1), 0.04), { at: [0, 1.18, 0] }),
    ),
  }),
}
