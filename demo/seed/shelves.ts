import { money, vary } from '../vary'
import type { Goods } from './goods'

/** Whether all stores sell a product: those that are in a sale, and those that show one case. */
const isEverywhere = ({ id }: Goods) => id >= 1000 || (id - 1) % 20 < 5

/** The products of a store of the chain: nearly all, with its own prices and stock. */
export const shelf = (goods: Goods[], store: number): Goods[] => {
  const level = vary(store, 0, 7) - 3
  return goods
    .filter((item) => isEverywhere(item) || vary(item.id * 31 + store, 0, 6))
    .map((item) => {
      if (item.id >= 1000) return structuredClone(item)
      // Three percent more for each level, rounded to a tenth of a yuan.
      const priced = (price: string) => money(Math.round(Number(price) * (10 + level * 0.3)) / 10)
      const stock = (seed: number, most: number) => (vary(seed + store * 13, 0, 14) ? vary(seed + store, 3, most) : 0)
      const options = Object.fromEntries(
        Object.entries(item.options).map(([key, option]) => [
          key,
          { ...option, price: priced(option.price), stock: stock(Number(option.id), 60) },
        ]),
      )
      const choices = Object.values(options)
      return {
        ...item,
        options,
        price: priced(item.price),
        min_price: priced(item.min_price),
        max_price: priced(item.max_price),
        stock: choices.length ? choices.reduce((sum, choice) => sum + choice.stock, 0) : stock(item.id, 200),
        sales: vary(item.id * 3 + store, 5, 900),
      }
    })
}
