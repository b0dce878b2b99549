declare module './types' {
  interface DecorateKinds {
    /** Stands in place of a page that the shopper may not see; its `type` is what the button does. */
    notice_modules: {
      imgName: string
      tip: string
      /** Text of the button. */
      content?: string
      showBtn?: boolean
    }
  }
}

export {}
