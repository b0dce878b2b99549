/** The shops of the demo mall: 1 a plain one, 2 a mall of several merchants, 3 a chain of stores. */
export type ShopId = 1 | 2 | 3
