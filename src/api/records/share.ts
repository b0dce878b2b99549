import type { MediaPath, Numeric } from './common'

export interface ShareSetting {
  /** 1: these settings are used. */
  share_status: Numeric
  /** The layout of the card. */
  share_image_type: Numeric
  /** 1: the background is a plain colour. */
  share_background_type: Numeric
  share_color: string
  share_image: MediaPath
  /** 1: the title of the card depends on the activity of the product. */
  is_activity_goods: Numeric
  marketing_information: string
  /** 2: `marketing_verbal_trick` goes before the title. */
  share_title_type: Numeric
  marketing_verbal_trick: string
}
