/** Left, top, width and height on a poster of 750 by 1334. */
type Box = [left: number, top: number, width: number, height: number]

/**
 * Spreads `params` and `style` last, so a caller can replace any default: the avatar's
 * `bordershow: 1` wins over the 0 here.
 */
const element = (id: string, [left, top, width, height]: Box, params: object = {}, style: object = {}) => ({
  id,
  type: id,
  params: { bordershow: 0, borderradius: 0, imgscaletype: 0, ...params },
  style: { left, top, width, height, bordercolor: '#e6e7eb', borderwidth: 1, ...style },
})

/**
 * `content` goes into the params and `more` into the style, after the defaults, so `bold` turns
 * the weight 400 into 700. Elements such as the nickname or the price pass an empty content.
 */
const text = (id: string, box: Box, fontsize: number, color = '#212121', content = '', more: object = {}) =>
  element(id, box, { content }, { fontsize, color, fontweight: 400, lineheight: 1.4, textalign: 'left', ...more })

/**
 * Covers the full 750 by 1334 and is the first element of each poster.
 */
const ground = (bgcolor: string) => element('poster_bgimg', [0, 0, 750, 1334], { bgtype: 0 }, { bgcolor })
const bold = { fontweight: 700 }

/** The member who shares the poster, at its top. */
const sender = (line: string) => [
  element('poster_avatar', [60, 60, 96, 96], { bordershow: 1 }, { bordercolor: '#ffffff', borderwidth: 4 }),
  text('poster_nickname', [176, 64, 480, 44], 30, '#212121', '', bold),
  text('poster_text', [176, 112, 520, 40], 26, '#565656', line),
]

/**
 * Centres a text within its box, not on the poster. The two agree for a box with equal margins,
 * such as left 60 and width 630, which leaves 60 on the right.
 */
const centred = { textalign: 'center' }

/** The QR code in the middle, with a line below it. */
const scan = (line: string) => [
  element('poster_qrcode', [225, 770, 300, 300]),
  text('poster_text', [60, 1100, 630, 50], 34, '#212121', line, { ...bold, ...centred }),
  text('poster_text', [60, 1156, 630, 40], 26, '#767676', '长按识别二维码', centred),
]

/**
 * Fits between `banner`, which ends at 196 + 302 = 498, and the QR code of `scan`, which starts at
 * 770. Its own lines run from 540 to 684.
 */
const slogan = (line: string, more: string) => [
  text('poster_text', [60, 540, 630, 84], 60, '#ff3c29', line, { ...bold, ...centred }),
  text('poster_text', [60, 640, 630, 44], 30, '#565656', more, centred),
]

/**
 * `name` is a bare file name in the banners folder.
 */
const banner = (name: string) =>
  element('poster_img', [60, 196, 630, 302], { imgurl: `banners/${name}.jpg` }, { borderradius: 0, mode: 'widthFix' })

/**
 * The lower part has two columns: the price ends at 60 + 420 = 480, and the QR code starts at 490.
 * The line under the code has the same left and width, so that it is centred below it.
 */
const goods = [
  ground('#fff4ef'),
  ...sender('我发现一件好货，分享给你'),
  element('poster_goodimg', [60, 196, 630, 630]),
  text('poster_goodname', [60, 858, 630, 90], 32, '#212121', '', bold),
  text('poster_price', [60, 1072, 420, 60], 42, '#ff3c29', '', bold),
  text('poster_delprice', [60, 1136, 260, 44], 28, '#767676'),
  element('poster_qrcode', [490, 1010, 200, 200]),
  text('poster_text', [490, 1226, 200, 36], 22, '#767676', '长按识别二维码', { textalign: 'center' }),
]

/** A badge on the corner of the picture, shown only to distributors. */
const commissionBadge = element(
  'poster_commission',
  [422, 212, 252, 56],
  {},
  { fontsize: 26, color: '#ffffff', bgcolor: '#1f2329', opacity: 0.85, borderradius: 28 },
)

/**
 * `goodsWithCommission` reuses the element objects of `goods` and adds the badge at the end. The
 * badge sits 16 inside the picture's top right corner: 212 - 196 at the top, and 690 - 674 at the
 * right.
 */
export const posters = {
  goods,
  goodsWithCommission: [...goods, commissionBadge],
  attention: [
    ground('#fff4ef'),
    ...sender('邀请你一起逛好店'),
    element('poster_shoplogo', [275, 300, 200, 200], { imgscaletype: 1 }, { borderRadius: 24, mode: 'scaleToFill' }),
    text('poster_shopname', [75, 540, 600, 70], 48, '#212121', '', { ...bold, ...centred }),
    ...scan('关注店铺，领新人礼'),
    text('poster_exptime', [327, 1250, 96, 40], 24, '#767676'),
  ],
  commission: [
    ground('#fff4ef'),
    ...sender('邀请你成为分销商，一起赚佣金'),
    banner('together-cheaper'),
    ...slogan('自购省钱 分享赚钱', '好物推荐给朋友，每一单都有佣金'),
    ...scan('扫码加入我们'),
  ],
  join: [
    ground('#fff4ef'),
    ...sender('邀请你来开一家自己的店'),
    banner('shopping-season'),
    ...slogan('轻松入驻 马上开店', '商品、订单、收款，一个后台全管好'),
    ...scan('扫码申请入驻'),
  ],
}
