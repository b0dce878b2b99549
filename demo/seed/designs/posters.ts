/** Left, top, width and height on a poster of 750 by 1334. */
type Box = [left: number, top: number, width: number, height: number]

const element = (id: string, [left, top, width, height]: Box, params: object = {}, style: object = {}) => ({
  id,
  type: id,
  params: { bordershow: 0, borderradius: 0, imgscaletype: 0, ...params },
  style: { left, top, width, height, bordercolor: '#e6e7eb', borderwidth: 1, ...style },
})

const text = (id: string, box: Box, fontsize: number, color = '#212121', content = '', more: object = {}) =>
  element(id, box, { content }, { fontsize, color, fontweight: 400, lineheight: 1.4, textalign: 'left', ...more })

const ground = (bgcolor: string) => element('poster_bgimg', [0, 0, 750, 1334], { bgtype: 0 }, { bgcolor })
const bold = { fontweight: 700 }

/** Who recommends, at the top of every poster. */
const sender = (line: string) => [
  element('poster_avatar', [60, 60, 96, 96], { bordershow: 1 }, { bordercolor: '#ffffff', borderwidth: 4 }),
  text('poster_nickname', [176, 64, 480, 44], 30, '#212121', '', bold),
  text('poster_text', [176, 112, 520, 40], 26, '#565656', line),
]

const scan = (top: number, line: string) => [
  element('poster_qrcode', [510, top, 180, 180]),
  text('poster_text', [60, top + 50, 400, 44], 30, '#212121', line, bold),
  text('poster_text', [60, top + 100, 400, 40], 26, '#969696', '长按识别二维码'),
]

export const posters = {
  goods: [
    ground('#fff4ef'),
    ...sender('我发现一件好货，分享给你'),
    element('poster_goodimg', [60, 196, 630, 630]),
    text('poster_goodname', [60, 858, 630, 90], 32, '#212121', '', bold),
    text('poster_price', [60, 1066, 420, 60], 52, '#ff3c29', '', bold),
    text('poster_delprice', [62, 1136, 260, 44], 28, '#767676'),
    element('poster_qrcode', [490, 1010, 200, 200]),
    text('poster_text', [490, 1226, 200, 36], 22, '#767676', '长按识别二维码', { textalign: 'center' }),
  ],
  attention: [
    ground('#fff4ef'),
    ...sender('邀请你一起逛好店'),
    element('poster_shoplogo', [275, 360, 200, 200], { imgscaletype: 1 }, { borderRadius: 24, mode: 'scaleToFill' }),
    text('poster_shopname', [75, 600, 600, 60], 44, '#212121', '', { ...bold, textalign: 'center' }),
    ...scan(1000, '关注店铺，领新人礼'),
    text('poster_exptime', [60, 1240, 630, 40], 24, '#969696'),
  ],
  commission: [
    ground('#fff4ef'),
    ...sender('邀请你成为分销商，一起赚佣金'),
    text('poster_text', [60, 420, 630, 90], 64, '#ff3c29', '自购省钱', { ...bold, textalign: 'center' }),
    text('poster_text', [60, 520, 630, 90], 64, '#ff3c29', '分享赚钱', { ...bold, textalign: 'center' }),
    text('poster_shopname', [75, 680, 600, 60], 36, '#565656', '', { textalign: 'center' }),
    ...scan(1000, '扫码加入我们'),
  ],
}
