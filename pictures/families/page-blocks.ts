/*
 * Draws what a shop's page blocks show before or around their real content: placeholders, default
 * faces and logos, activity title bars, shop heads, coupons, posters and notice signs. Helpers
 * turn a size or a pair of colours into a picture, and the exported map calls them once per file
 * name. Several names share one drawing on purpose, so a change to a helper or a shared fragment
 * reaches a whole group of files. Fragments such as the awning and the bags are plain strings
 * without a ground, which lets them lie on different colours.
 */
import { fading } from '../activity.ts'
import { bag, mark } from '../bag.ts'
import { define } from '../definitions.ts'
import { bolt, chat, coin, coupon, object, shop } from '../draw.ts'
import type { Picture, Pictures } from '../family.ts'
import { cast, circle, clip, colours, gradient, line, path, place, rect, words } from '../paint.ts'
import { stand } from '../stage.ts'

const white = '#FFFFFF'

/** The placeholder for a picture that is missing or still loading. */
const waiting = (
  width: number,
  height: number,
  emblem = place(mark(), width / 2, height / 2, Math.min(width, height) * 0.34),
): Picture => ({
  width,
  height,
  svg: rect(0, 0, width, height, 0, '#F4F5F8') + emblem,
})

/**
 * Hands its own emblem to the placeholder, so the default mark is not drawn. The triangle runs
 * from 7 left of the middle to 11 right of it; this offset balances its heavy left side and makes
 * it look centred. For 172 × 129 it starts at 79, 53.5. The stroke in the same colour rounds the
 * corners and adds 2 on the outside. The white button keeps its radius of 28 at all sizes, so a
 * height below 56 would cut it.
 */
const film = (width: number, height: number) =>
  waiting(
    width,
    height,
    `<g filter="${cast({ y: 3, soft: 5, colour: '#4A5070', opacity: 0.16 })}">${circle(width / 2, height / 2, 28, white)}</g>` +
      path(
        `M${width / 2 - 7} ${height / 2 - 11}v22l18-11Z`,
        colours.coral,
        `stroke="${colours.coral}" stroke-width="4" stroke-linejoin="round"`,
      ),
  )

/**
 * The clip cuts ground and drawing alike to a circle, so the corners of the 60 × 60 picture stay
 * transparent.
 */
const disc = (thing: string, from: string, to: string): Picture => ({
  width: 60,
  height: 60,
  svg: clip('<circle cx="30" cy="30" r="30"/>', rect(0, 0, 60, 60, 0, gradient(60, from, to)) + thing),
})
/**
 * The square sister of the disc, with the same size and slant of the gradient but no clip. A
 * drawing made for one therefore fits the other, as the face does, though the disc hides what
 * reaches into the corners.
 */
const tile = (thing: string, from: string, to: string): Picture => ({
  width: 60,
  height: 60,
  svg: rect(0, 0, 60, 60, 0, gradient(60, from, to)) + thing,
})

/**
 * Placed 6 below the middle of the 60 × 60 square. Both round avatars and the square one use this
 * string, so a shift here moves the face in all of them.
 */
const face = place(bag(), 30, 36, 50)

/** The colours of an activity: its title bar runs from the first to the second. */
const bar = (from: string, to: string, pattern: string): Picture => ({
  width: 351,
  height: 44,
  svg: rect(0, 0, 351, 44, 0, gradient(0, from, to)) + pattern,
})

/**
 * The height 22 is the middle of the 44 high title bar. The opacity lies on the group and so fades
 * the whole bolt evenly.
 */
const flash = (x: number, size: number, opacity: number) =>
  `<g opacity="${opacity}">${place(bolt(white), x, 22, size)}</g>`
/**
 * All three circles lie right of x = 234, which leaves the left part of the bar calm. They reach
 * over its upper or lower edge, where the picture ends and cuts them.
 */
const rings =
  circle(300, 8, 34, white, 'opacity=".1"') +
  circle(324, 36, 24, white, 'opacity=".12"') +
  circle(250, 44, 16, white, 'opacity=".08"')

/**
 * Gives the mark as a flat white shape with real holes, through which the ground shows. Painting
 * the details in a second colour would not do, since the ground beneath is a gradient or a colour
 * that changes.
 */
