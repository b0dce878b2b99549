import type { ShareSetting } from '@/api/records/share'
import { ground, picture, rectangle, text } from '@/common/shareCard'
import { media } from '@/common/util/media'
import { staticImg } from '@/common/util/staticPicture'
import type { Palette } from '@/shell'

const red = '#ff3c29'
const white = '#fff'
const left = { align: 'left' } as const
const boldLeft = { bold: true, align: 'left' } as const
const boldCentre = { bold: true, align: 'center' } as const

/** The picture that goes with a shared item. Its price is longer than one in money alone, and has more room. */
export const shareCard = (setting: ShareSetting, { thumb, price }: { thumb: string; price: string }): Palette => {
  const { marketing_information: words, share_color: color } = setting
  const small = { width: 224, height: 195, color: '#f8f8f8' }
  switch (Number(setting.share_image_type)) {
    case 1:
      return {
        width: 1120,
        height: 915,
        views: [
          ground(setting, [0, 0, 1120, 905]),
          text(words, [0, 40, 1120], [80, 115], white),
          rectangle([40, 200, 1040, 655], white, 20),
          picture([80, 240, 575, 575], thumb, 20),
          picture([720, 440, 285, 328], staticImg('appletSharing/pic1.png')),
          text(price, [700, 250, 360], [64, 80], red, boldLeft),
        ],
      }
    case 2:
      return {
        ...small,
        views: [
          ground(setting, [0, 0, 224, 181]),
          rectangle([8, 6, 208, 167], white, 4),
          picture([16, 16, 115, 115], thumb, 4),
          picture([143, 16, 69, 78], staticImg('appletSharing/pic2.png')),
          text(words, [155, 46, 36], [16, 18], white, left),
          text(price, [133, 100, 82], [14, 16], red, boldCentre),
          rectangle([28, 139, 168, 28], red, 15),
          text('立即购买', [28, 143, 168], [14, 20], white),
        ],
      }
    case 3:
      return {
        ...small,
        height: 183,
        views: [
          rectangle([0, 0, 224, 183], color),
          picture([8, 8, 208, 145], thumb, 4),
          text(words, [117, 153, 100], [16, 30], white),
          rectangle([0, 134, 110, 51], color, 10),
          text(price, [8, 141, 100], [16, 18], white, left),
        ],
      }
    default:
      return {
        ...small,
        views: [
          ...(setting.share_image ? [picture([0, 0, 224, 183], media(setting.share_image))] : []),
          picture([16, 52, 115, 115], thumb, 4),
          text(words, [135, 87, 85], [12, 14], '#ea1c13', boldCentre),
          text(price, [133, 110, 88], [14, 16], red, boldCentre),
        ],
      }
  }
}
