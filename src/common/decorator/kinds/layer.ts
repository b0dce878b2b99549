declare module '../types' {
  interface DecorateKinds {
    /** A picture that floats over the page and opens a link. */
    layer: {
      imgurl: string
      link_url: string
      wxappid?: string
      /** Corner, as "right bottom". */
      position: string
      is_open?: Choice
      btntype?: string
      mobile?: string
      style: { width: string; offset_up_down: string; offset_left_right: string }
    }
  }
}

export {}
