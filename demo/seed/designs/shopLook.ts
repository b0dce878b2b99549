import type { ShopId } from '../../shopId'

/** The colours of a shop's designed pages. */
interface ShopLook {
  /** Buttons and page heads, with white text on them. */
  main: string
  /** The second button, beside one in `main`. */
  cart: string
  /** Lines on a ground in `main`. */
  line: string
  price: string
  /** The ground of tags. */
  tint: string
  icon: string
}

export const shopLooks: Record<ShopId, ShopLook> = {
  1: { main: '#ff3c29', cart: '#212121', line: '#e58373', price: '#ff3c29', tint: '#fff3f5', icon: '#ff6a3d' },
  2: { main: '#1f2329', cart: '#8a6b3a', line: '#4a4f57', price: '#8a6b3a', tint: '#f3ead9', icon: '#a8823f' },
  3: { main: '#128a2c', cart: '#212121', line: '#63b575', price: '#d42a1a', tint: '#eef9f0', icon: '#19a035' },
}
