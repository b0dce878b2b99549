import type { AppointmentTime } from '@/api/records/appointment'
import type { Money } from '@/api/records/common'

/** The times of a day at which somebody can come. */
export const timesOf = (price: Money): AppointmentTime[] =>
  [9, 11, 14, 16, 19].map((hour, index) => ({
    id: index + 1,
    start: `${String(hour).padStart(2, '0')}:00`,
    end: `${hour + 2}:00`,
    stock: 5,
    sale: index === 2 ? 5 : index,
    price,
  }))
