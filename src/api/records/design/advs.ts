import type { MediaPath, Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** The pop-up advert. */
    advs: {
      items: { imgurl?: MediaPath; target_url?: string; wxappid?: string }[]
      /** "default" covers the screen; any other style is a card. */
      style: string
      /** The ground over the page. */
      bg_color?: string
      opacity?: Numeric
      is_open: Choice
      /** 1: shown again only after the interval. */
      show_type?: Numeric
      /** Minutes between a close and the next show. */
      intervals?: Numeric
      /** 0: a full-screen advert that closes by itself can't be closed by hand. */
      close_manually?: Choice
      /** Seconds until it closes by itself; 0 for never. */
      shudown_time?: Numeric
    }
  }
}
