/*
 * Draws gift cards and the banners, notes, empty pages and seals around them. An entry of `faces`
 * goes through `face`, which gives a card of 320 by 200; the thumbnails use it at that size. For
 * other pictures `card` centres it on the origin and shrinks it by 100/320 = .3125, and `standing`
 * sets that card upright. A change to `face` or `faces` therefore shows in the thumbnails and in
 * the scenes alike.
 */
import { banner } from '../activity.ts'
import { bag, mark } from '../bag.ts'
import { heart, heartShape, object, snore, sparkle, stamp } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, circle, clip, colours, gradient, line, lit, mix, path, place, rect, words } from '../paint.ts'
import { panel, scene, stand } from '../stage.ts'

const white = '#FFFFFF'

/** A bow, 100 wide, that ties the ribbons of a card. */
const bow = (from: string, to: string) => {
  // The left loop starts and ends at the origin, where the knot will cover the joint.
  const loop = 'M0 0C-14-26-42-34-48-16-52 0-44 18-30 18-16 18-6 8 0 0Z'
  // The step from -30, 40 by way of -26, 26 to -40, 24 cuts a notch into the ribbon's end.
  const tail = 'M-2 4C-8 18-18 30-30 40l4-14-14-2C-26 18-12 10-2 4Z'
  // One side of the bow, drawn to the left; `turn` is a complete SVG transform, by which the
  // second call mirrors it. The tail comes first and so hangs behind the loop, and the darker
  // shape on top, which stays inside the loop's outline, makes it look hollow.
  const half = (turn: string) =>
    `<g transform="${turn}">${path(tail, gradient(90, mix(to, from, 0.3), mix(to, colours.wine, 0.12)))}` +
    `<g filter="${lit({ depth: 3, light: 0.7, shade: 0.22 })}">${path(loop, gradient(60, from, to))}</g>` +
    `${path('M-8-3C-18-14-32-19-37-11-39-3-34 8-27 8-18 7-11 2-8-3Z', mix(to, colours.wine, 0.16), 'opacity=".5"')}</g>`
  // The knot must come last: it spans -9 to 9 across and -10 to 10 down, and hides where the two
  // sides meet.
  return (
    half('') +
    half('scale(-1 1)') +
    `<g filter="${lit({ depth: 2, light: 0.8, shade: 0.25 })}">${rect(-9, -10, 18, 20, 7, gradient(60, from, to))}</g>`
  )
}

/**
 * What sets one card apart from another; the layout itself is fixed in `face`.
 */
interface Face {
  from: string
  to: string
  /**
   * A pair and not a plain array, because it is spread into `bow`, which takes exactly two
   * colours.
   */
  ribbon: [string, string]
  /**
   * Markup drawn round the origin, since `face` scales and tilts it about that point.
   */
  emblem: string
}

/** The three faces of a card: thanks, love and celebration. */
const faces: Record<string, Face> = {
  orange: { from: '#FFB05C', to: '#FF6A3D', ribbon: ['#FFF3D0', '#FFC857'], emblem: sparkle(white) },
  pink: {
    from: '#FF9DB8',
    to: '#F4486F',
    ribbon: ['#FFFFFF', '#FFD3DE'],
    emblem: path(heartShape, white),
  },
  blue: { from: '#8CC4FF', to: '#3B7DF0', ribbon: ['#FFF3D0', '#FFC857'], emblem: circle(0, 0, 40, white) },
}

/** A face of 320 × 200; the lower half is calm, for the card's name and amount. */
const face = ({ from, to, ribbon, emblem }: Face) => {
  // Used as a clip, so it gives the card its round corners and cuts whatever reaches past the
  // edge.
  const shape = '<rect width="320" height="200" rx="14"/>'
  // One ribbon with its shadow. `degrees` turns the gradient across the ribbon: 0 for the upright
  // one, 90 for the level one. Both start at -4 and end 4 beyond the far edge, so that the clip
  // removes their ends.
  const band = (x: number, y: number, width: number, height: number, degrees: number) =>
    `<g filter="${cast({ y: 1, soft: 2, opacity: 0.25 })}">${rect(x, y, width, height, 0, gradient(degrees, ...ribbon))}</g>`
  // Rows of x, y, size and opacity. The five emblems below the level ribbon stay at .16 or less to
  // keep the writing area quiet; the one at the upper right has .2.
  const scatter = [
    [40, 150, 22, 0.12],
    [92, 118, 13, 0.16],
    [150, 168, 16, 0.12],
    [196, 130, 11, 0.14],
    [288, 150, 24, 0.14],
    [296, 28, 12, 0.2],
  ]
  // The bow belongs on the crossing of the ribbons: 236 + 20 / 2 = 246 and 62 + 20 / 2 = 72. If a
  // ribbon moves, the bow has to move with it. It is drawn after both, to cover the crossing.
  return clip(
    shape,
    rect(0, 0, 320, 200, 0, gradient(90, from, to)) +
      circle(300, 190, 120, white, 'opacity=".08"') +
      circle(20, -10, 110, white, 'opacity=".1"') +
      scatter.map(([x, y, size, opacity]) => `<g opacity="${opacity}">${place(emblem, x, y, size, -12)}</g>`).join('') +
      band(236, -4, 20, 208, 0) +
      band(-4, 62, 328, 20, 90) +
      place(mark(white, to), 28, 32, 26) +
      words('GIFT CARD', 46, 33, { size: 13, bold: true, colour: white, anchor: 'start', spacing: 1.5 }) +
      place(bow(...ribbon), 246, 72, 104),
  )
}

