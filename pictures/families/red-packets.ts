/*
 * Draws a red packet in its states, closed and opened, with the turning rays behind it, a banner
 * for the total and a small icon. The closed and the opened packet are long strings built in
 * layers from back to front, and the exported map gives both the same size, so that one can take
 * the place of the other. Curved edges are repeated as golden lines with slightly different
 * numbers, so an edge and its line have to be changed together.
 */
import { bag } from '../bag.ts'
import { coin, rays, redPacket, sparkle } from '../draw.ts'
import type { Pictures } from '../family.ts'
import { cast, circle, clip, colours, gradient, line, path, place, rect } from '../paint.ts'
import { stand } from '../stage.ts'

const white = '#FFFFFF'
/**
 * Outline of the closed packet's flap, used to fill it and to clip the pale circles on it. Its
 * sides end at 214 and the curve is pulled towards 288, but reaches only the mean of the two, 251,
 * in the middle. The seal is placed at 140, 250 and so sits right on the lowest point of the flap.
 */
const flap = 'M0 0H280V214Q140 288 0 214Z'

/** Closed, 280 × 380: logo, name and blessing lie on the flap, the date below the seal that opens it. */
const closed =
  clip(
    '<rect width="280" height="380" rx="18"/>',
    rect(0, 0, 280, 380, 0, gradient(90, '#F4432F', '#D9241C')) +
      `<g filter="${cast({ y: 6, soft: 8, opacity: 0.5 })}">${path(flap, gradient(90, '#FF8163', '#F6452F'))}</g>` +
      clip(
        `<path d="${flap}"/>`,
        circle(236, 18, 86, white, 'opacity=".08"') + circle(14, 176, 64, white, 'opacity=".07"'),
      ) +
      line('M-4 212Q140 290 284 212', '#FFC27A', 1.5, 'opacity=".8"'),
  ) + `<g filter="${cast({ y: 4, soft: 5, opacity: 0.45 })}">${place(coin('开'), 140, 250, 86)}</g>`

/** Opened: the letter tells the amount, the button lies on the pocket. */
const opened =
  path('M10 92Q10 82 18 76L122 8q18-12 36 0L262 76q8 6 8 16V290H10Z', gradient(90, '#D9241C', '#B81A18')) +
  `<g filter="${cast({ y: 1, soft: 4, opacity: 0.35 })}">${rect(24, 40, 232, 300, 14, gradient(90, '#FFFFFF', '#FFF3E0'))}</g>` +
  rect(32, 48, 216, 284, 9, 'none', 'stroke="#FFD9A0" stroke-width="1.2"') +
  `<g filter="${cast({ y: -3, soft: 5, opacity: 0.35 })}">${path('M10 262Q140 332 270 262V362a18 18 0 0 1-18 18H28a18 18 0 0 1-18-18Z', gradient(90, '#FF7A5C', '#EE3325'))}</g>` +
  line('M12 266Q140 334 268 266', '#FFC27A', 1.5, 'opacity=".8"')

/**
 * In the rays, everything is drawn around 240, 240, the middle of the square, so that a turn does
 * not make it wobble. Six sparkles stand 60 degrees apart, starting at 15, at a distance of 212
 * from the middle, which keeps them inside the radius of 240; even ones have size 24, odd ones 14.
 * In the small icon the coins come before the packet, so it covers their lower parts and they seem
 * to rise from it. In the banner, rings and figures share the middle x = 298, far from the text at
 * the left.
 */
export const pictures: Pictures = {
  'activity/groups_rebate/redpacketClose.png': { width: 280, height: 380, svg: closed, pixels: 2.5, on: '#55565c' },
  'activity/groups_rebate/redpacketBack.png': { width: 280, height: 380, svg: opened, pixels: 2.5, on: '#55565c' },
  // The rays behind the opened packet, which turn around their middle.
  'activity/groups_rebate/fostar.png': {
    width: 480,
    height: 480,
    svg:
      `<g transform="translate(240 240)">${rays(240, '#FFDF80', 0.95)}` +
      Array.from(
        { length: 6 },
        (_, index) =>
          `<g transform="rotate(${index * 60 + 15})">${place(sparkle('#FFE9B0'), 0, -212, index % 2 ? 14 : 24)}</g>`,
      ).join('') +
      '</g>',
    pixels: 1.25,
    on: '#55565c',
  },
  // The total received lies at its left.
  'activity/groups_rebate/redpacketDetail.png': {
    width: 375,
    height: 140,
    svg:
      rect(0, 0, 375, 140, 0, gradient(90, '#FF8163', '#F4432F')) +
      [112, 80, 50].map((radius) => circle(298, 70, radius, white, 'opacity=".12"')).join('') +
      `<g transform="translate(298 122)">${place(coin(), -50, -62, 24, -12)}${place(coin(), 50, -84, 20, 12)}${stand(redPacket(), 24, 72, { turn: 8, foot: 49 })}${stand(bag('delighted', 'cheer', '#FFB02E'), -18, 68)}</g>`,
    quality: 80,
  },
  'activity/groups_rebate/smallRedpacket.png': {
    width: 64,
    height: 72,
    svg:
      place(coin(), 20, 16, 20, -14) +
      place(coin(), 44, 13, 17, 14) +
      `<g filter="${cast({ y: 2, soft: 2.5, opacity: 0.35 })}">${place(redPacket('开'), 32, 39, 58, -4)}</g>` +
      place(sparkle(colours.gold), 58, 26, 9),
    on: '#fff',
  },
}
