import type { AppointmentSlot } from '@/api/records/appointment'
import type { GoodsOption } from '@/api/records/goods'
import { dayOf, piecesOf, today } from '../asked'
import { fromNow } from '../clock'
import { findItem } from '../lists'
import { refuse } from '../reply'
import type { Goods } from '../seed/goods'
import type { State } from '../state'
import { timesOf } from '../views/appointments'
import type { Buying } from './buying'

/** How many days ahead a product can be booked, including today. */
export const bookableDays = ({ extras }: Goods) => extras.bookableDays ?? 14

/** The number of places that are booked at a time of a day. */
const placesTaken = ({ orders }: State, goods: Goods, optionId: number, day: string, start: string) =>
  orders
    .flatMap(({ orderGoods, taken = [] }) =>
      taken
        .filter(({ goods_id, option_id }) => goods_id === goods.id && option_id === optionId)
        .flatMap(({ line_id }) => orderGoods.find(({ id }) => Number(id) === line_id)?.appointment_info ?? []),
    )
    .filter(({ appointment_date, start_time }) => appointment_date === day && start_time === start)
    .reduce((sum, { total }) => sum + Number(total), 0)

/** The times of one day, with the places that are left. */
export const timesOn = (state: State, goods: Goods, option: GoodsOption | undefined, day: string) =>
  timesOf(goods, option).map((time) => {
    const taken = placesTaken(state, goods, Number(option?.id ?? 0), day, time.start)
    return { ...time, sale: Number(time.stock) - time.stock_now + taken, stock_now: time.stock_now - taken }
  })

/** The times that a buyer has chosen. Refuses past and fully booked ones. */
export const bookedTimes = ({ data, state }: Buying, goods: Goods, option?: GoodsOption): AppointmentSlot[] => {
  const asked = data.appointment_info ?? []
  const wanted = Array.isArray(asked) ? asked : (asked[goods.sub_shop_id] ?? [])
  if (wanted.length > 1 && Number(goods.appointment?.multiple_type) === 0) throw refuse(200502, '每次只能预约一个时段')
  if (new Set(wanted.map(({ date, appointment_id }) => `${date} ${appointment_id}`)).size < wanted.length)
    throw refuse(200502, '同一时段请勿重复选择')
  return wanted.map((chosen) => {
    const date = dayOf(chosen.date, '请选择预约日期')
    if (date < today() || date >= fromNow({ days: bookableDays(goods) }).slice(0, 10))
      throw refuse(200502, '该日期不可预约')
    const time = findItem(timesOn(state, goods, option, date), chosen.appointment_id, '该时段已不可预约')
    if (`${date} ${time.start}` <= fromNow()) throw refuse(200502, '该时段已开始，请选择其他时段')
    const total = piecesOf(chosen.total || '1', '请选择预约数量')
    if (total > time.stock_now)
      throw refuse(200502, time.stock_now > 0 ? `该时段仅剩${time.stock_now}个名额` : '该时段已约满')
    return { date, appointment_date: date, start_time: time.start, end_time: time.end, total, unit_price: time.price }
  })
}
