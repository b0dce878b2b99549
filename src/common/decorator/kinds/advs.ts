declare module '../types' {
  interface DecorateKinds {
    /** The pop-up advert. */
    advs: {
      items: { imgurl?: string; target_url?: string; wxappid?: string }[]
      /** "default" covers the screen; any other style is a card. */
      style: string
      bg_color?: string
      opacity?: number | string
      is_open: Choice
      /** 1: shown again only after the interval. */
      show_type?: number | string
      /** Minutes between a close and the next show. */
      intervals?: number | string
      close_manually?: Choice
      /** Seconds until it closes by itself; 0 for never. */
      shudown_time?: number | string
    }
  }
}

export {}