const whiteBag = (x: number, y: number, size: number, turn: number) => {
  // In a mask, brightness decides: what is white in the mark lets the square below show, what is
  // black hides it. The result of define goes straight into the mask attribute, so it has to be a
  // reference which that attribute accepts.
  const shape = define(`<mask id="">${mark(white, '#000000')}</mask>`)
  // The square spans −50 to 50 around the origin, so parts of the mark beyond that range would be
  // lost. It is masked first and then placed, so that mask and square move, grow and turn
  // together.
  return place(`<g mask="${shape}">${rect(-50, -50, 100, 100, 0, white)}</g>`, x, y, size, turn)
}

/** The awning and the bags on the head of a shop. */
const awning =
  circle(318, 140, 104, white, 'opacity=".08"') +
  Array.from({ length: 10 }, (_, index) =>
    path(`M${index * 37.5} 0h37.5V16a18.75 15 0 0 1-37.5 0Z`, white, `opacity="${index % 2 ? 0.1 : 0.2}"`),
  ).join('') +
  `<g opacity=".16">${whiteBag(312, 132, 108, 10)}${whiteBag(236, 176, 50, -12)}</g>`

/** The head of a shop, on a ground from the first colour to the second. */
const head = (from: string, to: string): Picture => ({
  width: 375,
  height: 210,
  svg: rect(0, 0, 375, 210, 0, gradient(90, from, to)) + awning,
  pixels: 2,
})

/**
 * One coupon ground of 240 × 80 in two parts, with the tear line at x = 160. The notches, the
 * lighter right part and the dashed line all depend on that number, so they have to move together.
 */
const ticket = (from: string, to: string): Picture => {
  // Runs clockwise from the upper left corner. The arcs of radius 6 turn the other way than those
  // of the corners, and so bite half circles from 154 to 166 into the upper and lower edges, with
  // their middle at 160.
  const shape =
    'M8 0H154a6 6 0 0 0 12 0H232a8 8 0 0 1 8 8V72a8 8 0 0 1-8 8H166a6 6 0 0 0-12 0H8a8 8 0 0 1-8-8V8A8 8 0 0 1 8 0Z'
  // The outline is used twice: to fill the ticket, and to clip the decoration, whose circles reach
  // beyond it, down to y = 130 and up to −48. Without the clip they would show in the notches and
  // the rounded corners. The dashes run from 12 to 68 and so stop 6 short of each notch.
  return {
    width: 240,
    height: 80,
    svg:
      path(shape, gradient(0, from, to)) +
      clip(
        `<path d="${shape}"/>`,
        circle(18, 84, 46, white, 'opacity=".1"') +
          circle(70, -14, 34, white, 'opacity=".08"') +
          rect(160, 0, 80, 80, 0, white, 'opacity=".1"'),
      ) +
      line('M160 12V68', white, 1.2, 'stroke-dasharray="1 5" opacity=".8"'),
  }
}

/**
 * Figures for the poster, in units of a 375 wide picture, with y = 0 on the ground and negative
 * values above it. The bag is painted after the gift and the coupon, so it stands in front where
 * they meet. The given height is for the left coin; the right one floats 26 higher, so −170 puts
 * it at −196.
 */
const crowd = (y: number) =>
  stand(object('wrapped-gift'), 74, 78) +
  stand(coupon('¥', '#FFD76A', '#FFA51F'), 300, 92, { turn: -10, foot: 36 }) +
  stand(bag('delighted', 'cheer'), 188, 172) +
  place(coin(), 64, y, 46, -12) +
  place(coin(), 318, y - 26, 34, 14)

/**
 * Fits one composition to different proportions. The given radius rounds the corners in the
 * picture's own units and is not scaled: 0 keeps them square. Within the list of rings the same
 * name stands for the radius of a ring.
 */
