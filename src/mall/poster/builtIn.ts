import type { PosterElement, PosterParams } from './elements'

/** Left, top, width and height. */
type Box = [left: number, top: number, width: number, height: number]
type Style = NonNullable<PosterElement['style']>

const element = (id: string, box: Box, params: PosterParams = {}, style: Style = {}): PosterElement => {
  const [left, top, width, height] = box
  return { id, params, style: { left, top, width, height, ...style } }
}

const text = (id: string, box: Box, style: Style, content?: string) =>
  element(id, box, { content }, { fontweight: 400, lineheight: 1.6, ...style })

const bold = 700
const white = '#fff'
const ink = '#212121'
const grey = '#969696'
const red = '#ff3c29'

const ground = element('poster_bgimg', [0, 0, 750, 1334], { bgtype: 1 })
const portrait = (left: number, top: number) =>
  element('poster_avatar', [left, top, 96, 96], { bordershow: 1 }, { bordercolor: white, borderwidth: 2 })

export const groupsPoster: PosterElement[] = [
  ground,
  element('poster_goodimg', [108, 232, 536, 536]),
  portrait(76, 72),
  text('poster_nickname', [190, 76, 510, 40], { fontsize: 28, fontweight: bold, color: white, lineheight: 1.4 }),
  text('poster_text', [190, 124, 508, 40], { fontsize: 28, color: white }, '我发现一件好货，来一起参与拼团吧~'),
  element('poster_img', [108, 796, 56, 32], {}, { borderradius: 1 }),
  text('poster_text', [115, 796, 48, 32], { fontsize: 20, fontweight: bold, color: white }, '拼团'),
  text('poster_goodname', [108, 792, 540, 88], { fontsize: 32, fontweight: bold, color: ink, lineheight: 1.43 }),
  text('poster_text', [112, 899, 118, 58], { fontsize: 36, fontweight: bold, color: red }, '拼团价'),
  text('poster_price', [222, 902, 384, 50], { fontsize: 44, fontweight: bold, color: red, lineheight: 1 }),
  text('poster_text', [112, 956, 116, 56], { fontsize: 32, color: grey }, '单买价'),
  text('poster_delprice', [218, 966, 256, 38], { fontsize: 32, color: grey, lineheight: 1 }),
  element('poster_qrcode', [174, 1090, 170, 170]),
  text('poster_text', [380, 1124, 210, 40], { fontsize: 28, color: white }, '长按识别二维码'),
  text('poster_text', [380, 1172, 210, 52], { fontsize: 36, fontweight: bold, color: white }, '立即参团'),
]

export const merchantPoster: PosterElement[] = [
  ground,
  portrait(48, 48),
  text('poster_nickname', [168, 53, 520, 40], { fontsize: 32, fontweight: bold, color: white, lineheight: 1.4 }),
  text('poster_text', [168, 105, 462, 40], { fontsize: 24, color: white }, '向您推荐了一个很棒的店'),
  element('poster_img', [48, 176, 654, 296]),
  element(
    'poster_shoplogo',
    [310, 520, 128, 128],
    { imgscaletype: 1, bordershow: 1 },
    { borderRadius: 12, bordercolor: '#f5f5f5', borderwidth: 1 },
  ),
  text('poster_shopname', [148, 688, 454, 46], {
    fontsize: 36,
    fontweight: bold,
    color: ink,
    lineheight: 1.4,
    textalign: 'center',
  }),
  element('poster_qrcode', [235, 820, 280, 280]),
  text(
    'poster_text',
    [112, 1140, 526, 40],
    { fontsize: 24, color: grey, textalign: 'center' },
    '扫码进入店铺，发现更多店铺好物吧',
  ),
]

export const articlePoster: PosterElement[] = [
  element('poster_bgimg', [0, 0, 750, 1334], { bgtype: 0 }, { bgcolor: white }),
  text('poster_articletitle', [48, 772, 656, 88], { fontsize: 32, fontweight: bold, color: '#000', lineheight: 1.43 }),
  text('poster_articledigest', [48, 882, 656, 88], { fontsize: 32, fontweight: 300, color: '#000', lineheight: 1.43 }),
  element('poster_qrcode', [48, 1070, 200, 200], { bordershow: 1 }, { bordercolor: '#000', borderwidth: 1 }),
  text('poster_text', [274, 1124, 400, 40], { fontsize: 28, color: grey }, '长按二维码进行阅读文章'),
  text('poster_text', [274, 1176, 90, 40], { fontsize: 28, color: grey }, '分享自'),
  element('poster_img', [24, 40, 702, 702], { bordershow: 1 }, { bordercolor: '#e6e7eb', borderwidth: 1 }),
  text('poster_shopname', [360, 1178, 350, 40], { fontsize: 28, color: grey, lineheight: 1.4, textalign: 'left' }),
]
