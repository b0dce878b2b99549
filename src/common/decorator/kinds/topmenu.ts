declare module '../types' {
  interface DecorateKinds {
    /** Tabs above the home page, each showing another designed page. */
    topmenu: {
      params: {
        /** Position of the marked tab. */
        current?: number
      }
      style: Record<string, string>
      data: { text: string; linkurl?: string }[]
    }
  }
}

export {}