const poster = (width: number, height: number, radius: number): Picture => {
  // Sizes follow the width, so that words and figures keep their share of it: a width of 300 gives
  // 0.8, and the title shrinks from 52 to 41.6. The heights of title and ground follow the
  // picture's height instead.
  const scale = width / 375
  // The line on which the figures stand, about 601 for a height of 812 and 317 for one of 428.
  const ground = height * 0.74
  // The pale ellipse is wider than the picture, so its rim reads as a curved horizon. Its top lies
  // 40 scaled units above the ground line (150 − 190), which puts the figures' feet on the pale
  // area and not on its edge. The group is moved first and scaled within, so the ground stays at
  // its height whatever the scale.
  return {
    width,
    height,
    svg: clip(
      `<rect width="${width}" height="${height}" rx="${radius}"/>`,
      rect(0, 0, width, height, 0, '#FF7557') +
        [250, 185, 125]
          .map((radius) => circle(width / 2, ground - 90 * scale, radius * scale, white, 'opacity=".14"'))
          .join('') +
        `<ellipse cx="${width / 2}" cy="${ground + 150 * scale}" rx="${width * 0.9}" ry="${190 * scale}" fill="#FFEFE6"/>` +
        words('今日好物', width / 2, height * 0.2, {
          size: 52 * scale,
          bold: true,
          colour: white,
          spacing: 4 * scale,
        }) +
        words('用心挑选，每天上新', width / 2, height * 0.2 + 50 * scale, {
          size: 19 * scale,
          colour: white,
          spacing: 2 * scale,
        }) +
        `<g transform="translate(0 ${ground}) scale(${scale})">${crowd(-170)}</g>`,
    ),
    pixels: 1.8,
  }
}

/**
 * Main colour of the notice signs, which are drawn for a 24 × 24 square; their inner details are
 * white. The order of the list is part of the file names, so a new sign belongs at the end.
 */
const red = colours.red
/** The signs that an operator can set before the shop's notices. */
const notices = [
  path('M3 9.5A1.5 1.5 0 0 1 4.5 8H8l8-4.5a1 1 0 0 1 1.5.9V17.6a1 1 0 0 1-1.5.9L8 14H4.5A1.5 1.5 0 0 1 3 12.5Z', red) +
    line('M7 12.5l1.8 7M20.5 8.5q1.4 2.5 0 5', red, 2),
  path(
    'M12 2.5a6.5 6.5 0 0 1 6.5 6.5c0 4.5 1.5 6 2 7.5a1 1 0 0 1-1 1.3H4.5a1 1 0 0 1-1-1.3c.5-1.5 2-3 2-7.5A6.5 6.5 0 0 1 12 2.5Z',
    red,
  ) + line('M10 20.8q2 1.4 4 0', red, 2),
  path(
    'M4.5 4h15A2.5 2.5 0 0 1 22 6.5v9a2.5 2.5 0 0 1-2.5 2.5H13l-4.3 3.3A.8.8 0 0 1 7.5 20.6V18h-3A2.5 2.5 0 0 1 2 15.5v-9A2.5 2.5 0 0 1 4.5 4Z',
    red,
  ) + line('M7 9h10M7 13h6', '#fff', 1.8),
  path(
    'M12.5 1.8c.5 4 5.7 6 6.7 11.2A7.3 7.3 0 0 1 12 21.8 7.3 7.3 0 0 1 4.8 14.5c0-2.7 1.5-4.5 2.7-6 .3 1.5 1 2.4 2 2.8C9 7.5 10 4 12.5 1.8Z',
    red,
  ) + path('M12.3 12.5c2 1.7 2.9 3 2.7 4.6a3 3 0 0 1-6 0c0-1.8 2.3-2.6 3.3-4.6Z', '#fff', 'opacity=".85"'),
]

/**
 * A title bar and the ground of the same activity repeat their two colours, so change them in both
 * places to keep them matching. The awning spans the width exactly, with ten scallops of 37.5
 * making 375, and lies alone in the picture without a ground. The notice signs are numbered from
 * 1: the first in the list becomes notice_icon1.svg. As they are spread last, they would replace
 * an earlier entry of the same name.
 */
