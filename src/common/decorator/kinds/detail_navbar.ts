declare module '../types' {
  interface DecorateKinds {
    /** The bar under the goods detail. */
    detail_navbar: {
      params: {
        /** Number of goods in the cart. */
        badge?: number
      }
    }
  }
}

export {}
