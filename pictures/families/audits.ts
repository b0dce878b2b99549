/*
 * Maps picture paths to finished scenes, all composed when the module loads. Each scene joins its
 * figures in painting order, so confetti comes first and stays behind the rest.
 */
import { bag } from '../bag.ts'
import { confetti, cross, object, sheet, shop, tick } from '../draw.ts'
import type { Pictures } from '../family.ts'
import { place } from '../paint.ts'
import { scene, stand } from '../stage.ts'

/**
 * The mark is joined to the sheet before `stand` is called, so it shares the sheet's placing and
 * turn. Its position is therefore in the sheet's coordinates: 28, 34 is near the lower right
 * corner.
 */
const application = (mark = '') => stand(sheet() + mark, 116, 62, { turn: 5, foot: 49 })

/** The states of an application. The first picture stands above all of them. */
export const pictures: Pictures = {
  'member/success.png': scene(
    stand(bag('happy', 'wave'), 56, 76) + stand(object('clipboard'), 116, 62, { turn: 5 }),
    200,
  ),
  'commission/audit-await.png': scene(
    stand(bag('happy', 'wave'), 56, 76) + stand(object('hourglass-not-done'), 116, 58),
    200,
  ),
  'commission/audit-refuse.png': scene(stand(bag('sorry'), 56, 76) + application(place(cross(), 28, 34, 44)), 200),
  'commission/audit-success.png': scene(
    place(confetti(), 80, -62, 116) + stand(bag('delighted', 'cheer'), 56, 76) + application(place(tick(), 28, 34, 44)),
    200,
  ),
  'commission/audit-no.png': scene(
    place(confetti(), 80, -62, 116) + stand(shop(), 104, 86, { foot: 44 }) + stand(bag('delighted', 'cheer'), 46, 66),
    200,
  ),
}