/** A card to be placed in other pictures, 100 wide. */
const card = (name: string) =>
  `<g filter="${cast({ y: 2, soft: 2, opacity: 0.25 })}"><g transform="scale(.3125) translate(-160 -100)">${face(faces[name])}</g></g>`

/** A card, 100 wide, upright in its shadow. */
const standing = (name: string, x: number, size: number, turn: number) => stand(card(name), x, size, { turn, foot: 34 })

/**
 * The same `height` goes to the picture and its panel, so the two cannot drift apart. The hero has
 * fixed coordinates, which lets one hero serve notes of different heights.
 */
const note = (height: number, colour: string, hero: string): Picture => ({
  width: 300,
  height,
  svg: panel(height, colour, hero),
  pixels: 2.5,
  quality: 80,
  on: '#6b6d72',
})

/**
 * Shared by the notes of 360 and 460. The bag stands at 150, half the width of a note, and is
 * drawn last, in front of card and key. The name given to `card` must be a key of `faces`: the
 * type accepts any string, but a missing face would make `face` throw while the module loads.
 */
const handing =
  place(card('orange'), 72, 108, 78, -12) +
  place(object('key'), 230, 112, 48, 8) +
  place(bag('delighted', 'cheer'), 150, 96, 118)

/**
 * A stamp as large as its picture, centred at 32, 32; text and colour tell the states apart.
 */
const seal = (text: string, colour: string): Picture => ({
  width: 64,
  height: 64,
  svg: place(stamp(text, colour), 32, 32, 64),
  on: '#ffb05c',
})

/** The pocket of an envelope out of which a card looks; the app writes name and price on it. */
const envelope =
  `<g filter="${cast({ y: -1, soft: 3, colour: '#B0502A', opacity: 0.22 })}">` +
  path('M0 14a8 8 0 0 1 12-7L78 40q6 3 12 0L156 7a8 8 0 0 1 12 7V104H0Z', gradient(90, '#FFFFFF', '#FFF1E7')) +
  '</g>' +
  line('M3 100L62 42M165 100L106 42', '#FFE3D3', 1.5) +
  place(heart(), 84, 42, 20)

/**
 * Inside the first callback `colours` is a face and hides the imported palette. A new entry in
 * `faces` gets its thumbnail here without further work. In `detail_bg.png` the curve's lowest
 * point is (200 + 262) / 2 = 231, so a ground of 232 just fills the clip. Its three discs share a
 * centre, and their white adds up inwards: where they all overlap, 1 - .82³ gives about .45. The
 * sparkles lie outside the clip.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(faces).map(([name, colours]) => [
      `activity/gift_card/thumb_${name}.png`,
      { width: 320, height: 200, svg: face(colours), quality: 80 },
    ]),
  ),
  'activity/gift_card/gift_bg.png': banner({
    title: '心意装进卡里',
    line: '送亲友，送自己，都合适',
    from: '#FF9A5C',
    to: '#FF6A4D',
    scene:
      place(card('pink'), -40, -52, 76, -18) +
      place(card('blue'), 42, -56, 76, 14) +
      stand(bag('delighted', 'cheer'), 0, 88),
  }),
  'activity/gift_card/covert-banner.png': banner({
    title: '收下这份心意',
    line: '激活卡片，马上就能用',
    from: '#FB7A8E',
    to: '#FF6A4D',
    scene: stand(bag('delighted', 'wave', '#FFB02E'), -18, 94) + standing('blue', 44, 68, -8),
  }),
  'activity/gift_card/detail_bg.png': {
    width: 375,
    height: 260,
    svg:
      clip(
        '<path d="M0 0H375V200Q188 262 0 200Z"/>',
        rect(0, 0, 375, 232, 0, gradient(90, '#FFC4A8', '#FFEDE2')) +
          [150, 108, 66].map((radius) => circle(188, 116, radius, white, 'opacity=".18"')).join(''),
      ) +
      [
        [26, 40, 16],
        [350, 66, 20],
        [336, 38, 9],
        [44, 178, 12],
        [326, 184, 13],
      ]
        .map(([x, y, size]) => place(sparkle(white), x, y, size))
        .join(''),
    pixels: 2,
  },
  'activity/gift_card/choose_bg.png': {
    width: 84,
    height: 12,
    svg: path('M2 7Q40-1 80 4a3 3 0 0 1 0 6Q40 7 4 11a2 2 0 0 1-2-4Z', gradient(0, '#FFC53D .9', '#FFC53D .25')),
    on: '#fff',
  },
  'activity/gift_card/email_bg.png': { width: 168, height: 104, svg: envelope },
  'activity/gift_card/share_bg.png': note(
    440,
    colours.coral,
    place(object('love-letter'), 222, 116, 56, 10) + place(bag('happy', 'wave'), 142, 96, 118),
  ),
  'activity/gift_card/account_bg.png': note(360, colours.gold, handing),
  'activity/gift_card/account_bg_2.png': note(460, colours.gold, handing),
  'activity/gift_card/default-page.png': scene(stand(bag('curious'), 54, 76) + standing('pink', 114, 64, 8)),
  'activity/gift_card/default_log.png': scene(
    stand(bag('asleep'), 54, 76) + standing('blue', 114, 64, 8) + place(snore(), 92, -80, 20),
  ),
  'activity/gift_card/sent.png': seal('已赠送', colours.red),
  'activity/gift_card/expressed.png': seal('已过期', '#8A7F9C'),
  'activity/gift_card/spent.png': seal('已用完', '#8A7F9C'),
}