export const pictures: Pictures = {
  'decorate/goods_col2.png': waiting(172, 172),
  'decorate/goods_col1.png': waiting(351, 176),
  'decorate/picture.png': waiting(351, 176),
  'decorate/pictures.png': waiting(351, 176),
  'decorate/banner.png': waiting(375, 180),
  'decorate/cube_default.png': waiting(351, 351),
  'decorate/menu_radius.png': {
    width: 48,
    height: 48,
    svg: circle(24, 24, 24, '#F1F2F6') + place(mark('#D5DAE5', '#F1F2F6'), 24, 24, 26),
  },
  'decorate/video16_9.png': film(351, 197),
  'decorate/video4_3.png': film(351, 263),
  'decorate/video1_1.png': film(351, 351),
  'decorate/liver_normal.png': film(172, 129),
  'decorate/liver_long.png': film(172, 229),

  'decorate/avatar.png': disc(face, '#FFF0E8', '#FFD3C2'),
  'decorate/avatar_mobile.png': disc(face, '#FFF0E8', '#FFD3C2'),
  'decorate/avatar_square.png': tile(face, '#FFF0E8', '#FFD3C2'),
  'login/avatar_default.png': disc(face, '#FFF0E8', '#FFD3C2'),

  'decorate/logo_default.png': tile(place(mark(white, colours.coral), 30, 30, 38), '#FF9A7A', '#FB4630'),
  'decorate/merchant_logo_default.png': tile(place(shop(), 30, 31, 44), '#FFF0E8', '#FFD9CA'),
  'decorate/default_chain.png': tile(place(shop({ stripe: colours.gold }), 30, 31, 44), '#FFF8E6', '#FFE6B5'),

  'decorate/customer.png': {
    width: 52,
    height: 52,
    svg: `<g filter="${cast({ y: 2, soft: 2.5, opacity: 0.2 })}">${circle(26, 25, 22, white)}</g>${place(chat(), 26, 25, 28)}`,
  },
  'decorate/default_layer.png': {
    width: 64,
    height: 64,
    svg:
      `<g filter="${cast({ y: 2, soft: 2.5, opacity: 0.25 })}">${circle(32, 31, 27, gradient(60, '#FFE08A', '#FFB02E'))}</g>` +
      place(object('wrapped-gift'), 32, 29, 38),
  },

  'decorate/seckill/title_bg.png': bar(
    '#FF3C29',
    '#FF8A3D',
    flash(250, 60, 0.12) + flash(292, 84, 0.16) + flash(332, 52, 0.1),
  ),
  'decorate/seckill/bg.png': fading('#FF3C29', '#FF8A3D'),
  'decorate/groups/title_bg.png': bar('#FB496F', '#FF7F6B', rings),
  'decorate/groups/bg.png': fading('#FB496F', '#FF7F6B'),
  'decorate/groups_rebate/bg.png': fading('#FB496F', '#FF7F6B'),
  'decorate/groups/title_img.png': {
    width: 60,
    height: 30,
    svg: `<g transform="skewX(-8)">${words('拼团', 32, 15, { size: 26, bold: true, colour: white })}</g>`,
    on: '#FB496F',
  },

  'decorate/shop_top_bg.png': head('#FF8A6B', '#F23A2A'),
  'decorate/merchant-info-bgimg.png': head('#FFA765', '#F2552E'),
  // Lies over the colour of the theme.
  'chain-shop-bg.png': { width: 375, height: 210, svg: awning, pixels: 2, on: '#0c862a' },
  'decorate/page_bg_img.png': {
    width: 375,
    height: 667,
    svg: rect(0, 0, 375, 667, 0, gradient(90, '#FFE4DC', '#FFF6F0')),
    pixels: 1,
  },

  'decorate/sale_out.png': {
    width: 172,
    height: 172,
    svg:
      circle(86, 86, 52, '#1F2329', 'opacity=".62"') +
      circle(86, 86, 46, 'none', 'stroke="#fff" stroke-width="1" opacity=".6"') +
      words('已售罄', 86, 82, { size: 22, bold: true, colour: white, spacing: 1 }) +
      words('SOLD OUT', 86, 104, { size: 9, colour: white, spacing: 1.2 }),
    on: '#d8c4b4',
  },

  'decorate/coupon/red.png': ticket('#FF8A6B', '#FB4630'),
  'decorate/coupon/orange.png': ticket('#FFC15E', '#FF8A1F'),
  'decorate/coupon/green.png': ticket('#6FD89A', '#22B45E'),
  'decorate/coupon/blue.png': ticket('#7DB8FF', '#277CF4'),
  'decorate/coupon/black.png': ticket('#5B5B66', '#2A2A2E'),

  'decorate/advs_default.png': poster(375, 812, 0),
  'decorate/advs_normal.png': poster(300, 428, 16),

  ...Object.fromEntries(
    notices.map((drawing, index) => [
      `decorate/notice/notice_icon${index + 1}.svg`,
      { width: 24, height: 24, svg: drawing },
    ]),
  ),
}
