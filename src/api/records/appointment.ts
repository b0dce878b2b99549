import type { Id, Money, Numeric } from './common'

export interface AppointmentDay {
  /** The day as the page shows it, below `text`. */
  date: string
  text: string
  /** The day as "2024-05-01". */
  timestemp: string
}

export interface AppointmentTime {
  id: Id
  /** Times of day. */
  start: string
  end: string
  stock: Numeric
  sale?: Numeric
  /** Places left. */
  stock_now?: Numeric
  price: Money
  original_price?: Money
}

export interface AppointmentSlot {
  date?: string
  appointment_date?: string
  start_time: string
  end_time: string
  total: Numeric
  unit_price: Money
}
