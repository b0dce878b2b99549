import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** The pop-up advert. */
    advs: {
      items: { imgurl?: MediaPath; target_url?: string; wxappid?: string }[]
      /** "default" fills the whole screen; any other style is a card. */
      style: string
      /** The colour that covers the page behind it. */
      bg_color?: string
      opacity?: Numeric
      is_open: Choice
      /** 1: shown again only after the interval. */
      show_type?: Numeric
      /** Minutes after which a closed advert may be shown again. */
      intervals?: Numeric
      /** 0: there is no close button on a full-screen advert that closes by itself. */
      close_manually?: Choice
      /** Seconds until it closes by itself; 0 for never. */
      shudown_time?: Numeric
    }
  }
}
