/*
 * Maps order picture paths to small icons, built at import in two ways: larger drawings are scaled
 * down and laid on a disc by `onDisc`, while `stop` paints its own coloured circle.
 */
import { object, shop } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { circle, colours, gradient, path, place, words } from '../paint.ts'
import { onDisc } from '../stage.ts'

const white = '#FFFFFF'

/** A stop on a parcel's way. */
const stop = (drawing: string, from: string, to: string): Picture => ({
  width: 20,
  height: 20,
  svg: circle(10, 10, 10, gradient(60, from, to)) + drawing,
  on: '#fff',
})

/**
 * Drawings for `stop` use its field of 20 by 20, so their middle is 10, 10. The parcel's orange
 * seams follow its white body, or they would be covered.
 */
export const pictures: Pictures = {
  'order/delivery_map.png': onDisc(place(object('delivery-truck'), 24, 25, 32)),
  'order/delivery_verify.png': onDisc(place(shop(), 24, 23, 32)),
  'order/delivery_samecity.png': onDisc(place(object('motor-scooter'), 24, 24, 32)),

  'order/address.png': stop(words('收', 10, 10, { size: 11.5, bold: true, colour: white }), colours.coral, colours.red),
  'order/revice_goods.png': stop(
    path('M5 7.4L10 5l5 2.4v5.4L10 15.2 5 12.8Z', white, 'stroke="#fff" stroke-width="1" stroke-linejoin="round"') +
      path('M5.6 7.6L10 9.7l4.4-2.1M10 9.7v5', 'none', 'stroke="#FF9A1F" stroke-width="1.2" stroke-linecap="round"'),
    '#FFC56B',
    '#FF8A1F',
  ),

}
