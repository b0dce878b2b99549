declare module '../types' {
  interface DecorateKinds {
    gotop: {
      params: {
        /** The button shows below this scroll position. */
        gotopheight?: number | string
        /** The scroll position at the last change. */
        scrolltop?: number
        gotopclick?: Choice
        linkurl?: string
        wxappid?: string
      }
      style: Record<string, string>
    }
  }
}

export {}
