import type { AppointmentTime } from '@/api/records/appointment'
import type { GoodsOption } from '@/api/records/goods'
import type { Goods } from '../seed/goods'

const hours = [9, 11, 14, 16, 19]

/** The times of a day at which a product, or one of its options, can be booked. The third one is always full. */
export const timesOf = (goods: Goods, option?: GoodsOption): (AppointmentTime & Record<'stock_now', number>)[] => {
  const first = option ? Object.values(goods.options).indexOf(option) * hours.length : 0
  return hours.map((hour, index) => {
    const sale = index === 2 ? 5 : index
    return {
      id: first + index + 1,
      start: `${String(hour).padStart(2, '0')}:00`,
      end: `${hour + 2}:00`,
      stock: 5,
      sale,
      stock_now: 5 - sale,
      price: option?.price ?? goods.price,
      original_price: option?.original_price ?? goods.original_price,
    }
  })
}
