import { api, successOf } from '@/api'
import type { ShareSetting } from '@/api/records/share'
import { paint, type Palette, type PaletteView, type PictureView, type TextView } from '@/shell'
import { store } from '@/store'
import { isOn } from './isOn'
import { media } from './util/media'

type Box = [left: number, top: number, width: number, height: number]

const place = ([left, top, width, height]: Box) => ({ left, top, width, height })
export const rectangle = (box: Box, color: string, radius = 0): PaletteView => ({
  type: 'rectangle',
  ...place(box),
  color,
  radius,
})
export const picture = (box: Box, url: string, radius = 0): PictureView => ({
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
export const ground = ({ share_background_type, share_color, share_image }: ShareSetting, box: Box) =>
  isOn(share_background_type) || !share_image ? rectangle(box, share_color) : picture(box, media(share_image))

/** Of the drawn card. */
const pixels = 2000

/** The operator's words and picture for everything of that title that is shared; nothing when there are none. */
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
