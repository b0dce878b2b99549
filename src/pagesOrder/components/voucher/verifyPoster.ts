import type { VoucherRecord } from '@/api/records/voucher'
import { saveToAlbum } from '@/common/album'
import { hideLoading, paint, showDialog, showLoading, type Palette, type PaletteView } from '@/shell'
import { staticImg } from '@/util'
import { voucherCodePicture } from './voucherCode'

type Voucher = Partial<VoucherRecord>

const width = 606
const pixels = 2 * width

const ink = '#212121'
const grey = '#6b717b'

const centred = (text: string, top: number, size: number, color: string, bold = false): PaletteView => {
  return { type: 'text', text, left: 0, top, width, size, lineHeight: size * 1.6, color, bold, align: 'center' }
}
/** A line of text to the right of an icon. */
const line = (text: string, top: number, color: string, maxLines = 1): PaletteView => {
  return {
    type: 'text',
    text,
    left: 104,
    top,
    width: 470,
    size: 24,
    lineHeight: 34,
    color,
    bold: color === ink,
    maxLines,
  }
}
const picture = (name: string, top: number, left = 40, size = 40): PaletteView => {
  return { type: 'picture', url: staticImg(`verify/${name}.png`), left, top, width: size }
}

const placeViews = ({ title = '', province, city, area, address, mobile }: Voucher): PaletteView[] => [
  picture('verify_icon', 696),
  line(title, 696, ink),
  line(`${[province, city, area, address].join('')} ${mobile ?? ''}`, 734, grey, 3),
]

const buyerViews = ({ buyer_name = '', buyer_mobile = '' }: Voucher, top: number): PaletteView[] => [
  ...(buyer_name && buyer_mobile ? [picture('verify_avatar', top)] : []),
  line(buyer_name, top, ink),
  line(buyer_mobile, top + 38, grey),
]

/** The picture of the voucher, with the pick-up point if the order has one. */
const getPosters = async (voucher: Voucher, verify_text: string): Promise<Palette> => {
  const { code = '', title } = voucher
  return {
    width,
    height: title ? 944 : 800,
    radius: 12,
    color: '#fff',
    views: [
      centred(`${verify_text}凭证`, 34, 32, ink, true),
      { type: 'picture', url: await voucherCodePicture(code), left: 103, top: 126, width: 400 },
      centred(code, 542, 28, ink),
      centred('请将此二维码出示给商家核销', 598, 24, grey),
      picture('verify_line', 648, 0, width),
      ...(title ? placeViews(voucher) : []),
      ...buyerViews(voucher, title ? 846 : 696),
    ],
  }
}

/** Saves the voucher to the phone's album, so that it can be shown without the app. */
export const savePoster = async (voucher: Voucher, verify_text: string) => {
  showLoading('保存相册...')
  const path = await getPosters(voucher, verify_text)
    .then((palette) => paint(palette, pixels))
    .catch((failure) => console.error('The voucher could not be drawn', failure))
    .finally(hideLoading)
  if (path) await saveToAlbum(path)
  else await showDialog({ title: '提示', content: '保存失败', showCancel: false })
}
