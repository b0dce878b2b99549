declare module '../types' {
  interface DecorateKinds {
    followbar: {
      params: {
        /** "2": once closed, the bar stays away for seven days. */
        showtype?: string
        linkurl?: string
        wxappid?: string
      }
      style: Record<string, string>
    }
  }
}

export {}
