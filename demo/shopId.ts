/** The shops of the demo mall. */
export type ShopId = 1 | 2 | 3
