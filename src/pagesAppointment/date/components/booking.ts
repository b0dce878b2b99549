import type { AppointmentTime } from '@/api/records/appointment'
import type { Money } from '@/api/records/common'
import type { GoodsDetail } from '@/api/records/goods'
import type { AppointSlot } from '@/store/quickPurchase'
import { fixedMoney } from '@/util'
import { readTime } from '@/util/time'

/** A time that can still be chosen, or is full. */
export interface ShownTime extends AppointSlot {
  stock_now: number
  /** One place of several is left. */
  isLast: boolean
}

/** The chosen times, under the label of their day. */
export type Chosen = Record<string, AppointSlot[]>

const minute = 60 * 1000
const day = 24 * 60 * minute

/** How long before its beginning a time has to be booked, in milliseconds. */
export const leadOf = (settings: GoodsDetail['appointment']): number => {
  if (Number(settings?.interval_time_type) !== 1) return 0
  return Number(settings?.interval_time_detail || 0) * (Number(settings?.interval_time_company) === 1 ? minute : day)
}

const startOf = ({ timestemp, start }: Pick<AppointSlot, 'timestemp' | 'start'>) =>
  readTime(`${timestemp} ${start}`)?.getTime() ?? 0

/** The times of a day that begin after `earliest`, at the member's prices. */
export const timesOfDay = (
  times: AppointmentTime[],
  timestemp: string,
  earliest: number,
  memberPrices: Record<string, { min_price: Money }>,
): ShownTime[] =>
  times
    .filter(({ start }) => startOf({ timestemp, start }) > earliest)
    .map(({ id, start, end, stock, sale = 0, price }) => {
      const stock_now = Math.max(Number(stock) - Number(sale), 0)
      return {
        id,
        start,
        timestemp,
        date: `${start}-${end}`,
        price: id in memberPrices ? fixedMoney(memberPrices[id].min_price) : price,
        stock_now,
        total: 1,
        isLast: stock_now === 1 && Number(stock) >= 3,
      }
    })

/** Chooses a time, or drops one that is chosen already. If only one is allowed, it replaces the last. */
export const toggled = (chosen: Chosen, label: string, time: AppointSlot, isMultiple: boolean): Chosen => {
  const ofDay = chosen[label] ?? []
  const others = ofDay.filter(({ id }) => id !== time.id)
  if (others.length < ofDay.length) return { ...chosen, [label]: others }
  return isMultiple ? { ...chosen, [label]: [...ofDay, time] } : { [label]: [time] }
}

/** The chosen times that begin after `earliest`, in their order. */
export const settled = (chosen: Chosen, earliest: number): Chosen =>
  Object.fromEntries(
    Object.entries(chosen)
      .map(([label, times]): [string, AppointSlot[]] => [
        label,
        times.filter((time) => startOf(time) > earliest).sort((one, other) => startOf(one) - startOf(other)),
      ])
      .filter(([, times]) => times.length)
      .sort(([, [one]], [, [other]]) => startOf(one) - startOf(other)),
  )
