declare module '../types' {
  interface DecorateKinds {
    /** The search bar that stays on top. */
    fixedsearch: {
      params: {
        /** 1: an icon, else a picture, each with a link. */
        leftnav?: Choice
        lefticonlink?: string
        lefticon_wxappid?: string
        leftimglink?: string
        leftimg_wxappid?: string
        rightnav?: Choice
        righticonlink?: string
        righticon_wxappid?: string
        rightimglink?: string
        rightimg_wxappid?: string
      }
      style: Record<string, string>
    }
  }
}

export {}
