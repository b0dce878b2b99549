import { api, successOf } from '@/api'
import type { ShareSetting } from '@/api/records/share'
import { paint, type Palette, type PaletteView, type PictureView, type TextView } from '@/shell'
import { store } from '@/store'
import { isOn } from '@/util/isOn'
import { staticImg } from '@/util/staticPicture'
import { media } from './media'

type Box = [left: number, top: number, width: number, height: number]

const place = ([left, top, width, height]: Box) => ({ left, top, width, height })
const rectangle = (box: Box, color: string, radius = 0): PaletteView => ({
  type: 'rectangle',
  ...place(box),
  color,
  radius,
})
const picture = (box: Box, url: string, radius = 0): PictureView => ({
  type: 'picture',
  ...place(box),
  url,
  radius,
})

export const text = (
  content: string,
  [left, top, width]: [left: number, top: number, width: number],
  [size, lineHeight]: [size: number, lineHeight: number],
  color: string,
  look: Pick<TextView, 'bold' | 'align'> = { align: 'center' },
): TextView => ({ type: 'text', text: content, left, top, width, size, lineHeight, color, maxLines: 2, ...look })

/** The operator's colour or picture behind the card. */
const ground = ({ share_background_type, share_color, share_image }: ShareSetting, box: Box) =>
  isOn(share_background_type) || !share_image ? rectangle(box, share_color) : picture(box, media(share_image))

const red = '#ff3c29'
const white = '#fff'

/** The texts of a card. The caller places the price for each layout, as one in points and money needs more room. */
interface CardTexts {
  title: string
  wide: TextView
  framed: TextView
  banded: TextView
  /** The default layout has no other texts than these. */
  plain: TextView[]
}

/** Draws the share card of a product or an item of the points mall, in the layout that the operator has chosen. */
export const layOut = (setting: ShareSetting, thumb: string, texts: CardTexts): Palette => {
  const { title } = texts
  const small = { width: 224, height: 195, color: '#f8f8f8' }
  switch (Number(setting.share_image_type)) {
    case 1:
      return {
        width: 1120,
        height: 915,
        views: [
          ground(setting, [0, 0, 1120, 915]),
          text(title, [0, 40, 1120], [80, 115], white),
          rectangle([40, 200, 1040, 655], white, 20),
          picture([80, 240, 575, 575], thumb, 20),
          picture([720, 440, 285, 328], staticImg('appletSharing/pic1.png')),
          texts.wide,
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
          text(title, [155, 46, 36], [16, 18], white, { align: 'left' }),
          texts.framed,
          rectangle([28, 139, 168, 28], red, 15),
          text('立即购买', [28, 143, 168], [14, 20], white),
        ],
      }
    case 3:
      return {
        ...small,
        height: 183,
        views: [
          rectangle([0, 0, 224, 183], setting.share_color),
          picture([8, 8, 208, 145], thumb, 4),
          text(title, [117, 153, 100], [16, 30], white),
          rectangle([0, 134, 110, 51], setting.share_color, 10),
          texts.banded,
        ],
      }
    default:
      return {
        ...small,
        views: [
          ...(setting.share_image ? [picture([0, 0, 224, 181], media(setting.share_image))] : []),
          picture([16, 52, 115, 115], thumb, 4),
          ...texts.plain,
        ],
      }
  }
}

/** The size at which cards are painted. */
const pixels = 2000

/** The title and the picture for sharing, as the operator has set them up; undefined if he hasn't. */
export const personalised = async (title: string, draw: (setting: ShareSetting) => Palette) => {
  if (!store.state.setting.pluginsPerms.individuationShare) return undefined
  const setting = (await successOf(api.individuationShareApi.getShare({}, { errorToast: false })))?.data
  if (!setting || !isOn(setting.share_status)) return undefined
  try {
    return {
      title: Number(setting.share_title_type) === 2 ? setting.marketing_verbal_trick + title : title,
      imageUrl: await paint(draw(setting), pixels),
    }
  } catch (failure) {
    console.error('The share card could not be drawn', failure)
    return undefined
  }
}
