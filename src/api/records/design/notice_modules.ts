declare module './types' {
  interface DecorateKinds {
    /** Replaces a page that the shopper may not see. `type` tells what the button does. */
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
